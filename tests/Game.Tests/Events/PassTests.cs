using Msg;

namespace Korvane.Tests;

public class PassTests : MenuFixture
{
    static void Set(int score, int open, int vip = 0, params int[] taken)
    {
        GameData.BPInfo = new GetBattlePassInfoA { Season = 1, CurScore = score, SeasonUnlockIndex = open, VipState = vip };
        GameData.BPItemStates = [.. taken, .. new int[35 - taken.Length]];
    }

    /// <summary>Levels 1 to 3 are reached at 84, 172 and 264 points.</summary>
    [Theory]
    [InlineData(1, 84, 5, 0, 0, "[[receive]]", true)]
    [InlineData(1, 84, 5, 0, 1, "[[continue_receive]]", true)]
    [InlineData(1, 84, 5, 1, 1, "", false)]             // the pass adds nothing to the first level
    [InlineData(2, 172, 5, 1, 1, "[[continue_receive]]", true)]
    [InlineData(2, 172, 5, 1, 2, "", false)]
    [InlineData(2, 100, 5, 0, 0, "", true)]             // for gems
    [InlineData(3, 100, 5, 0, 0, "[[bp_unreach]]", false)]
    [InlineData(2, 500, 1, 0, 0, "[[bp_unlock2]]", false)]
    [InlineData(3, 500, 1, 0, 0, "[[bp_unlock]]", false)]
    public void A_level_s_button_knows_what_can_be_done(int level, int score, int open, int vip, int taken, string text, bool isOn)
    {
        Set(score, open, vip, [.. new int[level - 1], taken]);
        var button = BattlePassRewardItemUI.ButtonOf(PassLevel.Ladder[level - 1]);
        Assert.Equal((text, isOn), (button.Text, button.IsOn));
    }

    [Fact]
    public void The_list_opens_where_something_can_be_taken()
    {
        Set(500, 10, 0, 1, 1, 0);
        Assert.Equal(2, BattlePassSceneMgr.FirstToTake());
        Set(500, 10, 1, 1, 1, 0);
        Assert.Equal(1, BattlePassSceneMgr.FirstToTake());
        Set(500, 10, 1, [1, .. Enumerable.Repeat(2, 34)]);
        Assert.Equal(34, BattlePassSceneMgr.FirstToTake());
    }

    [Fact]
    public void The_whole_pass_is_reached_with_its_last_point()
    {
        int all = PassLevelsOf(1)[^1].NeedScore;
        Set(all - 1, 35);
        Assert.Equal((35, false, 219), (PassLevel.Current.Number, PassLevel.Current.IsReached, PassLevel.Current.Progress));
        Set(all, 35);
        Assert.True(PassLevel.Current.IsReached);
        Assert.False(PassLevel.HasRoomForPremium);
    }

    /// <summary>Rams come back within the year.</summary>
    [Theory, InlineData(1, 1, 3), InlineData(3, 1, 3), InlineData(4, 1, 3), InlineData(2, 75, 5), InlineData(10, 75, 1)]
    public void A_skin_comes_with_the_next_season_that_has_it(int now, int skin, int season)
    {
        GameData.BPInfo = new GetBattlePassInfoA { Season = now };
        Assert.Equal(season, PassLevel.SeasonOf(skin));
    }

    /// <summary>Skins lead there too, not only its button, which is locked.</summary>
    [Theory, InlineData(0, false), InlineData(5000, true)]
    public void Nobody_comes_to_the_pass_before_his_league_opens_it(int score, bool isOpen)
    {
        Set(0, 5);
        GameData.MyPlayerInfo!.BestScore = score;
        BattlePassSceneMgr.Open();
        Wait(0.5f);
        Assert.Equal(isOpen, Menu.Opened<BattlePassSceneMgr>() != null);
    }

    static IReadOnlyList<PassLevel> PassLevelsOf(int season)
    {
        GameData.BPInfo = new GetBattlePassInfoA { Season = season };
        return PassLevel.Ladder;
    }

    [Fact]
    public void A_skin_s_label_names_only_what_it_adds() =>
        Assert.Equal("Speed +2\u00A0m/s", PrizeTagMgr.Bonuses(new Config.ship_skin.Types.Record { AddSpeed = 2 }));
}
