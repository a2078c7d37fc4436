using static Engine.Place;

namespace Korvane;

/// <summary>Parcels to buy: gems for oneself, and some for every clan mate.</summary>
public sealed class ClanGiftMgr : BaseDialog, IDraws
{
    /// <summary>The clan's emblem, on each.</summary>
    public required IReadOnlyList<Image> Emblems { get; init; }

    /// <summary>They sleep where the store sells nothing.</summary>
    public IReadOnlyList<BuyButton> Buttons { get; private set; } = [];

    public required Node Dot { get; init; }
    public required LanguageLabel Waiting { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        foreach (var emblem in Emblems) emblem.Sprite = ShipResources.GuildIconIns(GameData.MyPlayerInfo!.ClanIcon);
        for (int i = 0; i < Buttons.Count; i++) Buttons[i].Show(new Cost(Product: ProductOf(i + 1)));
        int packs = GameData.ClanPackList.Count(pack => !pack.IsReceived);
        Dot.Active = packs > 0;
        Waiting.UpdateParams($"{packs}");
    }

    static string ProductOf(int gift) => Config.iaps_shop.Of(Config.clan_gift.Of(gift).IapsShopId).ProductId;

    async Routine Buy(int gift, Node from)
    {
        if (await IapMediater.Ins!.BuyProductID(ProductOf(gift))) Menu.AnimationGetDiamond(from, 0, toC: false);
    }

    void ShowList()
    {
        SoundMgr.Play("ButtonOn");
        Run(IShowList());
    }

    async Routine IShowList()
    {
        await Menu.Busy(MainClient.Ins!.GetClanPackList());
        Menu.Open<ClanPackListMgr>(list => list.SetPreUI(Node));
    }

    [Template("Scenes/ClanGiftDialog")]
    static Node Build()
    {
        var gifts = Config.clan_gift.All.Take(3).ToArray();
        ClanGiftMgr shop = null!;
        shop = new ClanGiftMgr
        {
            Emblems = [.. gifts.Select(_ => new Image())],
            Dot = Widgets.Dot(), Waiting = new LanguageLabel { Value = "[[clan_gifts_waiting]]" },
        };
        var list = Widgets.TextButton("List", Box(540, 96).On(Bottom).At(0, 6), shop.Waiting, Widgets.On(() => shop.ShowList()), icon: "gift", size: 36);
        list.Add(shop.Dot);
        var parcels = gifts.Select((gift, i) => (Node: Parcel(shop, gift, i, out var buy), Buy: buy)).ToArray();
        shop.Buttons = [.. parcels.Select(parcel => parcel.Buy)];
        return Widgets.WithPurses(Widgets.Board(shop, Area(282, 150, 1356, 894, Middle), new Image { Alpha = 0 },
            new LanguageLabel { Value = "[[clan_gifts]]" }, () => shop.CloseAnim("ButtonOff"), contents:
            [.. parcels.Select(parcel => parcel.Node), list]));
    }

    static Node Parcel(ClanGiftMgr shop, Config.clan_gift.Types.Record gift, int i, out BuyButton buy)
    {
        var gems = Widgets.Icon("Icon", Spot(12, 18, 150, 150), $"gems-pile-{i + 1}");
        return new($"Gift{gift.Id}", Spot(i * 478, 198, 400, 558))
        {
            Widgets.Picture("Parcel", Fill, $"Skin/Parcel{i + 1}"),
            new Node("Card", Inset(36, 120, 36, 36))
            {
                new Image("Skin/Card"), gems, new Node("Num", Spot(168, 18, 148, 150)) { new Text(Lettering.Number.At(66)) { Content = LanguagesTool.Number(gift.Gem) } },
                new Node("Clan", Spot(15, 186, 298, 87))
                {
                    new Image("Skin/Well"), new Node("Emblem", Spot(6, 6, 81, 75)) { shop.Emblems[i] },
                    new Node("Num", Inset(90, 0, 72, 0)) { new Text(Lettering.Number.At(40)) { Content = $"+{gift.GiftGem}" } },
                    Widgets.Icon("Gems", Box(56, 56).On(Right).At(-12, 0), "gems"),
                },
                Widgets.Buy("Btn", Spot(15, 288, 298, 96), out buy, () => shop.Run(shop.Buy(gift.Id, gems)), i == 2 ? "Action" : "Confirm", 44),
            },
        };
    }
}
