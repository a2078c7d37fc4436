namespace Korvane;

/// <summary>Settings in the middle of a fight, which goes on behind them.</summary>
public sealed partial class BattleSettingSceneMgr : SettingsDialog, ISingle<BattleSettingSceneMgr>
{
    public static BattleSettingSceneMgr? Ins => ISingle<BattleSettingSceneMgr>.Ins;

    public void Close() => CloseAnim("ButtonOff");

    protected override void OnCreated() => PlayAnimation = false;

    /// <summary>The battle may lower the quality meanwhile.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        ShowPower();
    }

    /// <summary>Where the picture has been too slow in this battle, the player is asked first.</summary>
    protected override void ChangeQuality(bool isFine)
    {
        if (!isFine || !PVPMgr.Ins.Exists() || PVPMgr.Ins is not { NeedTips: true, HasChanged: false } battle)
        {
            base.ChangeQuality(isFine);
            return;
        }
        var question = PromptDialogMgr.Ask(Node, "[[change_hd_tips]]", 2);
        question.DotCanClose();
        question.SetBtn1ClickedEvent(() =>
        {
            battle.HasChanged = true;
            base.ChangeQuality(isFine: true);
        });
    }
}
