namespace Korvane;

/// <summary>What a captain's pieces are counted by.</summary>
static class CaptainPieces
{
    public static Config.captains.Types.Record Row(this MyCaptain captain) => Config.captains.Of(captain.CfgId);

    public static Config.captain_cost.Types.Record Cost(this MyCaptain captain) => Config.captain_cost.Of(captain.Row().Quality);

    /// <summary>To hire him, or to promote him; null at the highest level.</summary>
    public static Price? NextPrice(this MyCaptain captain) => Prices.Captain(captain.CfgId, captain.Owned ? captain.Lv + 1 : captain.Lv);

    /// <summary>Enough of them lie there to hire or promote him.</summary>
    public static bool HasPieces(this MyCaptain captain) => captain.Pices >= captain.NextPrice()?.Pieces;

    /// <summary>For the next level, and for all that come after.</summary>
    public static PieceNeed Need(this MyCaptain captain) => new(captain.Cost().LvPices, captain.Lv, captain.Pices);
}
