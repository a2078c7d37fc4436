namespace Korvane;

/// <summary>The player's ship against the clan's boss. Every hit counts at once and in full; sunk, the attack is over.</summary>
public sealed class BossShip : Component, IHitTaker
{
    public void BeShoot(LocalHit hit)
    {
        var ship = Get<ShipControl>();
        if (ship.Die) return;
        ship.CurHP -= hit.Damage;
        ship.BeShoot();
        if (ship.Die) BattleInfo.Ins.GameOver = true;
    }
}
