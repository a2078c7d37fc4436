using static Engine.Place;

namespace Korvane;

/// <summary>The dialogs about a chest: it stands on the left in its light, and the right tells what it holds and asks what to do.</summary>
static class ChestDialogs
{
    public const float Left = 588, Width = 636, Foot = 600;

    /// <summary>What the contents have where nothing else stands between them and the foot.</summary>
    public const float WholeHeight = 468;

    /// <summary>For the button that asks for gems.</summary>
    public static readonly Place WholeRow = At(Left, Foot, Width, 132), BesideVideo = At(Left + 270, Foot, Width - 270, 132);

    [Template("Scenes/OpenBoxPanel")]
    static Node Open() => OpenBox("OpenBoxPanel", lineUp: null);

    [Template("Scenes/OpenBoxLineUpPanel")]
    static Node LineUp()
    {
        var text = new LanguageLabel();
        var place = At(Left + 390, 492, 246, 84);
        return OpenBox("OpenBoxLineUpPanel", new LineUpPart
        {
            LineUpBtnText = text,
            LineUpBtn = Widgets.TextButton("LineUpBtn", place, text, Widgets.On(() => OpenBoxDialogMgr.Ins!.LineUpBtnOnclick()), size: 32),
            LineUpDes = new LanguageLabel(),
            LineUpTips = Widgets.Words("LineUpTips", place, "[[line_up_ing]]", Lettering.Title.At(32).In(Palette.Gold)),
        });
    }

    static Node OpenBox(string name, LineUpPart? lineUp)
    {
        var price = new Text(Lettering.Number);
        var time = new Text(Lettering.Number.At(46)) { Align = Align.Right };
        LanguageLabel label = new(), begin = new();
        var dialog = new OpenBoxDialogMgr
        {
            Portrait = Portrait(), Contents = Contents(), NeedDiamond = price, BoxName = new LanguageLabel(), League = new LanguageLabel(),
            TimeValue = time, TimeLabel = label, LineUp = lineUp,
            TimeBar = new Node("TimeBar", At(Left, 396, Width, 84))
            {
                Widgets.Picture("Well", Fill, "Skin/Timer"), Widgets.Icon("Icon", Box(62, 62).On(Place.Left).At(12, 0), "clock"),
                Widgets.Label("TimeLabel", Inset(90, 8, 310, 8), label, Lettering.Small.At(26), Align.Left), new Node("TimeValue", Inset(300, 6, 28, 6)) { time },
            },
            PromptLabel = Read(Widgets.Words("PromptLabel", At(Left, 396, Width, 84), "[[chest_busy]]", Lettering.Body.At(28).In(Palette.Wood), Align.Left)),
            Btn1 = Widgets.TextButton("Btn1", WholeRow, begin, Widgets.On(() => OpenBoxDialogMgr.Ins!.Btn1Onclick()), "Action", size: 60), Btn1Text = begin,
            Btn2 = GemButton(WholeRow, price, () => OpenBoxDialogMgr.Ins!.Btn2Onclick()),
            Btn3 = Widgets.Pressed("Btn3", At(Left, Foot, 246, 132), "Skin/ButtonPlain", Widgets.On(() => OpenBoxDialogMgr.Ins!.Btn3Onclick()),
                Widgets.Icon("Icon", Box(84, 66).On(Top).At(0, -10), "advert"), Sooner()),
        };
        return Widgets.WithPurses(Window(name, dialog, dialog.BoxName, dialog.Close,
        [
            dialog.Portrait.Node, Head(dialog.League), dialog.Contents.Node, dialog.TimeBar, dialog.PromptLabel, .. LineUpNodes(lineUp),
            dialog.Btn1, dialog.Btn2, dialog.Btn3, dialog.Contents.Tips, Help(dialog.Contents),
        ]));
    }

    /// <summary>What a video saves.</summary>
    static Node Sooner()
    {
        var minutes = new LanguageLabel();
        minutes.Value = "[[chest_sooner]]";
        minutes.UpdateParams($"{Hurry.VideoMinutes}");
        return Widgets.Label("Sooner", Inset(12, 12, 12, 74), minutes, Lettering.Button.At(34));
    }

    static Node[] LineUpNodes(LineUpPart? part) => part == null ? [] :
    [
        new Node("LineUp") { part },
        Read(Widgets.Label("LineUpDes", At(Left, 488, 372, 92), part.LineUpDes, Lettering.Body.At(24), Align.Left)), part.LineUpBtn, part.LineUpTips,
    ];

    /// <summary>A look into a chest.</summary>
    /// <param name="foot">What can be done with it, on <see cref="WholeRow"/>.</param>
    public static Node Inside(string name, ChestContentsDialog dialog, params Node[] foot) => Window(name, dialog, dialog.BoxName, dialog.Close,
        [dialog.Portrait.Node, Head(dialog.League), dialog.Contents.Node, .. foot, dialog.Contents.Tips, Help(dialog.Contents)]);

    public static Node Window(string name, ChestDialog dialog, LanguageLabel title, Action? close, params Node[] contents)
    {
        var window = Widgets.Window(dialog, Box(1308, 864).At(0, -30), title, close ?? (() => { }), contents);
        window.Name = name;
        window.Get("Bg/Close").Active = close != null;
        return window;
    }

