using Msg;

namespace Korvane;

/// <summary>The clan's boss as her hunters see her.</summary>
static class BossStages
{
    [Template("Stages/ClanBoss")]
    static Node Up() => Open(BossStates.Here);

    [Template("Stages/ClanBossSunk")]
    static Node Sunk() => Open(BossStates.Sunk);

    [Template("Stages/ClanBossRanks")]
    static Node Ranks() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Open<BossBattleDamageRankMgr>(ranks => ranks.Init(Sample(0).Players)));

    [Template("Stages/ClanBossRules")]
    static Node Rules() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Open<BossBattleRulesMgr>(rules => rules.Init(7)));

    [Template("Stages/ClanBossRecord")]
    static Node Record() => Stage.Battle("battle_boss", _ =>
    {
        SamplePlayer.SetOut();
        GameData.SetBattleKind(BattleMode.Boss);
        (GameData.BossMaxHP, GameData.BossCurHP) = (286_000, 103_000);
    }, after: 0.5f, () => BattleUI.Ins!.ShowBossRecord(new() { TotalDamage = 43_000, Rank = 1, RewardGold = 300 }, 14_000));

    static Node Open(int state) => Stage.Menu(SetOut, menu => menu.Open<BossBattleSceneMgr>(boss => boss.Init(Sample(state))));

    static void SetOut()
    {
        SamplePlayer.SetOut();
        GameData.MyPlayerInfo!.ClanJob = ClanJob.Leader;
        GameData.MyPlayerInfo.ClanBossRemainingTime = GameData.TimeIn(41_076);
        GameData.MyPlayerInfo.ClanBossNextRefreshTime = GameData.TimeIn(62_676);
    }

    static GetClanBossInfoA Sample(int state)
    {
        (string Name, string Region, int Damage)[] members = [("Mira", "IN", 41), ("Nightjar", "FR", 36), ("Juniper", "GB", 29), ("Old Tom", "IE", 24), ("Wren", "NL", 19), ("Lulu", "BE", 14)];
        return new()
        {
            Rlt = GetClanBossInfoA.Types.Rlt.Success, BossState = state, BossCurHp = state == BossStates.Here ? 112_000 : 0, BossMaxHp = 286_000, BattleTimes = 1, DamageRank = 3, Damage = 29_000, RewardGem = 41, Lv = 7, LastBattleTime = 9999, HasBekillTimes = 6,
            Players = { members.Select((member, i) => new Player4BossRank { Id = member.Name == "Juniper" ? SamplePlayer.Id : i + 1, Name = member.Name, Region = member.Region, Score = 900 - 90 * i, Damage = member.Damage * 1000, Rank = i + 1 }) },
        };
    }
}
