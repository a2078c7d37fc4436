using System.Numerics;

namespace Art;

partial class Lynx
{
    Shape Head()
    {
        var skull = new Clay { Soft = 0.6f }
            .Add(Lump.Ellipsoid(3.9f, 3.1f, 3.6f).Move(0, 7.4f, 23).Paint(_fur))
            // the ruff of her kind
            .AddPair(Lump.Limb(new(2.4f, 6.6f, 23), new(5.2f, 4.6f, 21.6f), 1.5f, 0.15f).Paint(_fur))
            // ears
            .AddPair(Lump.Limb(new(2.1f, 9.4f, 22.6f), new(3.5f, 12.6f, 21.8f), 1.35f, 0.35f).Paint(_fur), 0.3f)
            // muzzle, nose, brows
            .AddPair(Lump.Ellipsoid(1.25f, 1, 1.3f).Move(0.85f, 6.1f, 26).Paint(_cream), 0.25f)
            .Add(Lump.Ellipsoid(0.9f, 0.7f, 1).Move(0, 4.9f, 25.4f).Paint(_cream), 0.3f)
            .AddPair(Lump.Limb(new(3.3f, 9.5f, 25), new(0.7f, 8.3f, 26.9f), 0.75f, 0.6f).Paint(_fur.Lighter(0.08f)), 0.15f);
        var eye = Shape.Lathe(9, new(1.05f, -0.3f), new(0.9f, 0.2f), new(0, 0.55f)).Paint(_amber.Lighter(0.2f)).Finish(new Finish(0.35f, 0.6f))
            + Shape.Ball(0.5f, 6).Scale(0.42f, 0.6f, 1.5f).Move(0, 0.45f, 0).Paint(Palette.DeepInk);
        var nose = Shape.Ball(0.75f, 8).Scale(1, 0.62f, 0.8f).Move(0, 7, 27.1f).Paint(Palette.Warn.Darker(0.3f)).Finish(Finish.Lacquer);
        var tuft = Shape.Lathe(5, new(0, -0.8f), new(0.5f, 0), new(0, 2.8f)).Turn(x: -16, z: -14).Move(3.5f, 12.6f, 21.7f).Paint(_fur).WithMirror();
        return skull.Mold(0.75f) + nose + tuft + eye.Scale(1.15f).Turn(x: 90).Turn(y: 32).Move(1.95f, 7.9f, 25.8f).WithMirror();
    }

    /// <summary>Forepaws that feel their way ahead over the water.</summary>
    Shape Paws()
    {
        Vector3 paw = new(4.6f, 1.3f, 25.6f);
        var leg = new Clay { Soft = 1.2f }
            .Add(Lump.Ellipsoid(2, 3.2f, 4).Turn(x: 20).Move(4.6f, 4.4f, 13.5f).Paint(_fur))
            .Add(Lump.Limb(new(5.4f, 4, 14), new(6.4f, 1.5f, 19), 1.9f, 1.4f).Paint(_fur))
            .Add(Lump.Limb(new(6.4f, 1.5f, 19), paw, 1.4f, 1.2f).Paint(_fur));
        for (int toe = -1; toe <= 1; toe++)
            leg.Add(Lump.Ellipsoid(0.95f, 0.9f, 1.4f).Move(paw.X + toe * 1.25f, paw.Y, paw.Z + 1.2f - MathF.Abs(toe) * 0.4f).Paint(_fur.Lighter(0.12f)), 0.3f);
        var claws = Enumerable.Range(-1, 3).Select(i => Shape.Lathe(5, new(0.4f, 0), new(0.32f, 0.8f), new(0, 1.9f)).Turn(x: 115)
            .Move(paw + new Vector3(i * 1.25f, 0.1f, 2.2f - MathF.Abs(i) * 0.4f)).Paint(Palette.Parchment));
        return (leg.Mold(0.9f) + Shape.Join(claws)).WithMirror();
    }

    /// <summary>Haunches ready to leap, and a tail that carries the light.</summary>
    Shape Haunches()
    {
        var leg = new Clay { Soft = 1.4f }
            .Add(Lump.Ellipsoid(2.1f, 4, 5.4f).Turn(x: -28).Move(5.4f, 6, -13.5f).Paint(_fur))
            .Add(Lump.Limb(new(6.4f, 4, -10), new(6.6f, 1.2f, -15.5f), 1.7f, 1.1f).Paint(_fur))
            .Add(Lump.Ellipsoid(1.5f, 1, 3.4f).Move(7, 0.8f, -12.6f).Paint(_fur.Lighter(0.12f)));
        var tail = Tail.Ringed(Curve.Smooth(10, new(0, 8.4f, -20), new(0, 10, -25), new(0, 15, -26.4f), new(0, 19, -23.6f)), t => 1.25f + 0.2f * t, _fur, _amber);
        return Shape.Join(leg.Mold(0.95f).WithMirror(), tail, _hull.SternWindows(2, 5, 3, 2.4f), _hull.Taffrail(_amber), Lantern.Big(1.1f).Move(4.6f, 9.8f, -21.4f).WithMirror());
    }
}
