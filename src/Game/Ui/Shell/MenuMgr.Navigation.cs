namespace Korvane;

/// <summary>The ways to the full screens.</summary>
public sealed partial class MenuMgr
{
    public void ChangeToActiveMatch() => Open<ActiveMatchListMgr>(_ => CloseModeChoice());
    public void ChangeToPve() => Open<PveMgr>(_ => CloseModeChoice());
    public void ChangeToShips() => Open<ShipsViewSceneMgr>(_ => CloseAdventure());
    public void ChangeToCaptains() => Open<CaptainsSceneMgr>(_ => CloseAdventure());
    public void ChangeToCrew() => Open<CrewSceneMgr>(_ => CloseAdventure());
    public void ChangeToAdventure() => Open<AdventureMapMgr>();

    /// <param name="but">Stays open.</param>
    internal void CloseScreens(Component? but = null)
    {
        foreach (var screen in OtherLayer.Children)
            if (screen != but?.Node) screen.Destroy();
    }

    void CloseAdventure() => Opened<AdventureMapMgr>()?.Node.Destroy();

    void CloseModeChoice() => Opened<ChooseBattleModeMgr>()?.Node.Destroy();
}
