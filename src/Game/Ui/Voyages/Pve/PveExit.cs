namespace Korvane;

/// <summary>Asks before the player leaves a run: a chapter can be gone on with, the last one never.</summary>
static class PveExit
{
    /// <param name="over">What asks. It is asked once at a time.</param>
    public static void Ask(Node over)
    {
        if (over.All<PromptDialogMgr>().Any()) return;
        var prompt = PromptDialogMgr.Ask(over, GameData.PveInfo!.PveIndex < Campaign.EndlessChapter ? "[[pve_exit_tips1]]" : "[[pve_exit_tips2]]", 2);
        prompt.SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            ((PVPMgrPve)PVPMgr.Ins).Leave();
        });
    }
}
