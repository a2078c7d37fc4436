using Google.Protobuf;
using Msg;

namespace Korvane.Tests;

public class EconomyTests
{
    const int Pike = 1, Falcon = 5, Shield = 2, Fire = 1;

    readonly Harbour _harbour = new();
    readonly Client _client;
    readonly Account _me;

    public EconomyTests()
    {
        _client = _harbour.SignIn();
        _me = _harbour.Servers.Accounts.All.Single();
        (_me.Info.Gold, _me.Info.Gem) = (5000, 500);
    }

    /// <summary>What is refused and why: request, result, and what is changed before.</summary>
    static readonly (string What, IMessage Request, string Result, Action<Account> Prepare)[] _refusals =
    [
        ("a ship that is built", new BuildShipR { ShipCfgId = Pike }, "ErrBuilded", _ => { }),
        ("a ship of a league not reached", new BuildShipR { ShipCfgId = Falcon }, "Other", _ => { }),
        ("a ship without pieces", new BuildShipR { ShipCfgId = Falcon }, "ErrNotEnoughPice", me => me.Info.BestScore = 5000),
        ("no such ship", new BuildShipR { ShipCfgId = 99 }, "ErrNotExist", _ => { }),
        ("a module without gold", new UpgradeModuleR { ShipCfgId = Pike, Module = ModuleType.MtCannon }, "ErrNotEnoughGold", me => me.Info.Gold = 1),
        ("a module twice", new UpgradeModuleR { ShipCfgId = Pike, Module = ModuleType.MtCannon }, "ErrUpgraded", me => me.Ship(Pike)!.CannonActive = true),
        ("a module of a ship not built", new UpgradeModuleR { ShipCfgId = Falcon, Module = ModuleType.MtCannon }, "ErrNotExist", _ => { }),
        ("a grade before its modules", new UpgradeShipR { ShipCfgId = Pike }, "ErrNotUpgradeModule", _ => { }),
        ("a grade after the last", new UpgradeShipR { ShipCfgId = Pike }, "ErrFullLv", me => me.Ship(Pike)!.Grade = 20),
        ("a bottle for a ship that can learn no more", new CostExpPackageR { ShipId = Pike, PackageId = 1 }, "Other", me => (me.ExpPackages[0], me.Ship(Pike)!.Lv) = (1, 200)),
        ("a bottle that he hasn't", new CostExpPackageR { ShipId = Pike, PackageId = 1 }, "ErrNoPackage", _ => { }),
        ("pieces without tokens", new ExchangeShipPartsR { ShipCfgId = Pike, PiceType = ModuleType.MtCannon, Num = 1 }, "ErrNotEnoughToken", _ => { }),
        ("pieces for a ship that needs none", new ExchangeShipPartsR { ShipCfgId = Pike, PiceType = ModuleType.MtCannon, Num = 1 }, "Other", me => (me.Ship(Pike)!.Grade, me.Info.ShipPartsToken) = (20, 9)),
        ("pieces for a captain not hired", new ExchangeCaptainPartsR { CaptainCfgId = Fire, Num = 1 }, "Other", me => me.Info.CaptainPartsToken = 9),
        ("a captain twice", new HireCaptainR { CaptainCfgId = Shield }, "ErrHired", _ => { }),
        ("a captain without pieces", new HireCaptainR { CaptainCfgId = Fire }, "ErrNotEnoughPice", _ => { }),
        ("teaching a stranger", new UpgradeCaptainR { CaptainCfgId = Fire }, "ErrNotExist", _ => { }),
        ("crew without gems", new RecruitCrewR { RecruitType = 4 }, "ErrNotEnoughGem", me => me.Info.Gem = 1),
        ("a free recruit too soon", new RecruitCrewR { RecruitType = 6 }, "ErrNotTime", me => me.FreeGoldRecruit = DateTime.MaxValue),
        ("more crew home than there is", new DismissAllCrewR { Crews = { new Crew { Id = 1, OwnNum = 2 } } }, "ErrNotEnough", me => CrewOffice.Own(me, 1, 1)),
        ("a skin for gems that costs tokens", new BuyShipSkinR { SkinId = 4 }, "ErrNotExist", _ => { }),
        ("a skin that isn't his", new EquipShipSkinR { SkinId = 1, ShipId = Pike, SkinType = 1 }, "ErrNotOwn", _ => { }),
        ("a skin of another ship", new EquipShipSkinR { SkinId = 4, ShipId = Pike, SkinType = 1 }, "ErrNotMatch", _ => { }),
        ("a chest that isn't there", new PickChestR { Idx = 3, IsPickByDiamond = 2 }, "ErrNotExist", _ => { }),
        ("a chest that the shop hasn't", new BuyChestR { Idx = 3 }, "ErrNotExist", _ => { }),
        ("gold without gems", new ExchangeR { Idx = 3 }, "ErrNotEnoughGem", me => me.Info.Gem = 499),
        ("a task not done", new ReceiveDailyTaskR { Id = 1 }, "ErrProccessErr", _ => { }),
        ("a reward not reached", new ReceiveDailyTaskRewardR { RewardId = 1 }, "ErrProccessErr", _ => { }),
        ("a star not reached", new AchievementFinishR { AchId = AchType.AtWinTimes }, "ErrNotReached", _ => { }),
        ("an empty name", new RenameR { Name = "  ", Region = "DE" }, "ErrIllegal", _ => { }),
        ("a second name without gems", new RenameR { Name = "Rusk", Region = "DE" }, "ErrNotEnoughGem", me => (me.Info.RenameTimes, me.Info.Gem) = (2, 49)),
        ("the pass's reward too soon", new ReceiveBattlePassRewardR { Index = 1 }, "ErrScoreNotEnough", _ => { }),
        ("a queue without the pass", new ChestLineUpR { Idx = 1 }, "ErrNotIsVip", _ => { }),
    ];

