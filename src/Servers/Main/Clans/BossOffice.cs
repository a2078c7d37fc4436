using Msg;

namespace Korvane;

/// <summary>The clan's boss. Members fight it on their own machines, one after the other, and report what they have done.</summary>
sealed class BossOffice : Office
{
    const int Shown = 7;

    public BossOffice(MainServer server) : base(server)
    {
        On<GetClanBossInfoR>(Show);
        On<GetClanBossDamageRankR>((me, _) => new GetClanBossDamageRankA { Players = { Of(me) is { } boss ? Ranking(boss) : [] } });
        On<ChallengeBossR>(Challenge);
        On<GetChallengeBossRecordR>(Report);
        On<ReceiveClanBossRewardR>((me, _) =>
        {
            if (Clans.Of(me.Id) is { } clan && Of(clan) is var boss && !IsHere(boss)) Settle(clan, boss, me);
            return new ReceiveClanBossRewardA { CurGem = me.Info.Gem };
        });
        On<ResetClanBossR>((me, ask) => new ResetClanBossA { Rlt = Reset(me, ask.Method), CurFund = Clans.Of(me.Id)?.Info.Fund ?? 0, CurGem = me.Info.Gem });
        server.OnSnapshot += (me, player) =>
        {
            if (Of(me) is not { } boss) return;
            (player.NextBossRefresh, player.CurBossRemainingTime) = (Next(boss), Left(boss));
            (player.Gem, player.ClanToken) = (me.Info.Gem, me.Info.ClanToken);      // with what the last one was still worth
        };
    }

    Clans Clans => Server.Clans;

    static Config.boss_config.Types.Record Rules => Config.boss_config.Row;

    int Next(ClanBoss boss) => Calendar.Until(boss.Came.AddSeconds(Rules.BossRefreshTime));
    int Left(ClanBoss boss) => boss.IsSunk ? 0 : Calendar.Until(boss.Came.AddSeconds(Rules.BossDurationTime));
    bool IsHere(ClanBoss boss) => Left(boss) > 0;

    ClanBoss? Of(Account me) => Clans.Of(me.Id) is { } clan ? Of(clan) : null;

    /// <summary>The boss that is there, or was there last.</summary>
    public ClanBoss Of(Clan clan)
    {
        if (clan.Boss is { } old && Next(old) > 0) return old;
        var boss = new ClanBoss { Came = Calendar.Now };
        if (clan.Boss is { } last)
        {
            foreach (var member in Clans.Accounts(clan)) Settle(clan, last, member);
            (boss.Lv, boss.Kills) = (Math.Clamp(last.Lv + (last.IsSunk ? 1 : -1), 1, Config.boss_lv.All.Count), last.Kills);
        }
        boss.Hp = boss.Row.Hp;
        return clan.Boss = boss;
    }

    /// <summary>Who has just come may not fight her yet, and has no part in her end: else one could collect from clan to clan.</summary>
    bool IsActive(Account member) => Calendar.Until(member.ClanFrom) == 0;

    int Reward(ClanBoss boss, Account member) => IsActive(member) ? boss.Reward(member.Id) : 0;

    /// <summary>Gems for everybody when she was sunk, and tokens for some.</summary>
    void Settle(Clan clan, ClanBoss boss, Account member)
    {
        member.Info.Gem += Reward(boss, member);
        if (boss.Settled.Add(member.Id) && boss.IsSunk && IsActive(member) && Dice.NextDouble() < boss.Row.DropRate) Clans.Earn(clan, member.Id, ServerRules.Of.Clans.BossTokens);
    }

    GetClanBossInfoA Show(Account me, GetClanBossInfoR ask)
    {
        if (Of(me) is not { } boss) return new GetClanBossInfoA { Rlt = GetClanBossInfoA.Types.Rlt.ErrNotClan };
        bool isSettled = boss.Settled.Contains(me.Id);
        return new GetClanBossInfoA
        {
            Rlt = GetClanBossInfoA.Types.Rlt.Success, NextBossRefresh = Next(boss), CurBossRemainingTime = Left(boss),
            BossState = IsHere(boss) ? BossStates.Here
                : boss.IsSunk ? isSettled ? BossStates.SunkAndPaid : BossStates.Sunk
                : isSettled ? BossStates.EscapedAndPaid : BossStates.Escaped,
            BossCurHp = boss.Hp, BossMaxHp = boss.Row.Hp, BattleTimes = Fights(me, boss), DamageRank = boss.Place(me.Id),
            Damage = boss.Damage.GetValueOrDefault(me.Id), RewardGem = Reward(boss, me), Players = { Ranking(boss).Take(Shown) },
            LastBattleTime = Calendar.Since(me.BossFoughtAt), HasBekillTimes = boss.Kills, HasReset = boss.IsReset, Lv = boss.Lv,
        };
    }

