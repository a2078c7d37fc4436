namespace Art;

/// <summary>A burning ball on red: shots hit harder.</summary>
public sealed class PowderCrate() : PickUp(Palette.EnemySail, () =>
    Shape.Ball(0.42f, 12).Paint(Palette.Iron.Lighter(0.1f)).Finish(Finish.Iron).Move(0, -0.08f, 0) + Flame.Tongue(0.55f, 0.2f).Move(0.12f, 0.3f, 0));
