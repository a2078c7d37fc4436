namespace Korvane;

/// <summary>Lets a star burst: it hurts enemies and heals friends.</summary>
public sealed class Captain12 : Captain
{
    const float Shown = 1.5f;

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SkillModels.Place(SkillModels.Nova(SC, SC.CapRd!.Range), SC.Node.Position);
    }

    public override void HasHit(ShipControl target, float effectDur) => target.ShowStatus("Skills/NovaDamageFx", Shown);
}