    static int Fights(Account me, ClanBoss boss) => me.BossSeen == boss.Came ? me.BossFights : 0;

    IEnumerable<Player4BossRank> Ranking(ClanBoss boss) => boss.Ranking.Select((id, place) => Server.People.Find(id) is not { } who ? null : new Player4BossRank
    {
        Id = id, Name = who.Name, Score = who.Score, Region = who.Region, Damage = boss.Damage[id], Rank = place + 1,
    }).OfType<Player4BossRank>();

    ChallengeBossA Challenge(Account me, ChallengeBossR ask)
    {
        if (Of(me) is not { } boss) return new ChallengeBossA();
        var answer = new ChallengeBossA
        {
            BossCurHp = boss.Hp, BossMaxHp = boss.Row.Hp, BossCannonDamage = boss.Row.MainDamage, BossoTorpedoDamage = boss.Row.SubDamage,
            Success = IsHere(boss) && IsActive(me) && Calendar.Since(me.BossFoughtAt) >= Rules.BattleFreeCd,
        };
        if (!answer.Success) return answer;
        (me.BossFights, me.BossSeen, me.BossFoughtAt) = (Fights(me, boss) + 1, boss.Came, Calendar.Now);
        me.BossReport = null;
        return answer;
    }

    /// <summary>Takes the damage of one fight. A report is insisted on: it may come twice, and counts once.</summary>
    GetChallengeBossRecordA Report(Account me, GetChallengeBossRecordR ask)
    {
        if (Clans.Of(me.Id) is not { } clan || me.BossFights == 0) return new GetChallengeBossRecordA();
        if (me.BossReport is { } told) return told;
        var boss = Of(clan);
        // The boss may have gone meanwhile: then there is nothing left to strike.
        if (boss.Came == me.BossSeen) Strike(clan, boss, me.Id, ask.Damage);
        me.Info.Gold += Rules.BattleAward;
        return me.BossReport = new GetChallengeBossRecordA { TotalDamage = boss.Damage.GetValueOrDefault(me.Id), Rank = boss.Place(me.Id), RewardGold = Rules.BattleAward };
    }

    /// <summary>A rival attacks her too, while she is there.</summary>
    public void Send(Clan clan, long rival)
    {
        if (clan.Boss != null && Of(clan) is var boss && IsHere(boss)) Strike(clan, boss, rival, boss.Row.Hp / Dice.Next(20, 60));
    }

    void Strike(Clan clan, ClanBoss boss, long by, int damage)
    {
        damage = Math.Clamp(damage, 0, boss.Hp);
        if (damage == 0) return;
        boss.Hp -= damage;
        boss.Damage[by] = boss.Damage.GetValueOrDefault(by) + damage;
        if (!boss.IsSunk) return;
        boss.Kills++;
        boss.Settled.Clear();       // the last report may come after she had got away, and somebody had seen to that
        clan.Info.Prestige += boss.Row.KillAwardPrestige;
        Clans.Notify(clan, NoticeType.NtPrestigeChange, $"{clan.Info.Prestige}");
    }

    /// <summary>Calls a sunk boss back at once. Once a day, for the clan's fund or a member's gems.</summary>
    ResetClanBossA.Types.Rlt Reset(Account me, int method)
    {
        if (Clans.Of(me.Id) is not { } clan) return ResetClanBossA.Types.Rlt.Other;
        var boss = Of(clan);
        if (boss.IsReset) return ResetClanBossA.Types.Rlt.HasRestErr;
        if (!boss.IsSunk) return ResetClanBossA.Types.Rlt.Other;
        if (method == BossRecall.ForFund)
        {
            if (!clan.IsLed(me.Id)) return ResetClanBossA.Types.Rlt.NotLeaderErr;
            if (clan.Info.Fund < Rules.ResetCostFund) return ResetClanBossA.Types.Rlt.NotEnoughFundErr;
            clan.Info.Fund -= Rules.ResetCostFund;
            Clans.Notify(clan, NoticeType.NtFundChange, $"{clan.Info.Fund}", except: me.Id);
        }
        else
        {
            if (me.Info.Gem < Rules.ResetCostToken) return ResetClanBossA.Types.Rlt.NotEnoughTokenErr;
            me.Info.Gem -= Rules.ResetCostToken;
        }
        foreach (var member in Clans.Accounts(clan)) Settle(clan, boss, member);
        clan.Boss = new ClanBoss { Lv = boss.Lv, Hp = boss.Row.Hp, Came = Calendar.Now, Kills = boss.Kills, IsReset = true };
        return ResetClanBossA.Types.Rlt.Success;
    }
}
