using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>What the shop offers him today.</summary>
    public RefreshShopA Shop { get; set; } = new();

    public int ShopDay { get; set; }

    /// <summary>How often he has bought each promoted chest today.</summary>
    public Dictionary<int, int> PromotedChests { get; set; } = [];

    /// <summary>What he is offered for money, and in which turn.</summary>
    public List<ShopPromotion> PaidOffers { get; set; } = [];

    public int PaidOffersTurn { get; set; }

    /// <summary>The festival's offers that he has bought, and its season.</summary>
    public HashSet<int> FestivalOffers { get; set; } = [];

    public int FestivalOffersSeason { get; set; }
}
