using static Engine.Place;

namespace Korvane;

/// <summary>A banner of news: it slides in at the top, stays a moment and makes room for the next.</summary>
public sealed class NoticeMgr : Component, ISingle<NoticeMgr>
{
    const float SlideTime = 0.15f, Hold = 2, Height = 96;

    public static NoticeMgr? Ins => ISingle<NoticeMgr>.Ins;

    public required LanguageLabel Label { get; init; }

    public void Init(string contentTag, params string[] pms)
    {
        Label.UpdateValue(contentTag);
        Label.UpdateParams(pms);
    }

    protected override void OnStarted() => Run(Pass());

    protected override void OnDestroyed() => MenuMgr.Ins?.ShowNewNotice();

    async Routine Pass()
    {
        Node.AnchoredY = Height;
        await Node.SlideYTo(-24, SlideTime);
        await Wait.Seconds(Hold);
        await Node.SlideYTo(Height, SlideTime);
        Node.Destroy();
    }

    [Template("Scenes/Notice")]
    static Node Build()
    {
        var notice = new NoticeMgr { Label = new LanguageLabel() };
        return new Node("Notice", Box(1080, 84).On(Top))
        {
            notice, new Image("Skin/Card"),
            new Node("Text", Inset(48, 6, 48, 6)) { new Text(Lettering.Body), notice.Label },
        };
    }
}
