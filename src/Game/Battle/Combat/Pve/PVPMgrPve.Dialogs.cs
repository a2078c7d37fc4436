namespace Korvane;

/// <summary>What the player is asked and told between the stages.</summary>
public sealed partial class PVPMgrPve
{
    async Routine IChoose(IEnumerable<int> offers)
    {
        int[] ids = [.. offers];
        if (ids.Length == 0) return;
        Info.WaitChooseBuffs.Clear();
        Info.WaitChooseBuffs.AddRange(ids);
        await IShow<PveChooseBuffMgr>();
    }

    /// <summary>Shows a dialog until it closes; then it tells what was chosen.</summary>
    async Routine<T> IShow<T>() where T : Component
    {
        var dialog = Open<T>();
        await Wait.Until(() => !dialog.Exists());
        ShowFight(true);
        return dialog;
    }

    internal void ShowOver(PveEnd end)
    {
        Open<PveOverMgr>().Init(end);
    }

    internal T Open<T>() where T : Component
    {
        var dialog = Resources.Load<T>();
        UIPanel.Add(dialog.Node);
        ShowFight(false);
        return dialog;
    }

    /// <summary>While the player is asked something, his ship lies still.</summary>
    void ShowFight(bool isShown)
    {
        MyShipControl.ToPause = !isShown;
        PTU.Node.Active = isShown;
        BattleUI.Ins?.SetControlsSeen(isShown);
    }

    async Routine ITellTimeOut()
    {
        ShowFight(false);
        var prompt = PromptDialogMgr.Ask(UIPanel, "[[pve_time_out]]", 1);
        prompt.DotCanClose();
        await Wait.Until(() => !prompt.Exists());
    }
}
