namespace Korvane.Tests;

public class DeathMatchTests() : BattleFixture(mode: Modes.DeathMatch)
{
    /// <summary>Who comes back hears which ships lie on the ground. These were counted before.</summary>
    [Fact]
    public void Each_ship_counts_once_for_those_who_sank_it()
    {
        Tell(new Msg.MainHit { PlayerID = 1, TargetID = 3, Damage = 100, Killed = true, Reborth = 8 });
        Tell(new Msg.PlayerHPs { Hps = { new Msg.CurHP { PlayerID = 2 }, new Msg.CurHP { PlayerID = 3 } } });
        Wait(0.1f);
        var plate = BattleUI.Ins!.BaseUI.All<DeathMatchUI>().Single();
        Assert.Equal(("1", "0"), (plate.TeamKill1.Content, plate.TeamKill2.Content));
    }
}
