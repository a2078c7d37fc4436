namespace Engine;

/// <summary>
/// What lines and marks look like. Across a line the map runs from -1 to 1 and along it in metres; over a mark it runs from -1 to 1 both ways.
/// </summary>
public enum Pattern { Plain, Arrows, Ring, Disc, Arrow }
