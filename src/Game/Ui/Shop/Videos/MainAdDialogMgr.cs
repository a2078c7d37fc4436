using Msg;

namespace Korvane;

/// <summary>The day's rewards for videos: the pictures of one film, taken in their order. The premium pass needs no videos.</summary>
public sealed partial class MainAdDialogMgr : BaseDialog, IDraws, ISingle<MainAdDialogMgr>
{
    public static MainAdDialogMgr? Ins => ISingle<MainAdDialogMgr>.Ins;

    public required IReadOnlyList<Node> Items { get; init; }

    /// <summary>Stands below the next reward.</summary>
    public required Node Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    public required Countdown RemainingText { get; init; }

    /// <summary>What the pass has to do with it; without one it leads there.</summary>
    public required LanguageLabel Des { get; init; }
    public required Node BpBg { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static Config.other.Types.Record Rd => Config.other.Row;

    /// <summary>How many were taken today, which is the place of the next one.</summary>
    static int Taken => Rd.AdGemTimes - GameData.MyPlayerInfo!.AdGemRemainingTimes;

    public void Draw()
    {
        int taken = Taken;
        for (int i = 0; i < Items.Count; i++)
        {
            bool isNext = i == taken;
            Items[i].Scale = isNext ? 1.07f : 1;
            Items[i].Get("CompletedIcon").Active = i < taken;
            Items[i].Get("Lock").Active = i > taken;
            Items[i].Get("Shade").Active = !isNext;
            Items[i].Get("Chosen").Active = isNext;
        }
        Btn.Active = taken < Items.Count;
        if (Btn.Active) Btn.AnchoredX = Items[taken].AnchoredX;
        BtnText.Value = PassLevel.HasPremium ? "[[receive]]" : "[[watch]]";
        BpBg.Active = !PassLevel.HasVip;
        Des.Value = PassLevel.HasPremium ? "[[has_ad_reward_vip]]" : "[[ad_reward_vip_tips]]";
        RemainingText.End = GameData.MyPlayerInfo!.ClanRefreshTime;
    }

    public void Receive()
    {
        if (!Animationing) Run(IGetAdGem());
    }

    /// <summary>A look into the chest at the end of the film.</summary>
    public void ShowBox(int chestId)
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<PromotionBoxDialog>(box => box.Init(chestId, GameData.MyArenaLv(), "[[parts_chest]]"));
    }

    public void ShowVipDialog()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<BattlePassVipMgr>();
    }

    /// <summary>A new day brings new ones.</summary>
    protected override void OnFrame()
    {
        if (RemainingText.End <= GameData.Now && GameData.MyPlayerInfo!.ClanRefreshTime > GameData.Now)
        {
            GameData.MyPlayerInfo.AdGemRemainingTimes = Rd.AdGemTimes;
            GameData.HasChanged();
        }
        base.OnFrame();
    }

    async Routine IGetAdGem()
    {
        if (!PassLevel.HasPremium && !await Menu.Busy(ADUtil.Watch(GetChestAdChannelR.Types.AdPos.GetGem))) return;
        int reward = Taken;
        CardResourceMgr.Ins!.ClearCards();
        if ((await Menu.Busy(MainClient.Ins!.ReceiveAdGem(reward + 1))).Rlt != ReceiveAdGemA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[taken_already]]");
            return;
        }
        var prize = Prize.OfVideo(Rd, reward);
        if (prize.Kind == PrizeKind.Chest) ChestOpening.Show(prize.Id);
        else Menu.Fly(prize, Items[reward].Get("Icon"));
    }
}