    [Fact]
    public void What_is_refused_costs_nothing_and_tells_how_things_stand()
    {
        foreach (var (what, request, result, prepare) in _refusals)
        {
            var test = new EconomyTests();
            test._client.Ask<RefreshShopA>(new RefreshShopR());
            test._client.Ask<RefreshDailyTaskA>(new RefreshDailyTaskR());
            test._client.Ask<GetBattlePassInfoA>(new GetBattlePassInfoR());
            prepare(test._me);
            var (gold, gem) = (test._me.Info.Gold, test._me.Info.Gem);

            test._client.Send(request);
            string name = request.Descriptor.Name[..^1] + "A";
            var answer = test._client.Next(message => message.Descriptor.Name == name);

            Assert.True(Field(answer, "rlt")!.ToString() == result, $"{what}: {answer}");
            Assert.Equal((gold, gem), (test._me.Info.Gold, test._me.Info.Gem));
            // Clients take totals over whatever the result.
            if (answer is BuildShipA or UpgradeModuleA or UpgradeShipA) Assert.NotNull(Field(answer, "ship"));
            if (answer is BuildShipA or UpgradeModuleA or HireCaptainA or UpgradeCaptainA or RecruitCrewA or ExchangeA) Assert.Equal(gold, Field(answer, "gold"));
        }
    }

    [Fact]
    public void A_ship_rises_by_its_modules()
    {
        var ship = _me.Ship(Pike)!;
        int pieces = ship.ArmorPices;
        foreach (var module in Pieces.Modules)
        {
            Pieces.Activate(ship, module, isActive: false);
            var answer = _client.Ask<UpgradeModuleA>(new UpgradeModuleR { ShipCfgId = Pike, Module = module });
            Assert.Equal(UpgradeModuleA.Types.Rlt.Success, answer.Rlt);
        }
        var raised = _client.Ask<UpgradeShipA>(new UpgradeShipR { ShipCfgId = Pike });
        Assert.Equal((UpgradeShipA.Types.Rlt.Success, 2, false), (raised.Rlt, raised.Ship.Grade, raised.Ship.CannonActive));
        Assert.Equal(5000 - 4 * 50 - 60, raised.Gold);
        Assert.Equal(pieces - 2, ship.ArmorPices);
    }

    /// <summary>It has begun by itself, and nobody has asked about it since.</summary>
    [Fact]
    public void A_video_hastens_a_chest_that_had_queued()
    {
        _me.Chests.AddRange([new() { Idx = 1, Quality = 3, Arena = 1 }, new() { Idx = 2, Quality = 4, Arena = 1, AdOpenTimes = 1 }]);
        _me.PassVip = 1;
        _client.Ask<OpenChestA>(new OpenChestR { Idx = 1 });
        _client.Ask<ChestLineUpA>(new ChestLineUpR { Idx = 2 });
        _harbour.Wall.Advance(TimeSpan.FromSeconds(Config.chest.Of(3).OpenDuration + 60));
        int left = _client.Ask<ReduceChestTimeByAdA>(new ReduceChestTimeByAdR { ChestIndex = 2 }).RemainTime;
        Assert.Equal(Config.chest.Of(4).OpenDuration - 60 - 60 * Hurry.VideoMinutes, left, 5.0);
    }

    /// <summary>As the player sees it, who can't have waited for longer.</summary>
    [Fact]
    public void The_next_chest_begins_when_a_video_has_ended_the_one_before()
    {
        _me.Chests.AddRange([new() { Idx = 1, Quality = 3, Arena = 1, AdOpenTimes = 1 }, new() { Idx = 2, Quality = 4, Arena = 1 }]);
        _me.PassVip = 1;
        _client.Ask<OpenChestA>(new OpenChestR { Idx = 1 });
        _client.Ask<ChestLineUpA>(new ChestLineUpR { Idx = 2 });
        _harbour.Wall.Advance(TimeSpan.FromSeconds(Config.chest.Of(3).OpenDuration - 60));
        _client.Ask<ReduceChestTimeByAdA>(new ReduceChestTimeByAdR { ChestIndex = 1 });
        Assert.Equal(Config.chest.Of(4).OpenDuration, _client.Ask<BattleChestsA>(new BattleChestsR()).Chests[1].RemainTime, 5.0);
    }

