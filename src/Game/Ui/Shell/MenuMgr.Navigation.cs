namespace Korvane;

/// <summary>What the buttons of the menu open.</summary>
public sealed partial class MenuMgr
{
    public void ChangeToActiveMatch() => Open<ActiveMatchListMgr>(_ => CloseModeChoice());
    public void ChangeToPve() => Open<PveMgr>(_ => CloseModeChoice());
    public void ChangeToShips() => Open<ShipsViewSceneMgr>(_ => CloseAdventure());
    public void ChangeToCaptains() => Open<CaptainsSceneMgr>(_ => CloseAdventure());
    public void ChangeToCrew() => Open<CrewSceneMgr>(_ => CloseAdventure());
    public void ChangeToAdventure() => Open<AdventureMapMgr>();

    public void ShowSetting() => OpenFromButton<SettingSceneMgr>();
    public void ShowUnlockItem() => OpenFromButton<UnlockItemSceneMgr>();

    /// <summary>The player's own profile.</summary>
    public void ShowRename() => OpenFromButton<PlayerInfoSceneMgr>(profile => profile.Init(null));

    public void ShowLeftMenu()
    {
        if (!CanTouch || IsInRoom) return;
        SoundMgr.Play("ButtonOn");
        if (LMM.IsShow) LMM.Hide();
        else LMM.Show();
    }

    /// <summary>Looks at the ship from all sides.</summary>
    public void ShowShare()
    {
        if (!CanTouch || IsInRoom) return;
        SoundMgr.Play("ButtonOn");
        RotateShipPanel.Active = true;
    }

    void OpenFromButton<T>(Action<T>? setUp = null) where T : Component
    {
        if (CanTouch && !IsInRoom) SoundMgr.Play("ButtonOn");
        Open(setUp);
    }

    /// <param name="but">Stays open.</param>
    internal void CloseScreens(Component? but = null)
    {
        foreach (var screen in OtherLayer.Children)
            if (screen != but?.Node) screen.Destroy();
    }

    void CloseAdventure() => Opened<AdventureMapMgr>()?.Node.Destroy();

    void CloseModeChoice() => Opened<ChooseBattleModeMgr>()?.Node.Destroy();
}
