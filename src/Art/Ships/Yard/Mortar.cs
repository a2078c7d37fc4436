using System.Numerics;

namespace Art;

/// <summary>A kettle full of embers that spits fire: on a turning foot, its mouth always aglow.</summary>
public static class Mortar
{
    /// <summary>The part named so turns; its child "NAME.barrel" lifts. Size 1 has a kettle of about four metres.</summary>
    public static Model Mount(string name, Vector3 at, Color paint, float size = 1, float heading = 0)
    {
        var foot = Shape.Lathe(12, new(3, 0), new(3, 0.7f), new(2.6f, 1), new(0, 1)).Paint(Palette.Iron).Finish(Finish.Iron);
        var cheeks = Shape.Plate([new(-1.9f, 0.8f), new(1.9f, 0.8f), new(1, 3.3f), new(-0.6f, 3.6f)], 0.7f, 0.18f).Turn(y: 90).Move(2.35f, 0, 0).Paint(Palette.Wood)
            + Shape.Lathe(8, new(0.8f, 0), new(0.7f, 0.35f), new(0, 0.45f)).Turn(z: -90).Move(2.65f, 2.7f, 0).Paint(Palette.Brass).Finish(Finish.Metal);
        return new Model(name, (foot + cheeks.WithMirror()).Scale(size))
        {
            new Model(name + ".barrel", Kettle(paint).Scale(size)).Placed(new Vector3(0, 2.8f, 0) * size, lift: 40),
        }.Placed(at, heading);
    }

    /// <summary>Points along +z from its trunnions.</summary>
    static Shape Kettle(Color paint)
    {
        var pot = Shape.Lathe(12, new(0, -2.2f), new(1.2f, -1.9f), new(1.95f, -0.9f), new(2, 0.3f), new(1.5f, 1.7f), new(1.45f, 2.6f))
            .Paint(v => paint.Darker(0.25f).Mix(paint, Math.Clamp(v.Position.Y / 2 + 0.8f, 0, 1))).Finish(Finish.Lacquer);
        var lip = Shape.Lathe(12, new(1.4f, 2.3f), new(2, 2.7f), new(2.1f, 3.5f), new(1.7f, 3.8f), new(1.3f, 3.7f), new(1.2f, 2.9f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var band = Shape.Lathe(12, new(1.9f, -0.7f), new(2.2f, -0.6f), new(2.2f, 0), new(1.9f, 0.1f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var embers = Shape.Lathe(7, new(1.35f, 2.9f), new(0.7f, 3.5f), new(0, 3.3f)).Flat().Paint(v => v.Position.Y > 3.2f ? Palette.Gold.Lighter(0.3f) : Palette.Warn).Finish(Finish.Lamp);
        return Shape.Join(pot, lip, band, embers).Turn(x: 90);
    }
}
