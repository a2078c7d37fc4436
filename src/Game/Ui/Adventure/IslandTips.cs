using static Engine.Place;

namespace Korvane;

/// <summary>Somebody from the island gives advice, and then tells a story of his home.</summary>
public sealed class IslandTips : Component
{
    const int Tips = 18, Stories = 3;
    const float UntilStory = 8;

    /// <summary>Who lives on which island.</summary>
    static readonly int[] _speakers = [12, 9, 6, 1, 11, 16, 5, 15, 13, 14];

    Job? _talk;
    float _home;

    public required Image Speaker { get; init; }
    public required Node Bubble { get; init; }
    public required LanguageLabel TipsText { get; init; }

    public static IslandTips Build()
    {
        var text = new LanguageLabel();
        var tips = new IslandTips
        {
            Speaker = new Image(), TipsText = text,
            Bubble = new Node("Bubble", new Place(BottomLeft, BottomLeft, BottomLeft, new(276, 96), new(864, 84)))
            {
                new Image("Skin/SpeechLeft"), Widgets.Label("Text", Inset(30, 8, 30, 8), text, Lettering.Body.At(27)),
            },
        };
        _ = new Node("Tips", new Place(BottomLeft, BottomLeft, BottomLeft, default, new(1200, 270)))
        {
            tips, new Node("Speaker", Box(264, 264).On(BottomLeft).At(12, 0)) { tips.Speaker }, tips.Bubble,
        };
        return tips;
    }

    public void Show(int island)
    {
        _talk?.Stop();
        _talk = Play(Talk(island));
    }

    public void Hide()
    {
        _talk?.Stop();
        _talk = Play(Go());
    }

    protected override void OnCreated() => _home = Node.AnchoredX;

    async Routine Talk(int island)
    {
        Speaker.Sprite = ShipResources.GetCaptainCardSprById(_speakers[(island - 1) % _speakers.Length]);
        TipsText.UpdateValue($"[[adventure_tips{GameRandom.Range(1, Tips + 1)}]]");
        Bubble.Scale = 0;
        Node.AnchoredX = _home - Node.Width;
        await Node.SlideXTo(_home, 0.3f);
        await Bubble.ScaleTo(1.05f, 0.15f);
        await Bubble.ScaleTo(0.95f, 0.1f);
        await Bubble.ScaleTo(1, 0.08f);
        await Wait.Seconds(UntilStory);
        TipsText.UpdateValue($"[[adventure_tips{island}_{GameRandom.Range(1, Stories + 1)}]]");
    }

    async Routine Go()
    {
        await Bubble.ScaleTo(0, 0.15f);
        await Node.SlideXTo(_home - Node.Width, 0.15f);
    }
}
