using Msg;

namespace Korvane;

/// <summary>Ranks, leagues and event matches.</summary>
public sealed partial class MainClient
{
    public async Routine<WeeklyRankMembersA> WeeklyRankMembers()
    {
        var a = await DoRequest<WeeklyRankMembersA>(new WeeklyRankMembersR());
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(a.RefreshTime);
        return a;
    }

    public async Routine<WeeklyRankClansA> WeeklyRankClans(bool isSeason) =>
        await DoRequest<WeeklyRankClansA>(new WeeklyRankClansR { IsSeason = isSeason });

    /// <summary>The total rank. What the season's shop still has comes with it; nothing said means its full stock.</summary>
    public async Routine<TotalRankMembersA> TotalRankMembers()
    {
        var a = await DoRequest<TotalRankMembersA>(new TotalRankMembersR());
        GameData.SeasonShopState = a.ShopRemainingNum == ""
            ? [.. Config.season_shop.All.Select(item => item.MaxNum)]
            : CommaList.Ints(a.ShopRemainingNum);
        return a;
    }

    /// <summary>The strongest ships of a quality.</summary>
    public async Routine<PrRankMembersA> PrRankMembers(int quality) =>
        await DoRequest<PrRankMembersA>(new PrRankMembersR { Quality = quality });

    public async Routine<WeekRankRewardA> GetWeekRankReward()
    {
        var a = await DoRequest<WeekRankRewardA>(new WeekRankRewardR());
        TakeWeekRewards(a.WeekRankRewards);
        Me.Gem += a.WeekRankRewards.Sum(reward => reward.Gem);
        GameData.WeeklyRankRefreshTime = GameData.TimeIn(a.WeekRankEnd);
        return a;
    }

    public async Routine<LeagueMembersA> GetLeagueMembers() => await DoRequest<LeagueMembersA>(new LeagueMembersR());

    public async Routine ActiveMatchList()
    {
        var a = await DoRequest<ActiveMatchListA>(new ActiveMatchListR());
        GameData.ActiveMatchList.Clear();
        GameData.ActiveMatchList.AddRange(a.MatchList.Select(MyActiveMatchInfo.ParseFrom));
        GameData.ActiveMatchChange = GameData.GetNeerActiveMatch() is not { } match ? DateTimeOffset.MaxValue
            : match.CurEndTime > GameData.Now ? match.CurEndTime : match.NextBeginTime;
    }

    /// <param name="shipIds">Separated by commas, the chosen ship first; so are their captains.</param>
    public async Routine<StartActiveMatchA.Types.Rlt> StartActiveMatch(int type, string shipIds, string captainIds)
    {
        var a = await DoRequest<StartActiveMatchA>(new StartActiveMatchR { MatchType = type, ShipIds = shipIds, CaptainIds = captainIds },
            isPatient: true);
        if (a.Rlt == StartActiveMatchA.Types.Rlt.Success)
        {
            GoTo(a.PvpHost, a.PvpPort, a.Mode, a.MapId, a.RoomId);
            GameData.IsModeGuide = false;
        }
        return a.Rlt;
    }

    public async Routine<ActiveMatchRewardInfoA> ActiveMatchRewardInfo(long matchId) =>
        await DoRequest<ActiveMatchRewardInfoA>(new ActiveMatchRewardInfoR { MatchId = matchId });

    public async Routine<ReceiveActiveMatchRewardA.Types.Rlt> ReceiveActiveMatchReward(long matchId)
    {
        var a = await DoRequest<ReceiveActiveMatchRewardA>(new ReceiveActiveMatchRewardR { MatchId = matchId });
        if (a.Rlt == ReceiveActiveMatchRewardA.Types.Rlt.Success) (Me.Gem, Me.Gold) = (a.CurGem, a.CurGold);
        return a.Rlt;
    }

    public async Routine<ActiveMatchRankClansA> GetActiveMatchRankClans(long match)
    {
        var a = await DoRequest<ActiveMatchRankClansA>(new ActiveMatchRankClansR { MatchId = match });
        if (a.SelfInfo is { } self) SetRank(match, self.Rank, self.WeekScore);
        return a;
    }

    public async Routine<ActiveMatchRankA> GetActiveMatchRank(long match)
    {
        var a = await DoRequest<ActiveMatchRankA>(new ActiveMatchRankR { MatchId = match });
        if (a.SelfInfo is { } self) SetRank(match, self.Rank, self.WeekScore);
        return a;
    }

    /// <summary>The list may have been fetched anew meanwhile. A clan's points grow without the player, and while its place stays.</summary>
    static void SetRank(long id, int rank, int points)
    {
        if (EventMatch.Find(id) is { } match && (match.SelfRank != rank || match.IsOfClans())) (match.SelfRank, match.SelfPoint) = (rank, points);
    }

    /// <summary>They are told once, here or with the player's record: what is still to be shown waits on.</summary>
    static void TakeWeekRewards(IReadOnlyCollection<WeekRankReward> rewards)
    {
        if (rewards.Count == 0) return;
        GameData.WeeklyRankRewards.Clear();
        GameData.WeeklyRankRewards.AddRange(rewards);
    }
}
