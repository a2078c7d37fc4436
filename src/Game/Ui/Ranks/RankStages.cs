using Msg;

namespace Korvane;

/// <summary>Rankings with the player somewhere in them, and his league in each of its states.</summary>
static class RankStages
{
    static readonly (string Name, string Region, int Score, string Clan, int Emblem, int Week, int Change)[] _players =
    [
        ("Marisol", "ES", 4630, "Pinch and Co.", 13, 412, 0), ("Nightjar", "FR", 3900, "Nine Lives", 5, 398, 3), ("Grey Gull", "SE", 4410, "Polite Sharks", 9, 391, -1), ("Taro", "JP", 3310, "Late Tide", 82, 377, 5),
        ("Dolores", "AR", 2600, "Nine Lives", 5, 360, -2), ("Finn", "FI", 2510, "Stormy Petrels", 86, 345, 0), ("Lulu", "BE", 1810, "Slow and Steady", 41, 338, 14), ("Aykut", "TR", 1750, "Bare Bones", 24, 326, -4),
        ("Petra", "CZ", 1210, "Lucky Anchor", 22, 310, 1), ("<Kaito>", "JP", 652, "", 0, 288, 1200), ("محمد", "TR", 604, "Late Tide", 82, 240, 0), ("Old Tom", "IE", 548, "Lantern Watch", 12, 226, 7),
    ];

    static readonly (string Name, string Region, int Emblem, int Points, int Members)[] _clans =
    [
        ("Stormy Petrels", "IE", 86, 1966, 36), ("Nine Lives", "FR", 5, 1921, 39), ("Late Tide", "JP", 82, 1804, 33), ("Pinch and Co.", "US", 13, 1577, 24), ("Polite Sharks", "NO", 9, 1502, 22),
        ("Lucky Anchor", "DE", 22, 1318, 31), ("Lantern Watch", "GB", 12, 1240, 28), ("Copper Kettle", "NL", 18, 1196, 27), ("Slow and Steady", "IT", 41, 984, 9),
    ];

    public static IEnumerable<Player4Rank> Players => _players.Select((player, i) => new Player4Rank
    {
        Id = 400 + i, Name = player.Name, Region = player.Region, Score = player.Score, ClanName = player.Clan, ClanIcon = player.Emblem, ClanLv = 3, WeekScore = player.Week, Rank = i + 1, LeagueRankChange = player.Change, WinTimes = player.Score / 16,
    });

    public static Player4Rank Own => new() { Id = SamplePlayer.Id, Name = "Juniper", Region = "GB", Score = 486, ClanName = "Lantern Watch", ClanIcon = 12, ClanLv = 3, WeekScore = 96, Rank = 128, LeagueRankChange = 12, WinTimes = 18 };

    public static IEnumerable<ClanData4Rank> Clans => _clans.Select((clan, i) => new ClanData4Rank
    {
        Tag = clan.Name == "Lantern Watch" ? "TIDE" : clan.Name, Name = clan.Name, Region = clan.Region, Icon = clan.Emblem, Lv = 4, MemberNum = clan.Members, WeekScore = clan.Points, Rank = i + 1, RankChange = i % 3 - 1,
    });

    static void SetOut()
    {
        SamplePlayer.SetOut();
        (GameData.WeeklyRankRefreshTime, GameData.MyPlayerInfo!.LeagueState) = (GameData.TimeIn(274_330), LeagueStates.Chest);
        GameData.MyPlayerInfo.LeagueEnd = GameData.TimeIn(474_530);
    }

    static Node Ranks(int page, Action<MenuMgr>? then = null) => Stage.Menu(SetOut, menu => menu.Open<RankSceneMgr>(ranks =>
    {
        ranks.ShowPanel(page);
        then?.Invoke(menu);
    }));

    [Template("Stages/Ranks")]
    static Node Week() => Ranks(0, _ => WeeklyRankMgr.Ins!.Know(Players.Select(player => RankedPlayer.Of(player, ofWeek: true)), RankedPlayer.Of(Own, ofWeek: true)));

