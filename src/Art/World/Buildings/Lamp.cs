using System.Numerics;

namespace Art;

/// <summary>Fat round lamps that still read as a point of warm light from across a bay.</summary>
public static class Lamp
{
    /// <summary>Hangs under its own origin.</summary>
    public static Shape Hanging(float radius = 0.9f, Color? colour = null)
    {
        var glass = Shape.Lathe(8, new(radius * 0.45f, -2 * radius), new(radius, -1.35f * radius), new(radius, -0.75f * radius), new(radius * 0.45f, -0.2f * radius))
            .Paint(colour ?? Palette.Action.Mix(Palette.Gold, 0.5f).Lighter(0.25f)).Finish(Finish.Lamp);
        var caps = Shape.Lathe(8, new(0, -2.2f * radius), new(radius * 0.5f, -2 * radius), new(radius * 0.4f, -1.9f * radius))
            + Shape.Lathe(8, new(radius * 0.6f, -0.3f * radius), new(radius * 0.6f, -0.12f * radius), new(0.08f, 0.15f));
        return glass + caps.Paint(Palette.WoodDark);
    }

    /// <summary>On a bent post; the foot is the origin and the arm reaches to +x.</summary>
    public static Shape Post(float height)
    {
        var post = Shape.Tube(Curve.Smooth(6, new(0, -0.5f, 0), new(0, height * 0.7f, 0), new(0.5f, height, 0), new(2, height + 0.1f, 0)),
            t => 0.42f - 0.18f * t, 5).Paint(Palette.WoodDark, Palette.Wood);
        return post + Hanging(1).Move(1.8f, height - 0.2f, 0);
    }

    /// <summary>A rope of lamps from one place to another.</summary>
    public static Shape Row(Vector3 from, Vector3 to, int count, float sag = 2.5f, float radius = 0.75f)
    {
        var rope = Curve.Rope(from, to, sag, count + 1);
        Color[] colours = [Palette.Gold.Lighter(0.3f), Palette.Action, Palette.Warn.Lighter(0.15f)];
        return Shape.Join([Shape.Tube(rope, 0.12f, 4).Paint(Palette.WoodDark), .. rope[1..^1].Select((at, i) => Hanging(radius, colours[i % 3]).Move(at))]);
    }
}
