namespace Korvane.Tests;

/// <summary>What the player is told around the picture of the battle.</summary>
public class HudTests : BattleFixture
{
    public HudTests() => Meet();

    /// <summary>The friend comes up beside the camera.</summary>
    [Fact]
    public void No_ship_s_label_lies_under_the_own_damage()
    {
        Place(2, 25, -316);
        BattleUI.Ins!.AddDamage(Weapon.Guns, 100);
        Wait(0.1f);
        var sum = Controls.Damages.Node.Children[0];
        Assert.Equal(sum.Middle.Y - sum.Height / 2, Ship(2).ShipTopPoint.All<ShipUIControl>().Single().Top.Y, 1f);
    }

    [Theory]
    [InlineData(BattleItems.Powder)]
    [InlineData(BattleItems.Speed)]
    [InlineData(BattleItems.Loading)]
    public void What_was_picked_up_shows_as_long_as_it_works(int item)
    {
        var sign = BattleUI.Ins!.Node.All<BattleItemUI>().Single(one => one.Id == item);
        Wait(0.1f);
        Assert.False(sign.Sign.Active);
        Ship(1).PickItem(item);
        Wait(0.1f);
        Assert.Equal((true, "12"), (sign.Sign.Active, sign.Seconds.Content));
        Wait(12);
        Assert.False(sign.Sign.Active);
    }

    /// <summary>The reason stands at the button, so that it covers no enemy.</summary>
    [Fact]
    public void A_button_that_refuses_says_why_beside_it()
    {
        Place(3, 900, 900);
        Wait(0.2f);
        Tap(Control("cannon"));
        var tip = BattleUI.Ins!.Node.All<TextTipsMgr>().Single();
        Assert.Equal("[[not_locked]]", tip.Label.Value);
        Assert.InRange(Vector2.Distance(At(tip), At(Control("cannon"))), 0, 200);
    }

    [Fact]
    public void Who_lies_at_anchor_is_told_how_to_weigh_it()
    {
        var advice = Controls.LeftBottom.All<AnchorBtn>().Single().Advice;
        Wait(2);
        Assert.True(advice.IsShown);
        World.Input.Keys.Press(Key.W);
        Wait(0.1f);
        Assert.False(advice.IsShown);
        World.Input.Keys.Press(Key.S);      // who drops it himself knows
        Wait(3);
        Assert.False(advice.IsShown);
    }

    [Theory]
    [InlineData(0, "[[training_use_cannon]]", true, true)]
    [InlineData(1, "[[training_use_torpedo]]", false, true)]
    [InlineData(2, "[[training_use_skill]]", false, false)]
    public void A_training_names_the_weapon_to_try_and_locks_later_ones(int fights, string hint, bool torpedoLocked, bool skillLocked)
    {
        GameData.SetBattleKind(training: true);
        GameData.MyPlayerInfo!.TranningProgress = fights;
        World.Scenes.Load("battle6_1");
        Wait(0.2f);
        var tips = BattleUI.Ins!.TrainingTips!;
        Assert.Equal((hint, true), (tips.Value, tips.Node.IsShown));
        Assert.Equal((torpedoLocked, skillLocked), (Control("torpedo").Node.Get("Lock").Active, Control("skill").Node.Get("Lock").Active));
        Assert.Empty(Controls.Node.All<ChatUI>());
        Assert.False(Controls.Kills.Node.IsShown);

        Meet();
        Tap(Control("cannon"));
        Assert.Equal(fights > 0, tips.Node.IsShown);
    }

    /// <summary>An answer that went with its connection must not keep the button busy.</summary>
    [Fact]
    public void The_score_board_opens_with_what_the_server_says()
    {
        var button = BattleUI.Ins!.Node.Get("RankBtn").Get<Button>();
        Tap(button);
        Tap(button);
        Assert.Single(Heard.OfType<Msg.BattleRecordsR>());
        Tell(new Msg.BattleRecordsA { Records = { new Msg.BattleRecord { PlayerID = 3, TeamID = 2, Dps = 1234, Kills = 1 } } });
        Wait(0.1f);
        Assert.Contains(BattleUI.Ins.Node.All<Text>(), text => text.Content == "1,234");

        World.Input.PressBack();
        Wait(0.1f);
        Assert.Empty(BattleUI.Ins.Node.All<ScoreBoard>());
        Assert.True(button.Node.IsShown);
    }
}
