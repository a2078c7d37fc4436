using Msg;

namespace Korvane;

/// <summary>Event matches of all kinds, running, waiting and over.</summary>
static class MatchStages
{
    static void SetOut()
    {
        SamplePlayer.SetOut();
        Put(ActiveMatchKind.Clans, 0, runs: 0, opens: 0, settles: 0, rank: 12, points: 1240);
        Put(ActiveMatchKind.OneShip, 5, runs: 101_553, opens: 500_000, settles: 105_153, rank: 128, points: 36);
        Put(ActiveMatchKind.OneQuality, 3, runs: 24_012, opens: 500_000, settles: 27_612, rank: 1500, points: 9);
        Put(ActiveMatchKind.FullPower, 0, runs: 0, opens: 8109, settles: 213_309, rank: 57, points: 21);
        Put(ActiveMatchKind.Hunt, 8, runs: 0, opens: 72_909, settles: 299_709, rank: 214, points: 12);
    }

    static void Put(ActiveMatchKind kind, int param, int runs, int opens, int settles, int rank, int points) => GameData.ActiveMatchList.Add(new MyActiveMatchInfo
    {
        MatchId = GameData.ActiveMatchList.Count + 1, Type = (int)kind, Param = param, CurEndTime = GameData.TimeIn(runs), NextBeginTime = GameData.TimeIn(opens), SettlementTime = GameData.TimeIn(settles), SelfRank = rank, SelfPoint = points,
        TaskList = [Task(1, 3, 3, 200), Task(2, 2, 3, 400), Task(3, 6, 10, 400)],
    });

    static ActiveMatchTask Task(int id, int done, int of, int gold) => new() { CfgId = id, Progress = done, Condition = of, RewardGold = gold };

    static Node Matches(Action<MenuMgr>? then = null) => Stage.Menu(SetOut, menu => menu.Open<ActiveMatchListMgr>(_ => then?.Invoke(menu)));

    [Template("Stages/Matches")]
    static Node List() => Matches();

    [Template("Stages/Match")]
    static Node Detail() => Matches(_ => ActiveMatchDetailMgr.Show(2));

    [Template("Stages/MatchRanks")]
    static Node Ranks() => Matches(menu => menu.Open<ActiveMatchRankMgr>(ranks => ranks.Init(EventMatch.Find(2)!, new ActiveMatchRankA { SelfInfo = RankStages.Own, Players = { RankStages.Players } })));

    [Template("Stages/MatchRanksClans")]
    static Node RanksOfClans() => Matches(menu => menu.Open<ActiveMatchRankMgr>(ranks => ranks.Init(EventMatch.Find(1)!, new ActiveMatchRankClansA { SelfInfo = RankStages.Clans.First(clan => clan.Tag == "TIDE"), Clans = { RankStages.Clans } })));

    [Template("Stages/MatchReward")]
    static Node Reward() => Matches(menu => menu.Open<ActiveMatchRewardMgr>(reward => reward.Init(1, new ActiveMatchRewardInfoA { SelfRank = 12, SelfRate = 18, RankReward = 40 })));
}