    [Template("Stages/RanksClans")]
    static Node Season() => Ranks(1, _ =>
    {
        TotalRankMgr.Ins!.ChangeRank(showClan: true);
        TotalRankMgr.Ins.Know(Clans, Clans.First(clan => clan.Tag == "TIDE"));
    });

    [Template("Stages/RanksPower")]
    static Node Power() => Ranks(2, _ => PrRankMgr.Ins!.Know(5, new PrRankMembersA
    {
        SelfInfo = Strong(Own, 1240, 846), Players = { Players.Select((player, i) => Strong(player, 9860 - i * i * 37 - i * 115, i + 1)) },
    }));

    static Player4PrRank Strong(Player4Rank player, long power, int rank) => new()
    {
        Id = player.Id, Name = player.Name, Region = player.Region, Score = player.Score, ClanName = player.ClanName, ClanIcon = player.ClanIcon, ClanLv = player.ClanLv, Pr = power, Rank = rank, LeagueRankChange = player.LeagueRankChange,
    };

    [Template("Stages/RanksPast")]
    static Node Past() => Ranks(1, menu => menu.Open<ClanRankHistoryMgr>(history => history.Init(new GetClanRankHistoryA
    {
        RankInfos = { Season("2026.9.7~2026.10.4", 2, 1, 4), Season("2026.11.2~2026.11.29", 1, 0, 2), Season("2026.10.5~2026.11.1", 0, 3), Season("2026.8.10~2026.9.6", 4, 2, 7) },
    })));

    static HistoryClanRankInfo Season(string time, params int[] best) =>
        new() { TimeStr = time, Clans = { best.Select(clan => new ClanData4RankHistory { ClanTag = _clans[clan].Name, ClanName = _clans[clan].Name, Icon = _clans[clan].Emblem, Lv = 8 - clan }) } };

    [Template("Stages/WeekReward")]
    static Node Reward() => Stage.Menu(SetOut, menu =>
    {
        GameData.WeeklyRankRewards.AddRange([new WeekRankReward { Gem = 150 }, new WeekRankReward { Gem = 60, Type = 2 }]);
        menu.ShowWeekRankReward();
    });

    static Node League(int state, Action? then = null) => Stage.Menu(() =>
    {
        SetOut();
        GameData.MyPlayerInfo!.LeagueState = state;
    }, menu => menu.Open<LeagueSceneMgr>(league =>
    {
        league.Draw();
        then?.Invoke();
    }));

    [Template("Stages/LeagueChart")]
    static Node Chart() => League(0);

    [Template("Stages/LeagueReef")]
    static Node Chest() => League(1);

    [Template("Stages/League")]
    static Node Members() => League(2, () => LeagueState3Mgr.Ins!.Know(Racers.Select((racer, i) => new Player4Rank
    {
        Id = racer.Name == "Juniper" ? SamplePlayer.Id : 500 + i, Name = racer.Name, Region = racer.Region, ClanName = racer.Clan, ClanIcon = racer.Emblem, ClanLv = 2, Score = racer.Score, WinTimes = racer.Score / 18, Rank = i + 1,
    })));

    static IEnumerable<(string Name, string Region, string Clan, int Emblem, int Score)> Racers =>
    [
        ("Marguerite", "FR", "Nine Lives", 5, 731), ("Jonah", "CA", "Pinch and Co.", 13, 688), ("Kaito", "JP", "Late Tide", 82, 652), ("Ilse", "DE", "Lucky Anchor", 22, 604),
        ("Old Tom", "IE", "Lantern Watch", 12, 548), ("Rosalind", "IS", "Polite Sharks", 9, 517), ("Juniper", "GB", "Lantern Watch", 12, 486), ("Wren", "NL", "", 0, 471),
    ];

    [Template("Stages/LeagueOver")]
    static Node Over() => League(3);

    [Template("Stages/LeagueRules")]
    static Node Rules() => Stage.Menu(SetOut, menu => menu.Open<LeagueRulesMgr>());
}
