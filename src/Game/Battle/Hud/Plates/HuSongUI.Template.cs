using static Engine.Place;

namespace Korvane;

/// <summary>A clock, and the way of the escorted ship as a bar with its middle marked.</summary>
partial class HuSongUI
{
    const float Bar = 34, ClockWidth = 168, Gap = 18;

    /// <summary>What is to be done, and what has just changed. In the middle hangs the pointer to the ship, as long as she is far away.</summary>
    static readonly Place _words = Box(400, 46).On(Bottom).Around(TopRight).At(-64, -20);

    [Template("Scenes/ModePlate3")]
    static Node Build()
    {
        // Who brings her home sees his own colour grow, the others a danger.
        bool isEscort = BattleInfo.Ins is not { MyInfo.TeamID: 2 };
        var colour = isEscort ? Palette.Own : Palette.Enemy;
        var arrows = Enumerable.Range(0, 3).Select(_ => new Image("Skin/MarkBarb")).ToArray();
        var plate = new HuSongUI
        {
            TimeText = new Text(Lettering.Heading.At(46)),
            Process = new Image(isEscort ? "Skin/BarOwn" : "Skin/BarEnemy"),
            LockPanel = new Node("LockPanel", Fill), LockIcon1 = Sign("LockIcon1", "Icon/armour", Left, 46), LockIcon2 = Sign("LockIcon2", "Icon/battle", Right, 46),
            NumBg = new Image("Skin/MarkDot") { Color = colour }, Num = new Text(Lettering.Heading.At(30)),
            MidLine = new Node("MidLine", Box(6, Bar + 16).On(Left).Around(Middle)), AddTime = new Text(Lettering.Title.At(26)) { Color = Palette.Gold },
            ArrowPanel = new Node("SpeedArrow", Box(0, Bar).On(Left)), Arrows = arrows,
            TipsText = new Sentence(), TipsBg = new Group(), BeginText = new Sentence(),
        };
        plate.LockPanel.Add([
            new Node("Shade", Fill) { new Image { Color = Palette.DeepInk with { A = 0.4f } } }, plate.LockIcon1, plate.LockIcon2, Sign("Lock", "Icon/lock", Middle, 44),
        ]);
        plate.MidLine.Add([new Node("Mark", Fill) { new Image("Skin/BarSplit") }, new Node("AddTime", Box(140, 34).On(Bottom).Around(Top).At(0, 2)) { plate.AddTime }]);
        plate.ArrowPanel.Add(arrows.Select((arrow, i) => new Node($"Arrow{i + 1}", Box(24, 22).On(Left).At(30 + 24 * i, 0)) { arrow }));

        return new Node("HuSong", Area((1920 - ClockWidth - Gap - HuSongUI.TotalWidth) / 2, 24, ClockWidth + Gap + HuSongUI.TotalWidth, 76, Top))
        {
            plate,
            new Node("Clock", Column(ClockWidth)) { new Image("Skin/Plate"), new Node("Time", Inset(16, 6, 16, 6)) { plate.TimeText } },
            new Node("ProgressBg", Box(HuSongUI.TotalWidth, Bar).On(Right))
            {
                new Image("Skin/Bar"),
                new Node("Progress", Fill) { plate.Process },
                plate.MidLine,
                Sign("Ship", "Icon/garage", Left, 52),
                plate.ArrowPanel,
                new Node("NumBg", Box(44, 44).On(Left).Around(Middle)) { plate.NumBg, new Node("Num", Fill) { plate.Num } },
                Sign("Home", "Icon/home", Right, 52),
                plate.LockPanel,
            },
            Sentence.Build("BeginText", _words, plate.BeginText),
            new Node("TipsBg", _words) { plate.TipsBg, Sentence.Build("Tips", Box(400, 46).On(Right), plate.TipsText) },
        };
    }

    static Node Sign(string name, string icon, Vector2 side, float size) => new(name, Box(size, size).On(side).Around(Middle).At(side == Left ? 30 : side == Right ? -4 : 0, 0)) { new Image(icon) };
}
