using static Engine.Place;

namespace Korvane;

/// <summary>The fleet, and what the chosen ship can do.</summary>
public sealed partial class BattleReadySceneMgr
{
    static Place ShipPlace => Box(402, 171).On(Top);

    public static Node ShipCell()
    {
        var item = new BattleShipItemUI
        {
            Bg = new Image("Skin/Quality1"),
            ShipIcon = new Image(),
            PRText = new Text(Lettering.Number.At(30)) { Align = Align.Left },
            LVValue = new Text(Lettering.Number),
            GradeIcon = new Image(),
            GradeStars = new StarRow(5),
            YokeSkillIcon = new Image(),
            TaskIcon = Widgets.Icon("Task", Box(42, 42), "tasks"),
            CaptainItem = new CaptainItemUI { Bg = new Image(), CaptainIcon = new Image() },
            AddCaptainBtnBg = new Node("AddCaptain", Box(90, 117).On(TopRight).At(-18, -18)) { new Image("Skin/Well"), Widgets.Icon("Icon", Box(52, 52), "plus") },
        };
        item.AddCaptainBtnBg.Add(Widgets.On(item.AddCaptain));
        return new Node("Ship", ShipPlace)
        {
            item, item.Bg, Widgets.On(item.OnClick),
            new Node("Icon", Box(158, 122).On(TopLeft).At(14, -10)) { item.ShipIcon },
            Widgets.LevelShield("Level", Box(52, 60).On(BottomLeft).At(-4, 2), item.LVValue),
            new Node("Grade", Box(24, 24).On(BottomLeft).At(54, 14)) { item.GradeIcon },
            new Node("Stars", Box(130, 28).On(BottomLeft).At(80, 13)) { item.GradeStars, item.GradeStars.Row(28, 26) },
            Widgets.Icon("Power", Box(36, 36).On(TopLeft).At(174, -18), "battle"),
            new Node("PR", Box(70, 38).On(TopLeft).At(214, -17)) { item.PRText },
            new Node("Marks", Box(100, 44).On(TopLeft).At(174, -66))
            {
                new Stack { Sideways = true, Spacing = 8, Grows = false }, new Node("Bond", Box(44, 44)) { item.YokeSkillIcon }, item.TaskIcon,
            },
            new Node("Captain", Box(90, 117).On(TopRight).At(-18, -18))
            {
                item.CaptainItem, item.CaptainItem.Bg, new Node("Icon", Inset(4, 9, 4, 6)) { item.CaptainItem.CaptainIcon },
            },
            item.AddCaptainBtnBg,
        };
    }

    static Node FleetList(BattleReadySceneMgr ready) => new("Fleet", _list)
    {
        new Image("Skin/Plate") { TakesTouches = true },
        new Node("List", Inset(15, 15, 15, 15)) { ready.ShipList, new Node("Content", Row(0)) { ready.SelectIcon } },
        new Node("More", new(BottomLeft, BottomRight, Bottom, new(0, 15), new(-30, 72))) { new Image("Skin/FadeBottom") },
    };

    static Node AboutShip(BattleReadySceneMgr ready)
    {
        var bond = new HoldButton();
        bond.Pressed += ready.ShowTips;
        bond.Released += ready.HideTips;
        ready.YokeSkillBg.Add(ready.YokeSkillIcon);
        ready.YokeSkillBg.Add(bond);
        ready.YokeSkillBg.Add(Widgets.LevelShield("LvBg", Box(36, 42).On(BottomRight).At(12, -8), ready.YokeSkillLv));
        ready.Tips.Scale = 0;
        ready.Tips.Add(new Image("Skin/Speech"));
        ready.Tips.Add(Widgets.Label("Text", Inset(24, 14, 24, 14), ready.TipText, Lettering.Body.At(25), Align.Left));
        var ram = Trait(1, Icon("ram"), Words("[[ram]]"), ready.Stars[4]);
        ram.Add(RamLock.Build(Box(168, 52).On(Right).At(6, 0), ready.RamUnlockText));
        return new Node("About", _about)
        {
            new Image("Skin/Plate"),
            ready.YokeSkillBg,
            Widgets.Label("Name", Inset(138, 621, 30, 33), ready.ShipName, Lettering.Heading.At(56), Align.Left),
            Trait(0, Icon("speed"), Words("[[sailor_effect_des3]]"), ready.Stars[0], ready.SpeedDes),
            ram,
            Trait(2, Icon("armour"), Words("[[armor]]"), ready.Stars[1]),
            Trait(3, Icon("main-gun"), Words("[[cannon]]"), ready.Stars[2]),
            Trait(4, ready.SubIcon, ready.SubText, ready.Stars[3]),
            new Node("Line", new(BottomLeft, BottomRight, Bottom, new(0, 166), new(-72, 3))) { new Image("Skin/Line") },
            new Node("Skill", Box(90, 90).On(BottomLeft).At(30, 48)) { ready.SkillIcon },
            Widgets.Label("SkillDes", Inset(138, 24, 30, 564), ready.ShipSkillDes, Lettering.Body.At(25).In(Palette.Parchment), Align.Left),
            ready.Tips,
        };

        static Image Icon(string name) => new("Icon/" + name);
        static LanguageLabel Words(string text) => new() { Value = text };
    }

    static Node Trait(int index, Image icon, LanguageLabel name, StarRow stars, LanguageLabel? word = null)
    {
        var row = new Node(name.Value is { Length: > 0 } key ? key.Trim('[', ']') : "sub", new(TopLeft, TopRight, Top, new(0, -132 - index * 80), new(-72, 74)))
        {
            new Node("Icon", Box(60, 60).On(Left)) { icon },
            Widgets.Label("Name", Inset(78, 8, word == null ? 140 : 236, 8), name, Lettering.Body.At(28).In(Palette.Parchment), Align.Left),
            new Node("Stars", Box(132, 44).On(Right)) { stars, stars.Row(44, 44) },
        };
        if (word != null) row.Add(Widgets.Label("Word", Box(92, 40).On(Right).At(-142, 0), word, Lettering.Small.At(24)));
        return row;
    }
}
