namespace Korvane;

/// <summary>
/// What the skills and bonds of both ships make of a hit, in every battle: the server asks in those of players, the client in the campaign.
/// Each rounds in its own way, so damage is told in per cent.
/// </summary>
/// <param name="draws">Whether a chance of so many per cent comes true.</param>
public sealed class HitRules(Func<float, bool> draws)
{
    public const int GuardSeconds = 3;

    public bool Draws(float percent) => draws(percent);

    /// <summary>What a ship adds to all her damage when she is weak.</summary>
    public static float Rage(IWarship by) =>
        by.Attributes.Skill is { Id: ShipSkills.StrongWhenWeak } skill && by.Hp < (int)(skill.Param1 * by.FullHp / 100) ? skill.Param2 : 0;

    /// <summary>What a critical hit multiplies the damage with.</summary>
    public static float Critical(IWarship by) =>
        by.Attributes.Ship.CritDamage + (by.Attributes.ActiveBond is { Id: Bonds.CriticalHealing } bond ? bond.P1 / 100 : 0);

    /// <summary>What the striker's bond adds.</summary>
    /// <returns>Also whether the hit pierces: then the target's bond doesn't help.</returns>
    public (float Percent, bool Pierces) Edge(IWarship by, IWarship target, Weapon weapon)
    {
        var bond = by.Attributes.ActiveBond;
        return bond.Id switch
        {
            Bonds.SpeedingFighter when by.IsSpeeding => (bond.P2, false),
            Bonds.Underdog when weapon == Weapon.Guns && by.Hp < target.Hp && draws(bond.P1) => (bond.P2, true),
            Bonds.LuckySubWeapon when weapon.IsSub && IsBelow(by, bond.P1) && draws(bond.P3) => (50, false),
            Bonds.StrongSubWeapon when weapon.IsSub && IsBelow(by, bond.P1) => (bond.P3, false),
            Bonds.Fury when weapon.IsSub && bond.P1 > 0 => (bond.P2 * Math.Max(0, MathF.Ceiling((by.FullHp - by.Hp) * 100f / by.FullHp / bond.P1) - 1), false),
            _ => default,
        };
    }

    /// <summary>What the target's bond takes off. Some of its figures are shares.</summary>
    public float Armour(IWarship target)
    {
        var bond = target.Attributes.ActiveBond;
        return bond.Id switch
        {
            Bonds.LuckyArmour when IsBelow(target, bond.P1) && draws(bond.P2) => bond.P3 * 100,
            Bonds.ArmourWhileCooling when target.IsCaptainResting => bond.P2 * 100,
            Bonds.SpeedingFighter when target.IsSpeeding => bond.P1,
            Bonds.ArmourAfterHit when IsBelow(target, bond.P1) && target.IsOnGuard() => bond.P2 * 100,
            _ => 0,
        };
    }

    /// <summary>Hit points that the striker's bond gives her for a hit, whatever it did.</summary>
    public static float Relief(IWarship by, Weapon weapon) =>
        weapon.IsSub && by.Attributes.ActiveBond is { Id: Bonds.HealingByHits } bond && IsBelow(by, bond.P1) ? bond.P2 * by.FullHp / 100 : 0;

    /// <summary>Hit points that her skill gives her for a hit.</summary>
    public static float SkillHealing(IWarship by, Weapon weapon, int damage) => !weapon.IsSub ? 0 : by.Attributes.Skill switch
    {
        { Id: ShipSkills.HealingByHits } skill => skill.Param1 * by.FullHp / 100,
        { Id: ShipSkills.HealingByDamage } skill => skill.Param1 * damage / 100,
        _ => 0,
    };

    /// <summary>Hit points that her bond gives her for the damage.</summary>
    public static float BondHealing(IWarship by, int damage, bool isCrit)
    {
        var bond = by.Attributes.ActiveBond;
        return bond.Id == Bonds.CriticalHealing && isCrit || bond.Id == Bonds.HealingByDamage && IsBelow(by, bond.P1) ? bond.P2 * damage / 100 : 0;
    }

    /// <summary>Hit points that her skill and her bond give her for sinking somebody.</summary>
    public static float Spoils(IWarship by, Weapon weapon)
    {
        float percent = by.Attributes.Skill switch
        {
            { Id: ShipSkills.TorpedoHunter } skill when weapon.IsSub => skill.Param2,
            { Id: ShipSkills.HealingBySinking } skill => skill.Param1,
            _ => 0,
        };
        if (weapon == Weapon.Ram && by.Attributes.ActiveBond is { Id: Bonds.HealingByRam } bond) percent += bond.P1;
        return percent * by.FullHp / 100;
    }

    static bool IsBelow(IWarship ship, float percent) => ship.Hp < percent * ship.FullHp / 100;
}
