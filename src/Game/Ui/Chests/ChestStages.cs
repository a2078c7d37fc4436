namespace Korvane;

static class ChestStages
{
    [Template("Stages/Chest")]
    static Node Dialog() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.BattleChests.Clear();
        SamplePlayer.Put(3, 3, ChestStates.Unlocking, 8048, isMvp: true).AdOpenTimes = 2;
    }, menu => menu.ShowOpenBox(1));

    [Template("Stages/ChestQueue")]
    static Node Queue() => Stage.Menu(SamplePlayer.SetOut, menu => menu.ShowOpenBox(3));

    [Template("Stages/ChestsFull")]
    static Node Full() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        SamplePlayer.Put(5, 4, ChestStates.Locked, 86_400);
    }, menu => menu.Show<BoxFullDialogMgr>());

    [Template("Stages/ExtraChest")]
    static Node Extra() => Stage.Menu(() =>
    {
        SamplePlayer.SetOut();
        GameData.ExtraChest = SamplePlayer.Put(5, 4, ChestStates.Locked, 14_400);
        GameData.ExtraChest.Arena = 9;
    }, menu => menu.Show<ExtraBoxDialogMgr>().Contents.ShowTips(true));

    /// <summary>Press to see one card after the other.</summary>
    [Template("Stages/ChestOpening")]
    static Node Opening() => Stage.Menu(SamplePlayer.SetOut, menu => Open(menu));

    [Template("Stages/ChestCards")]
    static Node Cards() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        Open(menu);
        menu.Play(PressOn(menu));
    });

    static void Open(MenuMgr menu)
    {
        GameData.AllCaptains[12].Pices = 10;
        var cards = CardResourceMgr.Ins!;
        cards.ClearCards();
        cards.Cards.AddRange(
        [
            new() { Type = MyCard.CaptainPice, Id = 12, Num = 10 }, new() { Type = MyCard.Gem, Num = 12 }, new() { Type = MyCard.Gold, Num = 450 },
            new() { Type = 1, Id = 5, Num = 20 }, new() { Type = 3, Id = 2, Num = 8 }, new() { Type = MyCard.CaptainPice, Id = 3, Num = 4 },
        ]);
        cards.LoadBoxObjs(type: 0, quality: 3);
        cards.LoadCardObjs();
        menu.ShowOpenBoxPanel();
    }

    static async Routine PressOn(MenuMgr menu)
    {
        var scene = menu.OpenBoxCanvas.All<OpenBoxSceneMgr>().First();
        while (scene.Num <= CardResourceMgr.Ins!.Cards.Count)
        {
            await Wait.Seconds(0.3f);
            scene.GoOn();
        }
    }
}
