using static Engine.Place;

namespace Korvane;

public sealed partial class PveItemUI
{
    /// <summary>Cells left of the one that the chart opens at.</summary>
    public const int Before = 2;

    const float Width = 408, High = 210, Low = 288, Between = (High + Low) / 2;
    const float Radius = 123, CurrentRadius = 165;

    public static Node Build()
    {
        PveItemUI cell = null!;
        cell = new PveItemUI
        {
            Name = new LanguageLabel(), ProgressText = new LanguageLabel(), Icon = new Image(), Rim = new Image(), LevelText = new Text(Lettering.Number.At(38)),
            CompletedIcon = Widgets.Icon("Completed", Box(72, 72).On(TopRight).At(-4, 0), "check"), LockIcon = Widgets.Icon("Lock", Box(84, 84), "lock"),
            OwnShip = new Image(), Medallion = new Node("Medallion", Box(0, 0).On(TopLeft).Around(Middle)), Words = new Node("Words", Spot(0, 0, Width, 240)),
            CourseIn = Leg(), CourseOut = Leg(),
            UnReachPanel = new Node("UnReachPanel", Spot(120, 88, 168, 66))
            {
                new Image("Skin/Well"), Widgets.Icon("Image", Spot(10, 12, 42, 42), "gems"), Widgets.Icon("Flag", Spot(88, 18, 30, 30), "flag"),
            },
            Gems = new Text(Lettering.Number.At(32)), Condition = new Text(Lettering.Number.At(26).In(Palette.ParchmentShade)),
            GemsDue = new LanguageLabel(), CanReceivePanel = new Node("CanReceivePanel", Spot(120, 88, 168, 66)),
            Endless = new Node("Endless", Fill), RankText = new Text(Lettering.Number.At(30)),
            BestName = new LanguageLabel { Value = "[[pve_best_player]]" }, BestLevel = new Text(Lettering.Chapter.At(28)) { Align = Align.Left },
        };
        cell.UnReachPanel.Add([new Node("Num", Spot(50, 0, 42, 66)) { cell.Gems }, new Node("Condition", Spot(118, 0, 44, 66)) { cell.Condition }]);
        cell.CanReceivePanel.Add(Widgets.TextButton("Take", Fill, cell.GemsDue, Widgets.On(cell.ReceiveReward), "Confirm", "gems", size: 36));
        cell.Medallion.Add(
        [
            new Node("Rim", Inset(-17, -17, -17, -17)) { cell.Rim, Widgets.On(cell.OnClick) }, new Node("Icon", Fill) { cell.Icon }, cell.LockIcon, cell.CompletedIcon,
            new Node("LevelBg", Box(72, 84).On(TopLeft).At(-12, 6)) { new Image("Skin/LevelShield"), new Node("Level", Inset(4, 4, 4, 12)) { cell.LevelText } },
            new Node("Ship", Box(204, 150).On(BottomRight).At(36, 6)) { cell.OwnShip },
        ]);
        cell.Words.Add(
        [
            Widgets.Label("Name", Spot(24, 0, Width - 48, 50), cell.Name, Lettering.Chapter.At(38)),
            Widgets.Label("Progress", Spot(24, 48, Width - 48, 36), cell.ProgressText, Lettering.Body), cell.UnReachPanel, cell.CanReceivePanel,
        ]);
        cell.Endless.Add(
        [
            Widgets.RoundButton("RulesBtn", Spot(34, 40, 68, 68), "help", Widgets.On(ShowRules)),
            Widgets.Pressed("RankBtn", Spot(250, 36, 150, 62), "Skin/ButtonPlain", Widgets.On(ShowRank),
                Widgets.Icon("Icon", Box(48, 48).On(Left).At(12, 0), "ranking"), new Node("Rank", Inset(62, 4, 10, 4)) { cell.RankText }),
            new Node("Best", Spot(10, 594, 388, 44))
            {
                Widgets.On(ShowPlayerInfo), Widgets.Label("Name", Spot(0, 0, 296, 44), cell.BestName, Lettering.Body.At(24), Align.Right),
                Widgets.Icon("Flag", Spot(304, 8, 30, 30), "flag"), new Node("Level", Spot(338, 2, 50, 42)) { cell.BestLevel },
            },
        ]);
        return new Node("Chapter", Column(Width).On(Left))
        {
            cell, new Node("CourseIn", Spot(0, 0, 0, 0)) { cell.CourseIn },
            new Node("CourseOut", Spot(0, 0, 0, 0)) { cell.CourseOut }, cell.Medallion, cell.Words, cell.Endless,
        };
    }

    static Image Leg() => new();

    /// <summary>Chapters lie by turns a little higher and lower, and the current one is large.</summary>
    void Place(int index, State state)
    {
        bool isHigh = index % 2 == 0, isCurrent = state == State.Current;
        float y = isCurrent ? (High + Between) / 2 : isHigh ? High : Low, radius = isCurrent ? CurrentRadius : Radius;
        (Medallion.Size, Medallion.Anchored) = (new(2 * radius), new(Width / 2, -y));
        Words.AnchoredY = -(y + radius + 20);
        OwnShip.Node.Active = isCurrent;
        OwnShip.Sprite = ShipResources.GetShipSprById(GameData.MyPlayerInfo!.NowShip);

        Lay(CourseIn, 0, y, state != State.Locked);
        Lay(CourseOut, Width / 2, y, state == State.Passed);
        CourseIn.Sprite = y < Between ? "Skin/CourseUp" : "Skin/CourseDown";
        CourseOut.Sprite = y < Between ? "Skin/CourseDown" : "Skin/CourseUp";
    }

    /// <summary>Half of the way through the cell. All cells meet in the middle height.</summary>
    static void Lay(Image leg, float x, float y, bool isSailed)
    {
        var node = leg.Node;
        node.Size = new(Width / 2, Math.Abs(y - Between));
        node.Anchored = new(x, -Math.Min(y, Between));
        leg.Color = isSailed ? Palette.EnemySail : Palette.WoodLight with { A = 0.8f };
    }
}
