using static Engine.Place;

namespace Korvane;

public sealed partial class ShipChangeSkinUI
{
    static readonly string[] _icons = ["armour", "main-gun", "boost", "ram"];

    /// <summary>What lies on the left and below, and what stands on the right.</summary>
    public static (Node Left, Node Right) Build(Action<int, int> chosen, out ShipChangeSkinUI skins)
    {
        ShipChangeSkinUI wardrobe = null!;
        var (right, detail) = Detailed();
        wardrobe = new ShipChangeSkinUI
        {
            Line = new ListView { Cell = () => Cell(wardrobe), Sideways = true, Spacing = 22 }, Btns = [.. _icons.Select(_ => new Image())], Detail = detail, Chosen = chosen,
        };
        skins = wardrobe;
        return (new Node("SkinLeftPanel", Fill)
        {
            wardrobe,
            _icons.Select((icon, i) => Slot(icon, Area(30, 195 + i * 117, 126, 108, TopLeft), wardrobe, i)).ToArray(),
            Widgets.Picture("Rope", new(BottomLeft, BottomRight, Bottom, new(0, 336), new(60, 36)), "Skin/Rope"),
            new Node("Line", Area(36, 648, 1344, 408, BottomLeft).Around(Bottom) with { Offset = new(708, 24) }) { wardrobe.Line },
        }, right);
    }

    static Node Slot(string icon, Place place, ShipChangeSkinUI wardrobe, int index) => new($"Slot{index + 1}", place)
    {
        wardrobe.Btns[index], Widgets.On(() => wardrobe.BtnOnclick(index + 1)), Widgets.Icon("Icon", Box(64, 64).On(Top).At(0, -8), icon),
        Widgets.Words("Title", Inset(8, 6, 8, 72), $"[[ship_skin_type{index + 1}]]", Lettering.Title.At(24)), Widgets.Dot(),
    };

    static Node Cell(ShipChangeSkinUI wardrobe)
    {
        ShipSkinItemUI cell = null!;
        cell = new ShipSkinItemUI(wardrobe)
        {
            Bg = new Image("Skin/Quality1"), Icon = new Image(), Name = new LanguageLabel(), Dot = Widgets.Dot(),
            Lock = Widgets.Icon("Lock", Box(42, 42).On(TopRight).At(-14, -14), "lock"),
            Selected = Widgets.Picture("Selected", Fill, "Skin/Chosen"), Card = new Node("Card", Inset(15, 30, 15, 108).Around(Top)),
        };
        cell.Card.Add(Widgets.Pressed("Press", Fill, null, Widgets.On(() => cell.OnClick()), cell.Selected, new Node("Bg", Fill) { cell.Bg },
            new Node("Icon", Inset(24, 60, 24, 30)) { cell.Icon },
            Widgets.Label("Name", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-28, 46)), cell.Name, Lettering.Title.At(28)),
            cell.Lock, cell.Dot));
        foreach (float x in (float[])[-70, 70]) cell.Card.Add(Widgets.Picture("Peg", Box(18, 60).On(Top).At(x, 36), "Skin/Peg"));
        return new Node("Skin", Column(246).On(Left)) { cell, cell.Card };
    }

    static (Node, ShipSkinDetailUI) Detailed()
    {
        ShipSkinDetailUI detail = null!;
        Text gems = new(Lettering.Number), tokens = new(Lettering.Number);
        var words = new LanguageLabel { Value = "[[ship_skin_use]]" };
        var foot = Area(1416, 900, 468, 144, BottomRight);
        detail = new ShipSkinDetailUI
        {
            Frame = new Image("Skin/Quality1"), Icon = new Image(), Name = new LanguageLabel(),
            ContentText = new Text(Lettering.Title.At(32).In(Palette.Confirm.Lighter(0.35f))), FromText = new LanguageLabel(),
            Use = Widgets.TextButton("Use", foot, words, Widgets.On(() => detail.BtnCallback()), "Action", size: 56), BtnText = words,
            UsingBg = new Node("UsingBg", foot)
            {
                new Image("Skin/Plate"), Widgets.Words("Text", Inset(110, 12, 24, 12), "[[ship_skin_on]]", Lettering.Title.At(44)),
                Widgets.Icon("Check", Box(78, 78).On(Left).At(42, 0), "check"),
            },
            BuyBtn = Widgets.PriceButton("Buy", foot, gems, Widgets.On(() => detail.Buy()), "Action"), Cost = gems,
            TokenBtn = Widgets.PriceButton("Exchange", foot, tokens, Widgets.On(() => detail.Exchange()), "Action", "skin-token"), Cost2 = tokens,
            SkinToken = Widgets.Purse("SkinToken", Box(216, 60).On(Bottom).At(0, 36), "skin-token", () => GameData.MyPlayerInfo!.SkinToken),
        };
        return (new Node("SkinRightPanel", Fill)
        {
            detail,
            new Node("Skin", Area(1416, 144, 468, 732, TopRight))
            {
                new Image("Skin/Plate") { TakesTouches = true },
                new Node("Card", Spot(36, 48, 396, 342))
                {
                    detail.Frame, Widgets.Picture("Halo", Inset(12, 12, 12, 12), "Skin/Halo"), new Node("Icon", Inset(42, 36, 42, 36)) { detail.Icon },
                },
                Widgets.Label("Name", Spot(36, 408, 396, 66), detail.Name, Lettering.Heading.At(50)),
                new Node("Content", Spot(30, 480, 408, 48)) { detail.ContentText }, Widgets.Label("From", Spot(36, 534, 396, 60), detail.FromText, Lettering.Small.At(24)),
                detail.SkinToken,
            },
            detail.Use, detail.UsingBg, detail.BuyBtn, detail.TokenBtn,
        }, detail);
    }
}
