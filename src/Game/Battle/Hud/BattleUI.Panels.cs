namespace Korvane;

/// <summary>Which panels are up: the countdown, the controls, the wait for a new ship, the ice, the result.</summary>
public sealed partial class BattleUI
{
    /// <summary>The player has his ship.</summary>
    public void ShowControl()
    {
        BaseUI.Active = ControlUI.Node.Active = true;
        SetControlUiVisible(true);
        if (!GameData.IsGuide) ShowPanel(null);
    }

    /// <summary>The countdown to the battle. It ends in <see cref="ShowControl"/>.</summary>
    public void ShowStart()
    {
        BaseUI.Active = ControlUI.Node.Active = true;
        SetControlUiVisible(false);
        ShowPanel(StartUI);
    }

    /// <param name="dur">Seconds until the player is back.</param>
    public void ShowRebirth(int dur)
    {
        BaseUI.Active = true;
        SetControlUiVisible(false);
        HideUnFreez();
        RebirthUI.Num = dur;
        ShowPanel(RebirthUI);
    }

    /// <param name="dur">Seconds for which the ship lies in ice.</param>
    public void ShowUnfreez(int dur)
    {
        if (MyShip is not { Die: false } || BattleInfo.Ins.GameOver) return;
        SetFrozenUIA(1);
        foreach (var ice in ControlUI.FrozenUIs) ice.Node.Active = true;
        UnfreezUI.Num = dur;
        UnfreezUI.Node.Active = true;
    }

    public void HideUnFreez()
    {
        UnfreezUI.Node.Active = false;
        foreach (var ice in ControlUI.FrozenUIs) ice.Node.Active = false;
    }

    /// <summary>How thick the ice on the controls is, 0 to 1.</summary>
    public void SetFrozenUIA(float a)
    {
        foreach (var ice in ControlUI.FrozenUIs) ice.Alpha = a;
    }

    public void SetControlUiVisible(bool visible) => ControlUI.SetVisible(visible);

    /// <summary>While something large lies over them, the controls are out of sight. What is held stays so.</summary>
    public void SetControlsSeen(bool isSeen)
    {
        ControlUIPanel.Get<Group>().Alpha = isSeen ? 1 : 0;
        ShowCorner(isSeen);
        if (!isSeen) BattleSettingSceneMgr.Ins?.CloseAnim();      // they would hide what he is asked now
    }

    public void OpenSettings()
    {
        SoundMgr.Play("ButtonOn");
        Node.Add(Resources.Load("Scenes/BattleSettingPanel")!);
    }

    /// <summary>The standing of all players, when the score board was asked for.</summary>
    public void ShowBattleRecords(Msg.BattleRecordsA records) => ScoreBoard.Open(Node, records.Records);

    /// <summary>A line that floats up and fades, above the fight.</summary>
    public void ShowTip(string text, params string[] pms)
    {
        TipsPos.Anchored = _aboveFight;
        TextTipsMgr.Create(TipsPos, text, pms);
    }

    /// <summary>The same at the foot of a control: its figures stay free, and so does the target.</summary>
    public void ShowTipAt(Node control, string text, params string[] pms)
    {
        TipsPos.Position = control.ToWorld(new Vector3((Engine.Place.Bottom - control.Place.Pivot) * control.Size, 0));
        TextTipsMgr.Create(TipsPos, text, pms);
        float room = (Node.Width - TextTipsMgr.Ins!.Node.Width * TipsPos.Scale) / 2;
        TipsPos.AnchoredX = Math.Clamp(TipsPos.AnchoredX, -room, room);
    }

    void ShowPanel(Component? shown)
    {
        foreach (var panel in (ReadOnlySpan<Component>)[StartUI, RebirthUI, GameOverUI, UnfreezUI])
            panel.Node.Active = panel == shown;
    }

    void ShowFirstPanels()
    {
        var info = BattleInfo.Ins;
        if (GameData.IsGuide || GameData.BattleMode == BattleMode.Pve)
        {
            ShowControl();
            BattleGuide.Ins?.InitControlUI(ControlUI);
        }
        else if (info.BeginTime > Time.Real) ShowStart();
        else ShowControl();

        if (GameData.IsModeGuide && !GameData.IsTraning && !GameData.IsGuide && GameData.Mode is Modes.Escort or Modes.Stars && Resources.Load("Scenes/BattleGuildeTipsPanel") is { } advice)
            ControlUIPanel.Add(GuildTips = advice);
        ControlUI.SetNews(isFeedShown: !(GameData.IsTraning || GuildTips != null || GameData.IsGuide));
    }
}
