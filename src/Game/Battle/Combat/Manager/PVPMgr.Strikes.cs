namespace Korvane;

/// <summary>Whoever strikes an enemy says so here. The server judges it; no server watches a lesson, so there it is done at once.</summary>
public partial class PVPMgr
{
    /// <param name="vote">What the server hears of it besides: from the client that sails the bots, but of a ram from everybody who saw it.</param>
    /// <param name="batch">The launcher that a torpedo came from.</param>
    public void Report(Weapon kind, ShipControl by, ShipControl target, Msg.IStrike vote, int batch = 0)
    {
        (vote.PlayerID, vote.TargetID) = (by.Info.Id, target.Info.Id);
        if (GameData.IsGuide) Judge(by, target, kind, batch);
        else if (Info.IsAIHolder || kind == Weapon.Ram) PVPClient.Ins?.Send(vote);
    }

    /// <summary>Works out a hit and takes it as if the server had told it. Shells, rams and torpedoes never sink the pupil.</summary>
    internal void Judge(ShipControl by, ShipControl target, Weapon kind, int batch = 0)
    {
        int damage = BattleGuide.Ins?.Damage(kind, by, target) ?? kind switch
        {
            Weapon.Flame => target.CurHP,
            Weapon.Ram when GameData.GuideBattleMode > 0 => target.CurHP,
            Weapon.Ram => Bearable(target, by.RamDamage, 4),
            Weapon.Guns => Bearable(target, by.MainGunDamage, 4),
            Weapon.Torpedo => Bearable(target, by.SubGunDamage, 2),
            _ => by.SubGunDamage,
        };
        int left = Math.Max(0, target.CurHP - damage);
        // Of all these messages it says most.
        Take(kind, new Msg.TorpedoHit { PlayerID = by.Info.Id, TargetID = target.Info.Id, Damage = damage, CurHP = left, Killed = left == 0 && !target.Die, Batch = batch });
        BattleGuide.Ins?.OnHit(kind, by, target);
    }

    int Bearable(ShipControl target, int damage, int part) =>
        target != MyShipControl ? damage : damage / part < target.CurHP ? damage / part : 0;
}
