namespace Korvane;

/// <summary>The picture of each weapon, on buttons and in the news.</summary>
static class WeaponIcons
{
    /// <param name="by">Whose captain it was, if it was a captain.</param>
    public static string Of(Weapon kind, PVPPlayer? by = null) => kind switch
    {
        Weapon.Guns => "Icon/main-gun",
        Weapon.Torpedo => "Icon/torpedo",
        Weapon.TwinTorpedo => "Icon/twin-torpedo",
        Weapon.Crossbow => "Icon/crossbow",
        Weapon.Flame => "Icon/flame",
        Weapon.Ram => "Icon/ram",
        Weapon.Captain => ShipResources.GetSkillDamageIconById(by!.CaptainCfgId),
        _ => "Icon/sunk",
    };
}
