namespace Korvane;

/// <summary>Where ships and items appear. The scene's markers fill this in before the ships come.</summary>
public sealed partial class BattleInfo
{
    /// <summary>By team, then by place, both from 1.</summary>
    public Dictionary<int, Dictionary<int, Vector3>> BirthPos { get; set; } = [];

    /// <inheritdoc cref="BirthPos"/>
    public Dictionary<int, Dictionary<int, Quaternion>> BirthRot { get; set; } = [];

    /// <summary>The places of the second half of an escort.</summary>
    public Dictionary<int, Dictionary<int, Vector3>> BirthPos2 { get; } = [];

    /// <inheritdoc cref="BirthPos2"/>
    public Dictionary<int, Dictionary<int, Quaternion>> BirthRot2 { get; } = [];

    public Dictionary<int, Vector3> ItemPos { get; set; } = [];
}
