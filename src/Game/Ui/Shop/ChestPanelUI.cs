namespace Korvane;

/// <summary>The shop's chests for gems. A look inside comes before the purchase.</summary>
sealed class ChestPanelUI : Component, IDraws
{
    public required ShopShelf Shelf { get; init; }

    public void Draw()
    {
        var offers = GameData.ShopChestList;
        Shelf.Fit(offers.Count);
        for (int i = 0; i < offers.Count; i++)
        {
            var offer = offers[i];
            var chest = ChestContents.Of(offer.ChestCfgId, GameData.MyArenaLv());
            Shelf[i].Show(chest.Grade, ShipResources.GetChestSpr(chest.Grade, chest.IsCaptains), NameOf(chest), PriceOf(offer.ChestCfgId), offer.LeftNum > 0);
            Shelf[i].Mark(note: $"{LanguagesTool.GetString("remaining_num")} {Rest(offer.LeftNum)}", extra: chest.Legend > 0 ? $"{LanguagesTool.GetString("ranks_quality4")} × {chest.Legend}" : null);
            Shelf[i].Clicked = () =>
            {
                if (offer.LeftNum == 0) return;
                SoundMgr.Play("ButtonOn");
                MenuMgr.Ins!.Open<ShopBoxDialog>(dialog => dialog.Init(offer.ChestCfgId));
            };
        }
    }

    /// <summary>Red when there are none left.</summary>
    static string Rest(int num) => num > 0 ? $"{num}" : $"<color=#FF6A4DFF>{num}</color>";

    public static Cost PriceOf(int chestId) => new(Gems: Config.chest_shop.Of(chestId).Prices[GameData.MyArenaLv()]);

    public static string NameOf(ChestContents chest) => (chest.IsCaptains, IsGreat: chest.Grade > 3) switch
    {
        (true, true) => "[[great_captain_chest]]",
        (true, false) => "[[captain_chest]]",
        (false, true) => "[[promotion_chest2]]",
        _ => "[[parts_chest]]",
    };
}
