using Msg;

namespace Korvane;

/// <summary>Opens battles: chooses mode, map and bots for the players who are to fight.</summary>
sealed class Matchmaker(MainServer server, ResultOffice results)
{
    const int TeamSize = 5, AloneSize = 10;

    readonly Crews _crews = new(server.Dice, server.People.Rivals);

    public int Port => server.Battles.Port;

    int? Length => server.Settings.BattleSeconds > 0 ? server.Settings.BattleSeconds : null;

    /// <summary>Sends a player to his battle.</summary>
    public void Call(Account player, Room room) => player.Caller?.Send(new JoinMatchA
    {
        PvpHost = player.Caller.Host, PvpPort = Port, Mode = room.Mode, MapId = room.Map.Id, RoomId = room.Id, NeedGuide = player.KnownModes.Add(room.Mode),
    });

    /// <summary>Opens a battle for these players; without any, one for a bot client that takes the first place.</summary>
    /// <param name="settle">What the result means beside the usual pay.</param>
    /// <param name="wanted">The mode, if it is not to be drawn.</param>
    public Room Open(IReadOnlyList<Account> players, Account? first, Settlement? settle = null, int? wanted = null)
    {
        int score = first?.Info.Score ?? AnyLeague(), league = Leagues.Of(score), fights = first?.Info.FightTimes ?? int.MaxValue;
        int mode = wanted ?? ChooseMode(league, fights, isTeam: false), map = ChooseMap(league, mode);
        var kindness = Kindness(players);
        bool isAlone = mode == Modes.FreeForAll;
        int places = isAlone ? AloneSize : TeamSize * 2, bots = Bots(places - Math.Max(1, players.Count));

        var crew = players.Select(Sail).ToList();
        if (first == null) crew.Add(_crews.Stranger(league, score));
        var weak = new HashSet<long>();
        int weakFoes = 0, weakFriends = 0;
        for (int i = 0; i < bots; i++)
        {
            bool isFoe = isAlone || crew.Count % 2 == 1;
            crew.Add(_crews.Bot(league, score, fights, isFoe ? kindness.EnemyAiDamage : 1));
            if (isFoe ? weakFoes++ < kindness.WeekEnemyCnt : weakFriends++ < kindness.WeekTeamCnt) weak.Add(crew[^1].Id);
        }
        Seat(crew, isAlone);
        DrawSides(mode, crew);
        return server.Battles.Open(new BattlePlan
        {
            Mode = mode, Map = map, Players = crew, Weak = weak, Seconds = Length, OnOver = (room, over) => results.Settle(room, over, players, settle),
        });
    }

    /// <summary>Opens a battle for a team that stays together. The other side is made to match it.</summary>
    /// <param name="team">Players and rivals, the one first whose league counts.</param>
    /// <param name="isMixed">Two of the same ship, or of the same captain, are weaker.</param>
    /// <param name="clan">For which they fight: nobody of it is on the other side.</param>
    public Room OpenTeam(IReadOnlyList<long> team, Settlement? settle = null, Action<Room, GameOver>? over = null, bool isMixed = false, Clan? clan = null)
    {
        var players = team.Select(server.Accounts.Find).OfType<Account>().ToArray();
        int score = players.Max(player => player.Info.Score), league = Leagues.Of(score), mode = ChooseMode(league, int.MaxValue, isTeam: true);
        var own = team.Select(id => server.Accounts.Find(id) is { } player ? Sail(player) : _crews.Rival(server.People.Profile(id)!)).ToList();
        if (isMixed)
            foreach (var sailor in own)
            {
                sailor.SameShip = own.Count(other => other.ShipCfgId == sailor.ShipCfgId) > 1;
                sailor.SameCaptain = own.Count(other => other.CaptainCfgId == sailor.CaptainCfgId) > 1;
            }
        var crew = new List<PVPPlayer>();
        int bots = Bots(TeamSize * 2 - own.Count);
        for (int place = 0; place < TeamSize; place++)
        {
            if (place < own.Count) crew.Add(own[place]);
            else if (bots-- > 0) crew.Add(_crews.Bot(league, score, int.MaxValue, 1, home: clan));
            if (bots-- > 0) crew.Add(_crews.Bot(league, score, int.MaxValue, 1, home: clan));
        }
        for (int i = 0; i < crew.Count; i++) crew[i].TeamID = own.Contains(crew[i]) || i % 2 == 0 ? 1 : 2;
        foreach (var side in crew.GroupBy(fighter => fighter.TeamID))
            foreach (var (i, fighter) in side.Index()) fighter.PosIdx = i + 1;
        DrawSides(mode, crew);
        return server.Battles.Open(new BattlePlan
        {
            Mode = mode, Map = ChooseMap(league, mode), Players = crew, Seconds = Length, OnOver = (room, end) =>
            {
                results.Settle(room, end, players, settle);
                over?.Invoke(room, end);
            },
        });
    }

