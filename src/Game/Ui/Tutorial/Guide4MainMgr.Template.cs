using static Engine.Place;

namespace Korvane;

public sealed partial class Guide4MainMgr
{
    [Template("Scenes/GuidePanel")]
    static Node Build()
    {
        Guide4MainMgr guide = null!;
        var light = Spotlight.Build();
        light.Tapped += () => guide.Tap();
        guide = new Guide4MainMgr { Light = light, Talk = Talk.Build(), Hint = Hint.Build(), Tips = new Sentence(Lettering.Chapter.At(44)) };
        return new Node("GuidePanel", Fill)
        {
            guide, new Group(), light.Node, guide.Hint.Node, guide.Talk.Node,
            Sentence.Build("Tips", Area(480, 48, 960, 96, Top), guide.Tips, "Skin/Card"),
        };
    }
}
