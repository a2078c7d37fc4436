namespace Korvane;

/// <summary>
/// A new player's way through the whole loop: from the logo into a battle, through its result, home again and into the chest that it
/// has brought.
/// </summary>
static class FirstWay
{
    /// <summary>The servers are kind to beginners, but promise nothing.</summary>
    const int Tries = 4;

    public static async Routine Go(Pilot pilot)
    {
        await StartWay.Go(pilot);
        await ChestWay.GoThroughPopUps(pilot);
        for (int i = 0; GameData.BattleChests.Count == 0; i++)
        {
            if (i == Tries) throw new InvalidOperationException($"{Tries} battles and no chest.");
            await Battle(pilot);
        }
        await pilot.Picture("home-again");
        await ChestWay.GoThroughPopUps(pilot);
        await ChestWay.OpenAll(pilot);
        await pilot.Picture("home-after");
    }

    static async Routine Battle(Pilot pilot)
    {
        await pilot.Tap(() => MainSceneMgr.Ins?.FightBtn);
        await Wait.Until(() => pilot.Find<ChooseBattleModeMgr>() != null);
        await Wait.RealSeconds(1);
        await pilot.Picture("modes");
        await pilot.Tap<ChooseBattleModeMgr>("Bg/Wall/Btn1");
        await Wait.Until(() => pilot.Find<BattleReadySceneMgr>() != null);
        await Wait.RealSeconds(1.5f);
        await pilot.Picture("ready");
        await pilot.Tap(() => pilot.Find<BattleReadySceneMgr>()?.FightBtn.Node);
        await Wait.Until(() => pilot.Find<WaitBattleBeginMgr>() != null || pilot.World.Scenes.Name == "loading");
        await pilot.Picture("waiting");
        await pilot.Reach("loading");
        await pilot.Picture("loading");
        await Wait.Until(() => BattleUI.Ins is { ControlUI.RightBottom.IsShown: true });
        await Fight(pilot);
        await Leave(pilot);
        await pilot.Reach("menu1");
        await Wait.Until(() => MenuMgr.Ins is { CanTouch: true });
    }

    /// <summary>Ahead at full sail, and every weapon as soon as it is ready.</summary>
    static async Routine Fight(Pilot pilot)
    {
        var keys = pilot.World.Input.Keys;
        keys.Press(Key.W);
        for (int i = 0; pilot.Find<ResultPage>() == null; i++)
        {
            if (i == 30) await pilot.Picture("battle");
            await pilot.Shoot();
            await Wait.RealSeconds(0.2f);
        }
        keys.Release(Key.W);
    }

    /// <summary>The pages of the result, one after the other.</summary>
    static async Routine Leave(Pilot pilot)
    {
        for (int page = 1; pilot.World.Scenes.Name is not ("to_menu" or "menu1"); page++)
        {
            await Wait.Until(() => pilot.Find<ResultPage>() is { IsUIAnimationing: false } || pilot.World.Scenes.Name is "to_menu" or "menu1");
            if (pilot.Find<ResultPage>() is not { } result) continue;
            await Wait.RealSeconds(3);       // the trophy flies first, and figures follow the page
            await pilot.Picture($"result{page}");
            await pilot.Tap(() => result.Node.Find("Ok"));
            await Wait.Until(() => !result.Exists() || !result.Node.IsShown || pilot.World.Scenes.Name is "to_menu" or "menu1");
        }
    }
}
