namespace Korvane;

/// <summary>The dock is heard while its node is shown, and now and then a bird.</summary>
public sealed class DockSounds : Component
{
    const string Dock = "DockSound";

    protected override void OnShown()
    {
        if (!SoundMgr.IsPlaying(Dock)) SoundMgr.Play(Dock);
        Run(Birds());
    }

    protected override void OnHidden()
    {
        SoundMgr.Stop(Dock);
        SoundMgr.Stop("BirdSound");
    }

    static async Routine Birds()
    {
        await Wait.Seconds(GameRandom.Range(0, 6));
        while (true)
        {
            SoundMgr.Play("BirdSound");
            await Wait.Seconds(GameRandom.Range(10, 16));
        }
    }
}
