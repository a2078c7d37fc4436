namespace Korvane;

static class GuideStages
{
    [Template("Stages/Guide")]
    static Node Points() => Open(type: 5, "Bottom/TavernBtn", steps: 1);

    [Template("Stages/GuideTalk")]
    static Node Talks() => Open(type: 5, "Bottom/TavernBtn", steps: 0);

    [Template("Stages/GuideChest")]
    static Node Chest() => Open(type: 14, "Bottom/Box1", steps: 0);

    static Node Open(int type, string target, int steps) => Stage.Menu(SamplePlayer.BeginAnew, menu =>
    {
        menu.CheckIndex = (int)TPopWindowsType.Training + 1;
        var guide = Resources.Load<Guide4MainMgr>();
        menu.MainCanvas.Add(guide.Node);
        var thing = MainSceneMgr.Ins!.Node.Get(target);
        guide.Begin(type, thing);
        if (steps > 0) guide.NextStep(thing, steps);
    });
}
