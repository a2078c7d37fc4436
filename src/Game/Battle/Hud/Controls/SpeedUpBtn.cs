namespace Korvane;

/// <summary>A burst of speed, during which the ship rams.</summary>
public sealed class SpeedUpBtn : ShipButton
{
    public override BattleControl Kind => BattleControl.SpeedUp;

    protected override bool IsDeaf => base.IsDeaf || Ship.ToPause;

    protected override string? WhyNot => Ship.CurSpeedUpCd > 0 ? "[[cold_down]]" : null;

    protected override void Use()
    {
        PVPClient.Ins?.Send(new Msg.SyncSpeedUp { PlayerID = Ship.Info.Id });
        if (!GameData.IsOnServer) Ship.SkillSpeedUp(0);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Parts.Recharge.Show(Ship.CurSpeedUpCd, Ship.SpeedUpCd);
    }
}
