namespace Korvane;

/// <summary>A burst of speed, during which the ship rams.</summary>
public sealed class SpeedUpBtn : ShipButton
{
    protected override string? WhyNot => Ship.CurSpeedUpCd > 0 ? "[[cold_down]]" : null;

    protected override void Use()
    {
        PVPClient.Ins?.Send(new Msg.SyncSpeedUp { PlayerID = Ship.Info.Id });
        if (GameData.IsGuide || GameData.BattleMode != BattleMode.Normal) Ship.SkillSpeedUp(0);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        Parts.Recharge.Show(Ship.CurSpeedUpCd, Ship.SpeedUpCd);
    }
}
