namespace Korvane;

/// <summary>What the server hears of the player's ship, on and on.</summary>
public partial class PVPMgr
{
    const float ValidationDelta = 5;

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
}
