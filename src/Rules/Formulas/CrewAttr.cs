namespace Korvane;

/// <summary>What a crew card can raise. The numbers count the columns of the sailors' table.</summary>
public enum CrewAttr
{
    HpMax = 1,
    HpRecover,
    SpeedUp,
    CannonRange,
    CannonCrits,
    CannonCooldown,
    SingleTorpedoCrits,
    SingleTorpedoCooldown,
    SingleTorpedoSpeedup,
    DoubleTorpedoCrits,
    DoubleTorpedoCooldown,
    DoubleTorpedoSpeedup,
    CrossbowCrits,
    CrossbowCooldown,
    CrossbowSuperheat,
    CrossbowFiringRate,
    HornsCrits,
    HornsCooldown,
    HornsDuration,
    FlameCrits,
    FlameCooldown,
    FlameSpeedup,
}
