using Msg;

namespace Korvane;

static class EventStages
{
    [Template("Stages/Pass")]
    static Node Pass() => Stage.Menu(SetOut, _ => BattlePassSceneMgr.Open());

    [Template("Stages/PassMore")]
    static Node PassMore() => Stage.Menu(SetOut, menu => menu.Open<BattlePassVipMgr>());

    [Template("Stages/PassReward")]
    static Node PassReward() => Stage.Menu(SetOut, _ => PrizeInfo.Show(new(PrizeKind.Skin, 1, 13)));

    [Template("Stages/SignIn")]
    static Node SignIn() => Stage.Menu(() =>
    {
        SetOut();
        (SignItem.Types.SignItemType Kind, int Num, Pice? Pice)[] gifts =
        [
            (SignItem.Types.SignItemType.Gold, 220, null), (SignItem.Types.SignItemType.Pice, 0, new() { ShipCfgId = 5, PiceCnt = 6 }), (SignItem.Types.SignItemType.Gem, 6, null),
            (SignItem.Types.SignItemType.CrewToken, 5, null), (SignItem.Types.SignItemType.Pice, 0, new() { CapCfgId = 4, PiceCnt = 4 }), (SignItem.Types.SignItemType.Gold, 240, null),
        ];
        for (int i = 0; i < 30; i++) GameData.SignItems.Add(new SignItem { ItemType = gifts[i % 6].Kind, Num = gifts[i % 6].Num, Pices = gifts[i % 6].Pice });
        (GameData.MyPlayerInfo!.SignIndex, GameData.MyPlayerInfo.SignRemainingTimes, GameData.MyPlayerInfo.IsHoliday) = (10, 1, true);
    }, menu => menu.Show<SignSceneMgr>());

    [Template("Stages/SignInCards")]
    static Node SignInCards() => Stage.Menu(SetOut, menu =>
    {
        var dialog = menu.Show<SignSceneMgr2>();
        dialog.OnClick(dialog.Items[1]);
    });

    [Template("Stages/GiftCode")]
    static Node GiftCode() => Stage.Menu(SetOut, menu => menu.Show<CdkeyDialogMgr>().Code.Content = "LANTERN-7Q4");

    [Template("Stages/Events")]
    static Node Events() => Stage.Menu(() =>
    {
        SetFairs();
        GameData.NewSignIndex = 2;
        GameData.NoticeList.Add(new MyNotice { Id = 1, Sender = "Harbour master", Msg = "The lighthouse is painted this week. Mind the ladders." });
    }, menu => menu.Open<ActiveMgr>());

    [Template("Stages/FestivalGifts")]
    static Node FestivalGifts() => Greet("TimeLimitSignDialog");

    [Template("Stages/TopUp")]
    static Node TopUp() => Greet("TopUpDialog");

    [Template("Stages/SkinTokens")]
    static Node SkinTokens() => Greet("GiveSkinTokenDialog");

    [Template("Stages/Beginner")]
    static Node Beginner() => Greet("NewPlayerScoreDialog");

    [Template("Stages/Anniversary")]
    static Node Anniversary() => Greet("AnniversaryDialog");

    [Template("Stages/CustomPack")]
    static Node CustomPack() => Stage.Menu(SetFairs, menu =>
    {
        menu.ShowDialog("CustomizePackDialog");
        CustomizePackMgr.Ins!.ItemOnClick(0, 4);
        CustomizePackMgr.Ins.ItemOnClick(2, 3);
    });

    static Node Greet(string dialog) => Stage.Menu(SetFairs, menu => menu.ShowDialog(dialog));

    /// <summary>More than is ever on at once.</summary>
    static void SetFairs()
    {
        SetOut();
        GameData.MyPlayerInfo!.BestScore = 268;
        GameData.NewSignIndex = 8;
        (GameData.TimeLimitSignIndex, GameData.TimeLimitSignTimeStr) = (2, "2026.12.16~2026.12.24");
        (GameData.TopUpHasChargeToken, GameData.TopUpHasReceivedState, GameData.TopUpTimeStr) = (1020, [true, true, false, false, false, false], "2026.12.23~2026.12.30");
        (GameData.NewPlayerScoreReceiveIndex, GameData.NewPlayerScoreEndTime) = (3, GameData.TimeIn(386_400));
        GameData.AnniversaryInfo = new AnniversaryActive { Token = 43, TodayHasGet = 6, ActiveTime = "2026.12.23~2027.1.1" };
        GameData.AnniversaryHasExchangeNum = [2, 0, 2, 0, 1, 0, 0, 0];
        GameData.SkinTokenActiveInfo = new GiveSkinTokenActive { RewardSkinToken = 12, ActiveTime = "2026.12.23~2026.12.30" };
        GameData.CustomizePackInfo = MyCustomizePackInfo.MergeMsg(new CustomizePackActive { Lv1State = "0,1,0,0,0", Lv2State = "0,0,1,0,0", Lv3State = "0,0,0,0,1", ActiveTime = "2026.12.19~2026.12.25" });
    }

    [Template("Stages/SeasonShop")]
    static Node SeasonShop() => Stage.Menu(() =>
    {
        SetOut();
        GameData.MyPlayerInfo!.SeasonToken = 128;
    }, menu => menu.Open<SeasonShopMgr>());

    [Template("Stages/NewSeason")]
    static Node NewSeason() => Stage.Menu(SetOut, menu =>
    {
        GameData.SeasonChangeInfo = new SeasonChangeInfoA { PreSocre = 768, CurScore = 731, AddSeasconToken = 36 };
        menu.Show<NewSeasonMgr>();
    });

    /// <summary>A season that is half over.</summary>
    internal static void SetOut()
    {
        SamplePlayer.SetOut();
        IapMediater.Ins?.InitializePurchasing();
        GameData.BPInfo = new GetBattlePassInfoA { Season = 1, CurScore = 1180, SeasonUnlockIndex = 17 };
        GameData.BPEndTime = GameData.BPNextBTime = GameData.TimeIn(1_577_640);
        GameData.BPItemStates = [.. Enumerable.Range(0, 35).Select(i => i < 9 ? 1 : 0)];
    }
}
