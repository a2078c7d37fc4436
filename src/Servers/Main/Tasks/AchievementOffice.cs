using Msg;

namespace Korvane;

/// <summary>Stars for what a player has done over time.</summary>
sealed class AchievementOffice : Office
{
    public AchievementOffice(MainServer server) : base(server)
    {
        On<AchievementR>((me, _) => new AchievementA
        {
            Ach = { Config.achievement.All.Select(row => Find(me, (AchType)row.Id)) },
        });
        On<AchievementFinishR>((me, ask) => new AchievementFinishA
        {
            Rlt = Finish(me, ask.AchId), Gem = me.Info.Gem, PlayerLv = me.Info.Lv, PlayerExp = me.Info.Exp,
        });
    }

    static AchievementFinishA.Types.Rlt Finish(Account me, AchType kind)
    {
        if (Config.achievement.Find((int)kind) is not { } row) return AchievementFinishA.Types.Rlt.ErrNotExist;
        var achievement = Find(me, kind);
        int next = achievement.Star + 1;
        if (next >= row.Condition.Count) return AchievementFinishA.Types.Rlt.ErrMaxFinished;
        if (Progress(me, kind) < row.Condition[next]) return AchievementFinishA.Types.Rlt.ErrNotReached;
        achievement.Star = next;
        me.Info.Gem += row.Gem[next];
        Growth.GainExp(me, row.Exp[next]);
        return AchievementFinishA.Types.Rlt.Success;
    }

    static Achievement Find(Account me, AchType kind)
    {
        if (me.Achievements.Find(achievement => achievement.AchId == kind) is { } known) return known;
        me.Achievements.Add(new Achievement { AchId = kind });
        return me.Achievements[^1];
    }

    static int Progress(Account me, AchType kind) => kind switch
    {
        AchType.AtDonate => me.Info.DonateCnt,
        AchType.AtArena => Growth.BestLeague(me),
        AchType.AtShipCnt => me.Ships.Count(ship => ship.Builded),
        AchType.AtWinTimes => me.Info.WinTimes,
        AchType.AtKillCnt => me.Info.KillCount,
        AchType.AtMvpcnt => me.Info.MvpTimes,
        AchType.AtTeam => me.Info.JoinClanTimes,
        _ => 0,
    };
}
