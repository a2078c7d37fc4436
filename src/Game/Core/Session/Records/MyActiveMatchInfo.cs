namespace Korvane;

/// <summary>An event match: it runs at times, until it is settled.</summary>
public sealed class MyActiveMatchInfo
{
    public long MatchId { get; set; }
    public int Type { get; set; }
    public int Param { get; set; }
    public DateTimeOffset NextBeginTime { get; set; }
    public DateTimeOffset CurEndTime { get; set; }
    public DateTimeOffset SettlementTime { get; set; }
    public int SelfRank { get; set; }
    public int SelfPoint { get; set; }
    public List<Msg.ActiveMatchTask> TaskList { get; set; } = [];

    /// <summary>The only ones admitted; empty admits all.</summary>
    public List<int> ShipIds { get; set; } = [];

    public List<int> CaptainIds { get; set; } = [];

    public static MyActiveMatchInfo ParseFrom(Msg.ActiveMatchInfo match) => new()
    {
        MatchId = match.MatchId,
        Type = match.Type,
        Param = match.Param,
        NextBeginTime = GameData.TimeIn(match.NextBeginTime),
        CurEndTime = GameData.TimeIn(match.CurEndTime),
        SettlementTime = GameData.TimeIn(match.SettlementTime),
        SelfRank = match.SelfRank,
        SelfPoint = match.SelfPoint,
        TaskList = [.. match.TaskList],
        ShipIds = CommaList.Ints(match.ShipIds),
        CaptainIds = CommaList.Ints(match.CaptainIds),
    };
}
