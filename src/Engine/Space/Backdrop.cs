namespace Engine;

/// <summary>What stands behind all that a camera shows: sea and sky, one colour, or what earlier cameras have drawn.</summary>
public enum Backdrop { Sea, Plain, None }
