using static Engine.Place;

namespace Korvane;

/// <summary>The one short word that rises and fades.</summary>
public sealed class TextTipsMgr : MakesWay, ISingle<TextTipsMgr>
{
    const float UsualTime = 1.2f, RiseTime = 0.8f, Height = 100, Widest = 900, Edge = 48;

    Job? _showing;
    double _since;
    float _waitTime;

    public static TextTipsMgr? Ins => ISingle<TextTipsMgr>.Ins;

    public required LanguageLabel Label { get; init; }

    /// <summary>Seconds that the word which shows now stays before it rises.</summary>
    public float WaitTime { set => _waitTime = value; }

    /// <summary>A newer word takes the place of the one that shows.</summary>
    /// <param name="tips">A key or plain text.</param>
    public static void Create(Node parent, string tips, params string[] pms)
    {
        if (!Ins.Exists()) parent.Add(Resources.Load<TextTipsMgr>().Node);
        Ins!.Show(tips, pms);
    }

    public void Show(string text, params string[] pms)
    {
        Label.UpdateValue(text);
        Label.UpdateParams(pms);
        Node.Width = Math.Min(Widest, Label.Get<Text>().PreferredWidth + 2 * Edge);
        _showing?.Stop();
        Node.StopTweens();
        (_since, _waitTime) = (Time.Now, UsualTime);
        _showing = Run(RiseAway());
    }

    protected override void MakeWay() => Node.Destroy();
    protected override void Return() { }

    async Routine RiseAway()
    {
        Node.AnchoredY = 0;
        Get<Group>().Alpha = 1;
        await Wait.Until(() => Time.Now - _since >= _waitTime);
        await Wait.All(Node.SlideYTo(Height, RiseTime).Eased(Ease.Linear), Get<Group>().FadeTo(0, RiseTime).Eased(Ease.Linear));
        Node.Destroy();
    }

    [Template("Scenes/TextTips")]
    static Node Build()
    {
        var tips = new TextTipsMgr { Label = new LanguageLabel() };
        return new Node("TextTips", Box(Widest, 84))
        {
            tips, new Group { TakesTouches = false }, new Image("Skin/Notice"),
            new Node("Text", Inset(Edge, 6, Edge, 6)) { new Text(Lettering.Body.In(Palette.Parchment)), tips.Label },
        };
    }
}
