using static Engine.Place;

namespace Korvane;

/// <summary>What somebody says, in a bubble beside the badge of his league. One's own words stand on the other side.</summary>
public sealed class ChatTextItemUI : Component
{
    const float Badge = 84, Head = 42, Padding = 30, Margins = 2 * Padding - 6, Widest = 0.72f;

    float _fitted;

    public required Text Content { get; init; }
    public required Node Bubble { get; init; }
    public required Node NameLine { get; init; }
    public required bool IsOwn { get; init; }

    public string Name { get; private set; } = "";
    public long PlayerId { get; private set; }

    /// <summary>The words alone.</summary>
    public string Str { get; private set; } = "";

    /// <param name="said">Shown letter for letter.</param>
    /// <param name="replyName">Whom it answers.</param>
    /// <param name="pressed">What a press on it does.</param>
    public static Node Make(ChatText said, DateTimeOffset at, long by, string replyName = "", Action<ChatTextItemUI>? pressed = null)
    {
        bool isOwn = by == GameData.MyPlayerInfo!.Id;
        string reply = replyName == "" ? "" : $"<color=#2566B4>@{replyName.Plain()}</color>  ";
        var line = new ChatTextItemUI
        {
            IsOwn = isOwn, Name = said.Name, PlayerId = by, Str = said.Words,
            Content = new Text(Lettering.Body.At(29)) { Content = reply + said.Words.Plain(), Align = Align.Left, Shrinks = false, RightToLeft = said.RunsLeftwards },
            NameLine = new Node("NameLine", Box(0, 36).On(isOwn ? TopRight : TopLeft).At(isOwn ? -Badge - 24 : Badge + 24, -2)) { new Stack { Sideways = true, Spacing = 14 } },
            Bubble = new Node("Bubble", Box(0, 0).On(isOwn ? TopRight : TopLeft).At(isOwn ? -Badge - 24 : Badge + 24, -Head)),
        };
        line.NameLine.Add(Widgets.Picture("Flag", Box(36, 24), said.Flag));
        line.NameLine.Add(Snug("Name", new Text(Lettering.Title.At(27).In(isOwn ? Palette.Own : Palette.Parchment)) { Content = said.Name, HasMarkup = false }));
        line.NameLine.Add(Snug("Time", new Text(Lettering.Small) { Content = ChatText.TimeOf(at) }));
        line.Bubble.Add(new Image(isOwn ? "Skin/SayingOwn" : "Skin/SayingOther"));
        line.Bubble.Add(new Node("Words", Column(0).At(Padding, 2)) { line.Content });
        if (pressed != null) line.Bubble.Add(Widgets.On(() => pressed(line)));
        return new Node("Line", Row(120))
        {
            line, Widgets.Icon("LvIcon", Box(Badge, Badge).On(isOwn ? TopRight : TopLeft).At(0, -27), $"league-{said.League}"), line.NameLine, line.Bubble,
        };
    }

    protected override void OnShown() => Fit();

    protected override void OnLateFrame()
    {
        if (Node.Width != _fitted) Fit();
    }

    /// <summary>The words have so much room, and then grow downwards. The bubble is as wide as their longest line.</summary>
    void Fit()
    {
        _fitted = Node.Width;
        Content.Node.Width = (_fitted - Badge - 24) * Widest - Margins;
        Bubble.Width = Content.Layout.Size.X + Margins;
        Bubble.Height = Math.Max(69, Content.PreferredHeight + 30);
        Node.Height = Head + Bubble.Height + 9;
    }

    static Node Snug(string name, Text text) => new(name, Box(Math.Min(text.PreferredWidth + 1, 420), 36)) { text };
}
