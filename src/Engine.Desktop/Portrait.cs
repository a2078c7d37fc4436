using System.Numerics;

namespace Desktop;

/// <summary>Every toy has a picture even before someone composes one.</summary>
public static class Portrait
{
    public static Scene Of(Model toy)
    {
        var (middle, size) = Measure(toy);
        bool outdoors = size > 15, ship = size is > 15 and < 100;
        var view = View.Around(middle, heading: 205, pitch: 9, distance: size * 1.5f, angle: 36);
        return new()
        {
            View = view,
            Weather = Weather.Behind(view),
            Actors = [new Actor(toy) { Speed = ship ? 10 : 0, Floats = ship }],
            Studio = outdoors ? null : Palette.Sky.Mix(Palette.Foam, 0.4f),
        };
    }

    public static (Vector3 Middle, float Size) Measure(Model toy)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var (part, place) in toy.All())
            foreach (var vertex in part.Shape.Vertices)
            {
                var at = Vector3.Transform(vertex.Position, place);
                (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
            }
        return ((low + high) / 2, Vector3.Distance(low, high));
    }
}
