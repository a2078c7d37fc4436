using static Engine.Place;

namespace Korvane;

/// <summary>A banner of news: it slides in at the top, stays a moment and makes room for the next.</summary>
public sealed class NoticeMgr : Component, ISingle<NoticeMgr>
{
    const float SlideTime = 0.15f, Hold = 2, Height = 96, Widest = 1140, IconRoom = 108, Edge = 48;

    /// <summary>Below the player's name and purses.</summary>
    const float Down = -138;

    public static NoticeMgr? Ins => ISingle<NoticeMgr>.Ins;

    public required LanguageLabel Label { get; init; }

    public void Init(string contentTag, params string[] pms)
    {
        Label.UpdateValue(contentTag);
        Label.UpdateParams(pms);
        Node.Width = Math.Min(Widest, Label.Get<Text>().PreferredWidth + IconRoom + Edge);
    }

    protected override void OnStarted() => Run(Pass());

    protected override void OnDestroyed() => MenuMgr.Ins?.ShowNewNotice();

    async Routine Pass()
    {
        Node.AnchoredY = Height;
        await Node.SlideYTo(Down, SlideTime);
        await Wait.Seconds(Hold);
        await Node.SlideYTo(Height, SlideTime);
        Node.Destroy();
    }

    [Template("Scenes/Notice")]
    static Node Build()
    {
        var notice = new NoticeMgr { Label = new LanguageLabel() };
        return new Node("Notice", Box(Widest, 84).On(Top))
        {
            notice, new Image("Skin/Card"), Widgets.Icon("Icon", Box(108, 108).On(Left).At(-18, 3), "events"),
            new Node("Text", Inset(IconRoom, 6, Edge, 6)) { new Text(Lettering.Body.At(32)), notice.Label },
        };
    }
}
