namespace Korvane;

/// <summary>
/// Battle after battle without end. It looks at what is on the screen and presses what leads on, as a player does who only wants to
/// sail, so it finds its way whatever has gone wrong before.
/// </summary>
static class EndlessWay
{
    public static async Routine Go(Pilot pilot)
    {
        while (true) await Step(pilot);
    }

    public static async Routine Step(Pilot pilot)
    {
        if (Next(pilot) is { } node) await pilot.Press(node);
        else if (PVPMgr.Ins.Exists()) await pilot.Shoot();
        await Wait.RealSeconds(0.4f);
    }

    /// <summary>What leads on. Nothing while he has to wait.</summary>
    public static Node? Next(Pilot pilot)
    {
        if (pilot.Find<PromptDialogMgr>() is { } prompt) return prompt.Animationing ? null : prompt.Btn1.Node;
        if (pilot.Find<ProtocolMgr>() is { } terms) return terms.Node.Find("Bg/Accept");
        if (pilot.Find<LoginMgr>() is { } login) return login.NetWorkTipsPanel.IsShown ? login.NetWorkTipsPanel.Find("Retry") : null;
        if (pilot.Find<ResultPage>() is { } result) return result.IsUIAnimationing ? null : result.Node.Find("Ok");
        if (MenuMgr.Ins is not { CanTouch: true, Loading.Node.Active: false } menu || pilot.Find<WaitBattleBeginMgr>() != null) return null;
        if (pilot.Find<WeekRankRewardMgr>() is { } reward) return reward.Node.Find("Take");
        if (pilot.Find<OpenBoxSceneMgr>() is { } cards) return cards.Node.Find("Remaining");
        if (pilot.Find<Celebration>() is { } celebration) return celebration.Onward;
        if (menu.TopDialog is { } front) return Answer(pilot, front.Find<BaseDialog>());
        if (pilot.Find<BattleReadySceneMgr>() is { } ready) return ready.FightBtn.Node;
        if (menu.OtherLayer.Children is [.., var screen] && screen.Find("Head/Back") is { } back) return back;
        return pilot.Find<MainSceneMgr>() is { } home ? AtHome(home) : null;
    }

    /// <summary>To the dialog in front of the others. Those behind it cannot be pressed.</summary>
    static Node? Answer(Pilot pilot, BaseDialog? dialog)
    {
        switch (dialog)
        {
            // Once it is gone, the back key would ask him whether to leave the game.
            case { Animationing: true }: return null;
            case OpenBoxDialogMgr { Btn1.Active: true } chest: return chest.Btn1;
            case ExtraBoxDialogMgr extra: return extra.Node.All<Button>().First(button => button.Node.Name == "Btn1").Node;
            case ChooseBattleModeMgr modes: return modes.Node.Find("Bg/Wall/Btn1");
            case NewNameMgr naming: return naming.Node.Find("Bg/Save");
            case { CanClose: false }: dialog.PressMain(); break;
            default: pilot.World.Input.PressBack(); break;
        }
        return null;
    }

    /// <summary>First the chests: without a free place for one there is no battle.</summary>
    static Node AtHome(MainSceneMgr home) =>
        home.BoxList.FirstOrDefault(slot => slot.Glow.Active)?.Node
        ?? (MainSceneMgr.CheckNewChest2() is > 0 and var locked ? home.BoxList[locked - 1].Node : home.FightBtn);
}
