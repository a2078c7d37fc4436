namespace Korvane;

/// <summary>What ships are worth, and what goes with them.</summary>
public static partial class GameData
{
    static Config.game_config.Types.Record Rules => CfgMgr.GetTable<Config.game_config>().Row;

    public static int GetShipGradeLv(int shipGrade) => ShipFormulas.GradeLv(shipGrade);
    public static int GetShipGradeStar(int shipGrade) => ShipFormulas.GradeStar(shipGrade);

    /// <summary>What the ship can do in battle with her own crew, skins and coating.</summary>
    public static ShipAttributes GetShipAttributes(MyShip ship) => new()
    {
        Ship = Ship(ship.CfgId),
        Rules = Rules,
        Lv = ship.Lv,
        Grade = ship.Grade,
        IsArmorActived = ship.ArmorActived,
        IsCannonActived = ship.CannonActived,
        IsSubActived = ship.TorpedoActived,
        IsRamActived = ship.RamActived,
        Crew = CrewBonuses.Of(CrewFormList.ElementAtOrDefault(Math.Max(1, ship.CrewFromIndex) - 1)?.FormStr ?? "", CfgMgr.GetTable<Config.sailor>().GetRecordById),
        Skins = SkinBonuses.Of(ship.Skins, CfgMgr.GetTable<Config.ship_skin>().GetRecordById),
        Coating = ship.CoatingOverTime > Now ? CfgMgr.GetTable<Config.coating>().GetRecordById(ship.CoatingId) : null,
    };

    /// <summary>The ship's power in one figure; without its level, as it leaves the yard.</summary>
    public static int GetShipPR(MyShip ship, bool ignoreLv)
    {
        var row = Ship(ship.CfgId);
        int lv = ship.Lv, grade = ship.Grade;
        if (ignoreLv)
        {
            var yard = CfgMgr.GetTable<Config.ship_cost>().GetRecordByQuality(row.Quality)!;
            (lv, grade) = (yard.StartLv, yard.StartGrade);
        }
        int modules = new[] { ship.ArmorActived, ship.CannonActived, ship.TorpedoActived, ship.RamActived }.Count(actived => actived);
        return ShipFormulas.PowerRating(row, grade, lv, modules, Rules, CfgMgr.GetTable<Config.attr_config>().Row);
    }

    /// <summary>The level of the bond between this ship and others of the fleet, 0 for none.</summary>
    public static int GetYokeSkillLevel(int shipId) =>
        FleetBonds.Level(Ship(shipId).YokeSkillId, GetFleetLv);

    /// <summary>The level of a ship that the player sails, 0 for one that isn't built yet.</summary>
    public static int GetFleetLv(int shipId) => AllShips.TryGetValue(shipId, out var ship) && ship.Builded ? ship.Lv : 0;

    /// <summary>Whether the player has a skin for her that he hasn't looked at. Those of no ship fit all.</summary>
    /// <param name="type">Where it goes; 0 is anywhere.</param>
    public static bool HasNewShipSkin(int shipId, int type = 0)
    {
        var skins = CfgMgr.GetTable<Config.ship_skin>();
        return AllShipSkins.Values.Any(skin => skin is { Own: true, IsNew: true } && skins.GetRecordById(skin.CfgId) is { } row
            && (row.ShipId == 0 || row.ShipId == shipId) && (type == 0 || row.Type == type));
    }

    /// <summary>The words for a ship's sub-weapon.</summary>
    public static string GetSubStrByType(int type, int batch) => type switch
    {
        2 => "[[crossbow]]",
        3 => "[[flame]]",
        1 when batch != 1 => "[[torpedo2]]",
        _ => "[[torpedo1]]",
    };

    static Config.ships.Types.Record Ship(int id) => CfgMgr.GetTable<Config.ships>().GetRecordById(id)!;
}
