namespace Korvane;

/// <summary>What a new player did, as the main server counts it. The numbers are its own.</summary>
public enum PlayAcionType
{
    None = 0,
    Login = 1,
    ReLogin = 2,
    ReLoginInBattle = 3,
    Exit = 4,
    TapTrainingBtn = 5,
    BeginTraining = 6,
    InTraining = 7,
    TrainingEnd = 8,
    TapBattleBtn = 9,
    FromWorldToBattle = 10,
    TapBeginBattle = 11,
    BeginBattleMode1 = 12,
    EndBattleMode1 = 13,
    BeginBattleMode3 = 14,
    EndBattleMode3 = 15,
}
