using Msg;

namespace Korvane.Tests;

/// <summary>What goes on from day to day: the calendar, quests, rankings and the campaign.</summary>
public class ProgressTests
{
    readonly Harbour _harbour = new();
    readonly Client _client;
    readonly Account _me;

    public ProgressTests()
    {
        _client = _harbour.SignIn();
        _me = _harbour.Servers.Accounts.All.Single();
        (_me.Info.Gem, _me.Info.BestScore) = (500, 1000);
    }

    Player Look() => _client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;

    [Fact]
    public void Missed_days_cost_gems_and_only_a_few_can_be_made_up()
    {
        Assert.Equal((30, 0, 1, 0), Calendar(Look()));
        Assert.True(_client.Ask<ReceiveSignA>(new ReceiveSignR()).Success);
        Assert.False(_client.Ask<ReceiveSignA>(new ReceiveSignR()).Success);
        _harbour.Wall.Advance(TimeSpan.FromDays(7));
        Assert.Equal((30, 1, 4, 0), Calendar(Look()));

        int gems = _me.Info.Gem;
        for (int i = 0; i < 4; i++) Assert.True(_client.Ask<ReceiveSignA>(new ReceiveSignR()).Success);
        int price = 3 * Config.game_config.Row.RemedyCost;
        Assert.InRange(_me.Info.Gem, gems - price, gems - price + 4 * 10);
        Assert.True(Look().NextFreeSignTime > 0);
        Assert.False(_client.Ask<ReceiveSignA>(new ReceiveSignR()).Success);
        _harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal((30, 5, 4, 0), Calendar(Look()));

        static (int, int, int, int) Calendar(Player me) => (me.SignItems.Count, me.SignIndex, me.SignRemainingTimes, me.NextFreeSignTime);
    }

    /// <summary>One piece of a hundred is of a legendary ship.</summary>
    [Fact]
    public void The_calendar_gives_rare_pieces_rarely()
    {
        _me.Info.BestScore = 5000;
        var qualities = new List<int>();
        for (int month = 0; month < 60; month++)
        {
            qualities.AddRange(Look().SignItems.Select(item => item.Pices).Where(pices => pices is { ShipCfgId: > 0 }).Select(pices => Config.ships.Of(pices.ShipCfgId).Quality));
            _harbour.Wall.Advance(TimeSpan.FromDays(60));
        }
        Assert.InRange(qualities.Count(quality => quality == 1), qualities.Count * 0.6, qualities.Count * 0.8);
        Assert.InRange(qualities.Count(quality => quality == 4), 0, qualities.Count * 0.04);
    }

    /// <summary>For a year each season of the pass has skins that none before it had. Who has one gets what it is worth.</summary>
    [Fact]
    public void Each_season_of_the_pass_has_its_own_rewards()
    {
        var skins = new List<int>();
        for (int season = 1; season <= 13; season++)
        {
            var pass = _client.Ask<GetBattlePassInfoA>(new GetBattlePassInfoR());
            (_me.PassVip, _me.PassScore) = (2, 100_000);
            foreach (var row in Config.battle_pass_reward.All.Where(row => row.Season == pass.Season && row.IsBuy == 1 && row.Type == 6 && row.Index <= 10))
            {
                int had = _me.Info.SkinToken;
                foreach (bool isPaid in new[] { false, true })
                    Assert.Equal(ReceiveBattlePassRewardA.Types.Rlt.Success, _client.Ask<ReceiveBattlePassRewardA>(new ReceiveBattlePassRewardR { Index = row.Index, IsVipReward = isPaid }).Rlt);
                Assert.True(_me.Skins.Find(skin => skin.CfgId == row.RewardId)!.Own);
                Assert.Equal(skins.Contains(row.RewardId) ? Config.ship_skin.Of(row.RewardId).CostToken : 0, _me.Info.SkinToken - had);
                skins.Add(row.RewardId);
            }
            _harbour.Wall.Advance(TimeSpan.FromDays(30));
        }
        Assert.Equal((13, 12), (skins.Count, skins.Distinct().Count()));
    }

