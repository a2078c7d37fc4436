namespace Korvane;

/// <summary>Sets the sea around his ship on fire.</summary>
public sealed class Captain01 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SkillModels.Place(SkillModels.FireCircle(SC, Sp1), SC.Node.Position);
    }
}
