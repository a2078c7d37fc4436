namespace Korvane;

/// <summary>Opens every chest that is ready at home, looks at each of its cards, and begins to unlock another chest.</summary>
static class ChestWay
{
    public static async Routine Go(Pilot pilot)
    {
        await StartWay.Go(pilot);
        await GoThroughPopUps(pilot);
        await OpenAll(pilot);
        if (MainSceneMgr.CheckNewChest2() is > 0 and var locked) await Unlock(pilot, locked);
        await pilot.Picture("home-after");
    }

    public static async Routine OpenAll(Pilot pilot)
    {
        while (MainSceneMgr.Ins!.BoxList.FirstOrDefault(slot => slot.Glow.Active) is { } ready) await Open(pilot, ready.Idx);
    }

    public static async Routine GoThroughPopUps(Pilot pilot)
    {
        var menu = MenuMgr.Ins!;
        while (true)
        {
            await Wait.Until(() => menu.IsChainOver || pilot.Find<Celebration>() != null || menu.DialogPanel.Children.Length > 0);
            if (pilot.Find<Celebration>() is { } celebration)
            {
                await Wait.RealSeconds(4);
                await pilot.Picture(celebration.GetType().Name);
                await pilot.Tap<Celebration>("Onward");
            }
            else if (pilot.Find<NewNameMgr>() is { } naming)
            {
                naming.RenameField.Content = "Pilot";
                await pilot.Picture("naming");
                await pilot.Tap<NewNameMgr>("Bg/Save");
                await Wait.Until(() => !naming.Exists());
                return;     // nothing else pops up on this day
            }
            else if (menu.IsChainOver) return;
            else pilot.World.Input.PressBack();
            await Wait.RealSeconds(1);
        }
    }

    static async Routine Unlock(Pilot pilot, int slot)
    {
        await pilot.Tap<MainSceneMgr>($"Bottom/Box{slot}");
        await Wait.RealSeconds(1);
        await pilot.Picture($"locked{slot}");
        await pilot.Tap<OpenBoxDialogMgr>("Bg/Paper/Btn1");
        await Wait.Until(() => pilot.Find<OpenBoxDialogMgr>() == null);
    }

    static async Routine Open(Pilot pilot, int slot)
    {
        await pilot.Tap<MainSceneMgr>($"Bottom/Box{slot}");
        await Wait.Until(() => pilot.Find<OpenBoxSceneMgr>() != null);
        for (int card = 1; pilot.Find<OpenBoxSceneMgr>() != null; card++)
        {
            await Wait.RealSeconds(0.6f);
            await pilot.Picture($"chest{slot}-{card}");
            await pilot.Tap<OpenBoxSceneMgr>("Remaining");
        }
    }
}
