using static Engine.Place;

namespace Korvane;

partial class VipDialogMgr
{
    const int Month = 30;

    [Template("Scenes/VipDialog")]
    static Node Build()
    {
        VipDialogMgr vip = null!;
        LanguageLabel rest = new(), day = new() { Value = "[[vip_day]]" };
        var buy = Widgets.Buy("Btn", Area(660, 888, 600, 144, Bottom), out var button, () => vip.Buy(), "Action", 72);
        Image[] lamps = [.. Enumerable.Range(0, Month).Select(_ => new Image())];
        Node diamond = Amount("Gems", 540, "gems-pile-2", Subscription.Gems), gold = Amount("Gold", 984, "gold-pile-2", Subscription.Gold);
        var take = Widgets.TextButton("ReceiveBtn", Area(660, 876, 600, 156, Bottom), "[[receive]]", Widgets.On(() => vip.BtnOnclick()), "Action", size: 84);
        vip = new VipDialogMgr
        {
            ReceiveBtn = take,
            SumPanel = Sum(),
            AwardPanel = new Node("AwardPanel", Fill)
            {
                new Node("Rays", Box(1900, 1900).At(0, -50)) { new Image("Skin/Rays"), new Turning() },
                Widgets.Label("Day", Area(600, 288, 720, 72, Middle), day, Lettering.Heading.At(56)), diamond, gold,
                take,
            },
            BuyBtn = buy, Btn = button, RemainingDayText = rest, DayText = day, DiamondIcon = diamond.Get("Icon"), GoldIcon = gold.Get("Icon"),
            HasBuyIcon = new Node("HasBuyIcon", Area(660, 900, 600, 120, Bottom))
            {
                new Image("Skin/Plate"), Widgets.Icon("Icon", Box(72, 72).On(Left).At(48, 0), "check"), Widgets.Label("Text", Inset(144, 12, 36, 12), rest, Lettering.Title.At(56)),
            },
            Lamps = lamps,
        };
        return Widgets.Showcase(vip, "[[home_vip]]", () => vip.CloseAnim("ButtonOff"), new ScreenFrame { HasPurses = false, Scenery = _ => HarbourView.Bay(isNight: true) },
            new Node("Dusk", Inset(-600, -400, -600, 300)) { new Image("Skin/Depth") },
            Widgets.Picture("Rope", Row(120).At(0, -126), "Skin/LampRope"),
            new Node("Lamps", Fill) { lamps.Select(Lamp).ToArray() }, vip.SumPanel, vip.AwardPanel, vip.BuyBtn, vip.HasBuyIcon);
    }

    /// <summary>They hang on a rope from one edge to the other, in two bows.</summary>
    static Node Lamp(Image lamp, int i)
    {
        float part = (i + 0.5f) / Month, bow = part * 2 % 1;
        return new Node("Lamp", Box(40, 48).On(new(part, 1)).Around(Top).At(0, -141 - 480 * bow * (1 - bow))) { lamp };
    }

    static Node Sum() => new("SumPanel", Fill)
    {
        Panel("AtOnce", 96, 528, "[[vip_at_once]]",
            Widgets.Pressed("Chest", Spot(36, 102, 456, 342), null, Widgets.On(Subscription.LookInside), Subscription.ChestCard(Box(456, 342)))),
        Widgets.Icon("Plus", Area(630, 552, 84, 84, Middle), "plus"),
        Panel("Daily", 720, 480, "[[vip_every_day]]",
            Widgets.Prize("Gems", Spot(36, 102, 195, 342), Subscription.Gems), Widgets.Prize("Gold", Spot(249, 102, 195, 342), Subscription.Gold)),
        Widgets.Icon("Arrow", Area(1206, 552, 84, 84, Middle), "arrow-right"),
        Panel("InAll", 1296, 528, "[[vip_in_all]]", Total("Gems", 102, "gems-pile-4", Subscription.Gems), Total("Gold", 282, "gold-pile-4", Subscription.Gold)),
    };

    static Node Panel(string name, float x, float width, string title, params Node[] contents)
    {
        var label = new LanguageLabel { Value = title };
        label.UpdateParams($"{Subscription.Days}");
        return new Node(name, Area(x, 354, width, 480, Middle))
        {
            new Image("Skin/Plate"), Widgets.Label("Title", Spot(36, 24, width - 72, 60), label, Lettering.Title.At(44)), contents,
        };
    }

    static Node Total(string name, float y, string icon, Prize daily) => new(name, Spot(36, y, 456, 162))
    {
        new Image("Skin/Card"), Widgets.Icon("Icon", Box(138, 138).On(Left).At(18, 0), icon),
        new Node("Num", Inset(174, 12, 24, 12)) { new Text(Lettering.Chapter.At(72)) { Content = LanguagesTool.Number(daily.Num * Subscription.Days) } },
    };

    static Node Amount(string name, float x, string icon, Prize daily) => new(name, Area(x, 390, 396, 432, Middle))
    {
        new Image("Skin/Quality2"), Widgets.Icon("Icon", Spot(48, 24, 300, 282), icon),
        new Node("Num", Spot(24, 297, 348, 117)) { new Text(Lettering.Number.At(100)) { Content = daily.Amount } },
    };
}
