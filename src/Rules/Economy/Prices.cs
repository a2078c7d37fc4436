namespace Korvane;

/// <summary>What ships and captains cost, and pieces for them. There is no price where there is nothing more to have.</summary>
public static class Prices
{
    /// <summary>A new ship; so many pieces of each module.</summary>
    public static Price Build(int shipId, int grade) => new(Yard(shipId).LvPices[grade], Yard(shipId).ShipPrices[grade]);

    /// <summary>To raise one module of a ship of this grade.</summary>
    public static Price? Module(int shipId, int grade) =>
        Yard(shipId) is var yard && grade + 1 < yard.LvPices.Count ? new Price(yard.LvPices[grade + 1], yard.MoudlePrices[grade + 1]) : null;

    /// <summary>To raise a ship of this grade once all her modules are; that takes gold alone.</summary>
    public static Price? Grade(int shipId, int grade) =>
        Yard(shipId) is var yard && grade + 1 < yard.ShipPrices.Count ? new Price(0, yard.ShipPrices[grade + 1]) : null;

    /// <summary>To bring a captain to this level; the first one hires him.</summary>
    public static Price? Captain(int captainId, int level)
    {
        var row = Config.captains.Find(captainId) ?? throw new KeyNotFoundException($"no captain {captainId}");
        var cost = Config.captain_cost.Of(row.Quality);
        return level < cost.LvPices.Count ? new Price(cost.LvPices[level], cost.LvPrices[level]) : null;
    }

    /// <summary>Gems for so many pieces of the day's offer. A started gem is a whole one.</summary>
    public static int DailyPieces(int shipId, int count) => (int)MathF.Ceiling(Config.daily_parts.Of(Config.ships.Of(shipId).Quality).Price * count);

    /// <summary>Pieces for all steps that are still to come.</summary>
    /// <param name="costs">What each step takes, from step 0.</param>
    /// <param name="isActived">The next step has its pieces already.</param>
    public static int PiecesToCome(IEnumerable<int> costs, int reached, bool isActived = false) => costs.Skip(Math.Max(1, reached + (isActived ? 2 : 1))).Sum();

    static Config.ship_cost.Types.Record Yard(int shipId)
    {
        var row = Config.ships.Find(shipId) ?? throw new KeyNotFoundException($"no ship {shipId}");
        return Config.ship_cost.Of(row.Quality);
    }
}
