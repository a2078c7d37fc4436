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

    public void GoTo(Vector3 place)
    {
        Waters.FindWay(Flat(Node.Position), Flat(place), Radius, _way);
        _next = 0;
    }

    protected override void OnHidden() => _way.Clear();

    protected override void OnFrame()
    {
        float left = Speed * Time.Delta;
        while (left > 0 && _next < _way.Count)
        {
            var here = Flat(Node.Position);
            float far = Vector2.Distance(here, _way[_next]);
            var to = far <= left ? _way[_next++] : here + (_way[_next] - here) * (left / far);
            Node.Position = new Vector3(to.X, Node.Position.Y, to.Y);
            left -= far;
        }
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
}
