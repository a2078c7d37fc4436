using static Engine.Place;

namespace Korvane;

public sealed partial class ShipsViewSceneMgr
{
    [Template("Scenes/ShipsViewPanel")]
    static Node Build()
    {
        ShipsViewSceneMgr garage = null!;
        var text = new LanguageLabel { Value = "[[garage_sail]]" };
        garage = new ShipsViewSceneMgr
        {
            Cards = new CardGrid(),
            Chooser = new ShipChooser
            {
                DragPanel = new CameraRotateByDrag(), ShipName = new LanguageLabel(), SecondaryIcon = new Image(),
                Stars = [.. Enumerable.Range(0, 4).Select(_ => new StarRow(3))],
                BtnText = text, Traits = new Node("Traits", Box(540, 48).On(BottomLeft).At(24, 20)),
                ConfirmBtn = Widgets.TextButton("ConfirmBtn", Box(276, 108).On(Right).At(-24, 0), text, Widgets.On(() => garage.Chooser.Confirm()), "Action", size: 36),
            },
        };
        return Widgets.Screen(garage, "[[home_garage]]", () => garage.BackMain(), new ScreenFrame { Scenery = _ => ShipStands.Turntable() },
            new Node("Sounds") { new DockSounds() },
            new Node("DragPanel", Fill) { garage.Chooser.DragPanel },
            Chosen(garage.Chooser),
            Widgets.RoundButton("Pre", Area(1020, 480, 84, 84, Left), "arrow-left", Widgets.On(() => garage.Chooser.Step(-1))),
            Widgets.RoundButton("Next", Area(1800, 480, 84, 84, Right), "arrow-right", Widgets.On(() => garage.Chooser.Step(+1))),
            new Node("Fleet", Area(36, 144, 948, 900, TopLeft).High())
            {
                new Image("Skin/Plate") { TakesTouches = true },
                new Node("View", Inset(9, 15, 18, 15))
                {
                    new ScrollView(), new Node("Content", Row(0).At(15, 0)) { garage.Cards, new Stack { Lanes = 3, Spacing = 24, Before = 12, After = 48 } },
                },
                new Node("Below", new(BottomLeft, BottomRight, Bottom, new(0, 12), new(-24, 60))) { new Image("Skin/FadeBottom") },
            });
    }

    /// <summary>Who stands on the stage.</summary>
    static Node Chosen(ShipChooser chooser)
    {
        var plate = new Node("Chosen", Area(1020, 888, 864, 156, BottomRight))
        {
            chooser, new Image("Skin/Plate") { TakesTouches = true },
            Widgets.Label("Name", Spot(30, 15, 480, 60), chooser.ShipName, Lettering.Title.At(46), Align.Left), chooser.Traits, chooser.ConfirmBtn,
        };
        Image[] icons = [Still("speed"), Still("armour"), Still("main-gun"), chooser.SecondaryIcon];
        for (int i = 0; i < icons.Length; i++)
            chooser.Traits.Add(new Node($"Trait{i + 1}", Spot(i * 135, 0, 132, 48))
            {
                new Node("Icon", Box(42, 42).On(Left)) { icons[i] }, new Node("Stars", Inset(45, 0, 0, 0)) { chooser.Stars[i], chooser.Stars[i].Row(30, 27) },
            });
        return plate;

        static Image Still(string icon) => new("Icon/" + icon);
    }

    static Node Cell()
    {
        ShipsViewItemUI cell = null!;
        cell = new ShipsViewItemUI
        {
            Bg = new Image("Skin/Quality1"), Icon = new Image(), Name = new LanguageLabel(),
            LvText = new Text(Lettering.Number), PrText = new Text(Lettering.Number.At(22)) { Align = Align.Left }, SubGunIcon = new Image(),
            GradeIcon = new Image(), StarIcons = new StarRow(5) { HidesEmpty = true },
            StateIcon = new Image(), UnlockScore = new Text(Lettering.Number.At(30)) { Align = Align.Left },
            Unlock = new Node("Unlock", Box(150, 48).At(0, -27)), NewTag = new Node("NewTag", Box(90, 42).On(TopLeft).At(-6, -84)),
            YokeSkill = new Image(), YokeLv = new Text(Lettering.Title.At(17)),
        };
        cell.Unlock.Add(new Image("Skin/Well"));
        cell.Unlock.Add(Widgets.Icon("Cup", Box(42, 42).On(Left).At(6, 0), "trophy"));
        cell.Unlock.Add(new Node("Score", Inset(54, 0, 6, 0)) { cell.UnlockScore });
        cell.NewTag.Add(new Image("Skin/BadgeNew"));
        cell.NewTag.Add(Widgets.Words("Text", Inset(8, 2, 8, 2), "[[home_new]]", Lettering.Title.At(24)));
        return new Node("Ship", Box(282, 300))
        {
            cell, new Group(),
            Widgets.Pressed("Press", Inset(3, 3, 3, 3), null, Widgets.On(() => cell.Onclick()),
                new Node("Bg", Fill) { cell.Bg },
                new Node("Icon", Inset(21, 84, 21, 9)) { cell.Icon },
                Widgets.Icon("Pr", Spot(168, 12, 28, 28), "battle"), new Node("PrText", Spot(199, 11, 66, 30)) { cell.PrText },
                Widgets.Label("Name", Spot(72, 198, 198, 45), cell.Name, Lettering.Title.At(34), Align.Left),
                new Node("Signs", Spot(9, 246, 264, 44))
                {
                    new Image("Skin/Quiet"),
                    new Node("SubGun", Spot(62, 2, 40, 40)) { cell.SubGunIcon },
                    new Node("Bond", Spot(106, 2, 40, 40))
                    {
                        cell.YokeSkill,
                        new Node("LvBg", Box(22, 26).On(BottomRight).At(6, -2)) { new Image("Skin/LevelShield"), new Node("Text", Fill) { cell.YokeLv } },
                    },
                    new Node("Grade", Spot(154, 5, 34, 34)) { cell.GradeIcon },
                    new Node("Stars", Spot(186, 11, 78, 22)) { cell.StarIcons, cell.StarIcons.Row(22, 13) },
                },
                Widgets.LevelShield("Lv", Box(72, 84).On(BottomLeft).At(-3, 6), cell.LvText),
                cell.Unlock, new Node("State", Spot(9, 9, 72, 72)) { cell.StateIcon }, cell.NewTag),
        };
    }
}
