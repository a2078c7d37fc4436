namespace Korvane;

/// <summary>A heap of one thing on its node's lower edge. More than can be told apart lie smaller, and very many are not drawn.</summary>
public sealed class Pile : Component
{
    const int Most = 36;
    const float Across = 0.8f, Up = 0.62f;

    readonly List<Image> _things = [];

    /// <summary>Of one thing.</summary>
    public float Largest { get; init; } = 96;

    public void Show(string icon, int count)
    {
        count = Math.Min(count, Most);
        while (_things.Count < count)
        {
            _things.Add(new Image());
            Node.Add(new Node($"Thing{_things.Count}", Place.Box(0, 0).On(Place.Bottom)) { _things[^1] });
        }
        int wide = 1;
        while (wide * (wide + 1) / 2 < count) wide++;
        float size = Math.Min(Largest, Node.Width / (wide * Across + 1 - Across));
        for (int i = 0, row = 0, column = 0; i < _things.Count; i++)
        {
            var thing = _things[i];
            thing.Node.Active = i < count;
            if (i >= count) continue;
            int here = Math.Min(wide, count - i + column);
            thing.Sprite = icon;
            thing.Node.Place = Place.Box(size, size).On(Place.Bottom).At((column - (here - 1) / 2f) * size * Across, row * size * Up);
            if (++column < here) continue;
            (row, column, wide) = (row + 1, 0, wide - 1);
        }
    }
}
