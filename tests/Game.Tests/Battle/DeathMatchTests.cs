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

    /// <summary>Up to five seconds of peace are told; ice ends them.</summary>
    [Fact]
    public void Bots_tell_how_long_they_were_left_in_peace()
    {
        BattleInfo.Ins.PlayerMap[4].IsAI = true;
        Tell(new Msg.AIHolder { HolderID = 1 });
        Wait(6.5f);
        Ship(4).FrozenDur = 2;
        Wait(1);
        Assert.Equal([1, 2, 3, 4, 5, 5, 5, 0], Heard.OfType<Msg.SyncRestoreHP>().Select(news => news.QuietDur));
    }

    /// <summary>Elsewhere bots go easy on beginners.</summary>
    [Fact]
    public void Bots_use_all_weapons_from_the_first_battle()
    {
        GameData.MyPlayerInfo!.FightTimes = 0;
        BattleInfo.Ins.PlayerMap[4].IsAI = true;
        Ship(4).Node.Position = Ship(1).Node.Position + new Vector3(60, 0, 0);
        Tell(new Msg.AIHolder { HolderID = 1 });
        Wait(20);
        Assert.Contains(Heard, news => news is Msg.SyncTorpedoFire { PlayerID: 4 });
    }
}
