using static Engine.Place;

namespace Korvane;

/// <summary>Where one types what to say, and the button that sends it. Enter does the same. What goes out comes back like everybody's.</summary>
public sealed class ChatInput : Component
{
    const int Longest = 120;

    public required TextField Field { get; init; }
    public required Button SendBtn { get; init; }

    /// <summary>Gets what was typed, without spaces around it, and never nothing.</summary>
    public required Action<string> Say { get; init; }

    void Send()
    {
        string words = Field.Content.Trim();
        if (words == "" || !SendBtn.Interactable) return;
        Field.Content = "";
        Say(words);
    }

    /// <param name="hint">Says to whom one speaks.</param>
    /// <param name="look">The button's.</param>
    public static Node Make(string name, Place place, string hint, Action<string> say, out ChatInput input, string look = "Action", float button = 306, float size = 50)
    {
        ChatInput made = null!;
        input = made = new ChatInput
        {
            Field = new TextField { Limit = Longest }, Say = say,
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
