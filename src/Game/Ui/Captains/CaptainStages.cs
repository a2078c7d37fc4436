namespace Korvane;

static class CaptainStages
{
    [Template("Stages/Captains")]
    static Node Captains() => Tavern();

    /// <summary>Somebody who has just become available shows what he can do.</summary>
    [Template("Stages/CaptainToHire")]
    static Node ToHire() => Tavern(10, () => (GameData.AllCaptains[10].IsLoked, GameData.AllCaptains[10].Pices) = (false, 3));

    [Template("Stages/CaptainLocked")]
    static Node Locked() => Tavern(15);

    [Template("Stages/CaptainComplete")]
    static Node Complete() => Tavern(1, () => GameData.AllCaptains[1].Lv = GameData.AllCaptains[1].Row().Sp1.Count - 1);

    [Template("Stages/CaptainLevelUp")]
    static Node LevelUp() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        var panel = Resources.Load("Scenes/CaptainLvUpPanel")!;
        panel.Get<CaptainLvUpMgr>().Init(1, 9);
        menu.MainCanvas.Add(panel);
    });

    [Template("Stages/CaptainChooser")]
    static Node Chooser()
    {
        SamplePlayer.SetOut();
        return App.Ins!.World.Templates.Make("captains")!;
    }

    static Node Tavern(int chosen = 0, Action? set = null) => Stage.Menu(() =>
    {
        GarageStages.SetOut();
        set?.Invoke();
    }, menu => menu.Open<CaptainsSceneMgr>(tavern => tavern.Choose(chosen)));
}
