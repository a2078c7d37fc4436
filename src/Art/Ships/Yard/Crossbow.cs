using System.Numerics;

namespace Art;

/// <summary>A siege bow on a turning foot, drawn and loaded.</summary>
public static class Crossbow
{
    /// <summary>
    /// The part named so turns; its child "NAME.barrel" lifts, named as a gun's so that one rule aims all weapons, and
    /// carries "NAME.bolt". Size 1 spans fourteen metres.
    /// </summary>
    public static Model Mount(string name, Vector3 at, Color paint, float size = 1, float heading = 0)
    {
        var foot = Shape.Lathe(10, new(2.1f, 0), new(2.1f, 0.5f), new(1.5f, 0.8f), new(0.95f, 1.5f), new(1.15f, 2.3f), new(0, 2.3f)).Paint(Palette.Iron).Finish(Finish.Iron);
        var fork = Shape.Box(0.5f, 1.7f, 1.5f, 0.18f).Move(1.05f, 2.8f, 0).WithMirror().Paint(Palette.Brass).Finish(Finish.Metal);
        return new Model(name, (foot + fork).Scale(size))
        {
            new Model(name + ".barrel", Bow(paint).Scale(size))
            {
                new Model(name + ".bolt", Bolt().Scale(size)) { At = new Vector3(0, 0.95f, 1.3f) * size },
            }.Placed(new Vector3(0, 3.2f, 0) * size, lift: 8),
        }.Placed(at, heading);
    }

    /// <summary>Flies along +z; its middle is the origin.</summary>
    public static Shape Bolt()
    {
        var shaft = Shape.Tube([new(0, 0, -3.4f), new(0, 0, 3.4f)], 0.3f, 6).Paint(Palette.WoodLight);
        var head = Shape.Lathe(4, new(0, 3), new(0.95f, 3.3f), new(0.42f, 4.1f), new(0, 6)).Flat().Turn(x: 90).Paint(Palette.Brass).Finish(Finish.Metal);
        var feather = Shape.Plate([new(0.2f, -3.3f), new(1, -3.7f), new(1, -2.2f), new(0.2f, -1.3f)], 0.16f, 0.04f).Turn(x: 90).Paint(Palette.Warn);
        return Shape.Join([shaft, head, .. Enumerable.Range(0, 3).Select(i => feather.Turn(z: 90 + i * 120))]);
    }

    static Shape Bow(Color paint)
    {
        Vector3 tip = new(6.2f, 0, 1.2f), nock = new(0, 0.95f, -2.2f);
        var stock = Shape.Box(1.5f, 1.1f, 8.2f, 0.22f).Move(0, 0, 0.3f).Paint(Palette.Wood) + Shape.Box(0.7f, 0.5f, 7, 0.1f).Move(0, 0.55f, 0.6f).Paint(Palette.WoodDark);
        // Flat limbs, thick where they bend most, with tips that curl ahead.
        var bend = Curve.Smooth(10, new(0, 0, 3.9f), new(2.4f, 0, 4), new(4.6f, 0, 2.7f), tip, new(7.3f, 0, 2.4f));
        var limb = Limb(bend[..8], 0.56f, 0.36f).Paint(paint).Finish(Finish.Lacquer) + Limb(bend[7..], 0.46f, 0.22f).Paint(Palette.Brass).Finish(Finish.Metal);
        var clamp = Shape.Box(2.3f, 2.1f, 1.5f, 0.25f).Move(0, 0, 3.8f).Paint(Palette.Brass).Finish(Finish.Metal);
        var cord = Shape.Tube([tip, nock], 0.13f, 4).Paint(Palette.Parchment).WithMirror();
        var winch = Shape.Lathe(8, new(0, 0.9f), new(1.15f, 0.95f), new(1.15f, 1.35f), new(0.4f, 1.4f), new(0, 1.6f)).Turn(z: -90).Move(0, 0, -2.9f)
            .Paint(Palette.Iron).Finish(Finish.Iron).WithMirror();
        return Shape.Join(stock, limb.WithMirror(), clamp, cord, winch);
    }

    static Shape Limb(Vector3[] path, float from, float to) => Shape.Tube(path, t => float.Lerp(from, to, t), 6).Scale(1, 1.35f, 1);
}
