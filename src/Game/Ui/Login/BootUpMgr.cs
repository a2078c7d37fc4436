namespace Korvane;

/// <summary>Shows the logo while the next scene gets ready behind it.</summary>
public sealed class BootUpMgr : Component
{
    /// <summary>Everything that is seen.</summary>
    public required Node InitTrans { get; init; }

    /// <summary>What the next scene shows of the world. Drawn once behind the logo, it is quick there.</summary>
    public required Func<Node> Behind { get; init; }

    /// <summary>Seconds that the logo stays, however quick the rest is.</summary>
    public float ShowLogoDur { get; init; } = 2;

    public required string ToScene { get; init; }

    protected override void OnStarted() => Run(Begin());

    async Routine Begin()
    {
        InitTrans.Active = true;
        _ = Task.Run(MainClient.OwnTables);     // the login needs them at once

        double shown = Time.Real;
        await SoundMgr.Ins!.LoadAudioController();
        var next = World.Scenes.LoadAsync(ToScene) ?? throw new KeyNotFoundException($"There is no scene \"{ToScene}\".");
        next.MayShow = false;
        await Wait.Drawn;
        World.Scenes.Current!.Add(Behind());
        await Wait.RealSeconds((float)(shown + ShowLogoDur - Time.Real));
        next.MayShow = true;
    }
}
