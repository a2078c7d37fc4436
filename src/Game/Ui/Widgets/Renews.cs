namespace Korvane;

/// <summary>
/// Asks the server again when the time of what it has said is over, as long as the node is shown. While the line is lost it waits, and until all
/// that was missed is there: a server that does not know the player yet has nothing for him, and afterwards there may be nothing left to ask.
/// </summary>
/// <param name="end">Moves on with the answer.</param>
public sealed class Renews(Func<DateTimeOffset> end, Func<MainClient, Routine> ask) : Component
{
    /// <summary>An answer that is out of date when it comes is not asked for again at once.</summary>
    const float Pause = 5;

    Job? _asking;

    /// <summary>Off, the question waits.</summary>
    public Func<bool> MayAsk { get; init; } = () => true;

    protected override void OnFrame()
    {
        if (_asking is { IsRunning: true } || MainClient.Ins is not { IsUpToDate: true } client || end() > GameData.Now || !MayAsk()) return;
        _asking = Play(Ask(client));
    }

    async Routine Ask(MainClient client)
    {
        await ask(client);
        await Wait.RealSeconds(Pause);
    }
}
