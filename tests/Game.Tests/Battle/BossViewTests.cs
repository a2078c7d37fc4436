namespace Korvane.Tests;

/// <summary>Against the clan's boss: the view finds it, and every weapon acts without a server.</summary>
public class BossViewTests : BattleFixture
{
    public BossViewTests()
    {
        SamplePlayer.SetOut();
        (GameData.BattleMode, GameData.BossMaxHP, GameData.BossCurHP) = (BattleMode.Boss, 9000, 9000);
        World.Scenes.Load("battle_boss");
        Wait(2);
        Reports();
    }

    [Fact]
    public void Tab_finds_her_behind_the_player()
    {
        CameraCenter.Ins!.Node.Turn(180);
        Wait(0.1f);
        Assert.Null(PVPMgr.Ins.MyShipControl.TargetShip);
        World.Input.Keys.Press(Key.Tab);
        Wait(0.4f);
        Assert.Equal(ShipBoss.Ins!.Node, PVPMgr.Ins.MyShipControl.TargetShip);
    }

    [Fact]
    public void The_boss_is_in_view_and_hurt_at_once()
    {
        var (ship, boss) = (PVPMgr.Ins.MyShipControl, ShipBoss.Ins!);
        Assert.Equal(boss.Node, ship.TargetShip);
        Tap(Control("cannon"));
        Tap(Control("torpedo"));
        Wait(6);
        Assert.True(boss.HP < boss.MaxHP);
        Assert.NotEmpty(Controls.Damages.Node.All<DamageUI>());
        Assert.NotEmpty(BattleUI.Ins!.Node.All<HitTipsUI>());
        Assert.True(Control("skill").Node.Get("Lock").Active);

        boss.BeShoot(new LocalHit(boss.HP, ship, Weapon.Guns));
        Wait(0.1f);
        Assert.True(BattleInfo.Ins.GameOver);
        Assert.Equal("", Reports());
    }
}
