using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>One of the season's goods in its lit niche, and on the drawer below how many are left and what one costs.</summary>
public sealed class SeasonShopItemUI : Component
{
    Config.season_shop.Types.Record _record = new();

    public required Image Niche { get; init; }
    public required PrizeCard Goods { get; init; }
    public required Text Num { get; init; }
    public required Text RemainingNum { get; init; }
    public required Text Cost { get; init; }
    public required Button Btn { get; init; }
    public required Image BtnBg { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Show(Config.season_shop.Types.Record record, int left)
    {
        _record = record;
        var goods = Prize.Of(record);
        Goods.Prize = goods;
        Niche.Sprite = $"Skin/Niche{(goods.Kind == PrizeKind.Chest ? goods.Quality : 1)}";
        Num.Content = goods.Kind == PrizeKind.Chest ? LanguagesTool.GetString(NameOf(goods)) : LanguagesTool.Number(record.Num);
        (RemainingNum.Content, Cost.Content) = ($"{Math.Max(0, left)}", LanguagesTool.Number(record.Token));
        Btn.Interactable = left > 0;
        BtnBg.Sprite = left > 0 ? "Skin/ButtonPlain" : "Skin/ButtonDisabled";
    }

    static string NameOf(Prize chest) => (chest.IsForCaptains, chest.Quality == 4) switch
    {
        (true, true) => "great_captain_chest",
        (true, _) => "captain_chest",
        (_, true) => "promotion_chest2",
        _ => "parts_chest",
    };

    void Buy()
    {
        if (GameData.MyPlayerInfo!.SeasonToken < _record.Token)
        {
            Menu.ShowTips("[[season_token_not_enough]]");
            SoundMgr.Play("ErrorSound");
            return;
        }
        SoundMgr.Play("ButtonOn");
        Run(IBuy());
    }

    async Routine IBuy()
    {
        CardResourceMgr.Ins!.ClearCards();
        var rlt = await Menu.Busy(MainClient.Ins!.BuySeasonShopItem(_record.Id));
        if (rlt == BuySeasonShopItemA.Types.Rlt.Success) Goods.Present();
        else Menu.ShowTips(rlt == BuySeasonShopItemA.Types.Rlt.ErrNotEnoughToken ? "[[season_token_not_enough]]" : $"{rlt}");
    }

    public static Node Build()
    {
        SeasonShopItemUI item = null!;
        // The niche is its frame; it has no other.
        var card = new PrizeCard
        {
            Frame = new Image { Alpha = 0 }, Icon = new Image(), Part = new Image(), Num = new Text(Lettering.Number) { Alpha = 0 },
            Check = Widgets.Icon("Check", Box(90, 90), "check"),
        };
        card.Check.Active = false;
        var look = Widgets.On(() =>
        {
            if (card.Prize.Kind == PrizeKind.Chest) PrizeInfo.Show(card.Prize);
        });
        var cost = new Text(Lettering.Button);
        var buy = Widgets.Pressed("Btn", Spot(174, 300, 222, 78), "Skin/ButtonPlain", Widgets.On(() => item.Buy()),
            Widgets.Price("Cost", Inset(12, 6, 12, 4), cost, "season-token", 42));
        item = new SeasonShopItemUI
        {
            Niche = new Image("Skin/Niche1"), Goods = card, Num = new Text(Lettering.Title.At(42)), RemainingNum = new Text(Lettering.Chapter.At(34)) { Align = Align.Right },
            Cost = cost, Btn = buy.Get<Button>(), BtnBg = buy.Get<Image>(),
        };
        return new Node("Goods", Box(408, 402))
        {
            item,
            new Node("ItemBg", Spot(0, 0, 408, 270))
            {
                item.Niche, look,
                new Node("Thing", Fill)
                {
                    card, card.Frame, new Node("Icon", Inset(66, 56, 66, 20)) { card.Icon },
                    new Node("Part", Box(0, 0)) { card.Part }, new Node("Num", Box(0, 0)) { card.Num }, card.Check,
                },
            },
            new Node("Drawer", Spot(-6, 270, 420, 126)) { new Image("Skin/NicheDrawer") },
            new Node("Num", Spot(12, 210, 384, 60)) { item.Num },
            new Node("Left", Spot(12, 306, 144, 66))
            {
                new Image("Skin/Card"), Widgets.Words("Label", Inset(12, 6, 54, 4), "[[remaining_num]]", Lettering.Small.In(Palette.Wood), Align.Left),
                new Node("Num", Inset(84, 4, 14, 2)) { item.RemainingNum },
            },
            buy,
        };
    }
}
