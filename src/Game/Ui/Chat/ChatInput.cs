using static Engine.Place;

namespace Korvane;

/// <summary>
/// Where one types what to say, and the button that sends it. Enter does the same. What goes out comes back like everybody's, and
/// into the field if the line is lost.
/// </summary>
public sealed class ChatInput : Component
{
    const int Longest = 120;

    /// <summary>What has not arrived, by whom it is for. It outlives its screen: a lost line may lead back to the login.</summary>
    static readonly Dictionary<string, (string Words, DateTimeOffset At)> _unheard = [];

    Job? _delivery;

    public TextField Field { get; } = new() { Limit = Longest };
    public Button SendBtn { get; }

    /// <summary>Sends what was typed, without spaces around it, and never nothing. It ends when the server has it.</summary>
    public required Func<string, Routine> Say { get; init; }

    /// <summary>What was said there. Whoever has lost his line hears what he has missed.</summary>
    public required Func<IEnumerable<ChatLine>> Log { get; init; }

    /// <summary>Off, nobody may speak there for the moment.</summary>
    public bool MaySpeak { get; set; } = true;

    /// <summary>To whom one speaks. What it is at first stands in the empty field, too.</summary>
    public required string To
    {
        get;
        set
        {
            field = value;
            Field.Content = _unheard.GetValueOrDefault(value).Words ?? "";
        }
    }

    public ChatInput()
    {
        SendBtn = Widgets.On(() =>
        {
            SoundMgr.Play("ButtonOn");
            Send();
        });
        Field.Submitted += _ => Send();
        Field.Changed += words =>
        {
            if (_unheard.TryGetValue(To, out var lost) && !words.StartsWith(lost.Words, StringComparison.Ordinal)) _unheard.Remove(To);
        };
    }

    /// <summary>One thing after the other: until the first has arrived, the button waits too.</summary>
    protected override void OnFrame()
    {
        bool isReady = MaySpeak && _delivery is not { IsRunning: true };
        if (SendBtn.Interactable != isReady) SendBtn.Enable(isReady);
    }

    /// <summary>Enter waits behind a spinner as every press does: the line may be coming back, with what was heard of the last words.</summary>
    void Send()
    {
        string words = Field.Content.Trim();
        if (words == "" || !SendBtn.Interactable || MenuMgr.Ins is { Loading.Node.Active: true }) return;
        Field.Content = "";
        _unheard.Remove(To);
        _delivery = MainClient.Ins!.Play(Deliver(words, To));
    }

    async Routine Deliver(string words, string to)
    {
        var at = GameData.Now;
        bool isHeard = false;
        try
        {
            await Say(words);
            isHeard = true;
        }
        finally
        {
            if (!isHeard) GiveBack(words, to, at);
        }
    }

    /// <summary>In front of what he has typed since.</summary>
    void GiveBack(string words, string to, DateTimeOffset at)
    {
        _unheard[to] = (words, at);
        if (To == to) Field.Content = $"{words} {Field.Content}".TrimEnd();
        MenuMgr.Ins?.ShowTips("[[no_harbour]]");
        TakeBack();
    }

    /// <summary>Only the answer was lost, or came too late: what everybody has read need not be said again.</summary>
    void TakeBack()
    {
        if (!_unheard.TryGetValue(To, out var lost)) return;
        var since = Log().Where(line => line.SenderId == GameData.MyPlayerInfo?.Id && line.SendAt >= lost.At);
        if (!since.Any(line => ChatText.Read(line.Msg, mayBeShort: true) is { } said && WorldTalk.Tame(said.Words) == WorldTalk.Tame(lost.Words))) return;
        _unheard.Remove(To);
        if (Field.Content.StartsWith(lost.Words, StringComparison.Ordinal)) Field.Content = Field.Content[lost.Words.Length..].TrimStart();
    }

    public Node Build(Place place, float button = 306, string look = "Action", float size = 50) => new("Input", place)
    {
        this, new Follows(TakeBack),
        Widgets.Field("Input", new(Left, Right, Middle, new(-(button + 30) / 2, 0), new(-button - 30, place.Size.Y * 0.68f)), Field, To),
        Widgets.TextButton("SendBtn", Column(button).On(Right), "[[sent_message]]", SendBtn, look, size: size),
    };
}
