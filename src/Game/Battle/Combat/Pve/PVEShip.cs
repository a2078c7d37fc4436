namespace Korvane;

/// <summary>A ship of an expedition. No server judges: whoever strikes her has that worked out here, and it takes effect at once.</summary>
public sealed class PVEShip : Component, IHitTaker
{
    const float BonusLife = 5;

    readonly Dictionary<int, float> _bonuses = [];
    double _guardEnd;

    /// <summary>What the shells of one of her salvos do besides, as a share.</summary>
    /// <param name="volley">Salvos are counted by <see cref="ShipControl.Salvos"/>.</param>
    public float BonusOf(int volley) => _bonuses.GetValueOrDefault(volley);

    /// <summary>Strengthens her next salvo.</summary>
    public void PromiseBonus(float share) => _bonuses[Get<ShipControl>().Salvos + 1] = share;

    /// <summary>All shells of a salvo have it, but no later ones.</summary>
    public void UseUpBonus(int volley) => Run(Forget(volley));

    /// <summary>Puts her on her guard for a moment.</summary>
    /// <returns>Whether she was already.</returns>
    public bool IsOnGuard()
    {
        if (_guardEnd > Time.Now) return true;
        _guardEnd = Time.Now + HitRules.GuardSeconds;
        return false;
    }

    public void BeShoot(LocalHit hit)
    {
        var ship = Get<ShipControl>();
        if (ship.Die || hit.By is not { } by || BattleInfo.Ins.GameOver && !PVPMgr.Ins.MyShipControl.Die) return;
        new PveHit(by, ship, hit).Strike();
    }

    async Routine Forget(int volley)
    {
        await Wait.Seconds(BonusLife);
        _bonuses.Remove(volley);
    }
}
