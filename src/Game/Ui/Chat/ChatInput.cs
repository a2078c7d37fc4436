using static Engine.Place;

namespace Korvane;

/// <summary>
/// Where one types what to say, and the button that sends it. Enter does the same. What goes out comes back like everybody's, and
/// into the field if no line comes back.
/// </summary>
public sealed class ChatInput : Component
{
    const int Longest = 120;

    /// <summary>What has not arrived, by whom it is for. It outlives its screen: the way back leads through the login then.</summary>
    static readonly Dictionary<string, string> _unheard = [];

    Job? _delivery;

    public TextField Field { get; } = new() { Limit = Longest };
    public Button SendBtn { get; }

    /// <summary>Sends what was typed, without spaces around it, and never nothing. It ends when the server has it.</summary>
    public required Func<string, Routine> Say { get; init; }

    /// <summary>Off, nobody may speak there for the moment.</summary>
    public bool MaySpeak { get; set; } = true;

    /// <summary>To whom one speaks. What it is at first stands in the empty field, too.</summary>
    public required string To
    {
        get;
        set
        {
            field = value;
            Field.Content = _unheard.GetValueOrDefault(value, "");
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
            if (_unheard.TryGetValue(To, out var lost) && !words.StartsWith(lost, StringComparison.Ordinal)) _unheard.Remove(To);
        };
    }

    /// <summary>One thing after the other: until the first has arrived, the button waits too.</summary>
    protected override void OnFrame()
    {
        bool isReady = MaySpeak && _delivery is not { IsRunning: true };
        if (SendBtn.Interactable != isReady) SendBtn.Enable(isReady);
    }

    /// <summary>Enter waits behind a spinner as every press does.</summary>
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
        bool isHeard = false;
        try
        {
            await Say(words);
            isHeard = true;
        }
        finally
        {
            if (!isHeard) GiveBack(words, to);
        }
    }

    /// <summary>In front of what he has typed since.</summary>
    void GiveBack(string words, string to)
    {
        _unheard[to] = words;
        if (To == to) Field.Content = $"{words} {Field.Content}".TrimEnd();
        MenuMgr.Ins?.ShowTips("[[no_harbour]]");
    }

    public Node Build(Place place, float button = 306, string look = "Action", float size = 50) => new("Input", place)
    {
        this,
        Widgets.Field("Input", new(Left, Right, Middle, new(-(button + 30) / 2, 0), new(-button - 30, place.Size.Y * 0.68f)), Field, To),
        Widgets.TextButton("SendBtn", Column(button).On(Right), "[[sent_message]]", SendBtn, look, size: size),
    };
}
