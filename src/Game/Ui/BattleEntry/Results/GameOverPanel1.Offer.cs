namespace Korvane;

/// <summary>More gold for a video, when the server offers it.</summary>
public sealed partial class GameOverPanel1
{
    int _gold;

    /// <summary>From the press until he sees the gold.</summary>
    Job? _raise;

    public required Node AdBtn { get; init; }
    public required LanguageLabel ExtraGold { get; init; }

    public bool HasExtraReward { get; private set; }

    /// <summary>A video is on its way; until it has opened there is no way on.</summary>
    public bool IsLock { get; private set; }

    public void ReceiveExtraReward()
    {
        if (_raise is not { IsRunning: true } && MainClient.Ins is { Connected: true }) _raise = Run(WatchVideo());
    }

    void ShowOffer(Msg.BattleRecord record)
    {
        (HasExtraReward, _gold) = (record.HasExtraReward, record.RewardGold);
        ExtraGold.Value = $"× {Config.other.Row.BattleAdGoldRate}";
    }

    async Routine WatchVideo()
    {
        IsLock = true;
        try
        {
            if (!await ADUtil.Watch(Msg.GetChestAdChannelR.Types.AdPos.BattleExtraReward, Node)) return;
        }
        finally
        {
            IsLock = false;
        }
        int from = _gold;
        _gold = await MainClient.Ins!.ReceiveAdExtraReward(from);
        AdBtn.Active = false;
        await Node.Animate(0.8f, () => share => GoldText.Content = $"+{(int)float.Lerp(from, _gold, share)}");
    }
}
