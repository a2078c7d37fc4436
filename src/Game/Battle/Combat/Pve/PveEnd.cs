namespace Korvane;

/// <summary>How an expedition ended.</summary>
public enum PveEnd { Sunk = 1, Best, Cleared }
