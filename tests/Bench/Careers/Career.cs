using System.Net;
using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>
/// Somebody's life in the game, day after day on the real servers, but without a client: he comes at his hours, takes what is due, has
/// his battles, and buys what helps his best ship first. Battles are over as soon as they begin. He pays no money and has no clan.
/// </summary>
sealed partial class Career
{
    const double Pause = 0.5;       // s between two looks at what came
    const int Patience = 400, Sinks = 4, SinksInDefeat = 2;

    readonly LocalServers _servers;
    readonly SharedClock _wall;
    readonly Habit _habit;
    readonly Random _dice;
    readonly TCPClientEx _line = new();
    readonly List<IMessage> _heard = [];

    /// <param name="device">By which the same player can sign in later, with a client.</param>
    public Career(LocalServers servers, SharedClock wall, Habit habit, string device, int seed)
    {
        (_servers, _wall, _habit, _dice) = (servers, wall, habit, new Random(seed));
        _line.OnMsgReceived = body => _heard.Add(Messages.Unpack(body)!);
        _line.BeginConnect(IPAddress.Loopback, servers.Ports.Main);
        Ask<DeviceLoginA>(new DeviceLoginR { DeviceId = device, Uuid = device, Region = "GB" });
        Me = servers.Accounts.All.Single(account => account.Caller != null);
    }

    public Account Me { get; }

    /// <summary>Gold by where it came from, and by what it was spent on.</summary>
    public Dictionary<string, long> Earned { get; } = [];

    /// <inheritdoc cref="Earned"/>
    public Dictionary<string, long> Spent { get; } = [];

    public int Gems { get; private set; }

    /// <summary>After which battle each upgrade was bought.</summary>
    public List<int> Upgrades { get; } = [];

    /// <summary>Battles from one upgrade to the next, at most.</summary>
    public int LongestWait => Upgrades.Append(Me.Info.FightTimes).Zip(Upgrades.Prepend(0), (next, last) => next - last).Max();

    public int Fleet => Me.Ships.Count(ship => ship.Builded);
    public int BestGrade => Me.Ships.Where(ship => ship.Builded).Max(ship => ship.Grade);
    public int Crew => Me.Captains.Count(captain => captain.Onwed);
    public int League => Growth.BestLeague(Me);

    /// <summary>What his ships have risen, of all that they can.</summary>
    public double Share => Me.Ships.Sum(ship => ship.Builded ? ship.Grade : 0) / (double)(Me.Ships.Count * (Config.ship_cost.All[0].LvPices.Count - 1));

    public void Live(int days)
    {
        for (int day = 0; day < days; day++)
        {
            var morning = _wall.GetUtcNow().UtcDateTime.Date;
            foreach (int hour in _habit.Hours)
            {
                _wall.Advance((morning.AddHours(hour) - _wall.GetUtcNow().UtcDateTime).TotalSeconds);
                Visit();
            }
            _wall.Advance((morning.AddDays(1) - _wall.GetUtcNow().UtcDateTime).TotalSeconds);
        }
    }

    public void Leave() => _line.Disconnect();

    void Visit()
    {
        TakeGifts();
        for (int i = 0; i < _habit.Battles; i++)
        {
            Sail();
            Fight();
            OpenChests();
            Buy();
        }
        TakeRewards();
        Buy();
    }

    /// <summary>His best ship that can still learn.</summary>
    void Sail()
    {
        var built = Me.Ships.FindAll(ship => ship.Builded);
        var best = built.OrderByDescending(ship => (ShipTraining.CanLearn(ship.Exp, ship.Lv, ship.Grade), ship.Grade, ship.Lv)).First();
        if (best.CfgId != Me.Info.NowShip) Ask<ChangeShipA>(new ChangeShipR { ShipId = best.CfgId });
    }

    void Fight()
    {
        bool won = _dice.NextDouble() < Matchmaker.Kindness([Me]).Rate * _habit.Luck;
        Send(Me.Info.NewFightCnt < Trainings.Fights ? new JoinNewFightMatchR() : new JoinMatchR());
        for (int i = 0; _servers.FindBattle(Me.Id) == null; i++) Wait(i);
        var room = _servers.FindBattle(Me.Id)!;
        var fighter = room.Find(Me.Id)!;
        // One victory in five makes him the best player too.
        bool isBest = won && _dice.Next(5) == 0;
        foreach (var other in room.Fighters) other.Record.Kills = other == fighter ? won ? Sinks : SinksInDefeat : won == other.IsFoe(fighter) ? 0 : isBest ? 1 : Sinks + 1;
        fighter.Record.MainHitKills = fighter.Record.Kills / 2;
        Count("battles", () =>
        {
            room.Finish(won ? fighter.Team : room.Fighters.First(fighter.IsFoe).Team);
            return true;
        });
        Send(new CheckGameOverN());
    }

    /// <summary>Books what something brings or costs.</summary>
    bool Count(string what, Func<bool> act)
    {
        long gold = Me.Info.Gold;
        int gems = Me.Info.Gem;
        bool isDone = act();
        var book = Me.Info.Gold >= gold ? Earned : Spent;
        book[what] = book.GetValueOrDefault(what) + Math.Abs(Me.Info.Gold - gold);
        Gems += Math.Max(0, Me.Info.Gem - gems);
        return isDone;
    }

    void Send(IMessage message)
    {
        _line.Send(Common.PackMsg(message));
        _servers.Advance(0);
    }

    T Ask<T>(IMessage request) where T : class, IMessage
    {
        _heard.Clear();
        Send(request);
        for (int i = 0; ; i++)
        {
            _line.Update();
            if (_heard.OfType<T>().FirstOrDefault() is { } answer) return answer;
            Wait(i);
        }
    }

    void Wait(int turns)
    {
        if (turns > Patience) throw new TimeoutException("The servers don't answer.");
        _wall.Advance(Pause);
        _servers.Advance(Pause);
    }
}
