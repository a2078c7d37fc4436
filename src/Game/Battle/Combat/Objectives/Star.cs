namespace Korvane;

/// <summary>A star on the sea. It is thrown there by the octopus, and onto the deck of whoever takes it.</summary>
public sealed class Star : Component
{
    const float Height = 10;
    const float BirthTime = 2, BirthGravity = 68.6f, Landing = 0.2f;
    const float FlightTime = 1, Gravity = 29.4f, CatchTime = 2;

    const float Resting = 60, Flying = 500;       // degrees a second

    Vector3 _spot;
    Job? _birth;

    /// <summary>Seen when it lands, while it lies there, in flight, and when it is caught.</summary>
    public required Node AppearFx { get; init; }

    /// <inheritdoc cref="AppearFx"/>
    public required Node StarObj { get; init; }

    /// <inheritdoc cref="AppearFx"/>
    public required Node FlyFx { get; init; }

    /// <inheritdoc cref="AppearFx"/>
    public required Node CatchFx { get; init; }

    public void Init(float x, float z)
    {
        _spot = new(x, Height, z);
        _birth = Run(IBirth());
    }

    /// <summary>A ship may be there before the star.</summary>
    public void BeCatche(ShipControl sc)
    {
        _birth?.Stop();
        Run(IBeCatche(sc));
    }

    protected override void OnFrame() => Node.Turn((StarObj.Active ? Resting : Flying) * Time.Delta);

    async Routine IBirth()
    {
        var places = CfgMgr.GetTable<Config.mode5_config>().Row;
        var arc = new Arc(new(places.StarBirthPosX[GameData.MapID], Height, places.StarBirthPosZ[GameData.MapID]), Height, BirthGravity, BirthTime);
        Show(FlyFx);
        for (float t = 0; t < BirthTime; await Wait.Frame)
        {
            t += Time.Delta;
            Node.Position = arc.At(t, _spot);
        }
        Show(AppearFx);
        await Wait.Seconds(Landing);
        Show(AppearFx, StarObj);
    }

    async Routine IBeCatche(ShipControl sc)
    {
        Show(FlyFx);
        var arc = new Arc(Node.Position, Height, Gravity, FlightTime);
        for (float t = 0; t < FlightTime; await Wait.Frame)
        {
            if (BattleInfo.Ins.GameOver) return;
            t += Time.Delta;
            Node.Position = arc.At(t, sc.Center);
        }
        Show(CatchFx);
        for (float t = 0; t < CatchTime; t += Time.Delta)
        {
            if (BattleInfo.Ins.GameOver) return;
            Node.Position = sc.Node.Position;
            await Wait.Frame;
        }
        Node.Destroy();
    }

    void Show(params ReadOnlySpan<Node> shown)
    {
        foreach (var part in (ReadOnlySpan<Node>)[AppearFx, StarObj, FlyFx, CatchFx]) part.Active = shown.Contains(part);
    }
}
