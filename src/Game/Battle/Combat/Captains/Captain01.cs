namespace Korvane;

/// <summary>Sets the sea around his ship on fire.</summary>
public sealed class Captain01 : RingCaptain
{
    protected override float Radius => Sp1;

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SkillModels.Place(SkillModels.FireCircle(SC, Radius), SC.Node.Position);
    }
}
