namespace Korvane.Tests;

/// <summary>Against the clan's boss: the view finds it, and the guns fire without a server.</summary>
public class BossViewTests : BattleFixture
{
    [Fact]
    public void The_boss_becomes_the_target_while_it_lives()
    {
        GameData.BattleMode = BattleMode.Boss;
        Place(1, 0, -250);
        var boss = new Octopus();
        boss.Node.Position = new(0, 0, -100);
        World.Root.Add(boss.Node);
        PVPMgr.Ins.Boss = boss;
        Wait(1);
        Assert.Equal(boss.Node, Ship(1).TargetShip);
        Reports();

        Tap(Control("cannon"));
        Assert.True(Ship(1).FirstMainCD > 0);
        BattleUI.Ins!.ShowBossHitedTips(321, isCrit: true);
        Wait(0.1f);
        Assert.Contains(BattleUI.Ins.Node.All<HitTipsUI>(), tips => tips.Damage.Content == "321" && tips.Node.IsShown);

        boss.Die = true;
        Wait(0.1f);
        Assert.Null(Ship(1).TargetShip);
        Assert.Equal("", Reports());
    }

    sealed class Octopus : Component, IBoss
    {
        public Octopus() => _ = new Node("Boss") { this, ShipTopPoint };

        public bool Die { get; set; }
        public Node ShipTopPoint { get; } = new("ShipTopPoint");
        public Vector3 Center => Node.Position;
        public Vector3 Size => new(20);
    }
}
