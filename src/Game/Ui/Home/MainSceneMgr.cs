namespace Korvane;

/// <summary>The home screen.</summary>
public sealed class MainSceneMgr : Component, ISingle<MainSceneMgr>
{
    public static MainSceneMgr? Ins => ISingle<MainSceneMgr>.Ins;

    public void RefreshTask() { }
}
