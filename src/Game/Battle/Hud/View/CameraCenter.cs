namespace Korvane;

/// <summary>
/// What the battle's camera turns around: it stays over the own ship, at a fixed height, and only the player turns it.
/// Its space is where a drag on the screen becomes a direction on the sea.
/// </summary>
public sealed class CameraCenter : Component, ISingle<CameraCenter>
{
    /// <summary>A step up or down takes a quarter of the way, and the eye glides after it.</summary>
    const float Step = 0.25f, Glide = 5;

    /// <summary>Of its height the eye rises so much at most: the horizon stays in the picture.</summary>
    const float Rise = 0.25f;

    /// <summary>Degrees that the lens takes in: as many as show the longest ship's stern above the life bar.</summary>
    const float Wide = 62;

    /// <summary>Of its height the eye looks so much lower while somebody speaks at the foot of the screen.</summary>
    const float Bow = 0.26f;

    readonly Predicate<Collider> _isLarge;
    Vector3 _low, _high, _aim;
    float _height, _moveK, _reach, _bowing;
    bool _shipDie;

    CameraCenter() => _isLarge = land => land.Reach > _reach;

    public static CameraCenter? Ins => ISingle<CameraCenter>.Ins;

    public required Camera Cam { get; init; }

    /// <summary>The foot of the screen is covered: the ship is to be seen above it.</summary>
    public bool IsFootCovered { get; set; }

    /// <summary>The pivot with its camera, for the battle's scene.</summary>
    public static Node Build()
    {
        var cam = new Camera { FieldOfView = Wide };
        return new Node("CameraCenter") { new CameraCenter { Cam = cam }, new Node("Camera") { cam } };
    }

    public void HideCamGray() => Cam.Greyness = 0;

    protected override void OnStarted()
    {
        var ship = PVPMgr.Ins.MyShipControl;
        var top = ship.ShipTopPoint.Position;
        _height = top.Y * 1.8f;
        Node.Position = top with { Y = _height };
        Node.Heading = ship.Node.Heading;

        _low = new Vector3(0, 0, -1.2f * _height);
        _high = _low + new Vector3(0, Rise * _height, 0);
        _aim = new Vector3(0, top.Y - _height, 0);
        _reach = Vector3.Distance(_low, _aim);
        Cam.Node.LocalPosition = _low;
        Cam.Node.LookAt(Node.ToWorld(_aim));

        PVPMgr.Ins.ALToShipDistance = new Vector3(0, _height, 0);
        _shipDie = ship.Die;
        Cam.Greyness = _shipDie ? 1 : 0;
        World.Sounds.Ear = Node;
        ship.OnBeShootDo += BeShoot;
    }

    protected override void OnLateFrame()
    {
        var ship = PVPMgr.Ins.MyShipControl;
        if (!ship.Exists()) return;
        if (ship.Die != _shipDie)
        {
            _shipDie = ship.Die;
            Cam.Greyness = _shipDie ? 1 : 0;
            if (!_shipDie) Node.Heading = ship.Node.Heading;
        }
        if (BattleInfo.Ins.GameOver) return;
        Node.Position = ship.Node.Position with { Y = Node.Position.Y };
        Avoid();
        Watch(ship);
    }

    protected override void OnDestroyed()
    {
        if (PVPMgr.OwnShip is { } ship) ship.OnBeShootDo -= BeShoot;
    }

    /// <summary>Rises while land is in the way, and comes down when there is room. Any nearer it would lose the ship.</summary>
    void Avoid()
    {
        if (IsBlocked(_moveK)) _moveK = Math.Min(_moveK + Step, 1);
        else if (_moveK > 0 && !IsBlocked(_moveK - Step)) _moveK -= Step;
        float glide = Math.Min(1, Time.Delta * Glide);
        Cam.Node.LocalPosition = Vector3.Lerp(Cam.Node.LocalPosition, Spot(_moveK), glide);
        _bowing = float.Lerp(_bowing, IsFootCovered ? Bow * _height : 0, glide);
        Cam.Node.LookAt(Node.ToWorld(_aim - new Vector3(0, _bowing, 0)));
    }

    /// <summary>Nothing may hide the own ship and her target.</summary>
    void Watch(ShipControl ship)
    {
        Cam.Kept[0] = Kept(ship);
        Cam.Kept[1] = ship.TargetShip.Exists() && ship.TargetShip.Find<ShipControl>() is { } target ? Kept(target) : default;
    }

    /// <summary>The hull above all: what lies beside her hides that first.</summary>
    static Sight Kept(ShipControl ship) => new(ship.Node, ship.Node.Position with { Y = ship.ShipTopPoint.Position.Y / 4 }, ship.Size.Z / 2);

    Vector3 Spot(float k) => Vector3.Lerp(_low, _high, k);

    /// <summary>Only by what could fill the picture: a lone rock thins out.</summary>
    bool IsBlocked(float k) => World.Collisions.Ball(Node.ToWorld(Spot(k)), _reach / 4, Layers.Obstacle, _isLarge) != null;

    void BeShoot() => Run(Shake());

    /// <summary>A jolt of one frame. It always ends at the same height, however many hits come at once.</summary>
    async Routine Shake()
    {
        await Wait.Drawn;
        Node.Position = Node.Position with { Y = _height + 1 };
        await Wait.Frame;
        await Wait.Frame;
        Node.Position = Node.Position with { Y = _height };
    }
}
