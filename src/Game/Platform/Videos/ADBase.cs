namespace Korvane;

/// <summary>A way to an advertising network. The server chooses among them by their numbers.</summary>
public abstract class ADBase
{
    /// <summary>The video that was shown has earned its reward and is closed.</summary>
    public Action? CompleteCallback { get; set; }

    /// <summary>Whether one has begun.</summary>
    public Action<bool>? ShowResultCallback { get; set; }

    /// <summary>It is closed, whether or not it has earned anything.</summary>
    public Action? ClosedCallback { get; set; }

    /// <summary>It has nothing to offer now.</summary>
    public Action? LoadFailedCallback { get; set; }

    public bool Inited { get; private set; }

    /// <summary>Once; one that could not begin is asked again.</summary>
    public void Init(string gameId) => Inited = Inited || OnInit(gameId);

    protected abstract bool OnInit(string gameId);

    /// <param name="posId">The place in the game that shows it, as the network calls it.</param>
    public abstract bool IsReady(string posId);

    /// <inheritdoc cref="IsReady"/>
    public abstract void LoadAd(string posId);

    /// <inheritdoc cref="IsReady"/>
    public abstract void ShowAd(string posId);
}

/// <summary>A network that this client does not have: the server may name it, but it never shows anything.</summary>
sealed class AbsentChannel : ADBase
{
    protected override bool OnInit(string gameId) => true;

    public override bool IsReady(string posId) => false;

    public override void LoadAd(string posId) { }

    public override void ShowAd(string posId) => ShowResultCallback?.Invoke(false);
}
