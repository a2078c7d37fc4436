using static Engine.Place;

namespace Korvane;

/// <summary>The last look before she sails: the fleet on the left, on the right what she can do, and below her who comes along.</summary>
public sealed partial class BattleReadySceneMgr
{
    static readonly Place _list = Area(36, 144, 468, 900, BottomLeft), _about = Area(1404, 144, 480, 720, BottomRight), _start = Area(1404, 888, 480, 156, BottomRight);

    [Template("Scenes/BattleReadyPanel")]
    static Node Build()
    {
        BattleReadySceneMgr ready = null!;
        ready = new BattleReadySceneMgr
        {
            FightBtn = Widgets.On(() => ready.Fight()),
            FightText = new LanguageLabel { Value = "[[fight]]" },
            NewTag = Widgets.Hidden(new Node("NewTag", Box(100, 44).On(TopLeft).Around(Middle).At(54, -2))
            {
                new Image("Skin/BadgeNew"), Widgets.Words("Text", Inset(8, 2, 8, 2), "[[home_new]]", Lettering.Title.At(27)),
            }),
            RemainingTime = new Countdown(),
            ShipList = new ScrollView(),
            SelectIcon = Widgets.Picture("SelectIcon", ShipPlace, "Skin/Chosen"),
            ShipView = new Group(),
            CaptainView = new Group(),
            CaptainName = new LanguageLabel(),
            ShipName = new LanguageLabel(), RamUnlockText = new LanguageLabel(), SpeedDes = new LanguageLabel(), SubText = new LanguageLabel(), ShipSkillDes = new LanguageLabel(), TipText = new LanguageLabel(),
            Stars = [.. Enumerable.Range(0, 5).Select(_ => new StarRow(3))],
            SubIcon = new Image(),
            SkillIcon = new Image(),
            YokeSkillBg = new Node("YokeSkillBg", Box(84, 84).On(TopLeft).At(27, -24)),
            YokeSkillIcon = new Image(),
            YokeSkillLv = new Text(Lettering.Number),
            Tips = new Node("Tips", Area(978, 140, 378, 150, TopRight).Around(Right)),
            CrewArea = new Node("CrewArea", Fill),
            FormsPanel = new Group(),
            BtnsList = new ListView { Cell = () => CrewBtnItemUI.Build(() => ready.CurSelectedItem is { } chosen ? FormOf(chosen.Ship) : -1, index => ready.FormBtnOnclick(index)), Spacing = 6 },
            FormName = new LanguageLabel(),
            FormsArrow = new Image(),
            Company = new Node("Company", Area(966, 912, 402, 132, Bottom)),
            Faces = [.. Enumerable.Range(0, 5).Select(_ => new Image())],
        };
        var fight = Widgets.TextButton("FightBtn", _start, ready.FightText, ready.FightBtn, "Action", "main-gun", size: 72);
        fight.Add(ready.NewTag);
        return Widgets.Screen(ready, "[[battle_ready_title]]", ready.BackMain, new ScreenFrame { Scenery = ReadyView.Build, HasPurses = false },
            new Node("Depth", Row(300).On(Bottom)) { new Image("Skin/Depth") { Alpha = 0.7f } },
            TimeLeft(ready.RemainingTime),
            Crew(ready),
            Person("CaptainBtn", Area(540, 912, 402, 132, Bottom),
                Widgets.Words("Kind", Line(18, 34), "[[battle_ready_captain]]", Lettering.Small.At(24).In(Palette.Parchment), Align.Left),
                ready.CaptainName, new Image("Icon/refresh"), Widgets.On(() => ready.ChangeCaptain())),
            new Node("ShipView", Fill) { ready.ShipView, FleetList(ready), AboutShip(ready), fight },
            Widgets.Hidden(Captains(ready)));
    }

    static Node TimeLeft(Countdown time) => Widgets.Hidden(new Node("Time", Area(1404, 42, 480, 66, TopRight))
    {
        new Image("Skin/Timer"),
        Widgets.Icon("Clock", Box(50, 50).On(Left).At(8, 0), "clock"),
        Widgets.Words("About", Inset(72, 8, 210, 8), "[[remaining_time]]", Lettering.Small.At(24), Align.Left),
        new Node("RemainingTime", Inset(250, 2, 24, 2)) { new Text(Lettering.Number.At(36)) { Align = Align.Right }, time },
    });

    static Node Crew(BattleReadySceneMgr ready)
    {
        foreach (var (i, face) in ready.Faces.Index()) ready.Company.Add(new Node($"Face{i + 1}", Box(78, 78).On(TopLeft).Around(BottomLeft).At(18 + i * 72, -i % 2 * 8)) { face });
        var button = Person("CrewBtn", Area(966, 912, 402, 132, Bottom),
            Widgets.Words("Kind", Line(18, 34), "[[home_crew]]", Lettering.Small.At(24).In(Palette.Parchment), Align.Left),
            ready.FormName, ready.FormsArrow, Widgets.On(ready.ShowForms));
        ready.CrewArea.Add(ready.Company);
        ready.CrewArea.Add(button);
        ready.CrewArea.Add(Widgets.Hidden(new Node("FormsPanel", Area(966, 612, 402, 294, Bottom))
        {
            ready.FormsPanel, new Image("Skin/Plate"), new Node("List", Inset(24, 27, 24, 27)) { ready.BtnsList },
        }));
        return ready.CrewArea;
    }

    /// <summary>Who comes along, and a way to change it.</summary>
    static Node Person(string name, Place place, Node kind, LanguageLabel who, Image change, Button button) => Widgets.Pressed(name, place, "Skin/ButtonPlain", button,
        kind, Widgets.Label("Name", Line(50, 60), who, Lettering.Title.At(48), Align.Left), new Node("Change", Box(64, 64).On(Right).At(-28, 3)) { change });

    static Place Line(float top, float height) => Box(274, height).On(TopLeft).At(28, -top);
}
