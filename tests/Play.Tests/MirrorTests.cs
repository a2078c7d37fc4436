using Msg;

namespace Korvane.Tests;

/// <summary>What an answer changes here is what the server has changed there.</summary>
public sealed class MirrorTests : IDisposable
{
    readonly Sailor _ada = new();

    public MirrorTests()
    {
        _ada.Servers.Admit(Device.Id, new Player
        {
            Name = "Ada", Region = "GB", Lv = 20, Score = 2600, BestScore = 2600, Gold = 5_000_000, Gem = 50_000, CrewToken = 5000, SkinToken = 5000, SeasonToken = 5000,
            ShipPartsToken = 5000, CaptainPartsToken = 5000, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50, WinTimes = 40, ExpPackageNums = "5,5,5",
        }, [Ship(1, isBuilt: true), Ship(2, isBuilt: false)], [new() { CfgId = 1, Lv = 1, Onwed = true, Pices = 500 }, new() { CfgId = 2, Lv = 1, Pices = 500 }], [new Crew { Id = 1, OwnNum = 3 }]);
        _ada.Login();
        _ada.Do(Client.TotalRankMembers());       // on the way to the season's shop
        _ada.Run(3);
        Hand.DismissGreetings();
    }

    public void Dispose() => _ada.Dispose();

    static Ship Ship(int id, bool isBuilt) =>
        new() { CfgId = id, Builded = isBuilt, Lv = 3, Grade = 1, NowCaptain = isBuilt ? 1 : 0, ArmorPices = 500, CannonPices = 500, TorpedoPices = 500, HornsPices = 500 };

    static MainClient Client => MainClient.Ins!;

    /// <summary>By its answer: what is asked, and what the account needs for it.</summary>
    static readonly (string Answer, Func<Routine> Ask, Action<Account>? Prepare)[] _requests =
    [
        ("BuildShipA", () => Client.BuildShip(2), null), ("UpgradeModuleA", () => Client.UpgradeModule(1, ModuleType.MtCannon), null), ("ChangeShipA", () => Client.ChangeMyShip(2), null),
        ("CostExpPackageA", () => Client.CostExpPacakge(1, 1), null), ("UseCoatingA", () => Client.UseCoating(1, 1), null), ("SellShipPartsA", () => Client.SellShipParts(2), null),
        ("ExchangeShipPartsA", () => Client.ExchangeShipParts(2, ModuleType.MtCannon, 2), null), ("HireCaptainA", () => Client.HireCaptain(2), null), ("UpgradeCaptainA", () => Client.UpgradeCaptain(1), null),
        ("SellCaptainPartsA", () => Client.SellCaptainParts(2), null), ("ExchangeCaptainPartsA", () => Client.ExchangeCaptainParts(2, 2), null), ("RecruitCrewA", () => Client.RecruitCrew(RecruitKind.GemFive), null),
        ("RecruitCrewByTokenA", () => Client.RecruitCrewByToken(1), null), ("ChangeCrewFormA", () => Client.ChangeCrewForm(1, 1, 0, 1), null), ("DismissOneCrewA", () => Client.DismissOneCrew(1, 1, 1), null),
        ("OpenCrewPosByGemA", () => Client.OpenCrewPosByGem(GameData.MyPlayerInfo!.CrewOpenState[0] + 1), null),
        ("PickChestA", () => Client.PickChest(1, 1), me => me.Chests.Add(new() { Idx = 1, Quality = 2, Arena = 3 })),
        ("PickExtraChestA", () => Client.PickExtraChest(true), me => me.Info.ExtraChest = new() { Quality = 2, Arena = 3 }), ("PickFreeChestA", () => Client.PickFreeChest(), null),
        ("PickTaskChestA", () => Client.PickTaskChest(false), me => me.TaskScore = me.WeeklyTaskScore = 10_000), ("PickTaskWeeklyChestA", () => Client.PickTaskWeeklyChest(6), null),
        ("ReceiveDailyTaskRewardA", () => Client.ReceiveTaskReward(1), null), ("PickLeagueChestA", () => Client.PickLeagueChest(), me => me.Info.LeagueState = 1),
        ("AchievementFinishA", () => Client.AchievementFinish((int)AchType.AtWinTimes), null), ("ReceiveBattlePassRewardA", () => Client.ReceiveBattlePassReward(4, isVip: false), me => me.PassScore = 10_000),
        ("BuySeasonShopItemA", () => Client.BuySeasonShopItem(4), null), ("ReceiveSignA", () => Client.ReceiveSign(isChest: true), null), ("ReceiveNewSignA", () => Client.ReceiveNewSign(1), null),
        ("ReceiveNewPlayerScoreRewardA", () => Client.ReceiveNewPlayerScoreReward(1), null), ("BuyModuleA", () => Client.BuyPice(1), null), ("BuyDailyPiceA", () => Client.BuyDailyPice(1, ModuleType.MtArmor), null),
        ("BuyChestA", () => Client.BuyChest(GameData.ShopChestList[0].ChestCfgId), null), ("ExchangeA", () => Client.Exchange(1), null), ("ReceiveShopFreeAwardsA", () => Client.ReceiveShopFreeAwards(isBox: false), null),
        ("BuyPromotionA", () => Client.BuyPrmotion(2, ModuleType.MtCannon), null), ("ReceiveAdGemA", () => Client.ReceiveAdGem(1), null),
        ("ReceiveAdventureRewardA", () => Client.ReceiveAdventureReward(GameData.CurAdventure!.Id, isChest: false), me => me.Info.CurAdventure.Progress = 1000),
        ("GetOnHookRewardsA", () => Client.GetOnHookReward(), me => me.IdleSince = me.IdleSince.AddHours(-7)), ("GetKillSeaMonsterRewardsA", () => Client.GetKillSeaMonsterRewards(), null), ("RenameA", () => Client.Rename("Moss, the Old", "DE"), null),
        ("QuickJoinClanA", () => Client.QuickJoinClan(), null), ("ClanDailySignA", () => Client.ClanSign(), me => me.ClanFrom = default), ("ContributionA", () => Client.Contribution(2), null),
        ("BuyClanShopItemA", () => Client.BuyClanShopItem(4), me => me.Info.ClanToken = 10_000), ("ReceiveClanWelfareA", () => Client.ReceiveClanWelfare(), me => me.Wages = 100),
        ("LeaveClanA", () => Client.LeaveClan(), null), ("CreateClanA", () => Client.CreateClan("Salt", "DE", "", 1, 1, 3), null),
    ];

