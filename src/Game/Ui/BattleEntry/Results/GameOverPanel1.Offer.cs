namespace Korvane;

/// <summary>More gold for a video, when the server offers it.</summary>
public sealed partial class GameOverPanel1
{
    int _gold;

    public required Node AdBtn { get; init; }
    public required LanguageLabel ExtraGold { get; init; }

    public bool HasExtraReward { get; private set; }

    /// <summary>A video is on its way; until it has opened there is no way on.</summary>
    public bool IsLock { get; private set; }

    public void ReceiveExtraReward()
    {
        if (IsLock) return;
        bool isReady = ADUtil.IsReady();
        SoundMgr.Play(isReady ? "ButtonOn" : "ErrorSound");
        if (!isReady) TextTipsMgr.Create(Node, "[[ad_loading_tips]]");
        else if (MainClient.Ins is { Connected: true } client) Run(WatchVideo(client));
    }

    void ShowOffer(Msg.BattleRecord record)
    {
        (HasExtraReward, _gold) = (record.HasExtraReward, record.RewardGold);
        ExtraGold.Value = $"× {CfgMgr.GetTable<Config.other>().Row.BattleAdGoldRate}";
    }

    async Routine WatchVideo(MainClient client)
    {
        IsLock = true;
        var answer = await client.GetChestAdChannel(Msg.GetChestAdChannelR.Types.AdPos.BattleExtraReward);
        ADUtil.ShowAd(answer.Channels, () => Run(Receive()), isOpen =>
        {
            IsLock = false;
            if (!isOpen) TextTipsMgr.Create(Node, "[[ad_loading_tips]]");
        });
    }

    async Routine Receive()
    {
        IsLock = false;
        await Wait.Until(() => MainClient.Ins is { Connected: true } && GameData.HasChannelLogin);
        int from = _gold;
        _gold = await MainClient.Ins!.ReceiveAdExtraReward(from);
        AdBtn.Active = false;
        await Node.Animate(0.8f, () => share => ClanBattleGemText.Content = $"+{(int)float.Lerp(from, _gold, share)}");
    }
}
