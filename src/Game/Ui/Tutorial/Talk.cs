using static Engine.Place;

namespace Korvane;

/// <summary>Somebody speaks to the player, across the foot of the screen. Once the words stand, a tap anywhere leads on.</summary>
public sealed class Talk : Component
{
    /// <summary>The captain who shows newcomers the ropes.</summary>
    public const int Bodo = 2;

    const float Rise = 46, Bob = 10;

    Job? _opening;
    int _speaker;

    public required Image Face { get; init; }
    public required LanguageLabel Words { get; init; }
    public required Node Card { get; init; }
    public required Node Onward { get; init; }

    /// <summary>The words stand, and he waits.</summary>
    public bool IsHeard { get; private set; }

    /// <summary>Whoever plays with keys need not reach for the mouse. The key that leads on must not fire the guns that come into sight then.</summary>
    public bool TakeAnswer() => IsHeard && (Input.Keys.Take(Key.Enter) || Input.Keys.Take(Key.Space));

    public static Talk Build()
    {
        var (face, words) = (new Image(), new LanguageLabel());
        var onward = Widgets.Picture("Arrow", Box(96, 96).On(Right).At(-36, 0), "Skin/RoundAction");
        onward.Add(Widgets.Icon("Icon", Inset(20, 23, 20, 17), "arrow-right"));
        var card = new Node("Card", Area(36, 852, 1848, 192, Bottom)) { new Group(), Widgets.Picture("Plate", Fill, "Skin/Card") };
        card.Add([
            new Node("Face", Box(620, 600).On(BottomLeft).At(24, 6)) { face },
            Widgets.Label("Text", Inset(690, 18, 168, 18), words, Lettering.Chapter.At(54), Align.Left), onward,
        ]);
        words.Node.Add(new LanguageRtl());
        var talk = new Talk { Face = face, Words = words, Card = card, Onward = onward };
        var node = new Node("Talk", Fill) { talk, card };
        node.Active = false;
        return talk;
    }

    /// <param name="words">A key such as "[[guide1_1]]".</param>
    /// <param name="waits">For the player; else something else ends it.</param>
    public void Say(string words, int speaker = Bodo, bool waits = true)
    {
        bool isNew = !Node.Active || speaker != _speaker;
        Node.Active = true;
        IsHeard = Onward.Active = false;
        Words.Value = words;
        Face.Sprite = $"CommonUI/teacher{_speaker = speaker}";
        _opening?.Stop();
        _opening = Run(Open(isNew, waits));
    }

    public void Hush() => Node.Active = IsHeard = false;

    async Routine Open(bool isNew, bool waits)
    {
        var group = Card.Get<Group>();
        var (face, text) = (Face.Node, Words.Node);
        text.StopTweens();
        text.Get<Text>().Alpha = 0;
        if (isNew)
        {
            (group.Alpha, Card.AnchoredY) = (0, 36 - Rise);
            face.Scale = 0.9f;
            await Wait.All(group.FadeTo(1, 0.2f), Card.SlideYTo(36, 0.25f), face.ScaleTo(1, 0.25f));
        }
        await text.Get<Text>().FadeTo(1, 0.2f);
        IsHeard = Onward.Active = waits;
        Onward.StopTweens();
        Onward.AnchoredY = 0;
        _ = Onward.SlideYTo(Bob, 0.5f).Looping(Loop.PingPong);
    }
}
