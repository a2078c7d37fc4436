namespace Korvane;

/// <summary>Something useful that floats on the water.</summary>
public sealed class Item() : Catch(deck: 7.5f, shining: 1)
{
    const float Height = 5;

    /// <summary>Seen while it floats, itself, and behind it in flight.</summary>
    public required Node LightFx { get; init; }

    /// <inheritdoc cref="LightFx"/>
    public required Node Thing { get; init; }

    /// <inheritdoc cref="LightFx"/>
    public required Node FlyFx { get; init; }

    protected override Node[] Parts => [LightFx, Thing, FlyFx, CatchFx];
    protected override Node[] InFlight => [Thing, FlyFx];

    public void Init(float x, float z)
    {
        Node.Position = new(x, Height, z);
        Show(LightFx, Thing);
    }
}
