using static Engine.Place;

namespace Korvane;

/// <summary>A quick look at everybody's kills and damage. The fight goes on behind it.</summary>
public sealed class ScoreBoard : Component, IClick
{
    const int Rows = 5;

    public static void Open(Node parent, IEnumerable<Msg.BattleRecord> records)
    {
        parent.All<ScoreBoard>().FirstOrDefault()?.Node.Destroy();
        int own = BattleInfo.Ins.MyInfo.TeamID;
        var known = records.Where(record => BattleInfo.Ins.PlayerMap.ContainsKey(record.PlayerID)).OrderByDescending(record => record.Dps).ToList();
        // In the free for all everybody is a team: the better half stands left.
        var (left, right) = GameData.Mode == Modes.FreeForAll
            ? (known.Take(Rows), known.Skip(Rows))
            : (known.Where(record => record.TeamID == own), known.Where(record => record.TeamID != own));

        var close = new Button();
        var board = new ScoreBoard();
        close.Clicked += board.Close;
        parent.Add(new Node("ScoreBoard", Fill)
        {
            board,
            new Image { Color = Palette.DeepInk with { A = 0.45f }, TakesTouches = true },
            new Node("Bg", Box(1608, 726).At(0, -3))
            {
                new Image("Skin/DialogPlate"),
                Side("Own", Box(753, 642).On(Left).At(36, 0), "Skin/SideOwn", left),
                Side("Others", Box(753, 642).On(Right).At(-36, 0), "Skin/SideEnemy", right),
                new Node("Aim", Box(1500, 60).On(Bottom).Around(Top).At(0, -30))
                {
                    new Text(Lettering.Title.At(32)), new LanguageLabel { Value = $"[[battle_mode{GameData.Mode}_des]]" },
                },
                new Node("Close", Box(72, 72).On(TopRight).At(21, 21))
                {
                    new Image("Skin/RoundWarn"), close,
                    new Node("Icon", Box(40, 40)) { new Image("Icon/close") },
                },
            },
        });
    }

    /// <summary>Anywhere beside the board.</summary>
    public void OnClick(Pointer pointer) => Close();

    protected override void OnStarted() => BattleUI.Ins?.SetControlsSeen(false);

    protected override void OnFrame()
    {
        if (Input.Back) Close();
    }

    void Close()
    {
        SoundMgr.Play("ButtonOff");
        BattleUI.Ins?.SetControlsSeen(true);
        Node.Destroy();
    }

    static Node Side(string name, Place place, string look, IEnumerable<Msg.BattleRecord> records)
    {
        var team = records.Take(Rows).ToList();
        return new Node(name, place)
        {
            new Node("Head", Row(72))
            {
                new Image(look),
                new Node("Icon", Box(52, 52).On(Left).At(16, 0)) { new Image("Icon/sunk") },
                Figure("Kills", Box(90, 60).On(Left).At(80, 0), team.Sum(record => record.Kills), Lettering.Heading.At(50), Align.Left),
                new Node("Damage", Box(260, 50).On(Right).At(-20, 0))
                {
                    new Text(Lettering.Small) { Color = Palette.Parchment, Align = Align.Right }, new LanguageLabel { Value = "[[damage]]" },
                },
            },
            team.Select((record, i) => Player(record, i)),
        };
    }

    static Node Player(Msg.BattleRecord record, int i)
    {
        var player = BattleInfo.Ins.PlayerMap[record.PlayerID];
        bool isOwn = player == BattleInfo.Ins.MyInfo;
        var ink = isOwn ? Palette.Ink : Palette.Parchment;
        return new Node($"Player{i + 1}", Row(104).At(0, -84 - i * 114))
        {
            new Image(isOwn ? "Skin/RowChosen" : "Skin/Row"),
            new Node("Ship", Box(104, 94).On(Left).At(12, 0)) { new Image(player.ShipSpr) },
            new Node("Name", Box(260, 60).On(Left).At(132, 0)) { new Text(Lettering.Body) { Content = player.Name.Plain(), Color = ink, Align = Align.Left } },
            Enumerable.Range(0, Math.Min(record.Kills, 5)).Select(kill => new Node("Kill", Box(36, 36).On(Right).At(-150 - kill * 38, 0)) { new Image("Icon/sunk") }),
            Figure("Damage", Box(130, 60).On(Right).At(-20, 0), record.Dps, Lettering.Body.At(28).In(ink), Align.Right),
        };
    }

    static Node Figure(string name, Place place, int value, Lettering style, Align align) =>
        new(name, place) { new Text(style) { Content = LanguagesTool.Number(value), Align = align } };
}
