using static Engine.Place;

namespace Korvane;

/// <summary>The plate of the star battle: two bars that fill, and a medal between them.</summary>
partial class StarBattleUI
{
    const int Cells = 5;
    const float CellWidth = 27, CellHeight = 29, Step = 33;

    [Template("Scenes/ModePlate5")]
    static Node Build()
    {
        var (self, enemy) = (Side("self", "Skin/SideOwn", Left), Side("enemy", "Skin/SideEnemy", Right));
        var (count, seconds, ring) = (new Text(Lettering.Heading.At(44)), new Text(Lettering.Heading.At(54)), new Image("Skin/MedalFull") { FillKind = FillKind.Radial });
        var plate = new StarBattleUI
        {
            Self = self.Get<StarHold>(), Enemy = enemy.Get<StarHold>(), MyHoldTxt = count, LastSecondTxt = seconds, LastSecondRing = ring,
            MidIcon = new Node("MidIcon", Box(104, 104).At(0, 4)) { new Image("Icon/star"), new Node("Text", Box(60, 60).At(0, -4)) { count } },
            LastSecond = new Node("LastSecond", Fill) { ring, new Node("Text", Box(80, 70)) { seconds } },
            Tips = new Sentence(30),
        };
        return new Node("Stronghold", Area(614, 26, 692, 92, Top))
        {
            plate, self, enemy,
            new Node("Medal", Box(124, 124)) { new Image("Skin/Medal"), plate.MidIcon, plate.LastSecond },
            Sentence.Build("TipsBg", Box(400, 56).On(Bottom).Around(Top).At(0, -26), plate.Tips),
        };
    }

    /// <param name="outer">Where the side lies, and from where its bar fills.</param>
    static Node Side(string name, string look, Vector2 outer)
    {
        float inwards = outer == Left ? 1 : -1;
        Node Cell(int i, Image image) => new($"Cell{i + 1}", Box(CellWidth, CellHeight).On(outer).Around(Middle).At((24 + CellWidth / 2 + i * Step) * inwards, 0)) { image };

        var (free, filled) = (Row("Skin/CellFree"), Row("Skin/Cell"));
        var bar = new Node("Bar", Fill) { free.Select((image, i) => Cell(i, image)), filled.Select((image, i) => Cell(i, image)) };
        // A part of a cell shows at its outer end too.
        if (outer == Right) foreach (var cell in filled) cell.Node.Roll = 180;
        var hold = new StarHold
        {
            HoldTxt = new Text(Lettering.Heading.At(60)) { Content = "0" }, HoldPList = filled,
            HoldFullP = new Node("Full", Box(Step * (Cells - 1) + CellWidth, CellHeight + 6).On(outer).At(24 * inwards, 0)) { new Image("Skin/Cell") },
            Light = new Node("Light", Fill) { new Image("Skin/Chosen") },
        };
        return new Node(name, outer == Left ? Inset(0, 3, 346, 3) : Inset(346, 3, 0, 3))
        {
            hold, new Image(look), bar, hold.HoldFullP,
            new Node("Icon", Box(88, 76).On(outer).At(190 * inwards, 0)) { new Node("Text", Fill) { hold.HoldTxt } },
            hold.Light,
        };
    }

    static Image[] Row(string look) => [.. Enumerable.Range(0, Cells).Select(_ => new Image(look))];
}
