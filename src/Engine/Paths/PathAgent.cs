using System.Numerics;

namespace Engine;

/// <summary>Walks its node over the sea to a place, around the land. Place the node while it is off.</summary>
public sealed class PathAgent : Component
{
    readonly List<Vector2> _way = [];
    int _next;

    public required Waters Waters { get; init; }
    public required float Speed { get; init; }

    /// <summary>How far it keeps off the shore.</summary>
    public required float Radius { get; init; }

    /// <summary>Who steers after it. It waits where land would come between them, so that he cuts no corner.</summary>
    public Node? Follower { get; init; }

    public void GoTo(Vector3 place)
    {
        Waters.FindWay(Flat(Node.Position), Flat(place), Radius, _way);
        _next = 0;
    }

    protected override void OnHidden() => _way.Clear();

    protected override void OnFrame()
    {
        float left = Follower == null || IsSeen(Flat(Follower.Position), Flat(Node.Position)) ? Speed * Time.Delta : 0;
        while (left > 0 && _next < _way.Count)
        {
            var here = Flat(Node.Position);
            float far = Vector2.Distance(here, _way[_next]);
            var to = far <= left ? _way[_next++] : here + (_way[_next] - here) * (left / far);
            Node.Position = new Vector3(to.X, Node.Position.Y, to.Y);
            left -= far;
        }
    }

    /// <summary>Whoever is close to a shore himself sees past it.</summary>
    bool IsSeen(Vector2 from, Vector2 here) =>
        Waters.IsClear(from, here, Math.Min(Radius, Math.Min(Waters.Room(from), Waters.Room(here))) / 2);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
}
