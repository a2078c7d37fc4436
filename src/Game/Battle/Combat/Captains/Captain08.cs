namespace Korvane;

/// <summary>Sends a breaking wave ahead.</summary>
public sealed class Captain08 : PathCaptain
{
    protected override float Width => Reaches.Of.ShockWave;

    protected override void Launch() => SkillModels.Place(SkillModels.ShockWave(SC, SC.CapRd!.Range), SC.Node.Position, TargetPos);
}
