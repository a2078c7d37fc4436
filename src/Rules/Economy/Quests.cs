using Quest = Config.adventure.Types.Record;

namespace Korvane;

/// <summary>The islands' quests: their kinds, and how one follows the other.</summary>
public static class Quests
{
    public const int
        Wins = 1,
        StrongholdWins = 2,
        EscortWins = 3,
        BestPlayer = 4,
        ClanWins = 5,
        Sinkings = 6,
        GunSinkings = 7,
        TorpedoSinkings = 8,
        TwinTorpedoSinkings = 9,
        CrossbowSinkings = 10,
        RamSinkings = 11,
        WinsInARow = 12,
        BestScore = 13,
        ShipWins = 14,
        ShipStrongholdWins = 15,
        ShipEscortWins = 16,
        ShipBestPlayer = 17,
        ShipSinkings = 18,
        CaptainWins = 19,
        CaptainStrongholdWins = 20,
        CaptainEscortWins = 21,
        CaptainBestPlayer = 22,
        CaptainSinkings = 23,
        ShipLevel = 24,
        CaptainLevel = 25,
        FromMates = 26,
        ForMates = 27,
        Sailors = 28,
        StarWins = 29,
        ShipStarWins = 30;

    public static Quest? First(int island) => Config.adventure.All.FirstOrDefault(quest => quest.IslandId == island && quest.LastId == 0);

    /// <summary>The next one of the island, then the first of the next island; the last row marks the end of them all.</summary>
    public static int After(Quest done) => done.NextId != 0 ? done.NextId : First(done.IslandId + 1)?.Id ?? Config.adventure.All.Count;

    /// <summary>How far a quest is that asks for what somebody has; null for all others, which count what he does.</summary>
    /// <param name="shipLevel">Of a ship by her number; null for one that he doesn't have.</param>
    /// <param name="captainLevel">The same of a captain.</param>
    /// <param name="sailors">How many he has of a level.</param>
    public static int? Reached(Quest quest, Func<int, int?> shipLevel, Func<int, int?> captainLevel, Func<int, int> sailors) => quest.QuestType switch
    {
        ShipLevel => shipLevel(quest.Param[0]) >= quest.Param[2] ? 1 : 0,
        CaptainLevel => captainLevel(quest.Param[1]) >= quest.Param[2] ? 1 : 0,
        Sailors => sailors(quest.Param[2]),
        _ => null,
    };
}
