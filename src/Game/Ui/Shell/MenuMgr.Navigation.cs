namespace Korvane;

/// <summary>The ways to the full screens.</summary>
public sealed partial class MenuMgr
{
    public void ChangeToActiveMatch() => Open<ActiveMatchListMgr>(list => CloseModeChoice(list.Node));
    public void ChangeToPve() => Open<PveMgr>(expeditions => CloseModeChoice(expeditions.Node));
    public void ChangeToShips() => Open<ShipsViewSceneMgr>(garage => CloseAdventure(garage.Node));
    public void ChangeToCaptains() => Open<CaptainsSceneMgr>(tavern => CloseAdventure(tavern.Node));
    public void ChangeToCrew() => Open<CrewSceneMgr>(crew => CloseAdventure(crew.Node));

    /// <summary>After a reward from there it may open while others still fly.</summary>
    public void ChangeToAdventure()
    {
        if (CanTouch || GameData.OpenBoxType == TOpenBoxType.Adventure) ForceOpen<AdventureMapMgr>();
    }

    /// <summary>Opens a screen that has a head of its own.</summary>
    async Routine ToWholeScreen(string name, Action<Node> setUp) => await IToSecene(name, screen =>
    {
        TopPanel.Active = false;
        setUp(screen);
    });

    internal void CloseScreens()
    {
        foreach (var screen in OtherLayer.Children) screen.Destroy();
    }

    void CloseAdventure(Node opened) => Opened<AdventureMapMgr>()?.Node.Destroy();

    void CloseModeChoice(Node opened) => Opened<ChooseBattleModeMgr>()?.Node.Destroy();
}
