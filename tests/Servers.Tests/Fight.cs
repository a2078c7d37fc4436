using Msg;

namespace Korvane.Tests;

/// <summary>A running battle of one player, with a captain of choice, against bots that are as strong as he.</summary>
sealed class Fight
{
    /// <param name="fit">What else he sails with.</param>
    public Fight(int captain, Action<Account>? fit = null)
    {
        var client = Harbour.SignIn();
        var account = Harbour.Servers.Accounts.All.Single();
        account.Info.FightTimes = 100;      // no longer spared
        account.Info.NowCaptain = captain;
        fit?.Invoke(account);
        var ticket = client.Ask<JoinMatchA>(new JoinMatchR());
        Port = ticket.PvpPort;
        var seat = new Seat(Harbour, Port, account.Id);
        seat.Sail();
        seat.Line.Next<AIHolder>(within: 15);
        Line = seat.Line;
        Room = Harbour.Servers.FindBattle(account.Id)!;
        Me = Room.Find(account.Id)!;
        Foe = Room.Fighters.First(fighter => fighter.Team == 2);
        Friend = Room.Fighters.First(fighter => fighter.Team == 1 && fighter != Me);
    }

    public Harbour Harbour { get; } = new(settings => settings.BattleMode = Modes.KillRace);
    public Client Line { get; }
    public int Port { get; }
    public Room Room { get; }
    public Fighter Me { get; }
    public Fighter Foe { get; }
    public Fighter Friend { get; }
}
