namespace Art;

/// <summary>A captain as a toy of about two metres.</summary>
public abstract class Figurine : Toy
{
    /// <summary>For portraits: the same figure, finer.</summary>
    public bool Fine { get; init; }
}
