using static Engine.Place;

namespace Korvane;

/// <summary>All that a player sees of a game that cannot start: the reason. It ends when he has read it.</summary>
public static class StartPrompt
{
    public static Node Make(string key, string value)
    {
        var prompt = Resources.Load<PromptDialogMgr>();
        prompt.Init($"[[{key}]]", 1);
        prompt.SetParams(value);
        prompt.DotCanClose();
        prompt.SetBtn1ClickedEvent(() => App.Ins!.Quit());
        return new("Start") { new Node("Canvas") { new Canvas(), new Node("Sea", Fill) { new Image { Color = Palette.OwnSail.Darker(0.35f) } }, prompt.Node } };
    }

    [Template("Stages/StartPrompt")]
    static Node Stage() => Make("port_taken", $"{ServerPorts.Usual.Update}");
}
