namespace Korvane;

/// <summary>A bot of the death match: it roams, and at full speed it runs down who comes before its bow.</summary>
public sealed class DeathMatchAIController : AIControllerBase
{
    const float Ahead = 100;

    protected override bool SparesBeginners => false;

    /// <summary>Unseen ones hurry too.</summary>
    protected override bool CheckCanSpeedup() => true;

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
}
