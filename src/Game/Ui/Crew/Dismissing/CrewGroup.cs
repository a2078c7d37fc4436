namespace Korvane;

/// <summary>Sailors by what they make better.</summary>
/// <param name="First">The first of its attributes; they stand together.</param>
public sealed record CrewGroup(string Icon, string Name, CrewAttr First, CrewAttr Last)
{
    public static readonly IReadOnlyList<CrewGroup> All =
    [
        new("crew", "[[crew]]", CrewAttr.HpMax, CrewAttr.FlameSpeedup),
        new("armour", "[[armor]]", CrewAttr.HpMax, CrewAttr.HpRecover),
        new("main-gun", "[[cannon]]", CrewAttr.CannonRange, CrewAttr.CannonCooldown),
        new("torpedo", "[[torpedo1]]", CrewAttr.SingleTorpedoCrits, CrewAttr.DoubleTorpedoSpeedup),
        new("crossbow", "[[crossbow]]", CrewAttr.CrossbowCrits, CrewAttr.CrossbowFiringRate),
        new("flame", "[[flame]]", CrewAttr.FlameCrits, CrewAttr.FlameSpeedup),
        new("ram", "[[ram]]", CrewAttr.HornsCrits, CrewAttr.HornsDuration),
        new("speed", "[[sailor_effect_des3]]", CrewAttr.SpeedUp, CrewAttr.SpeedUp),
    ];

    /// <param name="level">0 for all.</param>
    public List<int> Cards(int level) => [.. Config.sailor.All
        .Where(sailor => (level == 0 || sailor.Level == level) && sailor.Gifts().Any(gift => gift.Attr >= First && gift.Attr <= Last)).Select(sailor => sailor.Id)];
}
