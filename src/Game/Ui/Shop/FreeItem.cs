namespace Korvane;

/// <summary>What the shop gives away today: gems or gold, at the head of its shelf.</summary>
static class FreeItem
{
    static MenuMgr Menu => MenuMgr.Ins!;

    public static bool IsOffered(PrizeKind kind) => Of(kind) > 0;

    /// <param name="shelf">Who asks the server for it.</param>
    public static void Draw(ShelfCard card, PrizeKind kind, Component shelf)
    {
        bool isTaken = GameData.ShopFree!.IsReceived;
        card.Show(4, kind == PrizeKind.Gem ? "Icon/gems" : "Icon/gold", LanguagesTool.Number(Of(kind)), new(), !isTaken);
        card.Mark(hasDot: !isTaken, isTaken: isTaken);
        card.Clicked = () =>
        {
            if (GameData.ShopFree is not { IsReceived: false }) return;
            SoundMgr.Play("ButtonOn");
            shelf.Play(Take(card, kind));
        };
    }

    static long Of(PrizeKind kind) => GameData.ShopFree is not { } award ? 0 : kind == PrizeKind.Gem ? award.Gem : award.Gold;

    static async Routine Take(ShelfCard card, PrizeKind kind)
    {
        if (await Menu.Busy(MainClient.Ins!.ReceiveShopFreeAwards(isBox: false)) != Msg.ReceiveShopFreeAwardsA.Types.Rlt.Success) Menu.ShowTips("[[taken_already]]");
        else if (kind == PrizeKind.Gem) Menu.AnimationGetDiamond(card.Icon.Node, 0, toC: false);
        else Menu.AnimationGetGold(card.Icon.Node, toC: false);
    }
}
