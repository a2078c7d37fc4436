namespace Korvane;

/// <summary>Sends a shark.</summary>
public sealed class Captain13 : PathCaptain
{
    protected override void Launch() => SkillModels.Place(SkillModels.Shark(SC), SC.Node.Position, TargetPos);
}
