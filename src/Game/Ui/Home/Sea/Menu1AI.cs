namespace Korvane;

/// <summary>Sails a ship of the player's fleet, and fights whoever comes near.</summary>
public sealed class Menu1AI : Component
{
    const float Drift = 3;

    /// <summary>So many metres ahead she wanders.</summary>
    public const float Farthest = 8;

    Vector3 _home, _goal, _held;

    public required Menu1Ship Ship { get; init; }

    /// <summary>She stays where she is until the fight is over.</summary>
    public bool Attacking { get; private set; }

    Node Station => Node.Parent!;

    static Menu1Mgr Sea => Menu1Mgr.Ins!;

    public static Menu1AI Launch(int id, Node station)
    {
        var ship = ShipSkin.OwnShip(id);
        var bot = new Menu1AI { Ship = Menu1Ship.On(ship, id) };
        BraceYards(bot.Ship.Body);
        ship.Add(bot);
        station.Add(ship);
        return bot;
    }

    /// <summary>From her side one sees the emblems on her sails.</summary>
    public static void BraceYards(Body body)
    {
        const float braced = 44;
        body.IsPosed = true;
        foreach (var part in body.Parts)
            if (part.Name.EndsWith(".course") || part.Name.EndsWith(".top")) part.LocalRotation *= Angles.Turned(braced);
    }

    protected override void OnCreated() => _home = _goal = Station.LocalPosition;

    protected override void OnShown()
    {
        Attacking = false;
        (Station.LocalPosition, Node.LocalRotation) = (_home, Quaternion.Identity);
        Run(Wander());
        Run(Fight());
    }

    protected override void OnFrame()
    {
        if (Attacking) Station.Position = _held;
        else if (Sea.Moving)
        {
            var way = _goal - Station.LocalPosition;
            float step = Drift * Time.Delta;
            Station.LocalPosition = way.Length() <= step ? _goal : Station.LocalPosition + Vector3.Normalize(way) * step;
        }
        _held = Station.Position;
    }

    /// <summary>Now a little ahead, now a little behind.</summary>
    async Routine Wander()
    {
        while (true)
        {
            await Wait.Seconds(GameRandom.Range(5f, 15));
            _goal = _home + Vector3.Transform(Vector3.UnitZ, Station.LocalRotation) * GameRandom.Range(0, Farthest);
        }
    }

    async Routine Fight()
    {
        while (true)
        {
            await Wait.Until(() => Sea.Enemys.Count > 0);
            if (Sea.Enemys.FindLast(foe => Vector3.Distance(foe.Node.Position, Node.Position) < Menu1Mgr.AttackRange) is not { } target)
            {
                await Wait.Seconds(1);
                continue;
            }
            Attacking = true;       // from the first turn on, or she would drift into him meanwhile
            float turned = await Ship.Bear(target, Menu1Mgr.IsLeft(target.Node.Position) ? 1 : -1);
            while (Sea.Enemys.Contains(target))
            {
                await Ship.IFire(target);
                await Wait.Seconds(1);
            }
            Attacking = false;
            await Ship.TurnBack(turned);
            Node.LocalRotation = Quaternion.Identity;
            await Wait.Seconds(1);
        }
    }
}
