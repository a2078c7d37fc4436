using static Engine.Place;

namespace Korvane;

/// <summary>Somebody went too far: the harbour's jailer wants to know how. From then on the player hears no more of him.</summary>
public sealed class ChatReportMgr : BaseDialog
{
    const int Jailer = 14;

    int _chosen;
    long _player;
    string _words = "";

    public required ListView ListView { get; init; }

    /// <param name="words">The line itself, without who said it.</param>
    public void SetPlayId(long player, string words) => (_player, _words) = (player, words);

    protected override void OnCreated()
    {
        ListView.Count = Config.game_config.Row.ChatReportNum;
        ListView.Refill();
    }

    void ChooseItem(int index)
    {
        SoundMgr.Play("ButtonOn");
        _chosen = index;
        ListView.Redraw();
    }

    void Send()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        Run(Report());
    }

    async Routine Report()
    {
        await MenuMgr.Ins!.Busy(MainClient.Ins!.WorldChatReport(_player, _chosen + 1, _words));
        GameData.Silence(_player);
        CloseAnim();
    }

    [Template("Scenes/ChatReportDialog")]
    static Node Build()
    {
        ChatReportMgr report = null!;
        report = new ChatReportMgr { ListView = new ListView { Cell = () => Reason(report), Spacing = 9 } };
        var window = Widgets.Window(report, Area(792, 84, 864, 942, Middle), new LanguageLabel { Value = "[[chat_report]]" }, () => report.CloseAnim("ButtonOff"),
            new Node("List", Inset(30, 162, 30, 42)) { report.ListView },
            Widgets.TextButton("Send", Box(408, 108).On(Bottom).At(0, 30), "[[sent_message]]", Widgets.On(() => report.Send()), "Action", "report", 52));
        window.Get("Bg").Add(Widgets.Picture("Jailer", Spot(-660, 78, 612, 864), ShipResources.GetCaptainSprById(Jailer)));
        return window;
    }

    static Node Reason(ChatReportMgr report)
    {
        int shown = 0;
        var row = ChoiceRow.Make("Reason", Inset(6, 3, 6, 3), "", () => report.ChooseItem(shown));
        var line = new Node("Line", Row(117)) { row.Node };
        line.Add(new Cell(index =>
        {
            shown = index;
            row.Words.Value = $"[[chat_report_content{index + 1}]]";
            row.Show(index == report._chosen);
        }));
        return line;
    }
}
