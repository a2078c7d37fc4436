using Msg;

namespace Korvane;

/// <summary>The clan's boss.</summary>
public sealed partial class MainClient
{
    public async Routine<GetClanBossInfoA> GetClanBossInfo()
    {
        bool isNext = Me.ClanBossNextRefreshTime <= GameData.Now;
        var a = await DoRequest<GetClanBossInfoA>(new GetClanBossInfoR());
        Me.ClanBossNextRefreshTime = GameData.TimeIn(a.NextBossRefresh);
        Me.ClanBossRemainingTime = GameData.TimeIn(a.CurBossRemainingTime);
        if (a.Rlt == GetClanBossInfoA.Types.Rlt.ErrNotClan) ForgetClan();
        else if (isNext) await GetPlayerInfo();     // with what the last one was still worth
        return a;
    }

    /// <summary>Opens a battle with it. False: not now.</summary>
    public async Routine<bool> IChallengeBoss()
    {
        var a = await DoRequest<ChallengeBossA>(new ChallengeBossR());
        (GameData.BossCurHP, GameData.BossMaxHP) = (a.BossCurHp, a.BossMaxHp);
        (GameData.BossCannonDamage, GameData.BossTorpedoDamage) = (a.BossCannonDamage, a.BossoTorpedoDamage);
        return a.Success;
    }

    /// <summary>Reports the damage of a battle; the answer is what it comes to.</summary>
    public async Routine<GetChallengeBossRecordA> GetChallengeBossRecord(int damage) =>
        await DoRequest<GetChallengeBossRecordA>(new GetChallengeBossRecordR { Damage = damage });

    public async Routine<GetClanBossDamageRankA> GetClanBossDamageRank() => await DoRequest<GetClanBossDamageRankA>(new GetClanBossDamageRankR());

    /// <summary>The answer tells the gems, but not the tokens that she may have dropped.</summary>
    public async Routine ReceiveClanBossReward()
    {
        await DoRequest<ReceiveClanBossRewardA>(new ReceiveClanBossRewardR(), a => Me.Gem = a.CurGem);
        await GetPlayerInfo();
    }

    /// <param name="type">How it is paid for.</param>
    public async Routine<ResetClanBossA.Types.Rlt> ResetClanBoss(int type)
    {
        var a = await DoRequest<ResetClanBossA>(new ResetClanBossR { Method = type });
        Me.Gem = a.CurGem;
        GameData.OwnClan?.Fund = a.CurFund;
        return a.Rlt;
    }
}
