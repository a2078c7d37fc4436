using Msg;

namespace Korvane;

/// <summary>The battle pass: levels that open day by day, reached by what battles score.</summary>
sealed class PassOffice : Office
{
    const int OpenAtFirst = 5, Premium = 2;

    public PassOffice(MainServer server) : base(server)
    {
        On<GetBattlePassInfoR>(Show);
        On<ReceiveBattlePassRewardR>(Take);
        On<BattlePassQuickLvUpR>(QuickLevel);
    }

    /// <summary>Of the table's seasons the one that runs. After the last they come again.</summary>
    int Season => (Calendar.Season - 1) % Config.battle_pass_reward.All.Max(row => row.Season) + 1;

    Config.battle_pass_reward.Types.Record[] Rows(bool isPaid)
    {
        int season = Season;
        return [.. Config.battle_pass_reward.All.Where(row => row.Season == season && row.IsBuy != 0 == isPaid)];
    }

    int Open(Account me)
    {
        int day = Calendar.Day % Korvane.Calendar.SeasonDays + 1;
        return Math.Min(me.PassRewards.Length, OpenAtFirst + day + (me.PassVip == Premium ? Ahead : 0));
    }

    public void Renew(Account me)
    {
        if (me.PassSeason == Calendar.Season) return;
        (me.PassSeason, me.PassScore, me.PassVip, me.PassRewards) = (Calendar.Season, 0, 0, new int[Rows(isPaid: false).Length]);
    }

    static int Ahead => Config.battle_pass_config.Row.VipQuickOpenNum;

    /// <summary>Gives a pass that was paid for; the premium one reaches some levels at once. False: he has it, or a better one.</summary>
    public bool Raise(Account me, int goods)
    {
        Renew(me);
        int grade = goods == Passes.Premium ? Premium : 1;
        if (me.PassVip >= grade) return false;
        me.PassVip = grade;
        if (grade < Premium) return true;
        var free = Rows(isPaid: false);
        int reached = Enumerable.Range(1, free.Length).Count(level => me.PassScore >= Threshold(free, level));
        me.PassScore = Math.Max(me.PassScore, Threshold(free, reached + Ahead));
        return true;
    }

    /// <summary>What answers about anything that was paid for tell too.</summary>
    public (int Score, int Open, int Vip) Standing(Account me)
    {
        Renew(me);
        return (me.PassScore, Open(me), me.PassVip);
    }

    GetBattlePassInfoA Show(Account me, GetBattlePassInfoR ask)
    {
        Renew(me);
        return new GetBattlePassInfoA
        {
            SeasonUnlockIndex = Open(me), CurScore = me.PassScore, VipState = me.PassVip, Season = Season,
            ReceiveProgress = string.Join(',', me.PassRewards), SeasonEndTime = Calendar.SeasonEnds, NextSeasonBeginTime = Calendar.SeasonEnds,
        };
    }

    ReceiveBattlePassRewardA Take(Account me, ReceiveBattlePassRewardR ask)
    {
        if (me.PassSeason != Calendar.Season) return new ReceiveBattlePassRewardA { Rlt = ReceiveBattlePassRewardA.Types.Rlt.ErrHasNewSeason };
        var free = Rows(isPaid: false);
        if (ask.Index < 1 || ask.Index > Open(me)) return new ReceiveBattlePassRewardA();
        if (ask.IsVipReward && me.PassVip < 1) return new ReceiveBattlePassRewardA { Rlt = ReceiveBattlePassRewardA.Types.Rlt.ErrNotVip };
        if (me.PassScore < Threshold(free, ask.Index)) return new ReceiveBattlePassRewardA { Rlt = ReceiveBattlePassRewardA.Types.Rlt.ErrScoreNotEnough };
        int taken = me.PassRewards[ask.Index - 1];
        if (taken != (ask.IsVipReward ? 1 : 0)) return new ReceiveBattlePassRewardA { Rlt = ReceiveBattlePassRewardA.Types.Rlt.ErrHasReceived };
        var row = ask.IsVipReward ? Rows(isPaid: true).FirstOrDefault(paid => paid.Index == ask.Index) : free[ask.Index - 1];
        if (row == null) return new ReceiveBattlePassRewardA();

        me.PassRewards[ask.Index - 1] = taken + 1;
        var loot = Gifts.Give(me, Prize.Of(row), Dice);
        return new ReceiveBattlePassRewardA { Rlt = ReceiveBattlePassRewardA.Types.Rlt.Success, ChestGold = loot.Gold, Pices = { loot.Pices } };
    }

    BattlePassQuickLvUpA QuickLevel(Account me, BattlePassQuickLvUpR ask)
    {
        if (me.PassSeason != Calendar.Season) return new BattlePassQuickLvUpA { Rlt = BattlePassQuickLvUpA.Types.Rlt.ErrHasNewSeason, CurScore = me.PassScore, CurGem = me.Info.Gem };
        var free = Rows(isPaid: false);
        var rlt = BattlePassQuickLvUpA.Types.Rlt.Other;
        if (ask.Index >= 1 && ask.Index < Open(me))
        {
            int from = Threshold(free, ask.Index), to = Threshold(free, ask.Index + 1);
            rlt = me.PassVip < 1 ? BattlePassQuickLvUpA.Types.Rlt.ErrNotVip
                : me.PassScore >= to ? BattlePassQuickLvUpA.Types.Rlt.ErrHasUnlock
                : me.PassScore < from ? BattlePassQuickLvUpA.Types.Rlt.ErrScoreNotEnough
                : me.Info.Gem < free[ask.Index].NeedToken ? BattlePassQuickLvUpA.Types.Rlt.ErrGemNotEnough
                : BattlePassQuickLvUpA.Types.Rlt.Success;
            if (rlt == BattlePassQuickLvUpA.Types.Rlt.Success)
            {
                me.Info.Gem -= free[ask.Index].NeedToken;
                me.PassScore = to;
            }
        }
        return new BattlePassQuickLvUpA { Rlt = rlt, CurScore = me.PassScore, CurGem = me.Info.Gem };
    }

    static int Threshold(Config.battle_pass_reward.Types.Record[] rows, int level) => rows.Take(level).Sum(row => row.NeedScore);
}
