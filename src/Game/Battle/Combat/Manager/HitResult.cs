namespace Korvane;

/// <summary>What the server made of a hit.</summary>
/// <param name="Reborth">Seconds until the sunk ship comes back.</param>
/// <param name="ActiveSkill">Some skill took part; which one follows from the ships.</param>
/// <param name="Batch">The launcher that a torpedo came from.</param>
public readonly record struct HitResult(
    Weapon Kind, long PlayerID, long TargetID, int Damage, int CurHP, bool Killed, int Reborth,
    bool IsCrit = false, bool ActiveSkill = false, int Batch = 0);