    public static ChestPortrait Portrait()
    {
        var portrait = new ChestPortrait
        {
            Frame = new Image(), Icon = new Image(), Light = new Image("Skin/Rays"),
            MVPTag = Widgets.Ribbon("MVPTag", Box(432, 84).On(Bottom).At(0, 54), new LanguageLabel { Value = "[[profile_best_player]]" }),
            MVPBack = Widgets.Words("MVPBack", Box(470, 40).On(Bottom).At(0, 12), "[[chest_double]]", Lettering.Small.At(24).In(Palette.Parchment)),
        };
        _ = new Node("Portrait", At(24, 30, 516, 666))
        {
            portrait,
            new Node("Frame", Fill) { portrait.Frame },
            new Node("Window", Inset(9, 13, 9, 9))
            {
                new Clip(), Widgets.Picture("Halo", Box(620, 620).At(0, 20), "Skin/Halo"), new Node("Light", Box(900, 900).At(0, 20)) { portrait.Light, new Turning() },
            },
            new Node("Icon", Inset(40, 150, 40, 74)) { portrait.Icon },
            portrait.MVPTag, portrait.MVPBack,
        };
        return portrait;
    }

    public static Node Head(LanguageLabel league) => new("Head", At(Left, 30, Width, 54))
    {
        Widgets.Words("Inside", Inset(0, 0, 320, 0), "[[chest_inside]]", Lettering.Chapter, Align.Left),
        Widgets.Label("League", Inset(310, 0, 78, 0), league, Lettering.Body.In(Palette.Wood), Align.Right),
    };

    public static Node Help(ChestInside contents) => Widgets.RoundButton("HelpBtn",
        At(Left + Width - 60, 24, 60, 60), "help", Widgets.On(() => contents.ShowTips(!contents.IsShow)));

    /// <param name="height">What else stands there leaves them so much.</param>
    public static ChestInside Contents(float height = 246)
    {
        (int Quality, string Icon)[] kinds = [(1, "gold"), (1, "ship-pieces"), (2, "ship-pieces"), (3, "ship-pieces"), (4, "ship-pieces")];
        Image[] icons = [.. kinds.Select(kind => new Image("Icon/" + kind.Icon))];
        Image[] small = [.. Enumerable.Range(0, 3).Select(_ => new Image("Icon/ship-pieces"))];
        Text[] nums = [.. kinds.Select(_ => new Text(Lettering.Number.At(40)))], rates = [.. Enumerable.Range(0, 3).Select(_ => new Text(Lettering.Number.At(34)))];
        Node[] twice = [.. Enumerable.Range(0, 2).Select(_ => Widgets.Badge("X2", Box(58, 36).On(TopRight).Around(Middle).At(-22, -10), new Text(Lettering.Number) { Content = "×2" }))];
        Node[] cells = [.. kinds.Select((kind, i) => new Node("Cell", Box(147, 246).On(TopLeft))
        {
            new Node("Card", Inset(0, 42, 0, 0))
            {
                new Image($"Skin/Quality{kind.Quality}"), new Node("Icon", Inset(20, 66, 20, 22)) { icons[i] },
                new Node("Num", Inset(10, 12, 10, 138)) { nums[i] }, i < 2 ? [twice[i]] : Array.Empty<Node>(),
            },
            Widgets.Words("Always", Inset(2, 0, 2, 210), i == 1 ? "[[chest_all]]" : "[[chest_always]]", Lettering.Small.At(23).In(Palette.Wood)),
        })];
        Node[] lines = [.. rates.Select((rate, i) => new Node("Line", Column(150))
        {
            Widgets.Words("Name", Inset(0, 78, 0, 0), $"[[chest_quality{i + 2}]]", Lettering.Title.At(28)),
            new Node("Kind", Box(60, 66).On(BottomLeft)) { new Image($"Skin/Quality{i + 2}"), new Node("Icon", Inset(8, 10, 8, 8)) { small[i] } },
            new Node("Rate", Inset(66, 3, 0, 54)) { rate },
        })];
        var contents = new ChestInside
        {
            Table = new Node("Table", Box(0, 0)) { cells }, Cells = cells, Nums = nums, CardIcons = [.. icons.Skip(1), .. small], X2 = twice, CardDropRates = rates,
            Tips = new Node("HelpBubble", Box(516, 204).On(TopLeft).Around(Bottom).At(282, -744))
            {
                new Image("Skin/Plate"), Widgets.Words("Chance", Row(39).On(Top).At(0, -12), "[[chest_chance]]", Lettering.Small.At(28).In(Palette.Parchment)),
                new Node("Kinds", Box(0, 123).On(Bottom).At(0, 21)) { new Stack { Sideways = true, Spacing = 12 }, lines },
            },
        };
        contents.Tips.Scale = 0;
        _ = new Node("Contents", At(Left, 102, Width, height)) { contents, contents.Table };
        return contents;
    }

    public static Node GemButton(Place place, Text price, Action clicked) =>
        Widgets.PriceButton("Btn2", place, new LanguageLabel { Value = "[[chest_open_now]]" }, price, Widgets.On(clicked), "Action", "gems");

    /// <summary>Sentences begin where their language is read from.</summary>
    public static Node Read(Node text)
    {
        text.Add(new LanguageRtl());
        return text;
    }

    public static Place At(float x, float y, float width, float height) => Box(width, height).On(TopLeft).At(x, -y);
}
