namespace Korvane;

/// <summary>No server watches a lesson: whoever strikes says here what it did.</summary>
public partial class PVPMgr
{
    /// <summary>Works out a hit and takes it as if the server had told it. Shells, rams and torpedoes never sink the pupil.</summary>
    public void Judge(ShipControl by, ShipControl target, HitKind kind, int batch = 0)
    {
        int damage = kind switch
        {
            HitKind.Flame => target.CurHP,
            HitKind.Ram when GameData.GuideBattleMode > 0 => target.CurHP,
            HitKind.Ram => Bearable(target, by.RamDamage, 4),
            HitKind.Main => Bearable(target, by.MainGunDamage, 4),
            HitKind.Torpedo1 => Bearable(target, by.SubGunDamage, 2),
            _ => by.SubGunDamage,
        };
        int left = Math.Max(0, target.CurHP - damage);
        Take(new(kind, by.Info.Id, target.Info.Id, damage, left, Killed: left == 0 && !target.Die, Reborth: 0, Batch: batch));
    }

    int Bearable(ShipControl target, int damage, int part) =>
        target != MyShipControl ? damage : damage / part < target.CurHP ? damage / part : 0;
}
