namespace Korvane.Tests;

/// <summary>From the end of a battle to the way home, as a player sees it.</summary>
public class ResultTests : BattleFixture
{
    static GameOverUI Result => BattleUI.Ins!.GameOverUI;

    [Fact]
    public void Three_pages_lead_home()
    {
        End(Record(1), Record(2), Record(3));
        Result.Continue();
        Assert.Equal(1, Result.Index);      // it still opens

        Wait(3);
        Assert.Equal([1, 2, 3], Result.Node.All<BattleRecordUI>().Select(row => row.PlayerId).Order());
        Result.Continue();
        Wait(0.1f);
        Assert.Equal(("Player 2", true), (Result.Node.All<GameOverPanel3>().Single().Name.Content, PVPMgr.Ins.GameOverShips!.Active));

        Result.Continue();
        Wait(0.1f);
        Assert.Equal((false, 28), (PVPMgr.Ins.GameOverShips!.Active, GameData.MyPlayerInfo!.Score));
        // A captain's chest, as it will stand in the harbour.
        Assert.Equal("RewardItem/CaptainBox2", Assert.IsType<GameOverPanel1>(Result.Page).BoxIcon.Sprite);
    }

    [Theory]
    [InlineData(2, "Skin/RibbonBlue")]
    [InlineData(3, "Skin/Ribbon")]
    public void The_best_player_stands_in_the_colour_of_his_side(int best, string ribbon)
    {
        End(winner: best < 3 ? 1 : 2, best, Record(1), Record(best));
        Wait(3);
        Result.Continue();
        Wait(0.1f);
        Assert.Equal(ribbon, Result.Node.All<GameOverPanel3>().Single().Ribbon.Sprite);
    }

    [Fact]
    public void A_double_click_skips_no_page()
    {
        End(Record(1), Record(2), Record(3));
        Wait(3);
        for (int click = 0; click < 2; click++)
        {
            Tap(Result.Page!.Node.Get("Ok").Get<Button>());
            Wait(0.1f);
        }
        Assert.IsType<GameOverPanel3>(Result.Page);
    }

    /// <summary>The ship lacks 20 of the second level and gains 50; the server says which level she may reach.</summary>
    [Theory]
    [InlineData(2, 2, 30)]
    [InlineData(1, 1, null)]
    public void Experience_runs_over_into_the_next_level(int allowed, int level, int? rest)
    {
        var levels = Config.ships_exp.All;
        GameData.AllShips[5] = new MyShip { CfgId = 5, Lv = 1, Exp = levels[1].Exp - 20 };
        var own = Record(1);
        (own.ShipExp, own.NowShipLv) = (50, allowed);
        Rewards(own, shownFor: 8);
        var ship = Result.Node.All<ShipProgress>().Single();
        Assert.Equal((level, rest ?? ship.CurShipMaxExp), (ship.CurShipLv, ship.CurShipExp));
        Assert.Equal((allowed, levels[1].Exp + 30), (GameData.AllShips[5].Lv, GameData.AllShips[5].Exp));
    }

    [Theory]
    [InlineData(0, "[[result_left]]")]
    [InlineData(20, "[[result_ship_nothing]]")]      // a lent ship
    public void Nobody_who_has_stayed_is_told_that_he_left(int gained, string words)
    {
        var own = Record(1);
        own.Exp = gained;
        Rewards(own, shownFor: 2);
        var text = Result.Node.All<ShipProgress>().Single().MaxLvText;
        Assert.Equal((true, words), (text.Active, text.Get<LanguageLabel>().Value));
    }

    [Fact]
    public void Who_fights_for_his_clan_sees_gold_tokens_and_gems()
    {
        var own = Record(1);
        (own.RewardGold, own.ClanBattleRewardGem) = (146, 2);
        var page = Rewards(own, shownFor: 2);
        Assert.Equal(["+146", $"+{Config.clan.Row.JoinBattleReward}", "+2"], page.Items[4..].Where(item => item.IsShown).SelectMany(item => item.All<Text>()).Select(text => text.Content));
    }

    /// <summary>No slot is free, and his team has won: but who had left misses the chest for another reason.</summary>
    [Theory]
    [InlineData(28, true)]
    [InlineData(0, false)]       // the first league takes no score from who leaves
    [InlineData(-18, false)]
    public void Who_has_won_hears_that_there_is_no_place_for_a_chest(int score, bool hears)
    {
        for (int slot = 1; slot <= 4; slot++) GameData.BattleChests[slot] = new MyChest();
        var own = Record(1);
        (own.Cup, own.ChestId) = (score, 0);
        var page = Rewards(own, shownFor: 2);
        Assert.Equal((hears, hears), (page.Items[0].IsShown, page.TipsText.IsShown));
    }

    static Msg.BattleRecord Record(int id) => new() { PlayerID = id, Cup = 28, MatchScore = -1, AddGemByItem = -1, ChestId = 6, ChestLv = 1 };

    /// <summary>The third page, after so many seconds.</summary>
    GameOverPanel1 Rewards(Msg.BattleRecord own, float shownFor)
    {
        End(own, Record(2));
        Wait(3);
        Result.Continue();
        Result.Continue();
        Wait(shownFor);
        return Assert.IsType<GameOverPanel1>(Result.Page);
    }

    void End(params Msg.BattleRecord[] records) => End(winner: 1, best: 2, records);

    void End(int winner, int best, params Msg.BattleRecord[] records)
    {
        GameData.AllShips.TryAdd(5, new MyShip { CfgId = 5, Lv = 1 });
        PVPMgr.Ins.OnMsgGameOver(new Msg.GameOver { WinTeam = winner, MvpID = best, Records = { records } });
        for (int i = 0; i < 900 && Result.Page == null; i++) Wait(1 / 60f);
        Assert.NotNull(Result.Page);
    }
}
