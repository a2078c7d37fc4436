namespace Korvane;

/// <summary>What each mode shows of itself, in a battle that stands still.</summary>
static class ModeStages
{
    [Template("Stages/Stronghold")]
    static Node Stronghold() => BattleStage.Open(Modes.Stronghold, 1, new Msg.OccupyProcess { Team1 = 46, Team2 = 31, HoldState = 1, Process = -62, InState = 3 });

    [Template("Stages/Escort")]
    static Node Escort() => BattleStage.Open(Modes.HuSong, 2, new Msg.HuSongProcess { Team1 = 0.36f, InState = 1, Team1Num = 2, StrongholdX = 10, StrongholdZ = -180, EndTime = 84 });
}
