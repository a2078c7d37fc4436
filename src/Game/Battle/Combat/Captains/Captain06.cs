namespace Korvane;

/// <summary>Slows a ship down.</summary>
public sealed class Captain06 : ShellCaptain
{
    /// <summary>So many seconds the net stops a ship.</summary>
    public const float Jolt = 0.1f;

    protected override string Shell => "Skills/SlowBullet";
    protected override Color Tail => Palette.Rope;

    public override void HasHit(ShipControl target, float effectDur)
    {
        target.FrozenDur = Math.Max(target.FrozenDur, Jolt);     // a net frees nobody from the ice
        target.SkillSlow(effectDur);
    }

    /// <summary>Then he can do it again at once.</summary>
    public override void HasSunk() => CurCD = 0;

    protected override void Arrive(ShipControl target)
    {
        base.Arrive(target);
        target.BeShoot();
    }
}
