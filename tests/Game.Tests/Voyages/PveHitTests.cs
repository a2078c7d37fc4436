namespace Korvane.Tests;

/// <summary>What a hit of an expedition comes to: the player, ship 1, against ship 3, both with 10,000 hit points where nothing else is said.</summary>
public sealed class PveHitTests : BattleFixture
{
    public PveHitTests()
    {
        GameData.BattleMode = BattleMode.Pve;
        foreach (int id in (int[])[1, 3]) Ship(id).Node.Add(new PVEShip());
    }

    [Theory]
    //          kind          perk times counts
    [InlineData(Weapon.Guns, 1, 2, true)]          // main guns
    [InlineData(Weapon.Guns, 2, 2, false)]         // no special weapon
    [InlineData(Weapon.Torpedo, 2, 1, true)]
    [InlineData(Weapon.Ram, 3, 1, true)]
    [InlineData(Weapon.Guns, 14, 1, true)]         // the target is a ship with single torpedoes
    [InlineData(Weapon.Guns, 16, 1, false)]
    public void Perks_raise_what_the_player_does(Weapon kind, int perk, int times, bool counts)
    {
        for (int i = 0; i < times; i++) BattleInfo.Ins.AddCurBuffs(perk);
        Assert.Equal(1000 + (counts ? 10 * times * Percent(perk) : 0), Damage(1, 3, kind));
        Assert.Equal(1000, Damage(3, 1, kind));        // enemies have none
    }

    [Fact]
    public void Large_hulls_suffer_more_by_a_perk()
    {
        BattleInfo.Ins.AddCurBuffs(17);
        Assert.Equal(1000 + Ship(3).MaxHP * Percent(17) / 100, Damage(1, 3, Weapon.Guns));
    }

    /// <summary>When the second weapon is lucky, it does 1.6 times as much on both ships.</summary>
    [Theory]
    [InlineData(5, 1.6f + 0.3f)]        // torpedoes
    [InlineData(6, 1.6f * 1.3f)]        // fire bombs
    public void A_perk_makes_luck_count_for_more(int ship, float times)
    {
        var own = Ship(1);
        own.Info.ShipCfgId = ship;
        own.Info = own.Info;
        for (int i = 0; i < 100; i++) BattleInfo.Ins.AddCurBuffs(9);        // always lucky
        BattleInfo.Ins.AddCurBuffs(10);
        Assert.Equal(own.SubGunDamage * times, own.SubHit().Damage, 1f);
    }

    [Fact]
    public void Perks_heal_and_throw_back()
    {
        foreach (int perk in (int[])[11, 12, 18]) BattleInfo.Ins.AddCurBuffs(perk);
        var (own, foe) = (Ship(1), Ship(3));
        own.CurHP = own.MaxHP / 2;
        int before = own.CurHP;
        Strike(1, 3, Weapon.Guns);
        Assert.Equal(before + 10 * (Percent(11) + Percent(12)), own.CurHP);
        int hull = foe.CurHP;
        Strike(3, 1, Weapon.Guns);
        Assert.Equal(hull - 10 * Percent(18), foe.CurHP);
    }

    [Theory]
    //          attacker's bond, own hull %, target's bond, its hull %, kind, expected
    [InlineData(14, 65, 0, 100, Weapon.Torpedo, 1105)]     // three full tenths are missing, 3.5 % each
    [InlineData(14, 65, 0, 100, Weapon.Guns, 1000)]
    [InlineData(8, 40, 0, 100, Weapon.Torpedo, 1200)]
    [InlineData(8, 90, 0, 100, Weapon.Torpedo, 1000)]
    [InlineData(0, 100, 10, 40, Weapon.Guns, 1000)]         // the first hit only puts her on her guard
    public void Bonds_count_at_their_level(int bond, int hull, int targetBond, int targetHull, Weapon kind, int expected)
    {
        Bind(1, bond, hull);
        Bind(3, targetBond, targetHull);
        Assert.Equal(expected, Damage(1, 3, kind));
        if (targetBond == 10) Assert.Equal(700, Damage(1, 3, kind));
    }

    /// <summary>Levels beyond the highest make an enemy stronger, but not the blast of her wreck.</summary>
    [Fact]
    public void An_enemy_beyond_all_levels_hits_harder()
    {
        Ship(3).ExtraLvAdd = 0.5f;
        Assert.Equal((1500, 1000), (Damage(3, 1, Weapon.Guns), Damage(3, 1, Weapon.Wreck)));
    }

    [Fact]
    public void Who_sinks_a_ship_strikes_harder_once()
    {
        Bind(1, 9, 100);
        Ship(3).CurHP = 10;
        Strike(1, 3, Weapon.Guns);
        Assert.True(Ship(3).Die);
        var own = Ship(1).Node.Get<PVEShip>();
        Assert.Equal((0, 0.5f, 0), (own.BonusOf(0), own.BonusOf(1), own.BonusOf(2)));
    }

    /// <summary>Below 40 % of her hull this bond gives them 40 % more.</summary>
    [Fact]
    public void Torpedoes_run_faster_by_a_bond_here_too()
    {
        Bind(1, 2, 30);
        Place(1, 0, -250);
        Ship(1).FireTorpedo3(new(0, 0, 0));
        Wait(1);
        Assert.Equal(1.4f * Ship(1).Rd.SubSpeed, World.Root.All<BossTorpedo>().Max(torpedo => torpedo.Node.Position.Z) + 250, 1f);
    }

    [Fact]
    public void Torpedoes_that_meet_both_burst()
    {
        Place(1, 0, -250);
        Place(3, 0, -50, heading: 180);
        Ship(1).FireTorpedo3(Ship(3).Node.Position);
        Ship(3).FireTorpedo3(Ship(1).Node.Position);
        Wait(5);
        Assert.Equal((Ship(1).MaxHP, Ship(3).MaxHP), (Ship(1).CurHP, Ship(3).CurHP));
    }

    static int Percent(int perk) => Config.pve_buff.Of(perk).Param;

    static void Bind(int id, int bond, int hull)
    {
        var ship = Ship(id);
        (ship.Info.YokeSkillId, ship.Info.YokeSkillLv) = (bond, bond == 0 ? 0 : 5);
        ship.Info = ship.Info;
        ship.CurHP = ship.MaxHP * hull / 100;
    }

    static int Damage(int by, int target, Weapon kind)
    {
        int before = Ship(target).CurHP;
        Strike(by, target, kind);
        return before - Ship(target).CurHP;
    }

    static void Strike(int by, int target, Weapon kind) => Ship(target).Node.Get<PVEShip>().BeShoot(new(1000, Ship(by), kind));
}
