using static Engine.Place;

namespace Korvane;

/// <summary>The last thing that somebody said, in a line at the screen's edge. What comes meanwhile waits for its turn.</summary>
public sealed class BattleChatTextContentUI : Component
{
    const float Life = 3, ShortLife = 1;

    readonly Queue<Action> _waiting = new();
    double _since;

    public required Group Line { get; init; }
    public required Text Words { get; init; }
    public required Image Face { get; init; }

    public static BattleChatTextContentUI Build()
    {
        var log = new BattleChatTextContentUI
        {
            Line = new Group { TakesTouches = false },
            Words = new Text(Lettering.Title.At(23)) { Align = Align.Left },
            Face = new Image(),
        };
        _ = new Node("ChatContent", Area(36, 126, 288, 42, TopLeft))
        {
            log,
            new Node("Line", Fill)
            {
                log.Line,
                new Image("Skin/Quiet"),
                new Node("Text", Inset(18, 2, 16, 2)) { log.Words },
                new Node("Face", Box(36, 36).On(Left)) { log.Face },
            },
        };
        log.Line.Node.Active = false;
        return log;
    }

    public void AddChatText(PVPPlayer player, string content) => Take(() => Show(player, content, face: null));

    public void AddChatFace(PVPPlayer player, string face) => Take(() => Show(player, "", face));

    protected override void OnFrame()
    {
        if (!Line.Node.Active) return;
        double age = Time.Real - _since;
        if (age < ShortLife || (age < Life && _waiting.Count == 0)) return;
        if (_waiting.TryDequeue(out var next)) next();
        else Line.Node.Active = false;
    }

    void Take(Action show)
    {
        if (Line.Node.Active) _waiting.Enqueue(show);
        else show();
    }

    void Show(PVPPlayer player, string content, string? face)
    {
        var side = player.TeamID == BattleInfo.Ins.MyInfo.TeamID ? "46C8FF" : "FF8474";
        Words.Content = $"<color=#{side}>{player.Name.Plain()}:</color> {content}";
        Face.Node.Active = face != null;
        Face.Sprite = face;
        Face.Node.AnchoredX = 18 + Words.PreferredWidth + 10;
        Line.Node.Active = true;
        _since = Time.Real;
    }
}
