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
        await IShow<PveChooseBuffMgr>("PveChooseBuffPanel");
    }

    /// <summary>Shows a dialog until it closes; then it tells what was chosen.</summary>
    async Routine<T> IShow<T>(string template) where T : Component
    {
        var dialog = Open<T>(template);
        await Wait.Until(() => !dialog.Exists());
        ShowFight(true);
        return dialog;
    }

    internal void ShowOver(PveEnd end)
    {
        Open<PveOverMgr>("PveOverPanel").Init(end);
    }

    internal T Open<T>(string template) where T : Component
    {
        var dialog = Resources.Load("Scenes/" + template)!;
        UIPanel.Add(dialog);
        ShowFight(false);
        return dialog.Get<T>();
    }

    void ShowFight(bool isShown)
    {
        PTU.Node.Active = isShown;
        BattleUI.Ins?.SetControlsSeen(isShown);
    }

    async Routine ITellTimeOut()
    {
        var node = Resources.Load("Scenes/PromptDialog")!;
        UIPanel.Add(node);
        var prompt = node.Get<PromptDialogMgr>();
        prompt.Init("[[pve_time_out]]", 1);
        prompt.DotCanClose();
        await Wait.Until(() => !prompt.Exists());
    }
}
