namespace Korvane;

/// <summary>A run through the campaign's stages, which needs no battle server.</summary>
public sealed partial class BattleInfo
{
    /// <summary>Buffs that the player may choose from.</summary>
    public List<int> WaitChooseBuffs { get; } = [];

    /// <summary>He may watch a video for more time instead.</summary>
    public bool IsPveTimeOffered { get; set; }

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

    /// <summary>What a buff adds: seconds or metres a second for 5 to 8, a share for the others.</summary>
    public float GetBuffAdd(int id)
    {
        if (!CurPveBuffs.TryGetValue(id, out int taken)) return 0;
        int sum = Config.pve_buff.Of(id).Param * taken;
        return id is >= 5 and <= 8 ? sum : sum / 100f;
    }

    /// <summary>Clears the sea for the next stage.</summary>
    public void ClearNeedHides()
    {
        foreach (var thing in NeedHides)
        {
            if (GameObjectPool.HasKey(thing.Name)) GameObjectPool.RecycleObj(thing);
            else thing.Destroy();
        }
        foreach (var thing in NeedHides2) thing.Destroy();
        NeedHides.Clear();
        NeedHides2.Clear();
    }
}
