namespace Korvane;

/// <summary>Freezes a ship.</summary>
public sealed class Captain04 : ShellCaptain
{
    protected override string Shell => "Skills/IceBullet";
    protected override Color Tail => Palette.SeaShallow.Lighter(0.4f);

    public override void HasHit(ShipControl target, float effectDur)
    {
        target.FrozenDur = effectDur;
        if (target.IsMine) BattleUI.Ins?.ShowUnfreez((int)effectDur);
        target.ShowFrozen();
    }
}
