namespace Korvane;

/// <summary>What the server hears of the player's ship, and a watch over the picture.</summary>
public partial class PVPMgr
{
    const int FluentFps = 19;
    const float ValidationDelta = 5;

    double _lastFluent;

    /// <summary>The picture became too slow, and simpler water took over.</summary>
    public bool NeedTips { get; private set; }

    /// <summary>The player was told of <see cref="NeedTips"/>.</summary>
    public bool HasChanged { get; set; }

    /// <summary>Shows more or less of the sea until the battle ends; 4 is the best. What the player chose stays as it is.</summary>
    public void ResetQuality(int quality) => World.Screen.Quality = quality;

    async Routine SyncGame()
    {
        while (!Info.GameOver)
        {
            if (CanSyncTrans && !WaitReconnectResult && !MyShipControl.Die) PVPClient.Ins?.Send(MyShipControl.GetTrans());
            for (float time = Time.Delta; time < GameConfig.SyncDelta; time += Time.Delta) await Wait.Frame;
            await Wait.Frame;
        }
    }

    /// <summary>The figures that this client plays by, so that the server can compare them.</summary>
    async Routine LoopValidation()
    {
        while (PVPClient.Ins is { Connected: true } server)
        {
            await Wait.Seconds(ValidationDelta);
            var (ship, captain) = (MyShipControl.Rd, MyShipControl.CapRd!);
            server.Send(new Msg.ValidationData
            {
                SpeedupCD = ship.SpeedUpCd, SpeedupDur = ship.SpeedUpDur, MainCD = ship.MainCd, MainRange = ship.MainRange,
                SubCD = ship.SubCd, CapCD = captain.Cd[MyShipControl.Info.CaptainLv],
            });
        }
    }

    void WatchQuality()
    {
        if (NeedTips || GameData.IsGuide) return;
        if (App.Ins!.FPS > FluentFps) _lastFluent = Time.Real;
        if (Time.Real - _lastFluent <= 5 || World.Screen.Quality != Screen.BestQuality) return;
        ResetQuality(Screen.LowQuality);
        NeedTips = true;
    }
}
