namespace Korvane;

/// <summary>A ship in a battle, as the rules of a hit see her.</summary>
public interface IWarship
{
    ShipAttributes Attributes { get; }
    int Hp { get; }
    int FullHp { get; }
    bool IsSpeeding { get; }

    /// <summary>Her captain has acted, and needs time until he can do so again.</summary>
    bool IsCaptainResting { get; }

    /// <summary>Puts her on her guard for <see cref="HitRules.GuardSeconds"/>.</summary>
    /// <returns>Whether she was already.</returns>
    bool IsOnGuard();
}
