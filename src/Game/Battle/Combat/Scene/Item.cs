namespace Korvane;

/// <summary>Something that floats on the water. A ship that takes it gets it thrown on deck.</summary>
public sealed class Item : Component
{
    const float Gravity = 29.4f, FlightTime = 1, CatchTime = 1;
    const float Height = 5, Deck = 7.5f;

    /// <summary>Seen while it floats, itself, behind it in flight, and when it is caught.</summary>
    public required Node LightFx { get; init; }

    /// <inheritdoc cref="LightFx"/>
    public required Node Thing { get; init; }

    /// <inheritdoc cref="LightFx"/>
    public required Node FlyFx { get; init; }

    /// <inheritdoc cref="LightFx"/>
    public required Node CatchFx { get; init; }

    public void Init(float x, float z)
    {
        Node.Position = new(x, Height, z);
        Show(LightFx, Thing);
    }

    public void BeCatche(ShipControl sc) => Run(IBeCatche(sc));

    async Routine IBeCatche(ShipControl sc)
    {
        Show(Thing, FlyFx);
        var arc = new Arc(Node.Position, Deck, Gravity, FlightTime);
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
        foreach (var part in (Node[])[LightFx, Thing, FlyFx, CatchFx]) part.Active = shown.Contains(part);
    }
}
