using Msg;

namespace Korvane;

/// <summary>One of the things that an offer holds.</summary>
/// <param name="Text">How many, or who: large, as it stands.</param>
/// <param name="About">What it is: a key, with its value.</param>
sealed record OfferLine(int Quality, string Sprite, string Text, string About, string Value = "")
{
    /// <summary>Where things are sold one by one: gems for this one.</summary>
    public int Gems { get; init; }

    public ModuleType Module { get; init; }
    public bool IsGold { get; init; }
    public bool IsSold { get; init; }

    public static OfferLine Gold(long num) =>
        new(2, $"Icon/gold-pile-{Pile(num, Config.exchange_shop.All.Select(pack => pack.Gold))}", LanguagesTool.Number(num), "[[gold]]") { IsGold = true };

    /// <param name="pack">The shop's pack, if it is one.</param>
    public static OfferLine OfGems(long num, int? pack = null) =>
        new(2, $"Icon/gems-pile-{pack ?? Pile(num, DiamondPanelUI.Packs.Select(one => one.DiamondNum))}", LanguagesTool.Number(num), "[[diamond]]");

    /// <summary>An amount looks like the smallest of the shop's packs that is larger, or like the largest.</summary>
    internal static int Pile(long num, IEnumerable<int> packs) => Math.Min(packs.Count(), packs.TakeWhile(pack => pack <= num).Count() + 1);

    /// <summary>What is certain to be in a chest.</summary>
    public static IEnumerable<OfferLine> Inside(ChestContents chest)
    {
        string icon = chest.IsCaptains ? "Icon/captain-pieces" : "Icon/ship-pieces", about = chest.IsCaptains ? "[[captain_pieces]]" : "[[garage_pieces]]";
        yield return new(1, icon, $"× {chest.Pieces}", about);
        if (chest.Rare + chest.Epic + chest.Legend is > 0 and var better) yield return new(2, icon, $"× {better}", "[[offer_rare]]");
    }
}
