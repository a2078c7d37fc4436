namespace Korvane;

/// <summary>A place in the world where a ship stands ashore and is looked at from all sides.</summary>
public sealed class ShipStand : Component
{
    /// <summary>How far she leans, and how much lower she lies for each degree.</summary>
    const float Heel = 27, Sink = 0.07f;

    const float LayingTime = 0.5f;

    /// <summary>From water line to top, in metres, as far as the picture goes: a taller ship is shown smaller, or one would not see her flag.</summary>
    const float Tallest = 46;

    public required Node ShipPos { get; init; }
    public required Camera Camera { get; init; }

    /// <summary>The way one looks at her first.</summary>
    public required Orbit Home { get; init; }

    /// <summary>How far left of the picture's middle she stands, as a share of the way to her.</summary>
    public float Aside { get; init; }

    /// <summary>What holds her upright, and the bare place for a ship that lies on her side.</summary>
    public Node? Blocks { get; init; }
    public Node? Free { get; init; }

    public Node? Ship { get; private set; }

    /// <summary>Lays her on her side, or sets her up again.</summary>
    public bool IsOnSide
    {
        get;
        set
        {
            field = value;
            Blocks?.Active = !value;
            Free?.Active = value;
            if (Ship == null) return;
            Ship.StopTweens();
            var (from, to) = (Ship.Roll, value ? Heel : 0);
            Ship.Animate(LayingTime, () => part =>
            {
                Ship.Roll = float.Lerp(from, to, part);
                Ship.Y = Berth - MathF.Abs(Ship.Roll) * Sink;
            });
        }
    }

    public void Show(Node ship)
    {
        Ship?.Destroy();
        Ship = ship;
        var body = ship.Get<Body>();
        body.Floats = false;
        ship.Scale = Math.Min(1, Tallest / body.Skeleton.High.Y);
        ship.Y = Berth;
        ShipPos.Add(ship);
        if (IsOnSide) IsOnSide = true;
    }

    /// <summary>Her keel stays on the blocks.</summary>
    float Berth => (1 - Ship!.Scale) * Ship.Get<Body>().Skeleton.Low.Y;

    public void Look(Orbit orbit)
    {
        var target = ShipPos.Position + orbit.Middle;
        var camera = Camera.Node;
        camera.Position = View.Around(target, orbit.Heading, orbit.Pitch, orbit.Distance).Eye;
        camera.LookAt(target);
        camera.Position += camera.Right * (Aside * orbit.Distance);
    }

    protected override void OnCreated() => Look(Home);
}

/// <summary>A way to look at a thing.</summary>
/// <param name="Heading">Where one looks to, in degrees.</param>
/// <param name="Pitch">How steeply down.</param>
/// <param name="Middle">What lies in the middle, from the thing's own place.</param>
public readonly record struct Orbit(float Heading, float Pitch, float Distance, Vector3 Middle)
{
    public static Orbit Lerp(Orbit from, Orbit to, float part) => new(
        float.Lerp(from.Heading, to.Heading, part), float.Lerp(from.Pitch, to.Pitch, part), float.Lerp(from.Distance, to.Distance, part), Vector3.Lerp(from.Middle, to.Middle, part));
}
