using static Engine.Place;

namespace Korvane;

/// <summary>A great wave lifts a ship that has become better, and her figures roll on, one after the other.</summary>
static class ShipLvUpPanel
{
    [Template("Scenes/ShipLvUpPanel")]
    static Node Build()
    {
        string[] icons = ["armour", "main-gun", "torpedo", "ram"], names = ["[[armor]]", "[[cannon]]", "", "[[ram]]"];
        var panel = new ShipLvUpMgr
        {
            Icon = new Image(), SubIcon = new Image(), SubName = new LanguageLabel(),
            Plates = [.. icons.Select((_, i) => new Node($"Value{i + 1}", Area(36 + i * 471, 876, 435, 168, Bottom)))],
            Values = new Counter[icons.Length], Lights = new Image[icons.Length],
            Level = new LanguageLabel(),
            Ship = new Node("Icon", Area(560, 12, 800, 618, Top)), Stars = new StarRow(5),
            Rays = Widgets.Picture("Rays", Box(2500, 2500).At(0, 180), "Skin/Rays"),
        };
        panel.Ship.Add(panel.Icon);
        for (int i = 0; i < icons.Length; i++)
        {
            var plate = panel.Plates[i];
            panel.Lights[i] = new Image("Skin/Chosen") { Alpha = 0 };
            plate.Add(new Image("Skin/Plate"));
            plate.Add(new Node("Light", Fill) { panel.Lights[i] });
            plate.Add(new Node("Icon", Spot(21, 30, 108, 108)) { i == 2 ? panel.SubIcon : new Image("Icon/" + icons[i]) });
            plate.Add(Widgets.Label("Name", Spot(147, 12, 270, 42), i == 2 ? panel.SubName : new LanguageLabel { Value = names[i] },
                Lettering.Small.At(27).In(Palette.Parchment), Align.Left));
            plate.Add(Counter.Build("Count", 144, 60, out panel.Values[i]));
        }
        return new Node("ShipLvUpPanel", Fill)
        {
            panel, new Group(), new Node("Sky", Fill) { new Image { Color = Palette.Sky.Mix(Palette.Horizon, 0.25f), TakesTouches = true } },
            Widgets.Picture("Light", Box(2000, 2000).At(0, 180), "Skin/Halo"), panel.Rays,
            Swell("SwellFar", 450), panel.Ship, Swell("SwellMiddle", 504), Swell("SwellNear", 810),
            new Node("Stars", Box(660, 132).At(0, -198)) { panel.Stars, panel.Stars.Row(120, 135) },
            Widgets.Label("Level", Box(1200, 210).At(0, -198), panel.Level, Lettering.Heading.At(168).In(Palette.Gold)), panel.Plates,
        };
    }

    /// <param name="crest">Its highest place, from above.</param>
    static Node Swell(string sprite, float crest) => Widgets.Picture(sprite, Inset(-60, -60, -60, crest), "Skin/" + sprite);

    /// <summary>A ship gains a level.</summary>
    [Template("Stages/ShipLevelUp")]
    static Node Level() => Sample(panel => panel.InitByLvUp(new MyShip { CfgId = 5, Lv = 13, Grade = 2 }, 13));

    [Template("Stages/ShipGradeUp")]
    static Node Grade() => Sample(panel => panel.InitByGradeUp(new MyShip { CfgId = 5, Lv = 13, Grade = 3 }, 3));

    static Node Sample(Action<ShipLvUpMgr> setUp) => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        var panel = Resources.Load("Scenes/ShipLvUpPanel")!;
        menu.MainCanvas.Add(panel);
        setUp(panel.Get<ShipLvUpMgr>());
    });
}
