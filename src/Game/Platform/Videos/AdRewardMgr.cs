namespace Korvane;

/// <summary>The network that shows videos.</summary>
sealed class AdRewardMgr(IVideos network) : ADBase
{
    bool _isRewarded;

    protected override bool OnInit(string gameId)
    {
        network.Shown += () => ShowResultCallback?.Invoke(true);
        network.ShowFailed += () => ShowResultCallback?.Invoke(false);
        network.Rewarded += () => _isRewarded = true;
        network.Closed += Close;
        network.Lost += () => LoadFailedCallback?.Invoke();
        network.Start(gameId);
        return true;
    }

    public override bool IsReady(string posId) => network.IsReady;

    /// <summary>The network does so by itself.</summary>
    public override void LoadAd(string posId) { }

    public override void ShowAd(string posId)
    {
        _isRewarded = false;
        if (IsReady(posId)) network.Show(posId);
        else ShowResultCallback?.Invoke(false);
    }

    void Close()
    {
        bool isRewarded = _isRewarded;
        _isRewarded = false;
        if (isRewarded) CompleteCallback?.Invoke();
        ClosedCallback?.Invoke();
    }
}
