using System.Numerics;

namespace Art;

partial class Bittern
{
    /// <summary>The figurehead: head down, beak ahead, as she steals up on a frog.</summary>
    Shape Head()
    {
        var bird = new Clay { Soft = 1 }
            .Add(Lump.Limb(new(0, 5, 11.6f), new(0, 7.2f, 16.4f), 2.8f, 2.1f).Paint(_buff))
            .Add(Lump.Ellipsoid(1.9f, 1.8f, 2.6f).Move(0, 8.2f, 18.2f).Paint(_buff))
            .Add(Lump.Ellipsoid(1.5f, 0.8f, 2.7f).Turn(x: -4).Move(0, 9.7f, 17.6f).Paint(Palette.WoodDark), 0.1f);
        var beak = Shape.Tube([new(0, 8.2f, 19.4f), new(0, 8.7f, 22), new(0, 9.8f, 27)], t => 1.15f - 1.05f * t, 8).Paint(Palette.Gold.Mix(_green, 0.25f)).Finish(Finish.Lacquer);
        var cheek = Shape.Tube(Curve.Smooth(5, new(0.9f, 7.8f, 20.4f), new(1.95f, 6.9f, 17.8f), new(2.45f, 5.8f, 14.4f)), t => 0.3f + 0.25f * t, 6).Paint(Palette.WoodDark);
        // The streaks that make her one reed among many.
        var streak = Shape.Join(Enumerable.Range(0, 3).Select(i =>
        {
            float around = float.DegreesToRadians(-8 - i * 32), thick = 2.62f;
            Vector3 aside = new(MathF.Cos(around) * thick, MathF.Sin(around) * thick, 0);
            return Shape.Tube([new Vector3(0, 5.1f, 12) + aside, new Vector3(0, 6.4f, 15) + aside * 0.88f, new Vector3(0, 7.4f, 17.6f) + aside * 0.68f], t => 0.36f * (1.15f - t), 5);
        })).Paint(Palette.WoodDark.Lighter(0.08f)).WithMirror();
        return bird.Mold(0.6f) + beak + streak + cheek.WithMirror() + Figurehead.Eye(0.8f, Palette.Gold).Turn(x: -6, y: 60).Move(1.5f, 8.9f, 19.2f).WithMirror();
    }

    /// <summary>Ropes around the bundles hold her together, mostly.</summary>
    Shape Bindings() => Shape.Join(new[] { 0.1f, 0.25f, 0.42f, 0.6f, 0.78f, 0.92f }.Select(along =>
        Shape.Tube(Enumerable.Range(0, 7).Select(i => _hull.Side(along, 1.02f - i * 0.1f, 0.25f)).ToArray(), 0.45f, 5))).Paint(Palette.Rope).WithMirror();

    /// <summary>Bulrushes over the stern, for cover.</summary>
    Shape Rushes()
    {
        var rush = Shape.Tube([Vector3.Zero, new(0, 7.5f, 0)], 0.2f, 4).Paint(_green) + Shape.Lathe(7, new(0, 4.7f), new(0.66f, 5.1f), new(0.66f, 7.3f), new(0.1f, 7.9f)).Paint(Palette.WoodDark.Lighter(0.08f));
        var leaf = Shape.Plate([new(-0.55f, 0), new(0.55f, 0), new(0.7f, 3.4f), new(1.5f, 6.8f), new(-0.2f, 4)], 0.3f, 0.08f).Paint(_green, _green.Mix(Palette.Gold, 0.4f));
        (float X, float Lean, float Size)[] places = [(-2.3f, 24, 0.9f), (-1.2f, 8, 1.25f), (0.5f, -4, 1.05f), (1.6f, -16, 1.3f), (2.4f, -30, 0.85f)];
        var tuft = places.Select((p, i) => (rush.Scale(p.Size) + leaf.Turn(y: i * 75, z: p.Lean * 0.6f).Scale(1, p.Size, 1)).Turn(x: -14, z: p.Lean).Move(p.X, 11.6f, -18.8f));
        return Shape.Join([.. tuft, Lantern.Big(0.9f).Move(0, 10.4f, -20.4f)]);
    }
}
