using static Engine.Place;

namespace Korvane;

static class ShipLvUpPanel
{
    [Template("Scenes/ShipLvUpPanel")]
    static Node Build()
    {
        string[] icons = ["armour", "main-gun", "torpedo", "ram"];
        var panel = new ShipLvUpMgr
        {
            Icon = new Image(), SubIcon = new Image(), Bgs = [new Image("Skin/Quality1")],
            Values = [.. icons.Select(_ => new Text(Lettering.Number.At(64)) { Align = Align.Left })],
        };
        var node = new Node("ShipLvUpPanel", Fill)
        {
            panel, new Group(), new Image { Color = Palette.DeepInk with { A = 0.7f } },
            new Node("Card", Box(720, 640).At(-330, 0)) { panel.Bgs[0], new Node("Icon", Inset(30, 40, 30, 40)) { panel.Icon } },
        };
        for (int i = 0; i < icons.Length; i++)
        {
            var icon = i == 2 ? panel.SubIcon : new Image("Icon/" + icons[i]);
            node.Add(new Node("Value", Box(480, 136).At(330, 252 - 168 * i))
            {
                new Image("Skin/Plate"), new Node("Icon", Box(96, 96).On(Place.Left).At(30, 0)) { icon }, new Node("Text", Inset(156, 12, 24, 12)) { panel.Values[i] },
            });
        }
        return node;
    }

    /// <summary>A ship gains a level.</summary>
    [Template("Stages/ShipLevelUp")]
    static Node Sample() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        var panel = Resources.Load("Scenes/ShipLvUpPanel")!;
        menu.MainCanvas.Add(panel);
        panel.Get<ShipLvUpMgr>().InitByLvUp(new MyShip { CfgId = 5, Lv = 13, Grade = 2 }, 13, null);
    });
}
