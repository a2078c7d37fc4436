using Msg;

namespace Korvane;

/// <summary>The rankings of the week and of the season, and what a good week pays.</summary>
sealed class RankOffice : Office
{
    const int ForPlayers = 1;

    readonly Rivals _rivals;

    public RankOffice(MainServer server) : base(server)
    {
        _rivals = new Rivals(Calendar);
        On<WeeklyRankMembersR>(Week);
        On<TotalRankMembersR>(Season);
        On<WeekRankRewardR>((me, _) => new WeekRankRewardA { WeekRankEnd = Calendar.WeekEnds, WeekRankRewards = { Close(me) } });
        On<WeeklyRankClansR>((_, _) => new WeeklyRankClansA { SelfInfo = new ClanData4Rank() });
        On<GetPlayerPublishR>((_, ask) => new GetPlayerPublishA { Player = Profile(ask.PlayerId) });
        server.OnSnapshot += (me, player) =>
        {
            player.WeekRankRewards.AddRange(Close(me));
            player.Gem = me.Info.Gem;       // with the gems of these rewards
        };
    }

    /// <summary>Counts what a battle has won.</summary>
    public void Count(Account me, int score)
    {
        Close(me);
        me.WeekScore += Math.Max(0, score);
    }

    WeeklyRankMembersA Week(Account me, WeeklyRankMembersR ask)
    {
        var (own, players) = Rank(me, player => player.WeekScore);
        return new WeeklyRankMembersA { RefreshTime = Calendar.WeekEnds, SelfInfo = own, Players = { players } };
    }

    TotalRankMembersA Season(Account me, TotalRankMembersR ask)
    {
        var (own, players) = Rank(me, player => player.Score);
        var left = CfgMgr.GetTable<Config.season_shop>().Records.Select(row => row.MaxNum - me.SeasonShop.GetValueOrDefault(row.Id));
        return new TotalRankMembersA { SelfInfo = own, Players = { players }, ShopRemainingNum = string.Join(',', left) };
    }

    (Player4Rank Own, IReadOnlyList<Player4Rank> All) Rank(Account me, Func<Player4Rank, int> points)
    {
        var all = _rivals.All.Concat(Server.Accounts.All.Select(Row)).OrderByDescending(points).ThenBy(player => player.Id).ToList();
        for (int i = 0; i < all.Count; i++) all[i].Rank = i + 1;
        return (all.Find(player => player.Id == me.Id)!, all);
    }

    Player4Rank Row(Account account) => new()
    {
        Id = account.Id, Name = account.Info.Name, Region = account.Info.Region, Score = account.Info.Score, WinTimes = account.Info.WinTimes,
        WeekScore = account.RankWeek == Calendar.Week ? account.WeekScore : 0,
    };

    /// <summary>Ends the week in which he last played, if it is over, and pays what his place was worth.</summary>
    IReadOnlyList<WeekRankReward> Close(Account me)
    {
        if (me.RankWeek == Calendar.Week) return [];
        int place = _rivals.Scores(me.RankWeek).Count(score => score > me.WeekScore) + 1;
        var band = CfgMgr.GetTable<Config.league_level>().Records.FirstOrDefault(row => row.Type == ForPlayers && place <= row.RewardsRanking);
        bool isPaid = me.WeekScore > 0 && band != null;
        (me.RankWeek, me.WeekScore) = (Calendar.Week, 0);
        if (!isPaid) return [];
        me.Info.Gem += band!.RewardsGem;
        return [new WeekRankReward { Gem = band.RewardsGem, Type = ForPlayers }];
    }

    /// <summary>What everybody may see of a player.</summary>
    PlayerPublish? Profile(long id)
    {
        if (Server.Accounts.Find(id) is not { } player) return _rivals.Find(id);
        var (info, ship) = (player.Info, player.Ship(player.Info.NowShip)!);
        return new PlayerPublish
        {
            Id = id, Name = info.Name, Region = info.Region, Score = info.Score, BestScore = info.BestScore, Lv = info.Lv,
            WinTimes = info.WinTimes, FightTimes = info.FightTimes, MvpTimes = info.MvpTimes, OnceKill = info.OnceKill,
            NowShip = ship.CfgId, ShipLv = ship.Lv, ShipGrade = ship.Grade, NowCaptain = info.NowCaptain, CaptainLv = player.Captain(info.NowCaptain)?.Lv ?? 0,
            ArmorActive = ship.ArmorActive, CannonActive = ship.CannonActive, TorpedoActive = ship.TorpedoActive, HornsActive = ship.HornsActive,
        };
    }
}
