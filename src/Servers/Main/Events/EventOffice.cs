using Msg;

namespace Korvane;

/// <summary>Events: one event match that opens at weekends, and no calendars that would pop up.</summary>
sealed class EventOffice : Office
{
    const int AllSigned = 8, Saturday = 5, DaySeconds = 86400;
    const int FreeChoice = 1;

    public EventOffice(MainServer server) : base(server)
    {
        On<GetActiveInfoR>((_, _) => new GetActiveInfoA { NewSignIndex = AllSigned });
        On<ActiveMatchListR>((_, _) => new ActiveMatchListA { MatchList = { Weekend() } });
    }

    ActiveMatchInfo Weekend()
    {
        int left = Calendar.WeekEnds, weekend = (7 - Saturday) * DaySeconds;
        return new ActiveMatchInfo
        {
            Type = FreeChoice, MatchId = Calendar.Week, SettlementTime = left, SelfRank = 1,
            NextBeginTime = left > weekend ? left - weekend : left + Saturday * DaySeconds, CurEndTime = left > weekend ? 0 : left,
        };
    }
}
