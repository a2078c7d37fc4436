namespace Korvane;

/// <summary>A page after the battle. Its button leads to the next one.</summary>
public abstract class ResultPage : Component
{
    /// <summary>It still opens, and takes no orders.</summary>
    public bool IsUIAnimationing { get; protected set; }

    /// <summary>Whether there is something to show to others yet.</summary>
    protected virtual bool MayShare => !IsUIAnimationing;

    public abstract void GameOver(Msg.GameOver mgo);

    public virtual void Continue() => Node.FindAbove<GameOverUI>()?.Continue();

    protected override void OnFrame()
    {
        if (Input.Focus == null && Input.Keys.WentDown(Key.Enter) && !World.Scenes.Current!.All<BaseDialog>().Any()) Continue();
    }

    public void Share()
    {
        if (!MayShare) return;
        SoundMgr.Play("ButtonOn");
        Run(ShareMediator.ShareWithNative("Korvane"));
    }
}
