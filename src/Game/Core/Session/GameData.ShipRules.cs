namespace Korvane;

/// <summary>What ships are worth, and what goes with them.</summary>
public static partial class GameData
{
    static Config.game_config.Types.Record Rules => Config.game_config.Row;

    public static int GetShipGradeLv(int shipGrade) => ShipFormulas.GradeLv(shipGrade);
    public static int GetShipGradeStar(int shipGrade) => ShipFormulas.GradeStar(shipGrade);

    /// <summary>What the ship can do in battle with her own crew, skins and coating.</summary>
    public static ShipAttributes GetShipAttributes(MyShip ship) => new()
    {
        Ship = Config.ships.Of(ship.CfgId),
        Rules = Rules,
        Lv = ship.Lv,
        Grade = ship.Grade,
        IsArmorActived = ship.ArmorActived,
        IsCannonActived = ship.CannonActived,
        IsSubActived = ship.TorpedoActived,
        IsRamActived = ship.RamActived,
        Crew = GetCrewBonuses(ship),
        Skins = SkinBonuses.Of(ship.Skins, Config.ship_skin.Find),
        Coating = ship.CoatingOverTime > Now ? Config.coating.Find(ship.CoatingId) : null,
    };

    /// <summary>The ship's power in one figure; without its level, as it leaves the yard.</summary>
    public static int GetShipPR(MyShip ship, bool ignoreLv)
    {
        var row = Config.ships.Of(ship.CfgId);
        int lv = ship.Lv, grade = ship.Grade;
        if (ignoreLv)
        {
            var yard = Config.ship_cost.Of(row.Quality);
            (lv, grade) = (yard.StartLv, yard.StartGrade);
        }
        int modules = new[] { ship.ArmorActived, ship.CannonActived, ship.TorpedoActived, ship.RamActived }.Count(actived => actived);
        return ShipFormulas.PowerRating(row, grade, lv, modules, Rules, Config.attr_config.Row);
    }

    /// <summary>The level of the bond between this ship and others of the fleet, 0 for none.</summary>
    public static int GetYokeSkillLevel(int shipId) =>
        FleetBonds.Level(Config.ships.Of(shipId).YokeSkillId, GetFleetLv);

    /// <summary>The level of a ship that the player sails, 0 for one that isn't built yet.</summary>
    public static int GetFleetLv(int shipId) => AllShips.TryGetValue(shipId, out var ship) && ship.Builded ? ship.Lv : 0;

    /// <summary>Whether the player has a skin for her that he hasn't looked at. Those of no ship fit all.</summary>
    /// <param name="type">Where it goes; 0 is anywhere.</param>
    public static bool HasNewShipSkin(int shipId, int type = 0)
    {
        return AllShipSkins.Values.Any(skin => skin is { Own: true, IsNew: true } && Config.ship_skin.Find(skin.CfgId) is { } row
            && (row.ShipId == 0 || row.ShipId == shipId) && (type == 0 || row.Type == type));
    }

    /// <summary>The words for a ship's sub-weapon.</summary>
    public static string GetSubStrByType(Weapon sub) => sub switch
    {
        Weapon.Crossbow => "[[crossbow]]",
        Weapon.Flame => "[[flame]]",
        Weapon.TwinTorpedo => "[[torpedo2]]",
        _ => "[[torpedo1]]",
    };
}
