namespace Korvane;

/// <summary>The crossbow of a crossbow ship.</summary>
public sealed class NuJian : Component
{
    /// <summary>It could not take aim, for the target is out of range.</summary>
    public bool IsTooFar { get; private set; }
}
