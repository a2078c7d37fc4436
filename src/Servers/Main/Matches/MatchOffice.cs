using System.Net;
using Msg;

namespace Korvane;

/// <summary>Brings players together, fills the places with bots, and leads those back who have lost their battle.</summary>
sealed class MatchOffice : Office
{
    const int TeamSize = 5, AloneSize = 10;

    readonly List<(Account Me, double Waited)> _waiting = [];
    readonly Crews _crews;
    readonly ResultOffice _results;

    public MatchOffice(MainServer server, ResultOffice results) : base(server)
    {
        _crews = new Crews(Dice);
        _results = results;
        On<JoinMatchR>((me, _) =>
        {
            if (me.Info.NowCaptain != 0 && _waiting.TrueForAll(entry => entry.Me != me)) _waiting.Add((me, 0));
            return null;        // the answer comes with the battle
        });
        On<CancelBattleR>((me, _) => new CancelBattleA
        {
            Rlt = _waiting.RemoveAll(entry => entry.Me == me) > 0 ? CancelBattleA.Types.Rlt.Success : CancelBattleA.Types.Rlt.ErrHasMatched,
        });
        On<InBattleR>(FindBattle);
        On<BeginTrainingR>(Train);
        On<JoinNewFightMatchR>((me, _) =>
        {
            var room = Practise(me, me.Info.NowShip, me.Info.NowCaptain);
            return new JoinNewFightMatchA { PvpHost = Host, PvpPort = Server.Battles.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };
        });
        server.Battles.Hire = () => Open([], null);
    }

    static string Host => IPAddress.Loopback.ToString();

    public void Advance(double seconds)
    {
        _waiting.RemoveAll(entry => entry.Me.Caller == null);
        for (int i = 0; i < _waiting.Count; i++) _waiting[i] = (_waiting[i].Me, _waiting[i].Waited + seconds);
        var next = _waiting.Find(entry => entry.Waited >= Patience(entry.Me) || Fitting(entry.Me).Count >= Wanted(entry.Me));
        if (next.Me != null) Match(next.Me);
    }

    /// <summary>How long the server looks for people before bots fill the match.</summary>
    static int Patience(Account me) =>
        CfgMgr.GetTable<Config.matching_time>().Records.Last(row => row.Id == 1 || me.Info.Score >= row.Score).WaitTimeLimit;

    /// <summary>With how many people a battle begins at once.</summary>
    static int Wanted(Account me)
    {
        var rules = CfgMgr.GetTable<Config.game_config>().Row;
        int at = rules.MatchingPalyerScore.Count(score => me.Info.Score >= score);
        return Math.Max(2, rules.MatchingPalyerCount[Math.Min(at, rules.MatchingPalyerCount.Count - 1)]);
    }

    /// <summary>The waiting players who are about as good as he.</summary>
    List<Account> Fitting(Account me)
    {
        var range = CfgMgr.GetTable<Config.matching>().GetRecordById(Growth.League(me))!;
        return [.. _waiting.Select(entry => entry.Me)
            .Where(other => other == me || other.Info.Score - me.Info.Score is var far && far >= range.MatchRangeMin && far <= range.MatchRangeMax)
            .Take(TeamSize * 2)];
    }

    void Match(Account first)
    {
        var players = Fitting(first);
        _waiting.RemoveAll(entry => players.Contains(entry.Me));
        var room = Open(players, first);
        foreach (var player in players)
            player.Caller!.Send(new JoinMatchA
            {
                PvpHost = Host, PvpPort = Server.Battles.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id,
                NeedGuide = player.KnownModes.Add(room.Mode),
            });
    }

    /// <summary>Opens a battle for these players; without any, one for a bot client that takes the first place.</summary>
    Room Open(List<Account> players, Account? first)
    {
        int score = first?.Info.Score ?? AnyLeague(), league = Leagues.Of(score), fights = first?.Info.FightTimes ?? int.MaxValue;
        int mode = Server.Settings.BattleMode != 0 ? Server.Settings.BattleMode : ChooseMode(league, fights), map = ChooseMap(league, mode);
        var kindness = Kindness(players);
        bool isAlone = mode == Modes.FreeForAll;
        int places = isAlone ? AloneSize : TeamSize * 2, bots = places - Math.Max(1, players.Count);
        if (Server.Settings.BattleBots >= 0) bots = Math.Min(bots, Server.Settings.BattleBots);

        var crew = players.Select(player => Crews.Player(player, player.Info.NowShip, player.Info.NowCaptain)).ToList();
        if (first == null) crew.Add(Stranger(league, score));
        var weak = new HashSet<long>();
        int weakFoes = 0, weakFriends = 0;
        for (int i = 0; i < bots; i++)
        {
            bool isFoe = isAlone || crew.Count % 2 == 1;
            crew.Add(_crews.Bot(league, score, fights, isFoe ? kindness.EnemyAiDamage : 1));
            if (isFoe ? weakFoes++ < kindness.WeekEnemyCnt : weakFriends++ < kindness.WeekTeamCnt) weak.Add(crew[^1].Id);
        }
        Seat(crew, isAlone);
        return Server.Battles.Open(new BattlePlan
        {
            Mode = mode, Map = map, Players = crew, Weak = weak, Seconds = Length, OnOver = (room, over) => _results.Settle(room, over, players),
        });
    }

