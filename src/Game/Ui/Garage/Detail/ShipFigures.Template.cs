using static Engine.Place;

namespace Korvane;

public sealed partial class ShipFigures
{
    /// <param name="details">Tells more about: all her figures, a salvo of her guns, her bond.</param>
    public static Node Build(Place place, Action<int> useExp, (Action Figures, Action Guns, Action Bond) details, out ShipFigures figures)
    {
        var packages = new ExpPackageButton[3];
        var bottles = packages.Select((_, i) => ExpPackageButton.Build(i + 1, Spot(30 + i * 141, 156, 126, 84), () => useExp(i + 1), out packages[i])).ToArray();
        ShipFigures panel = null!;
        panel = new ShipFigures
        {
            LvText = new Text(Lettering.Number), MaxLv = new Text(Lettering.Title.At(27).In(Palette.Own.Lighter(0.5f))) { Align = Align.Left }, GradeIcon = new Image(),
            GradeStars = new StarRow(5), ExpProgress = new Image(), ExpText = new Text(Lettering.Number), Packages = packages,
            AttrsPanel = new Node("AttrsPanel", Box(408, 396).On(TopLeft).Around(Middle).At(234, -456)),
            ComparePanel = new Node("ComparePanel", Box(408, 396).On(TopLeft).Around(Middle).At(234, -456)),
            AttrValues = [.. ShipPlan.Modules.Select(_ => new CountUp())], AttrProgressbars = [.. ShipPlan.Modules.Select(_ => new Image())],
            AttrGains = [.. ShipPlan.Modules.Select(_ => new Text(Lettering.Title.At(24).In(Palette.Confirm.Lighter(0.3f))) { Align = Align.Right })], SpeedStars = new StarRow(3),
            CompareImage = new Image(), SubGunIcons = [new Image(), new Image()], Attr3Text = new LanguageLabel(),
            SkillIcon = new Image(), SkillDes = new LanguageLabel(), YokeSkill = new Image(), YokeLv = new Text(Lettering.Number.At(22)), YokeDes = new LanguageLabel(),
        };
        figures = panel;
        FillAttributes(panel, details.Guns);
        FillComparison(panel);
        panel.ComparePanel.Active = false;
        return new Node("Figures", place)
        {
            panel, new Image("Skin/Plate") { TakesTouches = true },
            Widgets.LevelShield("Lv", Spot(30, 30, 84, 98), panel.LvText), new Node("MaxLv", Spot(123, 30, 60, 40)) { panel.MaxLv },
            new Node("Grade", Spot(183, 24, 48, 48)) { panel.GradeIcon }, new Node("Stars", Spot(231, 27, 210, 42)) { panel.GradeStars, panel.GradeStars.Row(42, 41) },
            Widgets.Bar("Exp", Spot(138, 80, 300, 34), panel.ExpProgress, "Gold", figure: panel.ExpText),
            bottles, panel.AttrsPanel, panel.ComparePanel,
            Widgets.RoundButton("Flip", Spot(384, 258, 60, 60), "refresh", Widgets.On(panel.ChangeRightShow)),
            Widgets.RoundButton("Details", Spot(24, 258, 60, 60), "information", Widgets.On(details.Figures)),
            new Node("SkillIcon", Spot(26, 666, 84, 84)) { panel.SkillIcon },
            Widgets.Label("SkillDes", Spot(126, 660, 318, 100), panel.SkillDes, Lettering.Small.In(Palette.Parchment), Align.Left),
            Widgets.Pressed("Bond", Spot(18, 771, 432, 114), null, Widgets.On(details.Bond),
                new Node("YokeSkillBg", Spot(8, 12, 84, 84))
                {
                    panel.YokeSkill,
                    new Node("LvBg", Box(38, 44).On(BottomRight).At(6, -6)) { new Image("Skin/LevelShield"), new Node("Text", Inset(3, 6, 3, 3)) { panel.YokeLv } },
                },
                Widgets.Label("Des", Spot(108, 0, 318, 114), panel.YokeDes, Lettering.Small.In(Palette.Parchment), Align.Left)),
        };
    }

    static void FillAttributes(ShipFigures panel, Action guns)
    {
        for (int i = 0; i < panel.AttrValues.Length; i++)
        {
            var icon = i == 2 ? panel.SubGunIcons[0] : new Image(ShipResources.GetShipAttrSprByIndex(i + 1));
            var name = i == 2 ? panel.Attr3Text : new LanguageLabel { Value = i switch { 0 => "[[armor]]", 1 => "[[cannon]]", _ => "[[ram]]" } };
            panel.AttrsPanel.Add(new Node($"Attr{i + 1}", Spot(0, 66 + i * 66, 408, 60))
            {
                new Node("Icon", Box(54, 54).On(Left)) { icon }, Widgets.Label("Name", Spot(69, 0, 148, 34), name, Lettering.Small.At(24), Align.Left),
                new Node("Value", Box(126, 36).On(TopRight)) { new Text(Lettering.Number) { Align = Align.Right }, panel.AttrValues[i] },
                new Node("Gain", Spot(218, 0, 60, 36)) { panel.AttrGains[i] },
                Widgets.Bar("Bar", Spot(69, 38, 339, 18), panel.AttrProgressbars[i], "Own", 10),
            });
        }
        panel.AttrsPanel.Add(new Node("Speed", Spot(0, 330, 408, 60))
        {
            Widgets.Icon("Icon", Box(54, 54).On(Left), "speed"), new Node("Stars", Spot(69, 9, 210, 42)) { panel.SpeedStars, panel.SpeedStars.Row(42, 41) },
        });
        panel.AttrsPanel.Add(Widgets.RoundButton("CannonHelp", Box(48, 48).On(TopRight).At(-66, -6), "help", Widgets.On(guns)));
    }

    static void FillComparison(ShipFigures panel)
    {
        const float radius = 150, far = 1.23f;
        panel.ComparePanel.Add(new Node("Polygon", Box(2 * radius, 2 * radius).At(0, -15)) { panel.CompareImage });
        string?[] icons = [null, "Icon/ram", "Icon/speed", "Icon/main-gun", "Icon/armour"];
        for (int i = 0; i < icons.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / icons.Length);
            panel.ComparePanel.Add(new Node($"Corner{i}", Box(54, 54).At(sin * radius * far, cos * radius * far - 15))
            {
                icons[i] == null ? panel.SubGunIcons[1] : new Image(icons[i]),
            });
        }
    }
}
