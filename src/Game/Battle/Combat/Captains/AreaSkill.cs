namespace Korvane;

/// <summary>
/// Strikes for a moment whatever is within: a burst of fire, a wave, a star, a mine. Each thing feels it once. What happens to ships and
/// torpedoes is reported by the bot holder alone; mines are named by the server, so everybody may ask for their end.
/// </summary>
public sealed class AreaSkill : Component, ITouch
{
    readonly HashSet<Node> _hasHit = [];

    public required ShipControl SC { get; init; }
    public required Collider Reach { get; init; }

    /// <summary>Seconds before it strikes, while it does, and until it is gone.</summary>
    public float Before { get; init; }

    /// <inheritdoc cref="Before"/>
    public float Strikes { get; init; } = 0.5f;

    /// <inheritdoc cref="Before"/>
    public float After { get; init; } = 1;

    /// <summary>A star: heals friends, and leaves torpedoes and mines alone.</summary>
    public bool Heals { get; init; }

    public void OnTouch(Collider other)
    {
        if (BattleInfo.Ins.GameOver || !_hasHit.Add(other.Node)) return;
        if (other.Layer == Layers.Ship) Strike(other.Ship());
        else if (Heals) return;
        else if (other.Layer == Layers.Torpedo) other.Torpedo().BeStruck(SC);
        else if (other.Layer == Layers.Mine) other.Mine().BeStruck(SC);
    }

    protected override void OnStarted() => Run(IStrike());

    async Routine IStrike()
    {
        if (Before > 0) await Wait.Seconds(Before);
        Reach.Enabled = true;
        await Wait.Seconds(Strikes);
        Reach.Enabled = false;
        await Wait.Seconds(After);
        Node.Destroy();
    }

    void Strike(ShipControl ship)
    {
        if (ship.Info.TeamID != SC.Info.TeamID)
        {
            PVPMgr.Ins.Report(Weapon.Captain, SC, ship, new Msg.CaptainHitVote());
            ship.BeShoot();
        }
        else if (Heals && BattleInfo.Ins.IsAIHolder) PVPClient.Ins?.Send(new Msg.SyncNovaTreatment { Sender = SC.Info.Id, Target = ship.Info.Id });
    }
}
