namespace Art;

/// <summary>A hammer on green: mends the hull.</summary>
public sealed class RepairCrate() : PickUp(Palette.Confirm, () =>
    Board(Palette.Confirm, Outline.Of("M1 1 L8 1 L9 2 L16 2 C20 2 23 4 25 8 L16 8 L15 9 L15 26 L9 26 L9 9 L8 10 L1 10 Z")).Turn(z: -24));
