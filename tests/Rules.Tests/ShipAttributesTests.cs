namespace Korvane.Tests;

using Rules = Config.game_config.Types.Record;
using Sailor = Config.sailor.Types.Record;
using Ship = Config.ships.Types.Record;

public class ShipAttributesTests
{
    static readonly Rules _house = new() { ModuleUpRate = 0.6f, GradeUpRate = 0.5f, MaxSpeed = 30, MinMainCd = 2, MinSubCd = 3, MinRamCd = 8 };

    static readonly Ship _falcon = new()
    {
        Type = 1, SubBatch = 2, Speed = 20, MainCd = 6, SubCd = 18, SpeedUpCd = 20, CritProbability = 8,
        Hps = { 0, 1000, 2000 }, HpsStartUp = { 0, 0, 500, 1500 },
        Damages = { 0, 100, 200 }, DamagesStartUp = { 0, 0, 50, 150 },
    };

    /// <summary>A module gives a part of the next grade, so it adds nothing to the last one.</summary>
    [Theory]
    [InlineData(1, 1, false, 1000)]
    [InlineData(1, 1, true, 1300)]
    [InlineData(2, 2, true, 3100)]
    [InlineData(3, 2, true, 3500)]
    public void Level_grade_and_module_make_the_hit_points(int grade, int lv, bool armour, int hp)
    {
        var ship = new ShipAttributes { Ship = _falcon, Rules = _house, Lv = lv, Grade = grade, IsArmorActived = armour };
        Assert.Equal(hp, ship.MaxHP());
    }

    [Fact]
    public void Crew_skins_and_coating_add_up_and_limits_hold()
    {
        var crew = Crew(CrewAttr.HpMax, 10, CrewAttr.SpeedUp, 15, CrewAttr.CannonCooldown, 5, CrewAttr.HornsCooldown, 2);
        var ship = new ShipAttributes
        {
            Ship = _falcon, Rules = _house, Lv = 1, Grade = 1, Crew = crew, SameShipLoss = 0.1f,
            Skins = new(Hp: 0.05f, MainDamage: 0.1f, Speed: 1, RamDamage: 0), Coating = new() { AddAttrRate = 20 },
        };
        Assert.Equal(1250, ship.MaxHP());
        Assert.Equal(1500, ship.MaxHP(extra: 0.25f));
        Assert.Equal((120, 130), (ship.MainGunDamage, ship.ShellDamage));
        Assert.Equal((30, 2, 18), (ship.MaxSpeed(), ship.MainGunCD(hpShare: 1), ship.SpeedUpCd()));
    }

    /// <summary>Each sub-weapon has crew cards of its own.</summary>
    [Theory]
    [InlineData(1, 1, CrewAttr.SingleTorpedoCooldown, CrewAttr.SingleTorpedoCrits)]
    [InlineData(1, 2, CrewAttr.DoubleTorpedoCooldown, CrewAttr.DoubleTorpedoCrits)]
    [InlineData(2, 0, CrewAttr.CrossbowCooldown, CrewAttr.CrossbowCrits)]
    [InlineData(3, 0, CrewAttr.FlameCooldown, CrewAttr.FlameCrits)]
    public void The_crew_serves_the_weapon_that_the_ship_has(int type, int batch, CrewAttr cooldown, CrewAttr crits)
    {
        var hull = new Ship(_falcon) { Type = type, SubBatch = batch };
        var ship = new ShipAttributes { Ship = hull, Rules = _house, Lv = 1, Grade = 1, Crew = Crew(cooldown, 4, crits, 3) };
        Assert.Equal((14, 11, 8), (ship.SubGunCD(), ship.Crit(hull.SubWeapon, hpShare: 1), ship.Crit(Weapon.Guns, hpShare: 1)));
    }

    [Fact]
    public void Some_ships_fight_better_when_badly_hurt()
    {
        var ship = new ShipAttributes
        {
            Ship = _falcon, Rules = _house, Lv = 1, Grade = 1,
            Skill = new() { Id = 2, Param1 = 25, Param3 = 10 },
            Bond = new() { Id = 3, Param1 = { 0, 30 }, Param3 = { 0, 50 } }, BondLv = 1,
        };
        Assert.Equal((6, 3), (ship.MainGunCD(0.3f), ship.MainGunCD(0.29f)));
        Assert.Equal((8, 18), (ship.Crit(Weapon.Ram, 0.25f), ship.Crit(Weapon.Ram, 0.24f)));
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(ShipSkills.SteadyRecovery, 120)]
    [InlineData(ShipSkills.RecoveryWhenWeak, 200)]      // five times 20 % of the hull are missing, 20 % for each
    public void A_resting_ship_recovers_by_her_skill(int skill, float perSecond)
    {
        var ship = new ShipAttributes { Ship = _falcon, Rules = new(_house) { RecoveryTime = 60 }, Lv = 1, Grade = 1, Skill = new() { Id = skill, Param1 = 20, Param2 = 20 } };
        Assert.Equal(perSecond, ship.Recovery(skill == ShipSkills.RecoveryWhenWeak ? 0 : 3000, 6000), 0.01);
    }

    [Fact]
    public void Cards_of_a_crew_add_up_and_empty_places_add_nothing()
    {
        var sailors = new Dictionary<int, Sailor>
        {
            [7] = new() { ColumnNumber = { 1 }, HpMax = 2, SpeedUp = 9 },
            [12] = new() { ColumnNumber = { 0, 3 }, HpMax = 3, SpeedUp = 1 },
        };
        var crew = CrewBonuses.Of("0,12,7,0,99", sailors.GetValueOrDefault);
        Assert.Equal((5, 1, 0), (crew[CrewAttr.HpMax], crew[CrewAttr.SpeedUp], crew[CrewAttr.FlameSpeedup]));
        Assert.Equal(0, CrewBonuses.Of("", sailors.GetValueOrDefault)[CrewAttr.HpMax]);
    }

    [Theory]
    [InlineData(1, 1, 0, 250)]
    [InlineData(1, 1, 4, 280)]
    [InlineData(3, 1, 4, 350)]
    public void The_rating_rises_with_level_grade_and_modules(int grade, int lv, int modules, int rating)
    {
        Assert.Equal(rating, ShipFormulas.PowerRating(_falcon, grade, lv, modules, _house, new() { MinPr = 50, MaxPr = 350 }));
    }

    static CrewBonuses Crew(params object[] attrs)
    {
        var sailor = new Sailor();
        for (int i = 0; i < attrs.Length; i += 2)
        {
            sailor.ColumnNumber.Add((int)attrs[i]);
            Sailor.Descriptor.FindFieldByNumber((int)attrs[i] + 6).Accessor.SetValue(sailor, Convert.ToSingle(attrs[i + 1]));
        }
        return CrewBonuses.Of("1", _ => sailor);
    }
}
