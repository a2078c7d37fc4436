namespace Desktop;

/// <summary>
/// Low suits a machine without a graphics card; high adds true shadows, fine ripples, stars on the water and glow.
/// A photo is high with time to spare.
/// </summary>
public enum Quality { Low, High, Photo }
