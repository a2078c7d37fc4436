namespace Korvane;

/// <summary>What the rules of a hit ask of a ship where no server judges.</summary>
public sealed partial class ShipControl : IWarship
{
    ShipAttributes IWarship.Attributes => _attributes;
    int IWarship.Hp => CurHP;
    int IWarship.FullHp => MaxHP;
    bool IWarship.IsSpeeding => SpeedUpRemainingTime > 0;
    bool IWarship.IsCaptainResting => Cap is { CurCD: > 0 };
    bool IWarship.IsOnGuard() => Node.Get<PVEShip>().IsOnGuard();
}
