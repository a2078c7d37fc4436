namespace Korvane;

/// <summary>Lets a star burst: it hurts enemies and heals friends.</summary>
public sealed class Captain12 : RingCaptain
{
    const float Shown = 1.5f;

    protected override float Radius => SC.CapRd!.Range;

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        SkillModels.Place(SkillModels.Nova(SC, Radius), SC.Node.Position);
    }

    public override void ShowHit(ShipControl target) => target.ShowStatus("Skills/NovaDamageFx", Shown);
}
