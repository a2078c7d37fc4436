namespace Korvane.Tests;

/// <summary>The clan's boss is fought without a server.</summary>
public class BossTests
{
    [Fact]
    public void The_player_meets_the_boss_and_every_hit_counts()
    {
        var world = new World();
        Startup.Begin(world);
        GameData.Mode = Modes.Escort;       // the battle before
        GameData.SetBattleKind(BattleMode.Boss);
        (GameData.BossMaxHP, GameData.BossCurHP) = (9000, 4000);
        GameData.MyPlayerInfo = new MyPlayer { Id = 1, NowShip = 5, NowCaptain = 3, FightTimes = 100, BestScore = 3000 };
        GameData.AllShips[5] = new MyShip { CfgId = 5, Lv = 10, Grade = 1, CoatingId = 1, CoatingOverTime = GameData.TimeAgo(1) };
        GameData.AllCaptains[3] = new MyCaptain { Lv = 2 };
        world.Root.Add(new Node("Battle") { new BattleInfo() });
        world.Scenes.Load("battle_boss");
        Run(0.5f);

        var (ship, boss) = (PVPMgr.Ins.MyShipControl, ShipBoss.Ins!);
        var at = ship.Node.Position;
        Assert.True(Math.Abs(at.X) is >= 200 and <= 250 && Math.Abs(at.Z) is >= 200 and <= 250);
        Assert.Equal((0, false), (ship.Info.CoatingId, ship.Cap!.Node.Active));

        var header = BattleUI.Ins!.Node.All<BossTitleUI>().Single();
        var skill = BattleUI.Ins.Node.All<SkillBtn>().Single();
        Assert.Equal(("4,000/9,000", "[[can_not_use]]"), (header.HpTxt.Content, skill.Parts.Touch.TipsText));

        ship.InitPos(new(0, 0, -150), Quaternion.Identity);
        ship.TargetShip = boss.Node;
        Run(1);
        ship.FireMain2();
        ship.FireTorpedo2(boss.Node.Position);
        Run(8);
        Assert.InRange(BattleInfo.Ins.Damage2Boss, ship.MainGunDamage + ship.SubGunDamage, 4000);
        Assert.Equal(4000 - BattleInfo.Ins.Damage2Boss, boss.HP);
        Assert.EndsWith("k/9k", header.HpTxt.Content);

        // What still flies when the time is up strikes, but counts no more.
        int left = boss.HP, counted = BattleInfo.Ins.Damage2Boss;
        ship.ClearMainSubCd();
        ship.FireTorpedo2(boss.Node.Position);
        BattleInfo.Ins.GameOver = true;
        Run(4);
        Assert.Equal((true, counted), (boss.HP < left, BattleInfo.Ins.Damage2Boss));
        BattleInfo.Ins.GameOver = false;

        ship.Node.Get<BossShip>().BeShoot(new(ship.CurHP, null, Weapon.Guns));
        Assert.True(ship.Die && BattleInfo.Ins.GameOver);

        boss.BeShoot(new(boss.HP, null, Weapon.Guns));
        Assert.True(boss.Die && boss.FireFx.Active);        // she burns as she goes down
        Run(11);
        Assert.False(boss.Node.Active);

        void Run(float seconds)
        {
            for (float time = 0; time < seconds; time += 1 / 30f) world.Run(1 / 30f);
        }
    }
}
