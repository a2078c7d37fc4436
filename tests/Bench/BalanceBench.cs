using System.Globalization;

namespace Korvane.Benches;

/// <summary>Whether ships, captains and sides win equally often, how long battles last, and how a new player fares in his first.</summary>
static class BalanceBench
{
    const int Each = 100, Seats = 10;
    const int Score = 3000;     // good bots, who know their captains

    static readonly (int Mode, BattleMap Map)[] _fields =
        [.. from mode in new[] { Modes.Stronghold, Modes.Flags, Modes.Escort, Modes.DeathMatch, Modes.Stars, Modes.KillRace }
            from map in BattleMap.All
            where mode != Modes.Escort || map.Escort != null
            select (mode, map)];

    public static void Run() => Shares.Run("balance", Each * (_fields.Length + 1), Play, Compare);

    /// <summary>Prints what came out for each ship, captain and side as a figure of its own.</summary>
    static void Play(int battle)
    {
        int field = battle % (_fields.Length + 1);
        if (field == _fields.Length)
        {
            PlayFirst(battle);
            return;
        }
        var (mode, map) = _fields[field];
        var players = Crew(new Random(battle));
        var (result, seconds) = BotFight.Play(battle, mode, map.Id, players);
        foreach (var player in players)
        {
            Print($"ship.{player.ShipCfgId:00}", Won(player.TeamID), "% won");
            Print($"captain.{player.CaptainCfgId:00}", Won(player.TeamID), "% won");
        }
        Print($"mode.{mode}.{map.Id}", Won(team: 1), "% won by team 1");
        Print($"mode.{mode}.length", seconds, "s");
        Print($"mode.{mode}.sunk", result.Records.Average(record => record.Bekills), "times for each ship");
        Print("guns", 100.0 * result.Records.Sum(record => record.MainDamage) / result.Records.Sum(record => record.Dps), "% of all damage");

        int Won(int team) => team == result.WinTeam ? 100 : 0;
    }

    static void PlayFirst(int battle)
    {
        var (result, _) = BotFight.PlayFirst(battle);
        var me = result.Records.Single(record => record.PlayerID == GameData.MyPlayerInfo!.Id);
        Print("first", me.TeamID == result.WinTeam ? 100 : 0, "% won");
        Print("first.sinks", me.Kills, "ships");
        Print("first.sunk", me.Bekills, "times");
    }

    /// <summary>
    /// All are equally grown; who sails which ship with which captain is drawn by lot. The first seat is a player's, whose guns take
    /// aim more often than a bot's: it may be on either side.
    /// </summary>
    static List<Msg.PVPPlayer> Crew(Random dice)
    {
        var level = dice.Pick(Config.ships_exp.All);
        int side = dice.Next(2);
        return [.. Enumerable.Range(0, Seats).Select(seat => new Msg.PVPPlayer
        {
            Id = seat + 1, IsAI = seat > 0, Name = $"{seat + 1}", Region = "DE", Lv = 20, Score = Score, BestScore = Score, EnemyAIDamage = 1,
            TeamID = (seat + side) % 2 + 1, PosIdx = seat / 2 + 1,
            ShipCfgId = dice.Pick(Config.ships.All).Id, ShipLv = level.Lv, ShipGrade = level.NeedQLv,
            CaptainCfgId = dice.Pick(Config.captains.All).Id, CaptainLv = level.NeedQLv,
        })];
    }

    static void Print(string name, double value, string unit) => Measure.Print($"balance.{name}", value, unit);

    static void Compare(IEnumerable<string[]> figures)
    {
        foreach (var figure in figures.GroupBy(words => words[0]).OrderBy(figure => figure.Key))
            Measure.Print(figure.Key.TrimEnd(':'), figure.Average(words => double.Parse(words[1], CultureInfo.InvariantCulture)), string.Join(' ', figure.First()[2..]));
    }
}
