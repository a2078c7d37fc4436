using static Engine.Place;

namespace Korvane;

/// <summary>A few words beside one thing on the screen, and a hand that points at it. It follows that thing, wherever it goes.</summary>
public sealed class Hint : Component
{
    const float Height = 132, Tail = 62, Seam = 10, Edge = 30;

    /// <summary>He looks out of his bubble: so far to the left of it, and above.</summary>
    const float Aside = 66, Over = 96, FaceWidth = 204;

    const float Widest = 760, HandSize = 190;

    /// <summary>Where it touches a round thing, in that thing's sizes from the middle.</summary>
    const float RoundCorner = 0.24f;

    Node? _at, _legend, _cap;
    string _key = "";

    public required Node Bubble { get; init; }
    public required LanguageLabel Words { get; init; }
    public required Image Face { get; init; }
    public required Node Pointer { get; init; }
    public required Node Hand { get; init; }

    /// <summary>Around a round thing. Others lie in a light of their own.</summary>
    public required Node Halo { get; init; }

    /// <summary>The hand points at the left half of it, or the right one: -1 or 1. 0 leaves it to the hand.</summary>
    public int Side { get; set; }

    /// <summary>The tip of the finger.</summary>
    public Vector3 Tip => Hand.Parent!.Position;

    /// <summary>It points at round controls.</summary>
    public bool IsRound { get; set; }

    /// <summary>What it is about.</summary>
    public Node? Target => _at.Exists() ? _at : null;

    public static Hint Build()
    {
        var (face, words) = (new Image(), new LanguageLabel());
        var tail = Widgets.Picture("Tail", Box(40, Tail + Seam).Around(Top), "Skin/HintTail");
        var bubble = new Node("Bubble", Box(Widest, Height))
        {
            new Image("Skin/Hint"), tail,
            new Node("Face", Box(FaceWidth + 30, Height + Over).On(BottomLeft).At(-Aside, 0)) { face },
            Widgets.Label("Text", Inset(FaceWidth - Aside + 24, 10, 40, 10), words, Lettering.Chapter.At(44)),
        };
        // The finger's tip is what it turns about.
        var hand = new Node("Hand", Box(HandSize, HandSize).Around(new(0.36f, 0.96f))) { new Image("Icon/hand") };
        var hint = new Hint { Bubble = bubble, Words = words, Face = face, Pointer = tail, Hand = hand, Halo = Widgets.Picture("Halo", Box(0, 0), "Skin/LitRound") };
        var node = new Node("Hint", Fill) { new Group { TakesTouches = false }, hint, hint.Halo, bubble, new Node("Tip", Box(0, 0)) { hand } };
        node.Active = false;
        return hint;
    }

    /// <param name="words">A key such as "[[guide1_3]]". Empty when the hand says enough.</param>
    /// <param name="legend">Around it or above it, what one wants to read before one presses: the words stay off it.</param>
    public void Point(Node target, string words, int speaker = Talk.Bodo, Node? legend = null)
    {
        _legend = legend;
        Face.Sprite = $"CommonUI/teacher{speaker}";
        if (Node.Active && _at == target && Words.Value == words) return;
        _at = target;
        Node.Active = true;
        Bubble.Active = words != "";
        Words.Value = words;
        Bubble.Width = Math.Clamp(Words.Get<Text>().PreferredWidth + FaceWidth - Aside + 24 + 48, 360, Widest);
        Follow();
        Bubble.StopTweens();
        Bubble.Scale = 0.8f;
        _ = Bubble.ScaleTo(1, 0.15f);
        Hand.StopTweens();
        Hand.AnchoredY = 0;
        _ = Hand.SlideYTo(-22, 0.45f).Looping(Loop.PingPong);
    }

    /// <summary>For who plays with keys: the one that does the same.</summary>
    /// <param name="key">Its sign, or an arrow: &lt; &gt; ^ v. Empty for none.</param>
    public void ShowKey(string key)
    {
        if (key == _key) return;
        _key = key;
        _cap?.Destroy();
        _cap = key switch
        {
            "" => null,
            ">" => KeyCap.Arrow(0, TopRight, default),
            "^" => KeyCap.Arrow(90, TopRight, default),
            "<" => KeyCap.Arrow(180, TopRight, default),
            "v" => KeyCap.Arrow(-90, TopRight, default),
            _ => KeyCap.Build(key, TopRight),
        };
        if (_cap == null) return;
        (_cap.Scale, _cap.Anchored) = (1.6f, new(-44, 0));
        Bubble.Add(_cap);
    }

    public void Hide()
    {
        Node.Active = false;
        _at = null;
    }

    protected override void OnLateFrame() => Follow();

    void Follow()
    {
        if (Target is not { } target) return;
        var (low, high) = ScreenArea.Of(target, Node);
        var (bottom, top) = _legend.Exists() ? ScreenArea.Of(_legend, Node) : (low, high);
        var (middle, half) = ((low + high) / 2, Node.Size / 2);
        float end = half.X - Edge;
        if (bottom.Y > high.Y) (end, bottom, top) = (bottom.X, low, high);      // above it: the words end before it begins
        bool isAbove = top.Y + Tail + Height + Over < half.Y || bottom.Y - Tail - Height < -half.Y;
        float reach = Bubble.Width / 2, y = isAbove ? top.Y + Tail + Height / 2 : bottom.Y - Tail - Height / 2;
        Bubble.Anchored = new(
            Math.Max(Math.Min(middle.X, end - reach), -half.X + reach + Aside + Edge), Math.Clamp(y, -half.Y + Height / 2 + Edge, half.Y - Height / 2 - Over));
        float root = reach - 70;
        Pointer.Place = Box(40, Tail + Seam).On(isAbove ? Bottom : Top).Around(Top).At(Math.Clamp(middle.X - Bubble.AnchoredX, -root, root), isAbove ? Seam : -Seam);
        Pointer.Roll = isAbove ? 0 : 180;

        var size = high - low;
        Halo.Active = IsRound && MathF.Abs(size.X - size.Y) < 2;
        if (Halo.Active) Halo.Place = Box(size.X + 14, size.Y + 14).At(middle.X, middle.Y);

        // From the side with more room, and never from where the words stand. Beside the ship's controls stands how she is.
        bool isFromRight = middle.X < half.X / 3 && !(IsRound && low.X + half.X > HandSize * 1.5f);
        var tip = Hand.Parent!;
        // At the very edge it covers neither words nor price.
        float room = half.X - HandSize * 0.8f;
        float x = Side != 0 ? middle.X + Side * (high.X - low.X) * 0.3f : isFromRight ? Math.Min(high.X - 14, room) : Math.Max(low.X + (IsRound ? 14 : -10), -room);
        tip.Anchored = new(x, middle.Y + (isAbove ? -16 : 16));
        // At the left half from below: from the right it would hide what is to be turned.
        tip.Roll = Side < 0 ? 0 : isFromRight ? 68 : middle.X < 0 ? -88 : -52;
        if (!IsRound || isFromRight || middle.X < 0) return;
        // The ship's buttons stand side by side: it comes from below, between them.
        tip.Anchored = middle - size * RoundCorner;
        tip.Roll = -38;
    }
}
