namespace Korvane;

/// <summary>Watches how fast the pictures come.</summary>
public partial class PVPMgr
{
    const int FluentFps = 19;

    double _lastFluent;

    /// <summary>The picture became too slow, and simpler water took over.</summary>
    public bool NeedTips { get; private set; }

    /// <summary>He has been told so, and wants all of it again.</summary>
    public bool HasChanged { get; set; }

    /// <summary>Shows more or less of the sea until the battle ends; 4 is the best. What the player chose stays as it is.</summary>
    public void ResetQuality(int quality) => World.Screen.Quality = quality;

    void WatchQuality()
    {
        if (NeedTips || GameData.IsGuide) return;
        if (App.Ins!.FPS > FluentFps) _lastFluent = Time.Real;
        if (Time.Real - _lastFluent <= 5 || World.Screen.Quality != Screen.BestQuality) return;
        ResetQuality(Screen.LowQuality);
        NeedTips = true;
    }
}
