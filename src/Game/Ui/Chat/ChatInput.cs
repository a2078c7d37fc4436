using static Engine.Place;

namespace Korvane;

/// <summary>
/// Where one types what to say, and the button that sends it. Enter does the same. What goes out comes back like everybody's, and
/// stands in the field until it has arrived.
/// </summary>
public sealed class ChatInput : Component
{
    const int Longest = 120;

    /// <summary>What has not arrived, by whom it is for. It outlives its screen: a lost line may lead back to the login.</summary>
    static readonly Dictionary<string, string> _unheard = [];

    Job? _delivery;

    public required TextField Field { get; init; }
    public required Button SendBtn { get; init; }

    /// <summary>Sends what was typed, without spaces around it, and never nothing. It ends when the server has it.</summary>
    public required Func<string, Routine> Say { get; init; }

    /// <summary>To whom one speaks.</summary>
    public required string To
    {
        get;
        set
        {
            field = value;
            Field.Content = _unheard.GetValueOrDefault(value, "");
        }
    }

    protected override void OnCreated() => Field.Changed += _ => _unheard.Remove(To);

    void Send()
    {
        string words = Field.Content.Trim();
        if (words != "" && SendBtn.Interactable && _delivery is not { IsRunning: true }) _delivery = MainClient.Ins!.Play(Deliver(words, To));
    }

    async Routine Deliver(string words, string to)
    {
        _unheard[to] = words;
        bool isHeard = false;
        try
        {
            await Say(words);
            isHeard = true;
        }
        finally
        {
            if (!isHeard) MenuMgr.Ins?.ShowTips("[[no_harbour]]");
        }
        _unheard.Remove(to);
        if (To == to && Field.Content.Trim() == words) Field.Content = "";
    }

    /// <param name="hint">Says to whom one speaks.</param>
    /// <param name="look">The button's.</param>
    public static Node Make(string name, Place place, string hint, Func<string, Routine> say, out ChatInput input, string look = "Action", float button = 306, float size = 50)
    {
        ChatInput made = null!;
        input = made = new ChatInput
        {
            Field = new TextField { Limit = Longest }, To = hint, Say = say,
            SendBtn = Widgets.On(() =>
            {
                SoundMgr.Play("ButtonOn");
                made.Send();
            }),
        };
        made.Field.Submitted += _ => made.Send();
        return new Node(name, place)
        {
            made,
            Widgets.Field("Input", new(Left, Right, Middle, new(-(button + 30) / 2, 0), new(-button - 30, place.Size.Y * 0.68f)), made.Field, hint),
            Widgets.TextButton("SendBtn", Column(button).On(Right), "[[sent_message]]", made.SendBtn, look, size: size),
        };
    }
}
