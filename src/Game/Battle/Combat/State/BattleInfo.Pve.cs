namespace Korvane;

/// <summary>A run through the campaign's stages, which needs no battle server.</summary>
public sealed partial class BattleInfo
{
    /// <summary>Buffs that the player may choose from.</summary>
    public List<int> WaitChooseBuffs { get; } = [];

    /// <summary>Buffs held, with how often each was taken.</summary>
    public Dictionary<int, int> CurPveBuffs { get; } = [];

    /// <summary>Buffs held, in the order in which they were first taken.</summary>
    public List<int> CurPveBuffList { get; } = [];

    public int PveShipId { get; set; }

    /// <summary>Hit points for the player's ship to go on with.</summary>
    public int PveCurHp { get; set; }

    /// <summary>The stage, from 1.</summary>
    public int PveIndex { get; set; }

    /// <summary>Whether the player may still come back once.</summary>
    public bool HasPveReBirthTime { get; set; }

    public float PveRemainingTime { get; set; }

    /// <summary>What flies or burns in this stage and has to be gone before the next.</summary>
    public List<Node> NeedHides { get; } = [];

    /// <inheritdoc cref="NeedHides"/>
    public List<Node> NeedHides2 { get; } = [];

    public void AddCurBuffs(int id)
    {
        if (!CurPveBuffs.TryAdd(id, 1)) CurPveBuffs[id]++;
        else CurPveBuffList.Add(id);
    }
}
