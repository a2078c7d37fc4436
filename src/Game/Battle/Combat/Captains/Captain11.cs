namespace Korvane;

/// <summary>Puts a gun on a raft.</summary>
public sealed class Captain11 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SkillModels.Place(SkillModels.Turret(SC, Sp1, Sp3, SC.CapRd!.Range), TargetPos);
    }
}