    int? Length => Server.Settings.BattleSeconds > 0 ? Server.Settings.BattleSeconds : null;

    /// <summary>The two sides fill up in turns; in a free for all everybody is a side.</summary>
    static void Seat(List<PVPPlayer> crew, bool isAlone)
    {
        for (int i = 0; i < crew.Count; i++) (crew[i].TeamID, crew[i].PosIdx) = isAlone ? (i + 1, 1) : (i % 2 + 1, i / 2 + 1);
    }

    /// <summary>Bot clients fight among newcomers one day and among the best the next, with all ships and captains.</summary>
    int AnyLeague()
    {
        var leagues = CfgMgr.GetTable<Config.arena>().Records;
        return leagues[Dice.Next(leagues.Count)].Score;
    }

    /// <summary>A bot client sails as somebody like the others.</summary>
    PVPPlayer Stranger(int league, int score)
    {
        var stranger = _crews.Bot(league, score, int.MaxValue, 1);
        stranger.IsAI = false;
        return stranger;
    }

    /// <summary>How kind a match with bots is, by the player's last results. Among people it is fair.</summary>
    static Config.winrate.Types.Record Kindness(List<Account> players)
    {
        var rows = CfgMgr.GetTable<Config.winrate>().Records;
        if (players is not [var me]) return rows[^1];
        int fights = me.Info.FightTimes;
        return rows.First(row => row.Results switch
        {
            "first" => fights == 0,
            "first 5" => fights < 5,
            "first 15" => fights < 15,
            var last => me.Results.EndsWith(last, StringComparison.Ordinal),
        });
    }

    int ChooseMode(int league, int fights)
    {
        if (fights < ServerRules.Of.Welcome.KillRaces) return Modes.KillRace;
        var opens = CfgMgr.GetTable<Config.unlock_sys>().Row;
        var modes = ServerRules.Of.Modes.Offered.Where(mode => mode switch
        {
            Modes.Escort => league >= opens.Battle3,
            Modes.Stars => league >= opens.Battle5,
            _ => true,
        }).ToArray();
        return modes[Dice.Next(modes.Length)];
    }

    int ChooseMap(int league, int mode)
    {
        if (Server.Settings.BattleMap != 0) return Server.Settings.BattleMap;
        var open = CfgMgr.GetTable<Config.arena>().GetRecordByLv(league)!.UnlockMaps;
        var maps = open.Where(map => mode != Modes.Escort || BattleMap.Get(map)?.Escort != null).ToArray();
        return maps[Dice.Next(maps.Length)];
    }

    InBattleA FindBattle(Account me, InBattleR ask) => Server.Battles.Find(me.Id) is not { } room ? new InBattleA()
        : new InBattleA { PvpHost = Host, PvpPort = Server.Battles.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };

    BeginTrainingA Train(Account me, BeginTrainingR ask)
    {
        if (me.Ship(ask.ShipId) is not { Builded: true } || me.Captain(ask.CaptainId) is not { Onwed: true }) return new BeginTrainingA();
        var room = Practise(me, ask.ShipId, ask.CaptainId);
        return new BeginTrainingA { PvpHost = Host, PvpPort = Server.Battles.Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id };
    }

    /// <summary>A battle against bots that counts for nothing.</summary>
    Room Practise(Account me, int ship, int captain)
    {
        var crew = new List<PVPPlayer> { Crews.Player(me, ship, captain) };
        while (crew.Count < TeamSize * 2) crew.Add(_crews.Bot(Growth.League(me), me.Info.Score, me.Info.FightTimes, 1));
        Seat(crew, isAlone: false);
        return Server.Battles.Open(new BattlePlan
        {
            Mode = Modes.KillRace, Map = ChooseMap(Growth.League(me), Modes.KillRace), Players = crew, Seconds = Length, IsTraining = true,
            OnOver = (room, over) =>
            {
                over.IsTraining = true;
                me.Caller?.Send(over);
            },
        });
    }
}
