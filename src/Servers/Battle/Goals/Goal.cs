namespace Korvane;

/// <summary>What a battle is about: it tells clients each second how things stand, and ends the battle.</summary>
abstract class Goal(Room room)
{
    const float Scattered = 40;     // m around a sunk ship

    public static Goal Of(Room room) => room.Mode switch
    {
        Modes.Stronghold => new StrongholdGoal(room),
        Modes.Flags => new FlagGoal(room),
        Modes.Escort => new EscortGoal(room),
        Modes.DeathMatch => new DeathMatchGoal(room),
        Modes.Stars => new StarGoal(room),
        Modes.FreeForAll => new FreeForAllGoal(room),
        _ => new KillRaceGoal(room),
    };

    /// <summary>Seconds from the beginning until the goal counts.</summary>
    public virtual int OpensAfter => 0;

    /// <summary>How far the two sides have come, as the result tells it.</summary>
    public abstract (int Team1, int Team2) Progress { get; }

    /// <summary>The two counts that somebody sees who comes in, until the next second: what each side has sunk.</summary>
    public virtual (int First, int Second) CountsFor(Fighter me) => (room.Kills(1), room.Kills(2));

    public abstract void Second();

    public virtual void Sank(Fighter by, Fighter ship) { }

    /// <summary>Somebody comes into the running battle. Most goals tell all there is every second.</summary>
    public virtual void Tell(Fighter me) { }

    protected Room Room => room;

    protected float Left(int usualLength) => (float)Math.Max(0, (room.SetLength ?? usualLength) - room.Time);

    /// <summary>Stars or flags that a side's ships have on board.</summary>
    protected int Carried(int team) => room.Fighters.Where(fighter => fighter.Team == team).Sum(fighter => fighter.Carried);

    protected int Inside(int team, Vector2 middle, float radius) => room.Fighters.Count(fighter =>
        fighter.Team == team && fighter.IsAfloat && fighter.Trans != null && Vector2.Distance(fighter.At, middle) <= radius);

    /// <summary>Open water around the place where a ship went down.</summary>
    protected Vector2 NearBy(Vector2 place)
    {
        for (int tries = 0; tries < 8; tries++)
        {
            var at = place + new Vector2(room.Dice.NextSingle() * 2 - 1, room.Dice.NextSingle() * 2 - 1) * Scattered;
            if (room.Map.IsWater(at)) return at;
        }
        return place;
    }

    /// <summary>The better score wins, when even the side that sank more, then the one that did more damage.</summary>
    protected void Decide(double team1, double team2)
    {
        double lead = team1 - team2;
        if (lead == 0) lead = room.Kills(1) - room.Kills(2);
        if (lead == 0) lead = Damage(1) - Damage(2);
        room.Finish(lead >= 0 ? 1 : 2);
    }

    long Damage(int team) => room.Fighters.Where(fighter => fighter.Team == team).Sum(fighter => (long)fighter.Record.Dps);
}
