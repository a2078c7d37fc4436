namespace Korvane;

/// <summary>An expedition in the fog, and what is asked and told between its stages.</summary>
static class PveStages
{
    [Template("Stages/Expedition")]
    static Node Chart() => Stage.Menu(SetOut, menu => menu.Open<PveMgr>());

    [Template("Stages/ExpeditionRewards")]
    static Node Rewards() => Stage.Menu(SetOut, menu => PveRewardListMgr.Open(4));

    [Template("Stages/ExpeditionBest")]
    static Node Best() => Stage.Menu(() => SetOut(Campaign.EndlessChapter), menu => menu.Open<PveRewardListMgr>(list => list.Init(Campaign.EndlessChapter, new() { FinalModeRankRewardState = 1, FinalModeSelfRank = 214 })));

    [Template("Stages/ExpeditionRanks")]
    static Node Ranks() => Stage.Menu(SetOut, menu => menu.Open<PveFMRankMgr>(ranks => ranks.Init(Ranking())));

    [Template("Stages/ExpeditionEndless")]
    static Node Endless() => Stage.Menu(() => SetOut(Campaign.EndlessChapter), menu => menu.Open<PveMgr>());

    [Template("Stages/ExpeditionRules")]
    static Node Rules() => Stage.Menu(() => SetOut(Campaign.EndlessChapter), menu => menu.Show<PveRulesMgr>());

    [Template("Stages/ExpeditionBattle")]
    static Node Battle() => Sail(battle => battle.PTU.ShowBuff());

    [Template("Stages/ExpeditionPerks")]
    static Node Perks() => Sail(_ => { }, stage: 1);

    [Template("Stages/ExpeditionPause")]
    static Node Pause() => Sail(battle => battle.PTU.Pause());

    [Template("Stages/ExpeditionRaise")]
    static Node Raise() => Sail(battle => battle.Open<PveRebirthMgr>());

    [Template("Stages/ExpeditionTime")]
    static Node Time() => Sail(battle => battle.Open<PveRecoverMgr>());

    [Template("Stages/ExpeditionWon")]
    static Node Won() => Sail(battle => battle.Open<PveSuccessMgr>(), stage: 5);

    [Template("Stages/ExpeditionEnd")]
    static Node End() => Sail(battle => battle.ShowOver(PveEnd.Best), stage: 9);

    [Template("Stages/ExpeditionBeyond")]
    static Node Beyond() => Sail(_ => { }, stage: 12, chapter: 11);

    static Node Sail(Action<PVPMgrPve> then, int stage = 7, int chapter = 4) => Stage.Battle(chapter < Campaign.EndlessChapter ? "battle_pve4" : "battle_pve5", battle =>
    {
        SamplePlayer.SetOut();
        GameData.SetBattleKind(BattleMode.Pve);
        GameData.PveInfo = Sample(chapter);
        (battle.PveShipId, battle.PveIndex, battle.PveRemainingTime, battle.HasPveReBirthTime) = (5, stage, 526, true);
        if (stage == 1) battle.WaitChooseBuffs.AddRange([Campaign.Repair, 1, 18]);
        foreach (int perk in (int[])[4, 4, 5, 5, 7, 11]) battle.AddCurBuffs(perk);
    }, after: 1.2f, () => then((PVPMgrPve)PVPMgr.Ins));

    static void SetOut() => SetOut(4);

    static void SetOut(int chapter)
    {
        SamplePlayer.SetOut();
        GameData.PveInfo = Sample(chapter);
        GameData.PveRewardReceiveIndex = [4, 4, 3, 2, 0, 0, 0, 0, 0, 0, 1];
        if (chapter == Campaign.EndlessChapter) GameData.PveRewardReceiveIndex = [4, 4, 4, 4, 4, 4, 4, 4, 4, 4, 1];
    }

    static Msg.GetPveFMRankA Ranking()
    {
        (string Name, string Region, int Level, string Time)[] best =
            [("Grey Gull", "SE", 41, "14:52"), ("Nightjar", "FR", 38, "14:07"), ("Marisol", "ES", 38, "14:31"), ("Dolores", "AR", 35, "13:48"), ("Finn", "FI", 33, "14:20"), ("Taro", "JP", 31, "12:55"), ("Aykut", "TR", 30, "14:44"), ("Wren", "NL", 29, "11:02")];
        return new()
        {
            ShipId = 5, SelfInfo = new() { Id = SamplePlayer.Id, Name = "Juniper", Region = "GB", Score = 486, Level = 12, RecordTime = "09:26", Rank = 214 },
            Players = { best.Select((player, i) => new Msg.Player4PveRank { Id = i + 1, Name = player.Name, Region = player.Region, Score = 2400 - 200 * i, Level = player.Level, RecordTime = player.Time, Rank = i + 1 }) },
        };
    }

    public static Msg.GetPveInfoA Sample(int chapter = 4) => new()
    {
        PveIndex = chapter, PveSubIndex = chapter < Campaign.EndlessChapter ? 7 : 0, BestSubIndex = chapter < Campaign.EndlessChapter ? 6 : 12, IsCanPlayFinal = true, PveSelfRank = 214,
        Bester = new Msg.PveFinalModeBester { PlayerId = 1, Name = "Grey Gull", BestLevel = 41 },
    };
}
