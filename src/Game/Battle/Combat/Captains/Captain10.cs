namespace Korvane;

/// <summary>Throws his gunners into a frenzy.</summary>
public sealed class Captain10 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        if (Node.IsShown) SC.SkillKuangBao(Sp1 - delay);
    }
}
