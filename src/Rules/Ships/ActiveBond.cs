namespace Korvane;

/// <summary>The bond that works for a ship, with its figures at its level.</summary>
public readonly struct ActiveBond(Config.yoke_skill.Types.Record? row, int level)
{
    /// <summary>One of <see cref="Bonds"/>; 0 when there is none.</summary>
    public int Id => level > 0 && row != null ? row.Id : 0;

    public float P1 => row!.Param1[level];
    public float P2 => row!.Param2[level];
    public float P3 => row!.Param3[level];
}
