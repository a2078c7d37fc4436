namespace Korvane;

/// <summary>The offer of packs that a player puts together.</summary>
public sealed class MyCustomizePackInfo
{
    const int PacksPerLevel = 5;

    public string ActiveTime { get; private init; } = "";

    /// <summary>For each of the three levels: which packs are bought.</summary>
    public IReadOnlyList<IReadOnlyList<bool>> States { get; private init; } = [];

    public int BuyCount => States[0].Count(bought => bought);

    public static MyCustomizePackInfo MergeMsg(Msg.CustomizePackActive active) => new()
    {
        ActiveTime = active.ActiveTime,
        States = [.. new[] { active.Lv1State, active.Lv2State, active.Lv3State }.Select(state => CommaList.Flags(state, PacksPerLevel))],
    };
}
