using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A crate with the day's pieces of one module.</summary>
public sealed class DailyPartItem : Component
{
    static readonly Color _there = Palette.Confirm.Darker(0.2f), _gone = Palette.Warn.Darker(0.1f);

    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text Num { get; init; }
    public required Pile Pieces { get; init; }
    public required Text Cost { get; init; }
    public required Button Btn { get; init; }
    public required Image BtnBg { get; init; }

    /// <summary>Behind the module that waits for most pieces.</summary>
    public required Node Light { get; init; }

    public void Show(ShipPlan plan, ModuleType module, int num, int price, bool isWanted)
    {
        (Icon.Sprite, Name.Value) = (plan.Icon(module), plan.Name(module));
        (Num.Content, Num.Color) = ($"×{num}", num > 0 ? _there : _gone);
        Pieces.Show("Icon/ship-pieces", num);
        Cost.Content = LanguagesTool.Number(price);
        Btn.Interactable = num > 0;
        BtnBg.Sprite = "Skin/Button" + (num == 0 ? "Disabled" : isWanted ? "Action" : "Plain");
        Light.Active = isWanted;
    }

    public static Node Build(Place place, Action buy, out DailyPartItem item)
    {
        var cost = new Text(Lettering.Number);
        var button = Widgets.On(buy);
        var buyButton = Widgets.PriceButton("Btn", new(BottomLeft, BottomRight, Bottom, default, new(0, 108)), cost, button);
        item = new DailyPartItem
        {
            Icon = new Image(), Name = new LanguageLabel(), Num = new Text(Lettering.Chapter.At(60)) { Align = Align.Left },
            Pieces = new Pile { Largest = 105 }, Cost = cost, Btn = button, BtnBg = buyButton.Get<Image>(),
            Light = Widgets.Picture("Light", Box(660, 660).On(Top).At(0, 162), "Skin/Glow"),
        };
        return new Node("Part", place)
        {
            item, item.Light,
            new Node("Crate", new(TopLeft, TopRight, Top, new(0, -240), new(0, 264)))
            {
                Widgets.Picture("Back", new(TopLeft, TopRight, Top, new(0, 36), new(-30, 96)), "Skin/CrateBack"),
                new Node("Pieces", new(TopLeft, TopRight, Bottom, new(0, -63), new(-30, 240))) { item.Pieces },
                Widgets.Picture("Front", Fill, "Skin/CrateFront"),
                new Node("Label", Inset(30, 42, 30, 42))
                {
                    new Image("Skin/Card"), new Node("Icon", Spot(9, 33, 114, 114)) { item.Icon },
                    Widgets.Label("Name", new(TopLeft, TopRight, Top, new(60, -18), new(-144, 60)), item.Name, Lettering.Chapter.At(36), Align.Left),
                    new Node("Num", new(TopLeft, TopRight, Top, new(60, -78), new(-144, 84))) { item.Num },
                },
            },
            buyButton,
        };
    }
}
