using System.Reflection;
using Google.Protobuf;
using Msg;

namespace Korvane.Tests;

public sealed class RequestTests : IDisposable
{
    readonly ScriptedServer _server = new();

    static MyPlayer Me => GameData.MyPlayerInfo!;

    public void Dispose() => _server.Dispose();

    /// <summary>All that screens may ask. A wrong pair of messages would wait for ever.</summary>
    public static IEnumerable<object[]> Requests =>
        from method in typeof(MainClient).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        where method.ReturnType.IsAssignableTo(typeof(Routine))
        where method.Name is not ("SignIn" or "LoadLists" or "GetPlayerInfo")    // more than one, or nothing without content
        select new object[] { method.Name };

    [Theory]
    [MemberData(nameof(Requests))]
    public void Every_request_is_sent_and_ends_with_its_answer(string name)
    {
        var method = typeof(MainClient).GetMethod(name)!;
        var request = (Routine)method.Invoke(ScriptedServer.Client, [.. method.GetParameters().Select(Sample)])!;
        _server.Ask(request);
        Assert.False(request.IsRunning);
        Assert.False(request.WasStopped);
        Assert.NotEmpty(_server.Heard);
    }

    public sealed record Case(Func<MainClient, Routine> Ask, IMessage Sent, IMessage Answer, Func<object> State, object Expected);

