namespace Korvane;

/// <summary>The first side to sink so many ships wins. Clients count for themselves.</summary>
sealed class DeathMatchGoal(Room room) : Goal(room)
{
    public override (int Team1, int Team2) Progress => (Room.Kills(1), Room.Kills(2));

    public override void Second()
    {
        int most = Config.death_match_config.Row.WinPoint;
        if (Room.Kills(1) >= most || Room.Kills(2) >= most || Left(ServerRules.Of.Modes.DeathMatch.Seconds) <= 0)
            Decide(Room.Kills(1), Room.Kills(2));
    }
}
