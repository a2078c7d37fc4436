namespace Korvane;

/// <summary>Locks up another captain's skill.</summary>
public sealed class Captain14 : ShellCaptain
{
    protected override string Shell => "Skills/SealBullet";
    protected override Color Tail => Palette.Gold;

    public override void HasHit(ShipControl target, float effectDur)
    {
        target.BeSealDur = target.MaxBeSealDur = effectDur;
        target.ShowSealed();
    }
}
