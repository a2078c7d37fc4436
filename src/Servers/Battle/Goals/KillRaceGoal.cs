using Msg;

namespace Korvane;

/// <summary>Sink more than the others.</summary>
sealed class KillRaceGoal(Room room) : Goal(room)
{
    public override (int Team1, int Team2) Progress => (Room.Kills(1), Room.Kills(2));

    public override void Second()
    {
        float left = Left(ServerRules.Of.Modes.KillRace.Seconds);
        Room.Tell(new KillSync { EndTime = left, Team1KIll = Room.Kills(1), Team2Kill = Room.Kills(2) });
        if (left <= 0) Decide(Room.Kills(1), Room.Kills(2));
    }
}
