namespace Korvane;

/// <summary>Tells the battle where ships start and return. Stands before the battle manager in the scene.</summary>
public sealed class BirthPoints : Component
{
    /// <summary>By team, then by place: x, z and heading.</summary>
    public required IReadOnlyList<Vector3[]> Teams { get; init; }

    /// <summary>For the second half of an escort.</summary>
    public bool IsSecond { get; init; }

    protected override void OnCreated()
    {
        var info = BattleInfo.Ins;
        var (places, turns) = IsSecond ? (info.BirthPos2, info.BirthRot2) : (info.BirthPos, info.BirthRot);
        for (int team = 0; team < Teams.Count; team++)
        {
            places[team + 1] = Teams[team].Index().ToDictionary(at => at.Index + 1, at => new Vector3(at.Item.X, 0, at.Item.Y));
            turns[team + 1] = Teams[team].Index().ToDictionary(at => at.Index + 1, at => Angles.Turned(at.Item.Z));
        }
    }
}
