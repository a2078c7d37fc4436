using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>What the shop offers him today.</summary>
    public RefreshShopA Shop { get; set; } = new();

    public int ShopDay { get; set; }
}
