namespace Korvane;

/// <summary>What ships and captains are paid with.</summary>
public readonly record struct Price(int Pieces, int Gold);