    [Fact]
    public void Chests_unlock_one_by_one_while_the_player_is_away()
    {
        _me.Chests.AddRange([new() { Idx = 1, Quality = 3, Arena = 1 }, new() { Idx = 2, Quality = 4, Arena = 1, Mvp = true }]);
        _me.ChestsWon = 2;
        Assert.Equal(OpenChestA.Types.Rlt.Success, _client.Ask<OpenChestA>(new OpenChestR { Idx = 1 }).Rlt);
        Assert.Equal(OpenChestA.Types.Rlt.ErrOtherOpening, _client.Ask<OpenChestA>(new OpenChestR { Idx = 2 }).Rlt);
        var early = _client.Ask<PickChestA>(new PickChestR { Idx = 1, IsPickByDiamond = 2 });
        Assert.Equal(PickChestA.Types.Rlt.ErrNotFinished, early.Rlt);
        Assert.InRange(early.RemainTime, 3590, 3600);

        _harbour.Wall.Advance(TimeSpan.FromSeconds(3600));
        long gold = _me.Info.Gold;
        var opened = _client.Ask<PickChestA>(new PickChestR { Idx = 1, IsPickByDiamond = 2 });
        Assert.Equal((PickChestA.Types.Rlt.Success, 500, gold + 40), (opened.Rlt, opened.Diamond, _me.Info.Gold));
        Assert.Equal(8, opened.Pices.Sum(pice => pice.PiceCnt));
        Assert.All(opened.Pices, pice => Assert.Equal(Pike, pice.ShipCfgId));       // the first chests help the first ship

        // Three hours cost eighteen gems.
        var best = _client.Ask<PickChestA>(new PickChestR { Idx = 2, IsPickByDiamond = 1 });
        Assert.Equal((500 - 18, 2 * 80, 2 * 14), (best.Diamond, best.Gold, best.Pices.Sum(pice => pice.PiceCnt)));       // the best player's counts twice
        Assert.Empty(_client.Ask<BattleChestsA>(new BattleChestsR()).Chests);
    }

    /// <summary>The same goods are no second offer, and the same pieces no second card.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    [InlineData(5000)]
    public void Neither_the_shop_nor_a_chest_deals_the_same_twice(int bestScore)
    {
        (_me.Info.BestScore, _me.Info.Gem, _me.ChestsWon) = (bestScore, 1_000_000, bestScore);
        _me.Ship(Pike)!.CannonActive = false;       // as it is before the first upgrade
        for (int day = 0; day < 20; day++)
        {
            var shop = _client.Ask<RefreshShopA>(new RefreshShopR());
            Assert.Distinct(shop.Pices.Select(offer => (offer.ShipCfgId, offer.PiceType)));
            foreach (var chest in shop.Chests)
            {
                var cards = _client.Ask<BuyChestA>(new BuyChestR { Idx = chest.ChestCfgId }).Pices;
                Assert.NotEmpty(cards);
                Assert.Distinct(cards.Select(card => (card.ShipCfgId, card.PiceType, card.CapCfgId)));
            }
            _harbour.Wall.Advance(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void The_supply_ship_gathers_by_the_hour_and_no_more_than_it_holds()
    {
        _client.Ask<PlayerInfoA>(new PlayerInfoR());
        Assert.Empty(_client.Ask<GetOnHookRewardsA>(new GetOnHookRewardsR()).Rewards);
        _harbour.Wall.Advance(TimeSpan.FromHours(2));
        Assert.Equal(19 + 16, Gold(_client.Ask<GetOnHookRewardsA>(new GetOnHookRewardsR())), 2.0);
        _harbour.Wall.Advance(TimeSpan.FromHours(100));
        Assert.Equal(20 + 17 + 14 + 7 * 11, Gold(_client.Ask<GetOnHookRewardsA>(new GetOnHookRewardsR())), 4.0);

        var pieces = new List<Pice>();
        for (int day = 0; day < 30; day++)
        {
            _harbour.Wall.Advance(TimeSpan.FromHours(10));
            pieces.AddRange(_client.Ask<GetOnHookRewardsA>(new GetOnHookRewardsR()).Rewards.Select(reward => reward.Pices).OfType<Pice>());
        }
        Assert.Contains(pieces, pice => pice.ShipCfgId > 0);
        Assert.Contains(pieces, pice => pice.CapCfgId > 0);

        static double Gold(GetOnHookRewardsA answer) => answer.Rewards.Where(reward => reward.ItemType == SignItem.Types.SignItemType.Gold).Sum(reward => reward.Num);
    }

    [Fact]
    public void What_is_said_comes_back_with_its_speaker()
    {
        _me.Info.Name = "Nine, Knots";
        _client.Send(new WorldChatTalkR { Msg = "ahoy, all" });
        Assert.Equal("DE,0,Nine  Knots,ahoy, all", _client.Next<WorldChat>().Msg);
    }

    static object? Field(IMessage message, string name) => message.Descriptor.FindFieldByName(name).Accessor.GetValue(message);
}
