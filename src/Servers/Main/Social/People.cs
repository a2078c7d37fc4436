using Msg;

namespace Korvane;

/// <summary>Somebody whom players can meet: one of them, or one of the made-up rivals.</summary>
/// <param name="State">0 he is there, <see cref="InBattle"/>, or the seconds since he left.</param>
/// <param name="Account">Only players have one.</param>
sealed record Person(long Id, string Name, string Region, int Score, int State, Account? Account)
{
    public const int InBattle = -1;

    const int LongestLine = 200;

    public bool IsThere => State <= 0;

    /// <summary>How a line of chat names him. Clients cut it at its first three commas.</summary>
    public string Signature => $"{(Region == "" ? "NAN" : Region)},{Score},{PlainName}";

    /// <summary>A line of any chat, as he says it; null when there is nothing in it, or too much.</summary>
    public string? Say(string words) => words.Trim() is { Length: > 0 and <= LongestLine } text ? $"{Signature},{Plain(text)}" : null;

    /// <summary>What players write is no key: only clockwork crews speak in these. It looks the same.</summary>
    public static string Plain(string words) => words.Replace("[[", "[\u2060[");

    public string PlainName => Name.Replace(',', ' ');

    /// <summary>What a made-up rival says: a key, which everybody reads in his own language.</summary>
    public string SayKey(string key) => $"{Signature},{key}";
}

/// <summary>All whom players can meet.</summary>
sealed class People(MainServer server)
{
    public Rivals Rivals { get; } = new(server.Calendar);

    /// <summary>Whether somebody waits in a team's room.</summary>
    public Func<long, bool> IsInTeam { get; set; } = _ => false;

    /// <summary>Whether somebody waits in a battle room of his clan.</summary>
    public Func<long, bool> IsInClanRoom { get; set; } = _ => false;

    public IEnumerable<Person> All => server.Accounts.All.Select(Of).Concat(Rivals.All.Select(Of));

    /// <summary>One of the rivals who are there.</summary>
    public Person? AnyRival(Random dice)
    {
        var there = Rivals.All.Where(rival => Rivals.Away(rival.Id) == 0).ToArray();
        return there.Length == 0 ? null : Of(dice.Pick(there));
    }

    public Person? Find(long id) => server.Accounts.Find(id) is { } account ? Of(account) : Rivals.Find(id) is { } rival ? Of(rival) : null;

    public Person Of(Account me) => new(me.Id, me.Info.Name, me.Info.Region, me.Info.Score, State(me), me);

    public int WeekScore(Account me) => me.RankWeek == server.Calendar.Week ? me.WeekScore : 0;

    Person Of(Player4Rank rival) => new(rival.Id, rival.Name, rival.Region, rival.Score, Rivals.Away(rival.Id), null);

    int State(Account me) =>
        me.Caller == null ? Math.Max(1, server.Calendar.Since(me.LeftAt)) : server.Battles.Find(me.Id) != null ? Person.InBattle : 0;

    /// <summary>What everybody may see of somebody.</summary>
    public PlayerPublish? Profile(long id)
    {
        if ((server.Accounts.Find(id) is { } player ? Profile(player) : Rivals.Profile(id)) is not { } profile) return null;
        if (server.Clans.Of(id) is { } clan)
            (profile.ClanTag, profile.ClanName, profile.ClanIcon, profile.ClanLv, profile.ClanJob) =
                (clan.Info.Tag, clan.Info.Name, clan.Info.Icon, clan.Info.Lv, clan.Member(id)!.Job);
        return profile;
    }

    static PlayerPublish Profile(Account player)
    {
        var (info, ship) = (player.Info, player.Ship(player.Info.NowShip)!);
        return new PlayerPublish
        {
            Id = player.Id, Name = info.Name, Region = info.Region, Score = info.Score, BestScore = info.BestScore, Lv = info.Lv,
            WinTimes = info.WinTimes, FightTimes = info.FightTimes, MvpTimes = info.MvpTimes, OnceKill = info.OnceKill,
            NowShip = ship.CfgId, ShipLv = ship.Lv, ShipGrade = ship.Grade, NowCaptain = info.NowCaptain, CaptainLv = player.Captain(info.NowCaptain)?.Lv ?? 0,
            ArmorActive = ship.ArmorActive, CannonActive = ship.CannonActive, TorpedoActive = ship.TorpedoActive, HornsActive = ship.HornsActive,
        };
    }

    /// <summary>How rooms show somebody who is going to fight.</summary>
    public Player4ClanMatch Fighter(long id)
    {
        var who = Profile(id)!;
        return new Player4ClanMatch
        {
            Id = id, Name = who.Name, Region = who.Region, Score = who.Score, NowShip = who.NowShip, NowCaptain = who.NowCaptain, ShipLv = who.ShipLv,
            ShipGrade = who.ShipGrade, ArmorActive = who.ArmorActive, CannonActive = who.CannonActive, TorpedoActive = who.TorpedoActive, HornsActive = who.HornsActive,
        };
    }
}
