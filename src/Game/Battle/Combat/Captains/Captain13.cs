namespace Korvane;

/// <summary>Sends a shark.</summary>
public sealed class Captain13 : PathCaptain
{
    protected override float Width => 30;

    protected override void Launch() => SkillModels.Place(SkillModels.Shark(SC), SC.Node.Position, TargetPos);
}
