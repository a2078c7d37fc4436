namespace Korvane;

/// <summary>Hides his ship.</summary>
public sealed class Captain09 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        if (!SC.Node.IsShown) return;
        base.Fire(targetId, delay);
        SC.SkillInvisible(Sp1 - delay, Sp2);
    }
}
