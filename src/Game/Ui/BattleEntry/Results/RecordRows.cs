using static Engine.Place;

namespace Korvane;

/// <summary>The rows of the lists after a battle. The right column is the left one in a mirror, so that the ships face each other.</summary>
static class RecordRows
{
    const float Width = 888, TeamHeight = 120, PlaceHeight = 150;

    /// <summary>What the columns of <see cref="OfTeam"/> mean, and where their middle lies from the outer end.</summary>
    public static readonly (string Icon, float At)[] Columns = [("sunk", 512), ("respawn", 568), ("main-gun", 632), ("critical", 702), ("star", 810)];

    /// <param name="side">-1 is the left column, 1 the right one.</param>
    public static Node OfTeam(int side)
    {
        string look = side < 0 ? "Own" : "Enemy";
        var dim = Lettering.Body.At(32).In(Palette.ParchmentShade.Mix(side < 0 ? Palette.OwnSail : Palette.EnemySail, 0.25f));
        var row = new BattleRecordUI
        {
            Name = Written(side), DanImg = new Image(), ShipIcon = new Image(), CaptainIcon = new Image(), BG = new Image("Skin/Result" + look), Flag = new Image(),
            MakeFriendBtn = Small("MakeFriend", "friends", "Plain"), ProsecutionIcon = Small("Prosecution", "report", "Warn"),
            KillNum = new Text(Lettering.Body.At(32).In(Palette.Parchment)), BeKillNum = new Text(dim),
            DamageNum = new Text(Lettering.Body.At(32).In(Palette.Parchment)), BeDamageNum = new Text(dim), Score = new Text(Lettering.Heading.At(42)),
            MvpImg = Widgets.Icon("MvpImg", At(side, 168, -24, 60, 44), "crown"),
        };
        row.MvpImg.Active = false;
        var node = Row(row, side, 240, TeamHeight, look, ship: 10, face: 156, name: 258);
        node.Add(new Node("Flag", At(side, 316, 66, 42, 28)) { row.Flag });
        node.Add(row.MvpImg);
        Text[] figures = [row.KillNum, row.BeKillNum, row.DamageNum, row.BeDamageNum, row.Score];
        foreach (var (i, figure) in figures.Index())
        {
            float width = i == 4 ? 132 : 66;
            node.Add(new Node("Figure", At(side, Columns[i].At - width / 2, 0, width, TeamHeight)) { figure });
        }
        Press(row, side, 371, 53);
        return node;
    }

    /// <inheritdoc cref="OfTeam"/>
    public static Node OfPlace(int side)
    {
        var row = new BattleRecordUI2
        {
            Name = Written(side), DanImg = new Image(), ShipIcon = new Image(), CaptainIcon = new Image(), BG = new Image("Skin/ResultSea"),
            MakeFriendBtn = Small("MakeFriend", "friends", "Plain"), ProsecutionIcon = Small("Prosecution", "report", "Warn"),
            RankText = new Text(Lettering.Heading.At(92).In(Palette.Parchment.Mix(Palette.SeaMiddle, 0.35f))),
            KillNum = new Text(Lettering.Heading.At(42)) { Align = Align.Left }, DamageNum = new Text(Lettering.Heading.At(42)) { Align = Align.Left },
        };
        var node = Row(row, side, 48, PlaceHeight, "Sea", ship: 128, face: 336, name: 440);
        node.Add(new Node("Rank", At(side, 18, 0, 100, PlaceHeight)) { row.RankText });
        // Labels stand before their figures on both sides.
        float left = side < 0 ? 656 : Width - 656 - 208;
        node.Add(Figure("Kill", "[[kill]]", row.KillNum, left, 18));
        node.Add(Figure("Damage", "[[damage]]", row.DamageNum, left, 76));
        Press(row, side, 498, 72);
        return node;
    }

    static Node Row(RecordRow row, int side, float top, float height, string look, float ship, float face, float name)
    {
        float middle = height / 2, shipWidth = face - ship - 8;
        var picture = new Node("Picture", Fill) { row.ShipIcon };
        if (side > 0) picture.LocalScale = new(-1, 1, 1);
        return new Node("Row", Area(side < 0 ? 36 : 996, top, Width, height, side < 0 ? Place.Left : Place.Right))
        {
            row, new Group(), row.BG,
            new Node("Ship", At(side, ship, 4, shipWidth, height - 10)) { picture },
            new Node("Face", At(side, face, middle - 42, 84, 84)) { new Image("Skin/ResultFace" + look) },
            new Node("Captain", At(side, face - 2, middle - 50, 88, 90)) { row.CaptainIcon },
            new Node("Name", At(side, name, middle - 54, 216, 50)) { row.Name },
            new Node("League", At(side, name, middle - 2, 44, 44)) { row.DanImg },
        };
    }

    /// <summary>A place in a row, counted from its outer end.</summary>
    static Place At(int side, float from, float top, float width, float height) => Spot(side < 0 ? from : Width - from - width, top, width, height);

    static Text Written(int side) => new(Lettering.Title.At(32)) { Align = side < 0 ? Align.Left : Align.Right };

    static Node Small(string name, string icon, string look) => Widgets.RoundButton(name, Box(54, 54), icon, new Button(), look);

    static void Press(RecordRow row, int side, float from, float top)
    {
        row.MakeFriendBtn.Get<Button>().Clicked += row.MakeFriend;
        row.ProsecutionIcon.Get<Button>().Clicked += row.ShowPromptDialog;
        foreach (var (i, button) in ((Node[])[row.MakeFriendBtn, row.ProsecutionIcon]).Index())
        {
            button.Place = At(side, from + i * 58, top, 54, 54);
            row.Node.Add(button);
        }
    }

    static Node Figure(string name, string key, Text figure, float left, float top) => new(name, Spot(left, top, 208, 56))
    {
        Widgets.Words("Label", Spot(0, 0, 104, 56), key, Lettering.Body.In(Palette.ParchmentShade), Align.Right),
        new Node("Number", Spot(119, 0, 89, 56)) { figure },
    };
}
