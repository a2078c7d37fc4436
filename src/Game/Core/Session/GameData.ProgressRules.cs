namespace Korvane;

/// <summary>Where the player stands, and what is waiting for him.</summary>
public static partial class GameData
{
    public static int GetArenaLvByScore(int score) => Leagues.Of(score);

    public static int MyArenaLv() => GetArenaLvByScore(MyPlayerInfo?.Score ?? 0);

    /// <summary>The flag's picture; "NAN" for a country that has none.</summary>
    public static string GetFalgName(string region) => Config.country.Find(region)?.Flag ?? "NAN";

    /// <summary>From the own clan, whichever the player looks at.</summary>
    public static Msg.Player4Clan? GetClanMemberById(long id) => OwnClan?.Members.FirstOrDefault(member => member.Id == id);

    /// <summary>How much of all achievements is done, in per cent.</summary>
    public static int GetAchiProgress()
    {
        var rows = Config.achievement.All;
        int steps = rows.Count * (rows[0].Condition.Count - 1);
        return steps == 0 ? 0 : Achs.Values.Sum(ach => ach.Star) * 100 / steps;
    }

    /// <summary>The event match to put first: one that runs, else the one that begins soonest.</summary>
    public static MyActiveMatchInfo? GetNeerActiveMatch()
    {
        if (ActiveMatchList.Find(match => match.CurEndTime > Now) is { } running) return running;
        return ActiveMatchList
            .Where(match => match.SettlementTime > Now && GetNowTimeSpanSec(match.NextBeginTime) < 999999)
            .MinBy(match => GetNowTimeSpanSec(match.NextBeginTime));
    }

    /// <summary>The slot of the first chest that waits for another to unlock, or -1.</summary>
    public static int GetWaitOpenChest() => BattleChests.Values.FirstOrDefault(chest => chest.State == ChestStates.Queued)?.Idx ?? -1;

    public static bool TopUpCanReceive()
    {
        var rewards = Config.top_up.All;
        return TopUpHasReceivedState.Where((received, i) => !received && TopUpHasChargeToken >= rewards[i].Token).Any();
    }

    /// <summary>Whether the campaign has a reward to give out.</summary>
    public static bool CheckPveCanReveice()
    {
        if (PveInfo is not { } pve) return false;
        return pve.HasFmRankReward || pve.HasFmBesterReward || Enumerable.Range(1, pve.PveIndex).Any(PveReward.IsDue);
    }

    /// <summary>Counts what the client knows by itself; the server counts too.</summary>
    public static void UpdateTaskProgress(int taskId, int times = 1)
    {
        if (!MyTaskList.TryGetValue(taskId, out var task)) return;
        task.Process += times;
        HasChanged();
    }
}
