namespace Korvane;

/// <summary>What a ship has picked up and still feels.</summary>
sealed class ItemEffects
{
    readonly float[] _left = new float[BattleItems.Gems + 1];
    readonly int[] _param = new int[BattleItems.Gems + 1];

    /// <summary>Seconds left.</summary>
    public float this[int id] => id > 0 && id < _left.Length ? _left[id] : 0;

    /// <summary>How strong it is, as the item's row says.</summary>
    public int Param(int id) => _param[id];

    /// <summary>A second one of a kind lengthens the first.</summary>
    /// <param name="seconds">What is left of it, when it is not new.</param>
    public void Add(int id, float? seconds)
    {
        if (Config.battle_item.Find(id) is not { } item || id >= _left.Length) return;
        _left[id] += seconds ?? item.Dur;
        _param[id] = item.Param;
    }

    public void Pass(float dt)
    {
        for (int id = 0; id < _left.Length; id++) _left[id] = Math.Max(0, _left[id] - dt);
    }

    public void Clear() => Array.Clear(_left);
}
