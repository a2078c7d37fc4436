namespace Korvane;

/// <summary>The picture of each weapon, on buttons and in the news.</summary>
static class WeaponIcons
{
    /// <param name="by">Whose captain it was, if it was a captain.</param>
    public static string Of(HitKind kind, PVPPlayer by) => kind switch
    {
        HitKind.Main => "Icon/main-gun",
        HitKind.Torpedo1 => "Icon/torpedo",
        HitKind.Torpedo2 => "Icon/twin-torpedo",
        HitKind.CrossBow => "Icon/crossbow",
        HitKind.Flame => "Icon/flame",
        HitKind.Ram => "Icon/ram",
        HitKind.Captain => ShipResources.GetSkillDamageIconById(by.CaptainCfgId),
        _ => "Icon/sunk",
    };

    /// <summary>Of a ship's second weapon.</summary>
    public static string Sub(Config.ships.Types.Record ship) => ship.Type switch
    {
        2 => "Icon/crossbow",
        3 => "Icon/flame",
        _ => ship.SubBatch == 2 ? "Icon/twin-torpedo" : "Icon/torpedo",
    };
}
