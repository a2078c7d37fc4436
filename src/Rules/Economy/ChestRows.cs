namespace Korvane;

/// <summary>What a chest's row says in numbers.</summary>
public static class ChestRows
{
    /// <summary>The chest among the offers for money.</summary>
    public const int Offered = 8;

    const int Captains = 2, Gold = 1;

    extension(Config.chest.Types.Record chest)
    {
        /// <summary>Pieces of captains lie in it, not of ships.</summary>
        public bool IsForCaptains => chest.Type == Captains;
    }

    extension(Config.chest_promotion.Types.Record offer)
    {
        /// <summary>It is sold for gold, not for gems.</summary>
        public bool IsForGold => offer.CostType == Gold;
    }
}
