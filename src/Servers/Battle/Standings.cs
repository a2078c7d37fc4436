using Msg;

namespace Korvane;

/// <summary>Who was how good, once a battle is over. What it pays is the main server's business.</summary>
sealed class Standings(Room room)
{
    /// <summary>The places of a free for all, when it is over. As in a team, who has left is nobody's best player, whatever became of his ship.</summary>
    public static IOrderedEnumerable<Fighter> Places(IEnumerable<Fighter> fighters) =>
        fighters.OrderBy(fighter => fighter.IsMissing).ThenByDescending(fighter => fighter.Record.Kills).ThenByDescending(fighter => fighter.Record.Dps)
            .ThenBy(fighter => fighter.Id);

    public GameOver Result(int winTeam)
    {
        bool isAlone = room.Mode == Modes.FreeForAll;
        foreach (var fighter in room.Fighters) fighter.Record.Score = Score(fighter);
        var best = isAlone ? Places(room.Fighters).ToArray() : [.. room.Fighters.OrderBy(fighter => fighter.IsMissing).ThenByDescending(fighter => fighter.Record.Score)];
        long winner = best.FirstOrDefault(fighter => fighter.Team == winTeam)?.Id ?? 0;
        long loser = isAlone ? 0 : best.FirstOrDefault(fighter => fighter.Team != winTeam)?.Id ?? 0;
        for (int place = 0; isAlone && place < best.Length; place++) best[place].Record.Score = place + 1;
        foreach (var fighter in room.Fighters) (fighter.Record.MatchScore, fighter.Record.AddGemByItem) = (-1, -1);
        var (team1, team2) = room.Goal.Progress;
        return new GameOver
        {
            RoomId = room.Id, Mode = room.Mode, MapId = room.Map.Id, WinTeam = winTeam, MvpID = winner, MvpIDOfLose = loser,
            Team1 = team1, Team2 = team2, Records = { room.Fighters.Select(fighter => fighter.Record) },
        };
    }

    static float Score(Fighter fighter)
    {
        var rules = ServerRules.Of.BestPlayer;
        return rules.Sinking * fighter.Record.Kills + rules.Damage * fighter.Record.Dps / fighter.FullHp + rules.GoalSecond * fighter.GoalSeconds
            + rules.Star * fighter.Carried;
    }
}
