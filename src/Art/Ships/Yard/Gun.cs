using System.Numerics;

namespace Art;

/// <summary>Guns in turrets, two to three times too big, as a toy's guns should be.</summary>
public static class Gun
{
    /// <summary>The part named so turns; its child "NAME.barrel" lifts. Size 1 has a barrel of about eight metres.</summary>
    public static Model Turret(string name, Vector3 at, Color paint, float size = 1, float heading = 0)
    {
        var drum = Shape.Lathe(12, new(3.1f, 0), new(3.1f, 0.7f), new(2.75f, 0.95f), new(2.75f, 2.1f), new(2.3f, 3.1f), new(1.3f, 3.7f), new(0, 3.85f))
            .Paint(v => v.Position.Y < 0.9f ? Palette.Iron : paint.Lighter(v.Position.Y * 0.06f)).Finish(v => v.Position.Y < 0.9f ? Finish.Iron : Finish.Lacquer);
        var band = Shape.Lathe(12, new(2.7f, 1.9f), new(2.98f, 1.95f), new(2.98f, 2.35f), new(2.55f, 2.45f)).Paint(Palette.Brass).Finish(Finish.Metal);
        var cheeks = Shape.Box(0.7f, 2.6f, 3.2f, 0.25f).Move(1.5f, 2.1f, 1.7f).WithMirror().Paint(Palette.Wood);

        return new Model(name, (drum + band + cheeks).Scale(size))
        {
            new Model(name + ".barrel", Barrel(size)) { At = new Vector3(0, 2.3f, 1.6f) * size, Turn = Shape.Turned(-9, 0, 0) },
        }.Placed(at, heading);
    }

    /// <summary>Points along +z from its trunnions.</summary>
    public static Shape Barrel(float size)
    {
        var tube = Shape.Lathe(10, new(0, -2.3f), new(0.55f, -2.1f), new(0.5f, -1.7f), new(1.2f, -1.5f), new(1.25f, 0.4f), new(1.02f, 0.6f),
            new(0.85f, 4.6f), new(0.88f, 4.7f), new(1.22f, 5.3f), new(1.22f, 5.9f), new(0.72f, 5.9f), new(0.66f, 4.4f), new(0, 4.4f));
        var rings = new[] { (0.3f, 1.36f), (2.3f, 1.1f), (5.5f, 1.34f) }.Select(r =>
            Shape.Lathe(10, new(r.Item2 - 0.25f, r.Item1 - 0.28f), new(r.Item2, r.Item1 - 0.2f), new(r.Item2, r.Item1 + 0.2f), new(r.Item2 - 0.25f, r.Item1 + 0.28f)));
        return (tube.Paint(Palette.Iron).Finish(Finish.Iron) + Shape.Join(rings).Paint(Palette.Brass).Finish(Finish.Metal)).Turn(x: 90).Scale(size);
    }
}
