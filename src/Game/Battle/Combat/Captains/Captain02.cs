namespace Korvane;

/// <summary>A round shield for his ship.</summary>
public sealed class Captain02 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SC.SkillShieldCircle(Sp1 - delay, Sp2);
    }
}