    /// <summary>Or, when the answer is lost with its line, what he finds when he is back.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_each_request_he_has_what_the_server_says_he_has(bool isLost)
    {
        var me = _ada.Servers.Accounts.All[0];
        foreach (var (answer, ask, prepare) in _requests)
        {
            prepare?.Invoke(me);
            Finish(Reload());
            string before = Own();
            if (isLost) _ada.Servers.Faults.Add(answer, Fault.Cut);
            Finish(ask());
            _ada.Until(() => GameData.HasChannelLogin && !MenuMgr.Ins!.Loading.Node.Active);
            string after = Own();
            Finish(Reload());
            Assert.Equal($"{answer}\n{Own()}", $"{answer}\n{after}");
            Assert.NotEqual($"{answer}\n{before}", $"{answer}\n{after}");
        }
    }

    static async Routine Reload()
    {
        await Client.GetPlayerInfo();
        await Client.LoadLists();
    }

    void Finish(Routine work)
    {
        _ada.Do(work);
        _ada.Until(() => !work.IsRunning);
    }

    static string Own()
    {
        var me = GameData.MyPlayerInfo!;
        return string.Join('\n',
        [
            $"{me.Name}, {me.ClanTag}, level {me.Lv} {me.Exp}, sails {me.NowShip} with {me.NowCaptain}, {me.Gold} gold, {me.Gem} gems",
            $"tokens {me.CrewToken} {me.SkinToken} {me.SeasonToken} {me.ShipPartsToken} {me.CaptainPartsToken} {me.ClanToken}, bottles {string.Join(' ', GameData.ExpPackageNums)}",
            .. GameData.AllShips.Values.Select(ship => $"ship {ship.CfgId} {ship.Builded} {ship.Lv} {ship.Exp} {ship.CoatingId}, pieces {ship.ArmorPices} {ship.CannonPices} {ship.TorpedoPices} {ship.RamPices}"),
            .. GameData.AllCaptains.Values.Select(captain => $"captain {captain.CfgId} {captain.Owned} {captain.Lv}, pieces {captain.Pices}"),
            .. GameData.CrewList.Values.OrderBy(card => card.Id).Select(card => $"crew {card}"),
            .. GameData.CrewFormList.Select(form => $"formation {form}"),
            .. GameData.AllShipSkins.Values.Where(skin => skin.Own).Select(skin => $"skin {skin.CfgId}"),
            $"taken: gifts {GameData.GiftStep}, days {me.SignIndex} {GameData.NewSignIndex}, steps {GameData.NewPlayerScoreReceiveIndex}, stars {GameData.Achs.Values.Sum(kind => kind.Star)}, of the pass {string.Join(' ', GameData.BPItemStates)}, for tasks {string.Join(' ', GameData.TaskRewardStates)}",
            $"tasks {string.Join(' ', GameData.MyTaskList.Values.Select(task => task.Process))}",
            $"left: films {me.AdGemRemainingTimes}, chests {string.Join(' ', GameData.ShopChestList.Select(offer => offer.LeftNum))}, pieces {string.Join(' ', GameData.ShopPiceList.Select(offer => offer.LeftNum))}, today's {string.Join(' ', GameData.DailyShopPiceList.Values.Select(offer => offer.State))}",
            $"offers {string.Join(' ', GameData.ShopPromotionList.Values.Select(offer => offer.Index + offer.State))}, free {GameData.ShopFree?.IsReceived}, season's shop {string.Join(' ', GameData.SeasonShopState)}",
            $"open places {string.Join(' ', me.CrewOpenState)}, chests {string.Join(' ', GameData.BattleChests.Keys)}, league's {me.LeagueState}",
        ]);
    }
}
