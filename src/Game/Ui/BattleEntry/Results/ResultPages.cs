using static Engine.Place;

namespace Korvane;

/// <summary>The pages after a battle. The way on stands in the same place on each, so a hurried hand need not look for it.</summary>
static class ResultPages
{
    [Template("Scenes/GameOverStep1")]
    static Node Teams()
    {
        var cup = new CupAnimMgr
        {
            Title = new LanguageLabel(), Num = new Text(Lettering.Heading.At(130).In(Palette.Gold)),
            Light = Widgets.Picture("Light", Box(1300, 1300), "Skin/Rays"), Cup = new Image("Icon/score-cup"),
        };
        var page = new GameOverPanel2
        {
            Bg = Shade(), Records = new Node("Records", Fill), ProsecutionBtn = Report(),
            LeftResult = new LanguageLabel(), RightResult = new LanguageLabel(),
            Light = new Node("Light", Box(1500, 1500).On(TopLeft).Around(Middle).At(408, -96)) { new Image("Skin/Rays") { Color = Palette.Gold } },
            Score = new Node("Score", Area(816, 30, 288, 132, Top)) { new Image("Skin/Plate") },
            Score1 = new Text(Lettering.Heading.At(84).In(Palette.Own.Lighter(0.35f))), Score2 = new Text(Lettering.Heading.At(84).In(Palette.Warn.Lighter(0.35f))),
            CupPanel = new Node("CupPanel", Area(828, 948, 264, 96, Bottom)) { new Image("Skin/Plate"), Widgets.Icon("Image", Box(84, 84).On(Left).At(24, 0), "score-cup") },
            CupPanelText = new Text(Lettering.Heading.At(56).In(Palette.Gold)), CAM = cup,
        };
        page.Score.Add(new Node("Score1", Spot(20, 8, 108, 116)) { page.Score1 });
        page.Score.Add(new Node("Symbol", Spot(124, 8, 40, 108)) { new Text(Lettering.Heading.At(64)) { Content = ":" } });
        page.Score.Add(new Node("Score2", Spot(160, 8, 108, 116)) { page.Score2 });
        page.CupPanel.Add(new Node("Text", Spot(114, 6, 132, 84)) { page.CupPanelText });
        page.ProsecutionBtn.Get<Button>().Clicked += page.Prosecution;

        var trophy = new Node("Trophy", Box(700, 700))
        {
            cup, new Group { TakesTouches = false }, cup.Light, new Node("Cup", Box(380, 380).At(0, 90)) { cup.Cup },
            new Node("Num", Box(600, 150).At(0, -150)) { cup.Num }, Widgets.Label("Title", Box(700, 90).At(0, 330), cup.Title, Lettering.Heading.At(76)),
        };
        trophy.Active = false;
        return Shared("GameOverStep1", page, new Node("bg", Fill) { page.Bg }, page.Light,
            Widgets.Ribbon("LeftResult", Area(36, 30, 744, 138, TopLeft), page.LeftResult, "RibbonBlue"),
            Widgets.Ribbon("RightResult", Area(1212, 48, 600, 108, TopRight), page.RightResult),
            page.Score, Heads(-1), Heads(1), page.Records, page.ProsecutionBtn, page.CupPanel, trophy);
    }

    [Template("Scenes/GameOverStep1_1")]
    static Node Places()
    {
        var page = new GameOverPanel1_1 { Bg = Shade(), Records = new Node("Records", Fill), ProsecutionBtn = Report() };
        page.ProsecutionBtn.Get<Button>().Clicked += page.Prosecution;
        return Shared("GameOverStep1_1", page, new Node("bg", Fill) { page.Bg }, page.Records, page.ProsecutionBtn);
    }

    [Template("Scenes/GameOverStep2")]
    static Node Best()
    {
        var page = new GameOverPanel3
        {
            Name = new Text(Lettering.Heading.At(82)), Ribbon = new Image("Skin/RibbonBlue"), Kill = new Text(Lettering.Heading), Damage = new Text(Lettering.Heading), Score = new Text(Lettering.Heading),
            ScoreText = new Node("ScoreText", Spot(440, 54, 190, 96)),
        };
        Write(page.ScoreText, "star", "[[result_score]]", page.Score);
        return Shared("GameOverStep2", page, new Group(), new Node("Depth", Row(420).On(Bottom)) { new Image("Skin/Depth") },
            new Node("Figures", Area(624, 882, 672, 162, Bottom))
            {
                new Image("Skin/Plate"), Figure("Kill", 42, "sunk", "[[kill]]", page.Kill), Figure("Damage", 240, "main-gun", "[[damage]]", page.Damage), page.ScoreText,
            },
            new Node("Name", Area(564, 774, 792, 150, Bottom)) { page.Ribbon, new Node("Text", Inset(140, 40, 140, 8)) { page.Name } },
            Widgets.Icon("Crown", Area(903, 708, 114, 84, Bottom), "crown"));
    }

    /// <summary>A page with its way on.</summary>
    public static Node Page(string name, ResultPage page, params ReadOnlySpan<Thing> contents)
    {
        var node = new Node(name, Fill) { page };
        foreach (var thing in contents)
            if (thing is Node child) node.Add(child);
            else node.Add((Component)thing);
        node.Add(Widgets.TextButton("Ok", Area(1524, 924, 360, 120, BottomRight), "[[result_onward]]", Widgets.On(page.Continue), "Action", size: 58));
        return node;
    }

    /// <summary>A page that others may see.</summary>
    static Node Shared(string name, ResultPage page, params ReadOnlySpan<Thing> contents)
    {
        var node = Page(name, page, contents);
        node.Add(Widgets.TextButton("Share", Area(36, 960, 288, 84, BottomLeft), "[[share]]", Widgets.On(page.Share), icon: "share", size: 36));
        node.Add(ShareText.Build(node, Area(1524, 912, 360, 132, BottomRight)));
        return node;
    }

    static Image Shade() => new() { Color = Palette.SeaDeep.Mix(Palette.DeepInk, 0.3f) with { A = 0.55f } };

    static Node Report() => Widgets.RoundButton("Prosecution", Area(348, 960, 84, 84, BottomLeft), "report", new Button());

    /// <summary>What the columns mean.</summary>
    static Node Heads(int side)
    {
        var heads = new Node("Heads", Area(side < 0 ? 36 : 996, 190, 888, 44, side < 0 ? Left : Right));
        foreach (var (icon, at) in RecordRows.Columns) heads.Add(Widgets.Icon(icon, Spot((side < 0 ? at : 888 - at) - 21, 0, 42, 42), icon));
        return heads;
    }

    static Node Figure(string name, float left, string icon, string label, Text figure)
    {
        var node = new Node(name, Spot(left, 54, 190, 96));
        Write(node, icon, label, figure);
        return node;
    }

    static void Write(Node node, string icon, string label, Text figure)
    {
        (figure.FontSize, figure.Align) = (54, Align.Left);
        node.Add(Widgets.Icon("Icon", Spot(0, 12, 72, 72), icon));
        node.Add(Widgets.Words("Label", Spot(86, 0, 104, 36), label, Lettering.Small.In(Palette.Parchment), Align.Left));
        node.Add(new Node("Number", Spot(84, 30, 106, 62)) { figure });
    }
}