    [Fact]
    public void Quests_follow_one_another_and_pay_what_their_row_says()
    {
        Assert.Equal(ReceiveAdventureRewardA.Types.Rlt.Other, _client.Ask<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = 1 }).Rlt);
        _me.Info.CurAdventure.Progress = 1;
        Assert.Equal(100, _client.Ask<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = 1 }).RewardGold);
        Assert.Equal(ReceiveAdventureRewardA.Types.Rlt.ErrId, _client.Ask<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = 1 }).Rlt);
        _me.Info.CurAdventure = new Adventure { Id = 3 };
        _me.Ship(1)!.Lv = 3;        // "reach level 3"
        Assert.Equal(1, Look().CurAdventure.Progress);
        _me.Info.CurAdventure = new Adventure { Id = 6 };
        _me.Captain(2)!.Lv = 2;
        Assert.Equal(10, _client.Ask<ReceiveAdventureRewardA>(new ReceiveAdventureRewardR { Id = 6 }).RewardGem);
        Assert.Equal(7, Look().CurAdventure.Id);
    }

    /// <summary>"Win 2 battles in a row": what is complete waits for its reward.</summary>
    [Theory]
    [InlineData(1, true, 2)]
    [InlineData(1, false, 0)]
    [InlineData(2, false, 2)]
    public void A_defeat_breaks_a_row_of_victories_until_it_is_complete(int before, bool won, int after) =>
        Assert.Equal(after, QuestsInBattle.After(Config.adventure.Of(17), before, Modes.FreeForAll, new PVPPlayer { ShipCfgId = 1 }, new BattleRecord(), won, isBest: false));

    [Fact]
    public void A_good_week_pays_once()
    {
        Look();
        _me.WeekScore = 2000;
        Assert.Equal(1, _client.Ask<WeeklyRankMembersA>(new WeeklyRankMembersR()).SelfInfo.Rank);
        _harbour.Wall.Advance(TimeSpan.FromDays(7));
        var reward = _client.Ask<WeekRankRewardA>(new WeekRankRewardR());
        Assert.True(reward.WeekRankEnd > 0);
        Assert.Equal((150, 650), (reward.WeekRankRewards.Single().Gem, _me.Info.Gem));
        Assert.Empty(Look().WeekRankRewards);
    }

    /// <summary>Also when they have taken theirs before him.</summary>
    [Fact]
    public void Ten_better_players_leave_a_smaller_prize()
    {
        Client[] others = [.. Enumerable.Range(0, 10).Select(i => _harbour.SignIn($"other{i}"))];
        Look();
        foreach (var player in _harbour.Servers.Accounts.All) (player.RankWeek, player.WeekScore) = (_me.RankWeek, player == _me ? 2000 : 2001);
        _harbour.Wall.Advance(TimeSpan.FromDays(7));
        foreach (var other in others) other.Ask<PlayerInfoA>(new PlayerInfoR());
        Assert.Equal(80, Look().WeekRankRewards.Single().Gem);
    }

    [Fact]
    public void A_season_that_is_over_tells_so_once_and_opens_its_shop_again()
    {
        Assert.True(Look().SeasonEndTime > 0);
        _client.Ask<GetBattlePassInfoA>(new GetBattlePassInfoR());
        (_me.Info.Score, _me.Info.SeasonToken, _me.PassScore) = (1000, 10_000, 90);
        while (_client.Ask<BuySeasonShopItemA>(new BuySeasonShopItemR { Idx = 1 }).Rlt == BuySeasonShopItemA.Types.Rlt.Success) { }
        Assert.True(_me.Info.SeasonToken > 0);      // so it is sold out

        _harbour.Wall.Advance(TimeSpan.FromDays(31));
        Assert.Equal(0, Look().SeasonEndTime);
        var level = _client.Ask<BattlePassQuickLvUpA>(new BattlePassQuickLvUpR { Index = 1 });
        Assert.Equal((BattlePassQuickLvUpA.Types.Rlt.ErrHasNewSeason, 90), (level.Rlt, level.CurScore));
        var change = _client.Ask<SeasonChangeInfoA>(new SeasonChangeInfoR());
        Assert.True(change.AddSeasconToken > 0 && change.CurScore < change.PreSocre && change.SeasonEndTime > 0);
        Assert.True(Look().SeasonEndTime > 0);
        Assert.Equal(0, _client.Ask<SeasonChangeInfoA>(new SeasonChangeInfoR()).AddSeasconToken);
        Assert.Equal(BuySeasonShopItemA.Types.Rlt.Success, _client.Ask<BuySeasonShopItemA>(new BuySeasonShopItemR { Idx = 1 }).Rlt);
    }

    /// <summary>It runs once a year, and has each thing only so often.</summary>
    [Fact]
    public void Tokens_of_the_anniversary_buy_what_is_left()
    {
        GetActiveInfoA active;
        for (int days = 0; (active = _client.Ask<GetActiveInfoA>(new GetActiveInfoR())).AnniversaryActive == null; days++)
        {
            Assert.True(days < 366, "It never runs.");
            _harbour.Wall.Advance(TimeSpan.FromDays(1));
        }
        Assert.Equal(0, active.AnniversaryActive.Token);
        _me.Fairs.Tokens = 10;
        long gold = _me.Info.Gold;
        Assert.Equal((ExchangeAnniversaryItemA.Types.Rlt.Success, ExchangeAnniversaryItemA.Types.Rlt.ErrNotEnoughToken), (Exchange(), Exchange()));
        Assert.Equal(gold + 1000, _me.Info.Gold);
        _me.Fairs.Tokens = 1000;
        for (int i = 0; i < 9; i++) Assert.Equal(ExchangeAnniversaryItemA.Types.Rlt.Success, Exchange());
        Assert.Equal((ExchangeAnniversaryItemA.Types.Rlt.ErrNotEnough, 910), (Exchange(), _me.Fairs.Tokens));

        ExchangeAnniversaryItemA.Types.Rlt Exchange() => _client.Ask<ExchangeAnniversaryItemA>(new ExchangeAnniversaryItemR { CfgId = 1 }).Rlt;
    }

    /// <summary>It ran 400 days ahead, and is set right while the game runs or while it is closed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clock_that_is_set_right_locks_nothing(bool isClosed)
    {
        string folder = Directory.CreateTempSubdirectory("servers").FullName;
        var harbour = new Harbour(settings => settings.Data = folder);
        harbour.Wall.Advance(TimeSpan.FromDays(400));
        var client = harbour.SignIn();
        harbour.Servers.Accounts.All[0].Chests.AddRange([new() { Idx = 1, Quality = 3, Arena = 1 }, new() { Idx = 2, Quality = 4, Arena = 1 }]);
        Assert.Equal(OpenChestA.Types.Rlt.Success, client.Ask<OpenChestA>(new OpenChestR { Idx = 1 }).Rlt);
        Assert.Equal(RecruitCrewA.Types.Rlt.Success, client.Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = 6 }).Rlt);
        if (isClosed)
        {
            harbour.Dispose();
            harbour = new Harbour(settings => settings.Data = folder);
        }
        else harbour.Wall.Advance(TimeSpan.FromDays(-400));
        harbour.Advance(1);

        client = harbour.SignIn();
        Assert.InRange(client.Ask<BattleChestsA>(new BattleChestsR()).Chests[0].RemainTime, 3500, 3600);
        Assert.InRange(client.Ask<PlayerInfoA>(new PlayerInfoR()).Player.CrewGoldFreeRemainingTime, 1, 86400);
        harbour.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_stage_reported_twice_counts_once()
    {
        var start = _client.Ask<StartPveBattleA>(new StartPveBattleR { ShipCfgId = 1, CurHp = 4000 });
        Assert.Equal((true, 3), (start.IsOk, start.BuffIds.Count));
        Assert.False(_client.Ask<ChoosePveBuffA>(new ChoosePveBuffR { BuffId = 99 }).IsSuccess);
        for (int i = 0; i < 2; i++) Assert.True(_client.Ask<ChoosePveBuffA>(new ChoosePveBuffR { BuffId = start.BuffIds[0] }).IsSuccess);
        Assert.Single(_me.Run!.Buffs);

        var report = new FinishPveBattleR { IsWin = true, CurHp = 3000, ShipCfgId = 1, CurIndex = 1, RemainingTime = 800 };
        var first = _client.Ask<FinishPveBattleA>(report);
        Assert.Equal(first, _client.Ask<FinishPveBattleA>(report));
        Assert.Equal(2, _client.Ask<GetPveInfoA>(new GetPveInfoR()).PveSubIndex);
        report.CurIndex = 5;
        Assert.False(_client.Ask<FinishPveBattleA>(report).IsValid);
        for (int i = 0; i < 2; i++) Assert.Equal(485, _client.Ask<PveRebornA>(new PveRebornR { RebornType = 1 }).CurGem);

        for (int stage = 2; stage <= 10; stage++)
        {
            report.CurIndex = stage;
            Assert.True(_client.Ask<FinishPveBattleA>(report).IsValid);
        }
        Assert.True(_client.Ask<FinishPveBattleA>(report).IsValid);
        var info = _client.Ask<GetPveInfoA>(new GetPveInfoR());
        Assert.Equal((2, 0), (info.PveIndex, info.PveSubIndex));
        Assert.Equal(ReceivePveRewardA.Types.Rlt.Success, _client.Ask<ReceivePveRewardA>(new ReceivePveRewardR { Idx = 1, SubIdx = 3 }).Rlt);
        Assert.Equal(488, _me.Info.Gem);
    }

    [Fact]
    public void Who_is_short_of_time_may_be_offered_more_in_place_of_a_perk()
    {
        var offered = new List<int>();
        for (int run = 0; run < 10; run++)
        {
            (_me.Chapter, _me.Run) = (1, null);
            _client.Ask<StartPveBattleA>(new StartPveBattleR { ShipCfgId = 1, CurHp = 4000 });
            for (int stage = 1; stage < 10; stage++)
            {
                var answer = _client.Ask<FinishPveBattleA>(new FinishPveBattleR { IsWin = true, CurHp = 3000, ShipCfgId = 1, CurIndex = stage, RemainingTime = stage == 1 ? 300 : 9999 });
                Assert.Equal(answer.IsWatchAd ? 0 : 3, answer.BuffIds.Count);
                Assert.Equal(300 + 60 * offered.Count(one => one / 10 == run), _me.Run!.Seconds);     // nobody gains time but by the videos before
                if (answer.IsWatchAd) offered.Add(run * 10 + stage);
            }
        }
        Assert.InRange(offered.Count, 5, 25);
        Assert.All(offered, one => Assert.Equal(0, one % 10 % 3));
    }

    /// <summary>With each ship he has a place of his own, and the week's is paid once in the next.</summary>
    [Fact]
    public void Beyond_the_map_the_best_run_finds_its_place()
    {
        _me.Chapter = 11;
        var first = _client.Ask<StartPveBattleA>(new StartPveBattleR { ShipCfgId = 1, CurHp = 4000 });
        Assert.Equal(first, _client.Ask<StartPveBattleA>(new StartPveBattleR { ShipCfgId = 1, CurHp = 4000 }));     // its answer was lost
        Assert.Equal(1, _me.EndlessRuns);
        for (int stage = 1; stage <= 60; stage++)
            _client.Ask<FinishPveBattleA>(new FinishPveBattleR { IsWin = true, CurHp = 3000, ShipCfgId = 1, CurIndex = stage, RemainingTime = 900 - stage });
        var board = _client.Ask<GetPveFMRankA>(new GetPveFMRankR { ShipId = 1 });
        Assert.Equal((1, 60, "01:00"), (board.SelfInfo.Rank, board.SelfInfo.Level, board.SelfInfo.RecordTime));
        Assert.True(board.Players.Count > 5 && board.Players[0].Id == _me.Id);
        Assert.Equal(0, _client.Ask<GetPveFMRankA>(new GetPveFMRankR { ShipId = 2 }).SelfInfo.Rank);

        Assert.NotEqual(ReceivePveFMRewardA.Types.Rlt.Success, Take());
        _harbour.Wall.Advance(TimeSpan.FromDays(7));
        int before = _me.Info.Gem;
        Assert.Equal(ReceivePveFMRewardA.Types.Rlt.Success, Take());
        Assert.NotEqual(ReceivePveFMRewardA.Types.Rlt.Success, Take());
        Assert.Equal(before + 300, _me.Info.Gem);

        ReceivePveFMRewardA.Types.Rlt Take() => _client.Ask<ReceivePveFMRewardA>(new ReceivePveFMRewardR { RewardType = 1 }).Rlt;
    }
}
