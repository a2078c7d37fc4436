using Msg;

namespace Korvane;

/// <summary>How chests are opened.</summary>
public sealed partial class MenuMgr
{
    /// <summary>Steps of the guides that teach to open a chest: for gems, and when it is ready.</summary>
    const int OpenChest = 703, TouchChest3 = 1602;

    Job? _touchable;

    /// <summary>The subscription's reward is to be shown when the chest view closes.</summary>
    public bool NeedShowVip { get; set; }

    /// <summary>A chest's slot, from 1; so it is everywhere here.</summary>
    public void ShowOpenBox(int index)
    {
        if (!CanTouch) return;
        bool isAnotherOpening = GameData.BattleChests[index].State != ChestStates.Unlocking && GameData.IsAnyChestUnlocking;
        PCam.Active = true;
        Play(IShowDialog(isAnotherOpening ? "OpenBoxLineUpPanel" : "OpenBoxPanel", dialog => dialog.Get<OpenBoxDialogMgr>().Init(index)));
    }

    /// <param name="openType">1 at once, for gems; 2 because it is unlocked.</param>
    public void OpenBox(int index, int openType)
    {
        if (!CanTouch) return;
        if (Guide4MainMgr.At(TouchChest3) is { } guide)
        {
            guide.SendOverToServer();
            if (Msm != null) Msm.NeedCheckGuide14 = true;
        }
        Play(Busy(IOpenBox(index, openType)));
    }

    /// <summary>Shows the chest view over everything. Its rewards lie ready in <see cref="CardResourceMgr.Cards"/>.</summary>
    public void ShowOpenBoxPanel()
    {
        ShowPurses(isChange: true);
        _touchable?.Stop();
        SetMenuVisible(false);
        SetView(OpenBoxCamPanel);
        OpenBoxCanvas.Active = true;
        SoundMgr.PauseMusic();
    }

    /// <summary>Back to the screen where the chest came from, which goes on from there.</summary>
    public void HideOpenBoxPanel()
    {
        SoundMgr.ResumeMusic();
        _touchable?.Stop();
        _touchable = Play(ToBeCanTouch());
        RandomPlayCaptainAnim(withSound: false);
        OpenBoxCanvas.Active = false;
        CameraReset();
        SetMenuVisible(true);
        GameData.HasChanged();
        if (GameData.OtherLogin) return;        // what follows would cover the word of that, and could not end
        foreach (var screen in MainCanvas.All<IGoesOn>()) screen.GoOn();
        if (NeedShowVip) Show<VipDialogMgr>().Init(2);
    }

    async Routine IOpenBox(int index, int openType)
    {
        CardResourceMgr.Ins!.ClearCards();
        var chest = GameData.BattleChests[index];
        if (await MainClient.Ins!.PickChest(index, openType) != PickChestA.Types.Rlt.Success) return;
        (OpenDialog("OpenBoxPanel") ?? OpenDialog("OpenBoxLineUpPanel"))?.Get<BaseDialog>().CloseAnim();
        Guide4MainMgr.StepOn(OpenChest, null);
        CardResourceMgr.Ins.LoadChest(chest);
        ShowOpenBoxPanel();
    }

    /// <summary>The tap that closed the chest view is not to open something else.</summary>
    async Routine ToBeCanTouch()
    {
        ShowLoading(true);
        await Wait.Seconds(0.2f);
        CanTouch = true;
        ShowLoading(false);
    }
}
