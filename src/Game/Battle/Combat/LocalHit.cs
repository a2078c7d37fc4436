namespace Korvane;

/// <summary>A hit as the shooter worked it out.</summary>
/// <param name="By">Nobody for the clan's boss.</param>
/// <param name="Volley">Salvos of a ship are counted: some skills count only once in each.</param>
public readonly record struct LocalHit(int Damage, ShipControl? By, Weapon Kind, bool IsCrit = false, int Volley = 0)
{
    /// <summary>Hands it to what was struck, unless that is on the same side.</summary>
    public void Strike(Collider other)
    {
        if (other.Layer == Layers.Ship && other.Ship().Info.TeamID == By?.Info.TeamID) return;
        other.Node.FindAbove<IHitTaker>()?.BeShoot(this);
    }
}