    /// <summary>Opens a battle of an event. All others are bots, with ships and captains as good as the player's.</summary>
    /// <param name="own">As he has chosen to sail.</param>
    /// <param name="isAdmitted">Which ships sail in it; null for all that his league knows.</param>
    /// <param name="isAlone">Everybody is against everybody.</param>
    public Room OpenEvent(Account me, PVPPlayer own, Func<Config.ships.Types.Record, bool>? isAdmitted, bool isAlone, Settlement settle)
    {
        int league = Growth.League(me), mode = isAlone ? Modes.FreeForAll : ChooseMode(league, int.MaxValue, isTeam: true);
        var crew = new List<PVPPlayer> { own };
        for (int bots = Bots((isAlone ? AloneSize : TeamSize * 2) - 1); bots > 0; bots--)
        {
            var bot = _crews.Bot(league, me.Info.Score, int.MaxValue, 1, isAdmitted);
            (bot.ShipLv, bot.ShipGrade, bot.CaptainLv) = (own.ShipLv, own.ShipGrade, own.CaptainLv);
            crew.Add(bot);
        }
        Seat(crew, isAlone);
        DrawSides(mode, crew);
        return server.Battles.Open(new BattlePlan
        {
            Mode = mode, Map = ChooseMap(league, mode), Players = crew, Seconds = Length, OnOver = (room, over) => results.Settle(room, over, [me], settle),
        });
    }

    /// <summary>
    /// One of a new player's three training battles, about a stronghold, as its loading screen says. It pays like any other, and
    /// brings him nearer to their chest.
    /// </summary>
    public Room Train(Account me) => Open([me], me, (pupil, _, _, _) =>
    {
        if (pupil.Info.NewFightCnt < Trainings.Fights) pupil.Info.NewFightCnt++;
        pupil.Guides.Add(Guides.Training);      // he knows the way
    }, server.Settings.BattleMode == 0 ? Modes.Stronghold : null);

    /// <summary>A battle against bots that counts for nothing.</summary>
    public Room Practise(Account me, int ship, int captain)
    {
        var crew = new List<PVPPlayer> { Crews.Player(me, ship, captain, server.Calendar.Now) };
        while (crew.Count < TeamSize * 2) crew.Add(_crews.Bot(Growth.League(me), me.Info.Score, me.Info.FightTimes, 1));
        Seat(crew, isAlone: false);
        return server.Battles.Open(new BattlePlan
        {
            Mode = Modes.KillRace, Map = ChooseMap(Growth.League(me), Modes.KillRace), Players = crew, Seconds = Length, IsTraining = true,
            OnOver = (room, over) =>
            {
                over.IsTraining = true;
                results.Report(me, room, over);
            },
        });
    }

    /// <summary>Whether a mode has opened with his league that he has not sailed yet.</summary>
    public static bool HasNewMode(Account me) => ServerRules.Of.Modes.Offered
        .Any(mode => Opens(mode) is > 0 and var league && Growth.League(me) >= league && !me.KnownModes.Contains(mode));

    PVPPlayer Sail(Account player)
    {
        server.Clans.Dress(player.Info, player.Id);
        return Crews.Player(player, player.Info.NowShip, player.Info.NowCaptain, server.Calendar.Now);
    }

    int Bots(int wanted) => server.Settings.BattleBots >= 0 ? Math.Min(wanted, server.Settings.BattleBots) : wanted;

    /// <summary>The two sides fill up in turns; in a free for all everybody is a side.</summary>
    static void Seat(List<PVPPlayer> crew, bool isAlone)
    {
        for (int i = 0; i < crew.Count; i++) (crew[i].TeamID, crew[i].PosIdx) = isAlone ? (i + 1, 1) : (i % 2 + 1, i / 2 + 1);
    }

    /// <summary>Only in an escort the sides have different tasks, and either may fall to the players.</summary>
    void DrawSides(int mode, List<PVPPlayer> crew)
    {
        if (mode != Modes.Escort || server.Dice.Next(2) == 0) return;
        foreach (var sailor in crew) sailor.TeamID = 3 - sailor.TeamID;
    }

    /// <summary>Bot clients fight among newcomers one day and among the best the next, with all ships and captains.</summary>
    int AnyLeague()
    {
        var leagues = Config.arena.All;
        return server.Dice.Pick(leagues).Score;
    }

    /// <summary>How kind a match with bots is, by the player's last results. Among people it is fair.</summary>
    public static Config.winrate.Types.Record Kindness(IReadOnlyList<Account> players)
    {
        var rows = Config.winrate.All;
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

    int ChooseMode(int league, int fights, bool isTeam)
    {
        if (server.Settings.BattleMode is var wanted && wanted != 0 && !(isTeam && wanted == Modes.FreeForAll)) return wanted;
        if (fights < ServerRules.Of.Welcome.KillRaces) return Modes.KillRace;
        var modes = ServerRules.Of.Modes.Offered.Where(mode => league >= Opens(mode) && !(isTeam && mode == Modes.FreeForAll)).ToArray();
        return server.Dice.Pick(modes);
    }

    /// <summary>The league from which on a mode is sailed; 0 for those that are open from the start.</summary>
    static int Opens(int mode) => mode switch
    {
        Modes.Escort => Config.unlock_sys.Row.Battle3,
        Modes.Stars => Config.unlock_sys.Row.Battle5,
        _ => 0,
    };

    int ChooseMap(int league, int mode)
    {
        if (server.Settings.BattleMap != 0) return server.Settings.BattleMap;
        var open = Config.arena.Of(league).UnlockMaps;
        var maps = open.Where(map => mode != Modes.Escort || BattleMap.Get(map)?.Escort != null).ToArray();
        return server.Dice.Pick(maps);
    }
}
