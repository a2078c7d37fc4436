using System.Numerics;

namespace Art;

/// <summary>The great one: a high vaulted lid with golden ribs, feet like paws, and wings from the third quality on.</summary>
public sealed class TreasureChest : Chest
{
    const float Width = 3.8f, Depth = 2.5f, Tall = 1.6f, Vault = 1.25f;

    public override Model Make()
    {
        var box = Shape.Box(Width, Tall, Depth, 0.12f).Move(0, Tall / 2 + 0.25f, 0).Paint(Body.Darker(0.25f), Body);
        var rim = Shape.Box(Width + 0.22f, 0.3f, Depth + 0.2f, 0.08f).Move(0, Tall + 0.12f, 0)
            + Shape.Box(Width + 0.26f, 0.3f, Depth + 0.24f, 0.08f).Move(0, 0.4f, 0);
        var ribs = Shape.Box(0.42f, Tall, Depth + 0.18f, 0.08f).Move(Width * 0.3f, Tall / 2 + 0.25f, 0).WithMirror();
        var feet = Shape.Join(new[] { -1, 1 }.Select(z => Shape.Ball(0.42f, 8).Move(Width * 0.44f, 0.28f, z * Depth * 0.42f).WithMirror()));
        var model = new Model("treasure-chest", Shape.Join(box, Shape.Join(rim, ribs, feet).Paint(Trim)
            .Finish(Finish.Metal), Lock(0.42f + 0.07f * Quality).Move(0, Tall + 0.02f, -Depth / 2 - 0.16f)));

        var lid = Arched(0, Width).Paint(Body.Darker(0.05f), Body.Lighter(0.2f));
        var hoops = Shape.Join(new[] { -0.3f, 0.3f, -0.49f, 0.49f }.Select(x => Arched(0.13f, MathF.Abs(x) > 0.4f ? 0.3f : 0.42f).Move(x * Width, 0, 0)));
        return Opened(model, Shape.Join([lid, Lining(Width, Depth), hoops.Paint(Trim).Finish(Finish.Metal), .. Quality > 2 ? [Wings()] : Array.Empty<Shape>()]),
            new(0, Tall + 0.26f, Depth / 2), Width, Depth);
    }

    /// <summary>The vault of the lid from the hinge forward, so much larger than the lid itself, and so wide.</summary>
    static Shape Arched(float out_, float width)
    {
        var arch = Enumerable.Range(0, 9).Select(i => MathF.SinCos(i * MathF.PI / 8))
            .Select(a => new Vector2(Depth / 2 + a.Cos * (Depth / 2 + out_), a.Sin * (Vault + out_) + 0.04f - out_ * 0.4f));
        return Shape.Plate(arch.ToArray(), width, 0.06f).Turn(y: 90);
    }

    Shape Wings()
    {
        var wing = Shape.Plate(Outline.Of("M0 12 C2 4 8 0 17 0 C15 3 13 4 12 5 C14 5 15 5 15 5 C13 8 11 9 9 9 C10 10 11 10 11 10 C8 13 3 15 0 12 Z"), 0.24f, 0.05f)
            .Scale(Quality * 0.52f);
        return (wing.Turn(y: -16, z: 16).Move(Width * 0.5f + 0.5f, Vault * 0.72f, -Depth / 2).WithMirror() + Shape.Ball(0.3f, 8).Move(0, Vault + 0.3f, -Depth / 2))
            .Paint(Trim).Finish(Finish.Metal);
    }
}
