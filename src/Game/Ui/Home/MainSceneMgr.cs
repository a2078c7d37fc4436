namespace Korvane;

/// <summary>The home screen.</summary>
public sealed class MainSceneMgr : Component, ISingle<MainSceneMgr>
{
    public static MainSceneMgr? Ins => ISingle<MainSceneMgr>.Ins;

    /// <summary>Where the sea monster is to be seen on this panel: its reward comes from there.</summary>
    public required Node OctopusPos { get; init; }

    /// <summary>Shows the pop-up of that step of the start-up chain, or moves the chain on.</summary>
    public void CheckPopWindows(int index) { }

    /// <summary>Draws a chest slot, from 0, anew.</summary>
    public void SetBoxUiByState(int slot, int state) { }

    /// <summary>Starts the first menu guide whose time has come.</summary>
    public void CheckGuide() { }

    public void RefreshTask() { }
}
