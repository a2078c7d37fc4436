namespace Korvane;

/// <summary>Tells the battle where ships start and return. Stands before the battle manager in the scene.</summary>
public sealed class BirthPoints : Component
{
    /// <summary>By team, then by place: x, z and heading.</summary>
    public required IReadOnlyList<Vector3[]> Teams { get; init; }

    protected override void OnCreated()
    {
        var info = BattleInfo.Ins;
        for (int team = 0; team < Teams.Count; team++)
        {
            info.BirthPos[team + 1] = Teams[team].Index().ToDictionary(at => at.Index + 1, at => new Vector3(at.Item.X, 0, at.Item.Y));
            info.BirthRot[team + 1] = Teams[team].Index().ToDictionary(at => at.Index + 1, at => Angles.Turned(at.Item.Z));
        }
    }
}
