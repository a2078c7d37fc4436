namespace Art;

/// <summary>Three shells on orange: the guns are ready again.</summary>
public sealed class ReloadCrate() : PickUp(Palette.Action, () => Shape.Join(new[] { -1, 0, 1 }.Select(i =>
    (Shape.Lathe(10, new(0, -0.5f), new(0.17f, -0.5f), new(0.17f, 0.12f)).Paint(Palette.Parchment)
        + Shape.Lathe(10, new(0.17f, 0.12f), new(0.14f, 0.34f), new(0, 0.56f)).Paint(Palette.Warn))
    .Scale(1.1f).Move(i * 0.42f, i == 0 ? 0.1f : -0.05f, 0))).Finish(new Finish(Gloss: 0.3f, Glow: 0.2f)));