    /// <summary>What is sent, what the server says, and what has changed then.</summary>
    static readonly Dictionary<string, Case> _cases = new()
    {
        ["a ship is built"] = new(c => c.BuildShip(1), new BuildShipR { ShipCfgId = 1 },
            new BuildShipA { Rlt = BuildShipA.Types.Rlt.Success, Ship = new Ship { CfgId = 1, Builded = true, Lv = 1 }, Gold = 400, PlayerLv = 2, PlayerExp = 3 },
            () => (GameData.AllShips[1].Builded, Me.Gold, Me.Lv, Me.Exp), (true, 400L, 2, 3)),
        ["a refusal tells how things are too"] = new(c => c.UpgradeShip(1), new UpgradeShipR { ShipCfgId = 1 },
            new UpgradeShipA { Rlt = UpgradeShipA.Types.Rlt.ErrNotEnoughGold, Ship = new Ship { CfgId = 1, Grade = 2 }, Gold = 10 },
            () => (GameData.AllShips[1].Grade, Me.Gold), (2, 10L)),
        ["the captain comes with his ship"] = new(c => c.ChangeMyShip(1), new ChangeShipR { ShipId = 1 }, new ChangeShipA { Ok = true },
            () => (Me.NowShip, Me.NowCaptain), (1, 1)),
        ["an exchange of pieces"] = new(c => c.ExchangeShipParts(1, ModuleType.MtCannon, 4), new ExchangeShipPartsR { ShipCfgId = 1, PiceType = ModuleType.MtCannon, Num = 4 },
            new ExchangeShipPartsA { Rlt = ExchangeShipPartsA.Types.Rlt.Success, CurShipPartsToken = 6 }, () => (GameData.AllShips[1].CannonPices, Me.ShipPartsToken), (9, 6)),
        ["a coating that is refused"] = new(c => c.UseCoating(3, 1), new UseCoatingR { CoatingId = 3, ShipId = 1 }, new UseCoatingA { CurGem = 55 },
            () => (Me.Gem, GameData.AllShips[1].CoatingId), (55, 0)),
        ["no package is left"] = new(c => c.CostExpPacakge(1, 1), new CostExpPackageR { PackageId = 1, ShipId = 1 },
            new CostExpPackageA { Rlt = CostExpPackageA.Types.Rlt.ErrNoPackage, NowLv = 4, NowExp = 2 }, () => (GameData.ExpPackageNums[0], GameData.AllShips[1].Lv), (0, 4)),
        ["one new card comes twice"] = new(c => c.RecruitCrew(RecruitKind.GemFive), new RecruitCrewR { RecruitType = 4 },
            new RecruitCrewA { Rlt = RecruitCrewA.Types.Rlt.Success, Crews = { new Crew { Id = 5, OwnNum = 1 }, new Crew { Id = 5, OwnNum = 1 }, new Crew { Id = 1, OwnNum = 9 } }, Gem = 1, Gold = 2 },
            () => (GameData.CrewList[5].OwnNum, GameData.CrewList[1].OwnNum, Me.CrewGemRecruitTimes, Me.Gem, Me.Gold), (2, 3, 5, 1, 2L)),
        ["the last copies leave"] = new(c => c.DismissAllCrew([new Crew { Id = 1, OwnNum = 2 }]), new DismissAllCrewR { Crews = { new Crew { Id = 1, OwnNum = 2 } } },
            new DismissAllCrewA { Rlt = DismissAllCrewA.Types.Rlt.Success, CrewToken = 8 }, () => (GameData.CrewList.ContainsKey(1), Me.CrewToken), (false, 8)),
        ["a captain is hired"] = new(c => c.HireCaptain(1), new HireCaptainR { CaptainCfgId = 1 },
            new HireCaptainA { Rlt = HireCaptainA.Types.Rlt.Success, Captain = new Msg.Captain { CfgId = 1, Onwed = true, Lv = 1, Pices = 2 }, Gold = 880 },
            () => (GameData.AllCaptains[1].Owned, GameData.AllCaptains[1].Pices, Me.Gold), (true, 2, 880L)),
        ["a chest begins to unlock"] = new(c => c.OpenChest(1), new OpenChestR { Idx = 1 }, new OpenChestA { Rlt = OpenChestA.Types.Rlt.Success }, () => GameData.BattleChests[1].State, 1),
        ["a chest: cards, gold gained, gems left"] = new(c => c.PickChest(1, 1), new PickChestR { Idx = 1, IsPickByDiamond = 1 },
            new PickChestA { Rlt = PickChestA.Types.Rlt.Success, Gold = 50, Diamond = 90, Pices = { new Pice { ShipCfgId = 1, PiceCnt = 2, PiceType = ModuleType.MtCannon }, new Pice { CapCfgId = 1, PiceCnt = 1 } } },
            () => (Me.Gold, Me.Gem, GameData.AllShips[1].CannonPices, GameData.AllCaptains[1].Pices, GameData.BattleChests.Count, Cards()), (1050L, 90, 7, 6, 0, "0:50 2:2 5:1")),
        ["a gift that is no chest shows no cards"] = new(c => c.ReceiveShopFreeAwards(false), new ReceiveShopFreeAwardsR(),
            new ReceiveShopFreeAwardsA { Rlt = ReceiveShopFreeAwardsA.Types.Rlt.Success, Gold = 1200, Gem = 100 }, () => (Me.Gold, Cards()), (1200L, "")),
        ["a shop without chests keeps its offers"] = new(c => c.RefreshShop(), new RefreshShopR(), new RefreshShopA { FreeProcess = 3, HasBuyToken = "2" },
            () => (Me.GiftProcess, GameData.HasDoubleToken.Count), (3, 0)),
        ["packs bought before"] = new(c => c.RefreshShop(), new RefreshShopR(), new RefreshShopA { Chests = { new ShopChest() }, HasBuyToken = "2,5" },
            () => string.Join(',', GameData.HasDoubleToken), "1,3,4,6"),
        ["an offer for a VIP"] = new(c => { GameData.CurIapPromotionIndex = -1; return c.BuyIapPrmotion(1, "receipt", "sign"); },
            new BuyIapPromotionR { Index = -1, ReceiptData = "receipt", Signature = "sign", ChannelType = 1 },
            new BuyIapPromotionA { Rlt = BuyIapPromotionA.Types.Rlt.Success, ChestGold = 5, Gold = 1005, Gem = 100, SkinToken = 2, VipRemainingTime = 60 },
            () => (Me.Gold, Me.SkinToken, GameData.GetNowTimeSpanSec(GameData.VipEndTime) > 55, Cards()), (1005L, 2, true, "0:5")),
        ["few task rewards are told"] = new(c => c.RefreshTask(), new RefreshDailyTaskR(), new RefreshDailyTaskA { RewardRecievedState = "1,1", TaskList = { new DailyTask { Id = 4 } } },
            () => (GameData.TaskRewardStates.Count, GameData.TaskRewardStates.Count(taken => taken), GameData.MyTaskList.Count), (7, 2, 1)),
        ["ranks unchanged, points stay"] = new(c => c.GetActiveMatchRank(9), new ActiveMatchRankR { MatchId = 9 },
            new ActiveMatchRankA { SelfInfo = new Player4Rank { Rank = 4, WeekScore = 99 } }, () => GameData.ActiveMatchList[1].SelfPoint, 1),
        ["a week's prizes, of which his record has just told"] = new(c => { GameData.WeeklyRankRewards.Add(new() { Gem = 5 }); return c.GetWeekRankReward(); }, new WeekRankRewardR(),
            new WeekRankRewardA { WeekRankEnd = 100 }, () => (GameData.WeeklyRankRewards.Sum(prize => prize.Gem), GameData.WeeklyRankRefreshTime > GameData.Now), (5, true)),
        ["a season's new shop is full"] = new(c => c.TotalRankMembers(), new TotalRankMembersR(), new TotalRankMembersA(),
            () => GameData.SeasonShopState.SequenceEqual(Config.season_shop.All.Select(row => row.MaxNum)), true),
        ["large clans come first"] = new(c => c.SearchClan("x", 1, 50, 0, true), new SearchClanR { ClanName = "x", MinClanMemberNum = 1, MaxClanMemberNum = 50, IsRecommend = true },
            new SearchClanA { Clans = { new ShortClanData { MemberNum = 12 }, new ShortClanData { MemberNum = 30 } } }, () => GameData.Clans[0].MemberNum, 30),
        ["the leader cannot leave"] = new(c => c.LeaveClan(), new LeaveClanR(), new LeaveClanA { Rlt = LeaveClanA.Types.Rlt.ErrYouAreManager }, () => (Me.ClanTag, GameData.MyClan != null), ("#A", true)),
        ["a member leaves"] = new(c => c.LeaveClan(), new LeaveClanR(), new LeaveClanA { Rlt = LeaveClanA.Types.Rlt.Success }, () => (Me.ClanTag, GameData.MyClan != null), ("", false)),
        ["a donation to someone whose name has a comma"] = new(c => { GameData.ClanChats[3] = new MyClanChat { Id = 3, Msg = "Moss, the Old,1,2,10,3,0" }; return c.Donate(3); },
            new DonateR { ChatId = 3 }, new DonateA { Rlt = DonateA.Types.Rlt.Success, Exp = 5, Contribution = 6 }, () => (GameData.AllShips[1].CannonPices, Me.Exp, Me.ClanToken), (4, 5, 6)),
        ["no clan, no boss"] = new(c => c.GetClanBossInfo(), new GetClanBossInfoR(), new GetClanBossInfoA { Rlt = GetClanBossInfoA.Types.Rlt.ErrNotClan }, () => Me.ClanTag, ""),
        ["all mails' rewards"] = new(c => { GameData.Mails[1] = new MyMail { Rewards = [new MailReward { RewardType = MailRewardType.Gold, Num = 100 }] }; return c.ReceveiMailReward(-1); },
            new ReceveiMailRewardR { MailId = -1 }, new ReceveiMailRewardA { Ok = true }, () => (Me.Gold, GameData.Mails[1].IsRead, GameData.Mails[1].IsReceived), (1100L, true, true)),
        ["gold for all friends"] = new(c => c.SendGold(-1), new SendGoldR { Id = -1 }, new SendGoldA { Ok = true }, () => GameData.MyFriends[8].IsSendedGold, true),
        ["the way to a match"] = new(c => c.JoinMatch(1), new JoinMatchR { Mode = 1 }, new JoinMatchA { PvpHost = "h", PvpPort = 5, Mode = 6, MapId = 2, RoomId = 3, NeedGuide = true },
            () => (GameData.PVPServerHost, GameData.PVPServerPort, GameData.Mode, GameData.MapID, GameData.RoomID, GameData.IsModeGuide), ("h", 5, 6, 2, 3L, true)),
        ["a room that refused him"] = new(c => { GameData.BadRooms.Add(3); return c.InBattle(); }, new InBattleR(), new InBattleA { RoomId = 3 }, () => (GameData.IsReconnectBattle, GameData.RoomID), (false, 3L)),
        ["another ship's ranking leaves the campaign's own place"] = new(c => { GameData.PveInfo = new() { PveSelfRank = 9 }; return c.GetPveFMRank(3); }, new GetPveFMRankR { ShipId = 3 },
            new GetPveFMRankA { ShipId = 3, SelfInfo = new Player4PveRank { Rank = 40 } }, () => GameData.PveInfo!.PveSelfRank, 9),
        ["a campaign that has not begun"] = new(c => c.GetPveInfo(), new GetPveInfoR(), new GetPveInfoA(), () => GameData.PveRewardReceiveIndex.Count, 11),
        ["events that are over"] = new(c => c.GetActiveInfo(), new GetActiveInfoR(), new GetActiveInfoA { NewSignIndex = 8 }, () => (GameData.NewSignIndex, GameData.TimeLimitSignIndex, GameData.NewPlayerScoreReceiveIndex), (8, -1, -1)),
        ["a new player"] = new(c => c.GetPlayerInfo(), new PlayerInfoR { Ver = "136" }, new PlayerInfoA { Player = new Player { Id = 9 }, GuideSteps = "1,3" },
            () => (Me.Id, string.Join(',', GameData.GuidSteps), GameData.CurAdventure!.Id, string.Join(',', GameData.ExpPackageNums)), (9L, "1,3", 1, "0,0,0")),
    };

