using System.Numerics;

namespace Art;

/// <summary>Two steps of deck with a rail behind: where a crew stands for its picture. The front edge of the upper step lies at z = 0.</summary>
static class Quarterdeck
{
    public const float Step = 1;

    public static Model Make(float wide)
    {
        var lower = Planks(wide, 12, 0.5f, 3).Move(0, 0, 6);
        var upper = Planks(wide, 1.9f, 0.48f, 5).Move(0, Step, -0.95f);
        var hold = Shape.Box(wide, 0.1f, 12, 0).Move(0, -0.2f, 6).Paint(Palette.WoodDark);
        var front = Shape.Box(wide, Step - 0.12f, 0.1f, 0).Move(0, Step / 2 - 0.06f, -0.1f).Paint(Palette.SeaDeep.Mix(Palette.Ink, 0.4f), Palette.SeaDeep);
        var panels = Shape.Join(Along(wide, 1.5f).Select(x => Shape.Box(1.2f, 0.5f, 0.06f, 0.04f).Move(x, 0.42f, -0.04f)))
            .Paint(Palette.SeaMiddle.Mix(Palette.Ink, 0.25f));
        var mouldings = (Shape.Box(wide, 0.09f, 0.1f, 0.03f).Move(0, Step - 0.12f, 0.02f) + Shape.Box(wide, 0.09f, 0.08f, 0.03f).Move(0, 0.05f, 0)).Gilded();
        var posts = Shape.Join(Along(wide, 0.55f).Select(x => Shape.Lathe(7, new(0.05f, 0), new(0.085f, 0.1f), new(0.045f, 0.3f), new(0.07f, 0.62f), new(0.05f, 0.7f))
            .Move(x, Step, -1.75f))).Paint(Palette.ParchmentShade);
        var rail = Shape.Box(wide, 0.13f, 0.24f, 0.045f).Move(0, Step + 0.76f, -1.75f).Paint(Palette.Wood);
        return new Model("quarterdeck", Shape.Join(lower, upper, hold, front, panels, mouldings, posts, rail)).Shaded();
    }

    /// <summary>Dressed for the day: signal flags on a line that hangs through, its middle at the origin.</summary>
    public static Model Flags(float wide)
    {
        const int count = 26;
        Color[] cloth = [Palette.OwnSail, Palette.Parchment, Palette.EnemySail, Palette.Gold, Palette.SeaBright];
        Vector3 On(float t) => new((t - 0.5f) * wide, 1.5f * MathF.Pow(2 * t - 1, 2), 0);
        var line = Shape.Tube(Enumerable.Range(0, count + 1).Select(i => On(i / (float)count)).ToArray(), 0.014f, 4).Paint(Palette.Rope);
        var flags = Enumerable.Range(0, count).Select(i => Shape.Plate(i % 2 == 0 ? [new(-0.19f, 0), new(0, -0.42f), new(0.19f, 0)] : [new(-0.17f, 0),
            new(-0.17f, -0.3f), new(0.17f, -0.3f), new(0.17f, 0)], 0.02f, 0.004f).Paint(cloth[i % cloth.Length])
            .Finish(v => Finish.Cloth with { Flutter = v.Position.Y < -0.1f ? 0.02f : 0 }).Turn(z: (On((i + 1f) / count) - On(i / (float)count)).Y * 90)
            .Move(On((i + 0.5f) / count)));
        return new Model("flags", Shape.Join([line, .. flags])).Shaded();
    }

    /// <summary>Cannonballs, stacked as the gunner likes them.</summary>
    public static Model Shot()
    {
        const float radius = 0.105f;
        Vector3[] places = [new(-1, 0.85f, -0.6f), new(1, 0.85f, -0.6f), new(0, 0.85f, 1.15f), new(0, 2.45f, 0)];
        var balls = Shape.Join(places.Select(at => Shape.Ball(radius, 14).Move(at * radius))).Paint(Palette.Iron).Finish(Finish.Iron);
        return new Model("shot", balls + Shape.Lathe(16, new(0.25f, 0), new(0.28f, 0.015f), new(0.27f, 0.04f), new(0, 0.035f)).Paint(Palette.Wood)).Shaded();
    }

    public static Model Keg()
    {
        var staves = Shape.Lathe(16, new(0, 0.02f), new(0.22f, 0), new(0.28f, 0.17f), new(0.295f, 0.3f), new(0.28f, 0.43f), new(0.22f, 0.6f), new(0.19f, 0.6f),
            new(0.185f, 0.57f), new(0, 0.57f)).Paint(Palette.Wood);
        var hoops = Shape.Join(((float[])[0.07f, 0.2f, 0.37f, 0.5f])
            .Select(y => Shape.Lathe(16, new(0.24f, 0), new(0.3f - 0.5f * MathF.Pow(y - 0.28f, 2) * 2, 0.005f), new(0.3f - 0.5f * MathF.Pow(y - 0.25f, 2) * 2, 0.045f),
            new(0.24f, 0.05f)).Move(0, y, 0)));
        return new Model("keg", (staves + hoops.Paint(Palette.Iron).Finish(Finish.Iron)).Scale(0.72f)).Shaded();
    }

    /// <summary>Broad boards that run towards the viewer, each from another tree.</summary>
    static Shape Planks(float wide, float deep, float board, int seed) => Shape.Join(Along(wide, board).Select((x, i) =>
        Shape.Box(board - 0.015f, 0.12f, deep, 0.03f).Move(x, -0.06f, 0).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.25f + 0.4f * Noise.At(i, seed)).Lighter(0.05f))));

    static IEnumerable<float> Along(float wide, float step)
    {
        int count = (int)(wide / step);
        return Enumerable.Range(0, count).Select(i => (i - (count - 1) / 2f) * step);
    }
}
