namespace Korvane;

/// <summary>Throws part of the damage back.</summary>
public sealed class Captain15 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SC.SkillCounterShield(Sp3 - delay);
    }
}
