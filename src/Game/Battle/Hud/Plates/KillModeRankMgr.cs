using static Engine.Place;

namespace Korvane;

/// <summary>The standings of the free for all.</summary>
public sealed class KillModeRankMgr : BaseDialog
{
    const int Rows = 10;

    public required IReadOnlyList<Row> Items { get; init; }

    public sealed record Row(Node Node, Image Bg, Text Name, Text Kill, Text Damage);

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnShown()
    {
        Init();
        Run(Refresh());
    }

    /// <summary>Places change while one looks.</summary>
    async Routine Refresh()
    {
        await Wait.Seconds(3);
        Init();
    }

    void Init()
    {
        var info = BattleInfo.Ins;
        for (int i = 0; i < Items.Count; i++)
        {
            var row = Items[i];
            row.Node.Active = i < info.AloneItems.Count && info.PlayerMap.ContainsKey(info.AloneItems[i].Player);
            if (!row.Node.Active) continue;
            var item = info.AloneItems[i];
            row.Bg.Mark(item.Player == info.MyInfo.Id);
            row.Name.Content = $"{i + 1}  {info.PlayerMap[item.Player].Name.Plain()}";
            row.Kill.Content = $"{item.KIlls}";
            row.Damage.Content = $"{item.Damage / 1000}k";
        }
    }

    [Template("Scenes/KillModeRankDialog")]
    static Node Build()
    {
        var rows = Enumerable.Range(0, Rows).Select(i =>
        {
            var (bg, name, kill, damage) = (new Image("Skin/Row"), Figure(Align.Left), Figure(Align.Right), Figure(Align.Right));
            var node = new Node($"Item{i + 1}", Row(62).At(0, -i * 70))
            {
                bg,
                new Node("Name", Inset(24, 4, 330, 4)) { name },
                new Node("Kill", Box(80, 50).On(Right).At(-236, 0)) { kill },
                new Node("KillIcon", Box(40, 40).On(Right).At(-186, 0)) { new Image("Icon/sunk") },
                new Node("Damage", Box(140, 50).On(Right).At(-24, 0)) { damage },
            };
            return new Row(node, bg, name, kill, damage);
        }).ToArray();
        var dialog = new KillModeRankMgr { Items = rows };
        var close = new Button();
        close.Clicked += dialog.Close;
        return new Node("KillModeRankDialog", Fill)
        {
            dialog, new Group(), new Image { Color = Color.Black with { A = 0 }, TakesTouches = true },
            new Node("Bg", Box(960, 790))
            {
                new Image("Skin/DialogPlate"),
                new Node("Rows", Inset(36, 36, 36, 48)) { rows.Select(row => row.Node) },
                new Node("Close", Box(72, 72).On(TopRight).At(18, 18)) { new Image("Skin/RoundWarn"), close, new Node("Icon", Box(40, 40)) { new Image("Icon/close") } },
            },
        };
    }

    static Text Figure(Align align) => new(Lettering.Body.At(28).In(Palette.Parchment)) { Align = align };
}
