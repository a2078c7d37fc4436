using static Engine.Place;

namespace Korvane;

/// <summary>A travelling trunk stands open: on its shelves one chooses, in its other half lies what one takes along.</summary>
public sealed class CustomizePackMgr : EventPanel, ISingle<CustomizePackMgr>
{
    const int Product = 104, Levels = 3, Nothing = -1;

    readonly int[] _chosen = [Nothing, Nothing, Nothing];

    public static CustomizePackMgr? Ins => ISingle<CustomizePackMgr>.Ins;

    /// <summary>Level by level.</summary>
    public required CustomizePackItem[] Items { get; init; }
    public required CustomizePackAddItem[] AddBtns { get; init; }
    public required LanguageLabel Des { get; init; }
    public required BuyButton BuyBtn { get; init; }

    /// <summary>Nobody buys more than a few.</summary>
    public required Node Tips { get; init; }

    static bool IsSoldOut => GameData.CustomizePackInfo is not { BuyCount: < OwnChoice.MostPacks };

    static string ProductId => Config.iaps_shop.Find(Product)?.ProductId ?? "";

    public override void Draw()
    {
        if (GameData.CustomizePackInfo is not { } info) return;
        Des.UpdateParams(Dates.Period(info.ActiveTime));
        for (int level = 0; level < Levels; level++)
        {
            if (_chosen[level] != Nothing && info.States[level][_chosen[level]]) _chosen[level] = Nothing;      // bought a moment ago
            for (int i = 0; i < OwnChoice.Choices; i++)
                Items[level * OwnChoice.Choices + i].Show(PrizeOf(level, i), level + 1, isBought: info.States[level][i], isChosen: _chosen[level] == i);
            AddBtns[level].Node.Active = !IsSoldOut;
            AddBtns[level].Show(_chosen[level] == Nothing ? null : PrizeOf(level, _chosen[level]));
        }
        Tips.Active = IsSoldOut;
        BuyBtn.Show(new Cost(Product: ProductId), isOn: !IsSoldOut && !_chosen.Contains(Nothing));
    }

    public void ItemOnClick(int level, int index)
    {
        if (IsSoldOut || GameData.CustomizePackInfo!.States[level][index] || _chosen[level] == index) return;
        SoundMgr.Play("ButtonOn");
        _chosen[level] = index;
        Draw();
    }

    public void Buy() => Run(IBuy());

    static Prize PrizeOf(int level, int index) => Prize.Of(Config.customize_pack.All[level], index);

    /// <summary>The server notes the choice before anybody pays.</summary>
    async Routine IBuy()
    {
        if (!GameConfig.SupportInBilling || await Menu.Busy(MainClient.Ins!.SelectedCustomizePack([.. _chosen])))
        {
            if (await IapMediater.Ins!.BuyProductID(ProductId)) Menu.ShowTips("[[buy_success]]");
        }
        else Menu.ShowTips("[[refused]]");
    }

    [Template("Scenes/CustomizePackPanel")]
    static Node Build()
    {
        CustomizePackMgr panel = null!;
        var items = new CustomizePackItem[Levels * OwnChoice.Choices];
        var slots = new CustomizePackAddItem[Levels];
        var button = Widgets.Buy("Btn", Spot(1152, 792, 504, 120), out var buy, () => panel.Buy(), "Action", 64);
        Node[] shelves = [.. slots.Select((_, level) => new Node($"ItemPanel{level + 1}", Spot(48, 54 + level * 228, 1044, 216))
        {
            Widgets.Picture("Board", Spot(-18, 192, 1080, 24), "Skin/TrunkBoard"),
            Enumerable.Range(0, OwnChoice.Choices).Select(i => CustomizePackItem.Build($"Item{i + 1}", Spot(i * 212, 0, 196, 192), () => panel.ItemOnClick(level, i), out items[level * OwnChoice.Choices + i])).ToArray(),
        })];
        Node[] taken = [.. slots.Select((_, level) => CustomizePackAddItem.Build(Spot(48, 54 + level * 228, 408, 198), out slots[level]))];
        panel = new CustomizePackMgr
        {
            Items = items, AddBtns = slots, Des = new LanguageLabel { Value = "[[customize_pack_des]]" }, BuyBtn = buy,
            Tips = Widgets.Words("Tips", Spot(48, 300, 408, 168), "[[customize_pack_max]]", Lettering.Title.At(36)),
        };
        return Frame("CustomizePackPanel", 1656, 912, panel,
            new Node("Shelves", Spot(0, 0, 1140, 768)) { new Image("Skin/Trunk"), shelves },
            new Node("Half", Spot(1152, 0, 504, 768)) { new Image("Skin/Trunk"), taken, panel.Tips },
            new Node("Des", Spot(0, 816, 1110, 72))
            {
                new Image("Skin/Notice"), Widgets.Icon("Icon", Box(54, 54).On(Left).At(12, 0), "information"),
                Widgets.Label("Text", Inset(78, 6, 30, 6), panel.Des, Lettering.Body.In(Palette.Parchment)),
            },
            button);
    }
}