    public static IEnumerable<object[]> CaseNames => _cases.Keys.Select(name => new object[] { name });

    [Theory]
    [MemberData(nameof(CaseNames))]
    public void An_answer_changes_what_it_should(string name)
    {
        var (ask, sent, answer, state, expected) = _cases[name];
        Assert.False(_server.Ask(ask(ScriptedServer.Client), answer).IsRunning);
        Assert.Equal(sent, _server.Heard[0]);
        Assert.Equal(expected, state());
    }

    /// <summary>It would do everything once more.</summary>
    [Fact]
    public void A_server_that_keeps_no_answers_is_not_asked_again()
    {
        var rename = ScriptedServer.Client.Rename("Moss", "DE");
        ScriptedServer.Client.Play(rename);
        ScriptedServer.Client.Disconnect();
        _server.Run();
        Assert.True(rename.WasStopped);
    }

    /// <summary>A battle may begin before the answer is there; what was paid for comes nevertheless.</summary>
    [Theory]
    [InlineData("one new card comes twice")]
    [InlineData("the last copies leave")]
    [InlineData("a captain is hired")]
    public void An_answer_counts_although_who_asked_has_left(string name)
    {
        var (ask, _, answer, state, expected) = _cases[name];
        _server.AskAndLeave(ask(ScriptedServer.Client), answer);
        Assert.Equal(expected, state());
    }

