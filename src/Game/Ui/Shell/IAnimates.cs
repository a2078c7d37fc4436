namespace Korvane;

/// <summary>A screen that takes no orders while something on it moves to its place.</summary>
public interface IAnimates
{
    bool IsAnimation { get; }
}
