using static Engine.Place;

namespace Korvane;

static class BootScene
{
    [Template("boot")]
    static Node Build() => Build("login");

    /// <summary>Begins anew again and again.</summary>
    [Template("Stages/Boot")]
    static Node Stage() => Build("Stages/Boot");

    static Node Build(string next)
    {
        var boot = new BootUpMgr
        {
            ToScene = next,
            Behind = LoginScene.Sea,
            ShowLogoDur = 1,
            InitTrans = new Node("InitTrans", Fill)
            {
                new Node("Sea", Fill) { new Image { Color = Palette.OwnSail.Darker(0.35f) } },
                new Node("Depth", Fill) { new Image("Skin/FadeBottom") },
                new Node("Logo1", Box(960, 300).At(0, 30)) { new Image("Skin/Logo") },
            },
        };
        boot.InitTrans.Active = false;
        return new Node("boot")
        {
            new Node("Canvas") { new Canvas(), boot, boot.InitTrans },
        };
    }
}
