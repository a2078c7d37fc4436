using static Engine.Place;

namespace Korvane;

/// <summary>What one can do about somebody's line to the world: look at who he is, answer him, or report him. A press beside it closes it.</summary>
public sealed class ChatPopMgr : Component
{
    const float Opening = 0.15f;

    ChatTextItemUI? _line;
    Job? _moving;

    /// <summary>The choices, beside the line.</summary>
    public required Node Pop { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    /// <summary>Nothing for the player's own lines.</summary>
    public void ShowPop(ChatTextItemUI line)
    {
        if (line.IsOwn || Node.Active) return;
        SoundMgr.Play("ButtonOn");
        (_line, Node.Active) = (line, true);
        PlaceBy(line);
        Pop.Scale = 0;
        _moving = Play(Move(isOpen: true));
    }

    public void HidePop()
    {
        if (_moving is { IsRunning: true } || !Node.Active) return;
        SoundMgr.Play("ButtonOff");
        _moving = Play(Move(isOpen: false));
    }

    /// <summary>Others go on talking, and the line moves up: nobody shall take the choices for those of the next one.</summary>
    protected override void OnLateFrame()
    {
        if (!_line.Exists() || _line!.Node.Get<Group>().Alpha == 0) HidePop();
        else PlaceBy(_line);
    }

    void PlaceBy(ChatTextItemUI line)
    {
        Pop.Position = line.Bubble.Position;
        Pop.AnchoredX += 24;
        // Over the line where there is no room below it.
        Pop.AnchoredY -= line.Bubble.Height + 12;
        if (Pop.AnchoredY - Pop.Height < -Node.Height + 24) Pop.AnchoredY += line.Bubble.Height + Pop.Height + 24;
    }

    async Routine Move(bool isOpen)
    {
        await Pop.ScaleTo(isOpen ? 1 : 0, Opening);
        Node.Active = isOpen;
    }

    void Choose(Action<ChatTextItemUI> act)
    {
        if (!_line.Exists()) return;
        act(_line!);
        _line = null;
        _moving?.Stop();
        Pop.StopTweens();
        _moving = Play(Move(isOpen: false));
    }

    static void Answer(ChatTextItemUI line)
    {
        SoundMgr.Play("ButtonOn");
        ChatMgr.Ins!.Reply(line.Name);
    }

    static void Report(ChatTextItemUI line)
    {
        SoundMgr.Play("ButtonOn");
        var (player, words) = (line.PlayerId, line.Str);
        Menu.Open<ChatReportMgr>(report => report.SetPlayId(player, words));
    }

    public static Node Build()
    {
        ChatPopMgr pop = null!;
        pop = new ChatPopMgr { Pop = new Node("Pop", Box(840, 102).On(TopLeft)) { new Image("Skin/DialogPlate") } };
        pop.Pop.Add(
        [
            Widgets.TextButton("Profile", Spot(15, 12, 264, 78), "[[menu_profile]]",
                Widgets.On(() => pop.Choose(line => PlayerInfoSceneMgr.Show(line.PlayerId))), icon: "captains", size: 32),
            Widgets.TextButton("Reply", Spot(288, 12, 264, 78), "[[chat_reply]]", Widgets.On(() => pop.Choose(Answer)), "Confirm", "chat", 32),
            Widgets.TextButton("Report", Spot(561, 12, 264, 78), "[[chat_report]]", Widgets.On(() => pop.Choose(Report)), "Warn", "report", 32),
        ]);
        var cover = new Node("PopCover", Fill) { pop, Widgets.On(() => pop.HidePop()), pop.Pop };
        cover.Active = false;
        return cover;
    }
}
