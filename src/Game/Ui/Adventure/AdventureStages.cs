namespace Korvane;

static class AdventureStages
{
    [Template("Stages/Adventure")]
    static Node Adventure() => Open(quest: 15, progress: 3);

    [Template("Stages/AdventureReward")]
    static Node Reward() => Open(quest: 34, progress: 10_000);

    [Template("Stages/AdventureMap")]
    static Node Map() => Open(quest: 15, progress: 3, map => map.Node.Add(new Node("Then") { new Leaving() }));

    static Node Open(int quest, int progress, Action<AdventureMapMgr>? then = null) => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.CurAdventure = new() { Id = quest, Progress = progress };
    }, menu => menu.Open<AdventureMapMgr>(then));

    /// <summary>Sends the quests away as soon as they are there.</summary>
    sealed class Leaving : Component
    {
        protected override void OnStarted() => Run(Leave());

        static async Routine Leave()
        {
            await Wait.Until(() => AdventureMapMgr.Ins is { IsAnimationing: false, UIMgr.IsShow: true });
            AdventureMapMgr.Ins!.UIMgr.ArrowBtnOnclick();
        }
    }
}
