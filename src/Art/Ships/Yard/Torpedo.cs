using System.Numerics;

namespace Art;

/// <summary>A launcher with its red-nosed fish looking out.</summary>
public static class Torpedo
{
    public static Model Launcher(string name, Vector3 at, float heading, int tubes = 1)
    {
        var foot = Shape.Lathe(10, new(1.5f, 0), new(1.5f, 0.5f), new(0.8f, 0.8f), new(0.8f, 1.3f)).Paint(Palette.Iron).Finish(Finish.Iron);
        var each = Enumerable.Range(0, tubes).Select(i => Tube().Move((i - (tubes - 1) / 2f) * 2.3f, 2.1f, 0));
        return new Model(name, Shape.Join([foot, .. each])).Placed(at, heading);
    }

    /// <summary>The fish alone, its nose towards +z.</summary>
    public static Shape Fish()
    {
        var fins = Shape.Plate([new(0, -3.3f), new(1.4f, -3.5f), new(1.3f, -2.4f), new(0, -1.7f)], 0.2f, 0.05f).Turn(x: 90).Paint(Palette.Iron);
        return Shape.Join([Body(), .. Enumerable.Range(0, 4).Select(i => fins.Turn(z: i * 90 + 45))]);
    }

    static Shape Body() =>
        Shape.Lathe(8, new(0, -3.4f), new(0.5f, -2.9f), new(0.82f, -1.4f), new(0.82f, 1.9f), new(0.7f, 2.6f), new(0.4f, 3.1f), new(0, 3.3f)).Turn(x: 90)
            .Paint(v => v.Position.Z > 1.8f ? Palette.Warn : v.Position.Z > 1.2f ? Palette.Parchment : Palette.Brass).Finish(Finish.Lacquer);

    static Shape Tube()
    {
        var tube = Shape.Lathe(10, new(0.7f, -3), new(1.12f, -2.9f), new(1.12f, 1.3f), new(1.25f, 1.4f), new(1.25f, 1.9f), new(0.95f, 1.9f), new(0.9f, 1.2f)).Turn(x: 90)
            .Paint(Palette.Sky.Mix(Palette.Iron, 0.55f)).Finish(Finish.Lacquer);
        return tube + Body().Move(0, 0, 0.9f);
    }
}