    /// <summary>The server may have answered before it hears that he has seen it. Told so twice, it would drop the result of the battle before, too.</summary>
    [Fact]
    public void A_result_that_comes_unasked_and_as_an_answer_is_confirmed_once()
    {
        var result = new CheckGameOverA { Mgo = new GameOver { RoomId = 5 } };
        _server.Ask(Both(), result);
        _server.Ask(ScriptedServer.Client.GetSetting());        // by then it has heard all
        Assert.Single(_server.Heard.OfType<CheckGameOverN>());

        async Routine Both() => await Wait.All(ScriptedServer.Client.CheckGameOver(), See());

        async Routine See()
        {
            ScriptedServer.Client.SendCheckGameOverN(result.Mgo);
            await Wait.Frame;
        }
    }

    static string Cards() => string.Join(' ', CardResourceMgr.Ins!.Cards.Select(card => $"{card.Type}:{card.Num}"));

    static object Sample(ParameterInfo parameter) => parameter.ParameterType switch
    {
        var type when type == typeof(string) => "1",
        var type when type == typeof(long) => 1L,
        var type when type == typeof(bool) => true,
        var type when type == typeof(List<int>) => new List<int> { 1, 2, 3 },
        var type when type == typeof(List<Crew>) => new List<Crew> { new() { Id = 1, OwnNum = 1 } },
        var type when type.IsAssignableTo(typeof(IMessage)) => Activator.CreateInstance(type)!,
        var type when type.IsEnum => Enum.ToObject(type, 1),
        _ => 1,
    };
}
