namespace Korvane;

/// <summary>Where the menu's guides point while they teach what can be done with a chest.</summary>
public sealed partial class OpenBoxDialogMgr
{
    const int TouchChestToHaste = 702, TouchHaste = 703, TouchChestToUnlock = 1402, TouchUnlock = 1403;

    /// <summary>Once in his life the player need not wait, and pays nothing for it: there is no other button then.</summary>
    static bool IsGuidedToHaste => Guide4MainMgr.Ins?.GetStep() is TouchChestToHaste or TouchHaste;

    protected override void OnCreated() => AnimationEndCallBack = () =>
    {
        Guide4MainMgr.StepOn(TouchChestToHaste, Btn2);
        Guide4MainMgr.StepOn(TouchChestToUnlock, Btn1);
    };
}
