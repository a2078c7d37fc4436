namespace Korvane;

/// <summary>A blast of flame at the target.</summary>
public sealed class ShotGunBtn : ShipButton
{
    public override BattleControl Kind => BattleControl.SubWeapon;

    protected override int NewUnlock => Rules.SubgunBtnUnlock;

    protected override string? WhyNot => Ship.CurSGCD > 0 ? "[[cold_down]]" : Ship is { SGLocked: true, TargetShip: not null } ? null : "[[not_locked]]";

    protected override void Use()
    {
        if (!GameData.IsOnServer)
        {
            Ship.FireShot2();
            return;
        }
        var at = Ship.TargetShip!.Position;
        PVPClient.Ins?.Send(new Msg.SyncShotFire { PlayerID = Ship.Info.Id, TargetX = { at.X }, TargetY = { at.Z } });
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Parts.Recharge.Show(Ship.CurSGCD, Ship.SubGunCD);
    }
}
