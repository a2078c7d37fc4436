using Msg;

namespace Korvane.Tests;

/// <summary>Places, bands and the order of event matches.</summary>
public class RankTests : MenuFixture
{
    [Theory]
    [InlineData(4, 5, 0)]
    [InlineData(25, 40, 22)]        // the own row stands third
    [InlineData(39, 40, 35)]
    [InlineData(0, 40, 0)]
    public void A_list_goes_to_the_own_place(int rank, int rows, int first) => Assert.Equal(first, RankRow.FirstFor(rank, rows));

    [Fact]
    public void Own_places_far_down_are_told_by_about() => Assert.Equal(("1000", "1000+"), (RankRow.PlaceOf(1000), RankRow.PlaceOf(1001)));

    [Fact]
    public void Bands_follow_one_another()
    {
        Assert.Equal(["1", "2~3", "4~10", "11~50", "51~200"], MatchBand.Of(clans: false).Select(band => band.Places));
        Assert.Equal("2", new MatchBand(2, 2, 5).Places);
    }

    [Fact]
    public void Matches_that_give_something_come_first()
    {
        MyActiveMatchInfo Match(long id, int runs, int opens, int settles) => new() { MatchId = id, CurEndTime = GameData.TimeIn(runs), NextBeginTime = GameData.TimeIn(opens), SettlementTime = GameData.TimeIn(settles) };
        var sorted = EventMatch.Sorted([Match(1, 0, 900, 5000), Match(2, 60, 0, 5000), Match(4, 0, 300, 5000), Match(3, 0, 300, 5000), Match(5, 3600, 0, 5000), Match(6, 0, 0, 0)]);
        Assert.Equal([6L, 5, 2, 3, 4, 1], sorted.Select(match => match.MatchId));
    }

    [Fact]
    public void The_last_season_stands_on_the_top_shelf() =>
        Assert.Equal(["2019.12.1~2019.12.7", "2019.3.18~2019.3.24", "2019.3.4~2019.3.10", "soon"],
            ClanRankHistoryMgr.Sorted(new[] { "soon", "2019.3.4~2019.3.10", "2019.12.1~2019.12.7", "2019.3.18~2019.3.24" }.Select(time => new HistoryClanRankInfo { TimeStr = time })).Select(season => season.TimeStr));

    [Fact]
    public void Weekly_rewards_are_shown_one_by_one_and_counted_once()
    {
        GameData.MyPlayerInfo!.Gem = 70;        // the rewards are in it
        GameData.WeeklyRankRewards.AddRange([new WeekRankReward { Gem = 40 }, new WeekRankReward { Gem = 20, Type = 2 }]);
        Menu.CheckIndex = (int)TPopWindowsType.WeeklyRankRewards;
        Menu.ShowWeekRankReward();
        Menu.ShowWeekRankReward();
        Wait(0.5f);
        Assert.Equal(("×40", "[[weekly_rank_p_title]]"), (WeekRankRewardMgr.Ins!.Num.Content, WeekRankRewardMgr.Ins.Title.Value));
        foreach (string title in (string[])["[[weekly_rank_p_title]]", "[[weekly_rank_g_title]]"])
        {
            var reward = WeekRankRewardMgr.Ins!;
            Assert.Equal(title, reward.Title.Value);
            var take = reward.Node.Get("Take").Get<Button>();
            Tap(take);
            Tap(take);
            Wait(6);
        }
        Assert.Empty(GameData.WeeklyRankRewards);
        Assert.Equal(70, Menu.TopMgr.Gem.Value);
    }

    [Fact]
    public void A_new_week_begins_with_a_new_ranking_whoever_has_asked_for_it()
    {
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(60);
        Menu.Open<RankSceneMgr>();
        Wait(1);
        var page = WeeklyRankMgr.Ins!;
        page.Know([RankedPlayer.Of(new Player4Rank { Id = 9, Rank = 1 }, ofWeek: true)], null);
        Wait(0.1f);
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(61);       // said again
        Wait(0.1f);
        Assert.True(page.Podium.Node.Active);
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(7 * 86400);
        Wait(0.1f);
        Assert.False(page.Podium.Node.Active);
    }

    [Fact]
    public void A_league_whose_time_is_over_waits_for_its_chest()
    {
        (GameData.MyPlayerInfo!.LeagueState, GameData.MyPlayerInfo.LeagueEnd) = (2, GameData.TimeIn(1000));
        Menu.Open<LeagueSceneMgr>();
        Wait(0.5f);
        var rules = Menu.Show<RulesMgr>();
        GameData.MyPlayerInfo.LeagueEnd = GameData.Now;
        Wait(0.5f);
        Assert.True(LeagueSceneMgr.Ins!.Panels[2].IsShown);
        rules.Close();
        Wait(1);
        Assert.Equal((3, true), (GameData.MyPlayerInfo.LeagueState, LeagueSceneMgr.Ins.Panels[3].IsShown));
    }
}
