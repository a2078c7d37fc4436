namespace Korvane;

/// <summary>A star on the sea. It is thrown there by the octopus, and onto the deck of whoever takes it.</summary>
public sealed class Star() : Catch(deck: Height, shining: 2)
{
    const float Height = 10;
    const float BirthTime = 2, BirthGravity = 68.6f, Splashing = 0.2f;

    const float Resting = 60, Flying = 500;       // degrees a second

    Vector3 _spot;
    Job? _birth;

    /// <summary>Seen when it lands, while it lies there, and in flight.</summary>
    public required Node AppearFx { get; init; }

    /// <inheritdoc cref="AppearFx"/>
    public required Node StarObj { get; init; }

    /// <inheritdoc cref="AppearFx"/>
    public required Node FlyFx { get; init; }

    protected override Node[] Parts => [AppearFx, StarObj, FlyFx, CatchFx];
    protected override Node[] InFlight => [FlyFx];

    public void Init(float x, float z)
    {
        _spot = new(x, Height, z);
        _birth = Run(IBirth());
    }

    /// <summary>A ship may be there before the star.</summary>
    public override void BeCatche(ShipControl sc)
    {
        _birth?.Stop();
        base.BeCatche(sc);
    }

    protected override void OnFrame() => Node.Turn((StarObj.Active ? Resting : Flying) * Time.Delta);

    async Routine IBirth()
    {
        var arc = new Arc(StarZhangYu.Place with { Y = Height }, Height, BirthGravity, BirthTime);
        Show(FlyFx);
        for (float t = 0; t < BirthTime; await Wait.Frame)
        {
            t += Time.Delta;
            Node.Position = arc.At(t, _spot);
        }
        Show(AppearFx);
        await Wait.Seconds(Splashing);
        Show(AppearFx, StarObj);
    }
}
