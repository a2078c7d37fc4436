namespace Korvane;

/// <summary>The crossbow of a crossbow ship.</summary>
public sealed class NuJian : Turret
{
    const float Reload = 0.1f;

    /// <summary>The bolt that lies on it, and where bolts start.</summary>
    public required Node JianPos { get; init; }

    /// <summary>It could not take aim, for the target is out of range.</summary>
    public bool IsTooFar { get; private set; }

    public bool LockTarget(ShipControl sc, Node? target)
    {
        IsTooFar = target.Exists() && Vector3.Distance(Node.Position, target.Position) > sc.Rd.SubRange;
        return LockTarget(IsTooFar ? null : target);
    }

    public void Fire()
    {
        BattleFx.Play("BowFire", Node.Position);
        Run(Load());
    }

    async Routine Load()
    {
        JianPos.Active = false;
        await Wait.Seconds(Reload);
        JianPos.Active = true;
    }
}
