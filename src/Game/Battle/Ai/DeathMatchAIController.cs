namespace Korvane;

/// <summary>A bot of the death match: it roams, and at full speed it runs down who comes before its bow.</summary>
public sealed class DeathMatchAIController : AIControllerBase
{
    const float Ahead = 100;
    const int QuietTime = 5;

    protected override Vector3 GetTPos1() => RandomPoint();

    protected override Vector3 GetTPos() => RandomPoint();

    protected override Vector3 GetTPos2() => Ship.SpeedUpRemainingTime > 0 && EnemyAhead() is { } enemy ? enemy.Node.Position : TPos;

    protected override void OnShown()
    {
        base.OnShown();
        Run(SyncRestoreHP());
    }

    ShipControl? EnemyAhead()
    {
        var (nearest, least) = (default(ShipControl), Ahead);
        foreach (var (ship, distance, _, _) in Lookout.Enemies)
            if (distance < least && ship.Exists() && Ship.Node.ToLocal(ship.Node.Position).Z > 0) (nearest, least) = (ship, distance);
        return nearest;
    }

    /// <summary>Tells the server for how long the ship has been left in peace.</summary>
    async Routine SyncRestoreHP()
    {
        while (!BattleInfo.Ins.GameOver)
        {
            if (!Ship.Die)
            {
                Ship.QuietDur = Ship.CheckQuiet() ? Math.Min(QuietTime, Ship.QuietDur + 1) : 0;
                Send(new Msg.SyncRestoreHP { PlayerID = Ship.Info.Id, QuietDur = Ship.QuietDur, ShipID = Ship.Rd.Id });
            }
            await Wait.Seconds(1);
        }
    }
}
