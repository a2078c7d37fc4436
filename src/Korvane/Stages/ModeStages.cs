/*
 * Shows one moment of each game mode by feeding a still battle with the messages a server would
 * send. Each template picks a mode and its news; Carry, Won and Collected make the messages that
 * several stages need. Most of the picture is therefore decided by the numbers in these messages.
 * EscortHunters fills in a BattleStage itself, since it also sets the team and IsNew.
 */
namespace Korvane;

/// <summary>What each mode shows of itself, in a battle that stands still.</summary>
static class ModeStages
{
    [Template("Stages/Stronghold")]
    static Node Stronghold() => BattleStage.Open(Modes.Stronghold, 1, new Msg.OccupyProcess { Team1 = 46, Team2 = 31, Process = -62, InState = 3 });

    /// <summary>
    /// The news tell a story in order: team 1 stands at 99, then Won ends the battle with 100.
    /// </summary>
    [Template("Stages/StrongholdEnd")]
    static Node StrongholdEnd() => BattleStage.Open(Modes.Stronghold, 1, new Msg.OccupyProcess { Team1 = 99, Team2 = 31, HoldState = 1, Process = -100, InState = 1 }, Won);

    [Template("Stages/Flags")]
    static Node Flags() => BattleStage.Open(Modes.Flags, 3,
        new Msg.GrabFlagProcess { Countdown = 97 }, Carry(SamplePlayer.Id, 2), Carry(2, 3), Carry(3, 1), Carry(5, 2), Carry(8, 1),
        new Msg.GenerateFlag { Flag = new() { Id = 1, X = 60, Z = -190 } }, new Msg.GenerateFlag { Flag = new() { Id = 2, X = -70, Z = -60 } });

    /// <summary>
    /// Team1 is a share here, with 1 for the whole as in EscortEnd, while the stronghold counts
    /// towards 100.
    /// </summary>
    [Template("Stages/Escort")]
    static Node Escort() => BattleStage.Open(Modes.Escort, 2, new Msg.HuSongProcess { Team1 = 0.36f, InState = 1, Team1Num = 2, StrongholdX = 10, StrongholdZ = -180, EndTime = 84 });

    /// <summary>Seen by the other side, to whom it is new.</summary>
    [Template("Stages/EscortHunters")]
    static Node EscortHunters() => new("Stage")
    {
        new BattleStage { Mode = Modes.Escort, Map = 1, Team = 2, IsNew = true, News = [new Msg.HuSongProcess { Team1 = 0.63f, HoldState = 1, InState = 3, Team1Num = 2, StrongholdX = -11, StrongholdZ = -52, EndTime = 65 }] },
    };

    [Template("Stages/EscortEnd")]
    static Node EscortEnd() => BattleStage.Open(Modes.Escort, 2, new Msg.HuSongProcess { Team1 = 1, HoldState = 1, InState = 1, Team1Num = 4, StrongholdX = -16, StrongholdZ = 121, EndTime = 12 }, Won);

    /// <summary>
    /// Three ships sink three others. No id occurs twice, so nobody who has sunk also shoots.
    /// </summary>
    [Template("Stages/DeathMatch")]
    static Node DeathMatch() => BattleStage.Open(Modes.DeathMatch, 4,
        new Msg.MainHit { PlayerID = 2, TargetID = 3, Killed = true }, new Msg.MainHit { PlayerID = 4, TargetID = 5, Killed = true }, new Msg.MainHit { PlayerID = 1, TargetID = 6, Killed = true });

    /// <summary>
    /// The first count goes to SamplePlayer.Id, each later one to its own index as id: here the
    /// player has 3, id 1 has 4 and id 9 has 1.
    /// </summary>
    [Template("Stages/Stars")]
    static Node Stars() => BattleStage.Open(Modes.Stars, 1, Collected(3, 4, 3, 5, 2, 4, 1, 3, 0, 1));

    /// <summary>The others have enough and only need to hold out.</summary>
    [Template("Stages/StarCountdown")]
    static Node StarCountdown() => BattleStage.Open(Modes.Stars, 2, Collected(2, 7, 3, 6, 2, 5, 1, 5, 0, 4), new Msg.StarProcess { LastDown = 17.4f });

    static Msg.PickFlagA Carry(long player, int flags) => new() { PlayerId = player, OwnFlagCnt = flags };

    /// <summary>
    /// A property, so each use makes a new message and no two stages share one.
    /// </summary>
    static Msg.GameOver Won => new() { WinTeam = 1, Team1 = 100, MvpID = SamplePlayer.Id };

    /// <param name="counts">The player's own first.</param>
    static Msg.StarsSync Collected(params int[] counts) => new()
    {
        Players = { Enumerable.Range(0, counts.Length).Select(i => i == 0 ? SamplePlayer.Id : i) }, Counts = { counts },
        Stars = { new Msg.Star { StarID = 1, X = 50, Z = -190 }, new Msg.Star { StarID = 2, X = -70, Z = -170 }, new Msg.Star { StarID = 3, X = -30, Z = -240 } },
    };
}
