namespace Korvane;

/// <summary>Something on the water that a ship can take. It is thrown on deck, and shines there for a while.</summary>
/// <param name="deck">How high it comes down, in metres.</param>
/// <param name="shining">For so many seconds.</param>
public abstract class Catch(float deck, float shining) : Component
{
    const float FlightTime = 1;

    /// <summary>All that may be seen of it, by turns.</summary>
    protected abstract Node[] Parts { get; }

    /// <summary>What is seen of it in flight.</summary>
    protected abstract Node[] InFlight { get; }

    /// <summary>Seen when it is caught.</summary>
    public required Node CatchFx { get; init; }

    public virtual void BeCatche(ShipControl sc) => Run(IBeCatche(sc));

    protected void Show(params ReadOnlySpan<Node> shown)
    {
        foreach (var part in Parts) part.Active = shown.Contains(part);
    }

    async Routine IBeCatche(ShipControl sc)
    {
        Show(InFlight);
        var arc = new Arc(Node.Position, deck, Arc.Gravity, FlightTime);
        for (float t = 0; t < FlightTime; await Wait.Frame)
        {
            if (BattleInfo.Ins.GameOver) return;
            t += Time.Delta;
            Node.Position = arc.At(t, sc.Center);
        }

        Show(CatchFx);
        for (float t = 0; t < shining; t += Time.Delta)
        {
            if (BattleInfo.Ins.GameOver) return;
            Node.Position = sc.Node.Position;
            await Wait.Frame;
        }
        Node.Destroy();
    }
}
