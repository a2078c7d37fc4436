namespace Korvane;

/// <summary>Looks at the ship from all sides. The finger turns the view, which coasts on when it lets go.</summary>
public sealed class RotateShipMgr : Component, IPress, IDrag
{
    /// <summary>As parts of the ship's size: how far away the eye is, from beside her and from above, where she is as long as she is; and at which height it looks.</summary>
    const float Distance = 2.1f, DistanceAbove = 3.1f, EyeHeight = 0.46f;

    const float LowestPitch = 10, HighestPitch = 60;
    const float DragAngle = 90, CoastAngle = 180, FastestCoast = 500, SlowestCoast = 1;

    /// <summary>Share of its speed that a coast keeps after a second.</summary>
    const float DecelerationRate = 0.135f;

    readonly List<(Node Node, bool WasActive)> _hidden = [];

    float _heading, _pitch;
    Vector2 _speed;
    bool _isHeld;
    long _lastDragged;

    public required Node Cam { get; init; }

    /// <summary>What it turns around.</summary>
    public required Node ShipPos { get; init; }

    public void BackMenu()
    {
        SoundMgr.Play("ButtonOff");
        Node.Active = false;
    }

    /// <summary>A picture of the ship, without the buttons around it.</summary>
    public void Share()
    {
        SoundMgr.Play("ButtonOn");
        Play(ShareMediator.ShareWithNative("Korvane"));
    }

    protected override void OnShown()
    {
        var menu = MenuMgr.Ins!;
        foreach (var layer in (Node[])[menu.MainPanel, menu.OtherLayer, menu.TopPanel, menu.LeftMenuPanel]) Hide(layer);
        menu.SetView(Cam);
        menu.SetBackCallBack(BackMenu);

        SoundMgr.Stop("TavernSound");
        SoundMgr.Stop("DockSound");
        (_speed, _isHeld) = (default, false);
        (_heading, _pitch) = (150, 10);
        Place();
    }

    protected override void OnHidden()
    {
        MenuMgr.Ins?.CameraReset();
        foreach (var (node, wasActive) in _hidden) node.Active = wasActive;
        _hidden.Clear();
    }

    void IPress.OnPress(Pointer pointer) => (_speed, _isHeld) = (default, true);

    void IPress.OnRelease(Pointer pointer)
    {
        _isHeld = false;
        // A finger that came to rest before it let go throws nothing.
        if (Time.Frame > _lastDragged + 1) _speed = default;
    }

    void IDrag.OnDrag(Pointer pointer)
    {
        _lastDragged = Time.Frame;
        var turned = pointer.Delta / World.Screen.Size;
        Turn(turned * DragAngle);
        _speed = turned * CoastAngle / Time.RealDelta * Math.Min(1, 10 * Time.RealDelta);
        _speed.X = Math.Clamp(_speed.X, -FastestCoast, FastestCoast);
    }

    protected override void OnFrame()
    {
        if (_isHeld || _speed == default) return;
        Turn(_speed * Time.RealDelta);
        _speed *= new Vector2(MathF.Pow(DecelerationRate, Time.RealDelta), MathF.Pow(2 * DecelerationRate, Time.RealDelta));
        if (Math.Abs(_speed.X) < SlowestCoast) _speed.X = 0;
        if (Math.Abs(_speed.Y) < SlowestCoast) _speed.Y = 0;
    }

    void Turn(Vector2 degrees)
    {
        _heading += degrees.X;
        _pitch = Math.Clamp(_pitch - degrees.Y, LowestPitch, HighestPitch);
        Place();
    }

    void Place()
    {
        var ship = MenuMgr.Ins!.Ship!.Get<Body>().Skeleton;
        float size = Math.Max(ship.High.Y, (ship.High.Z - ship.Low.Z) / 2);
        var target = ShipPos.Position + new Vector3(0, EyeHeight * ship.High.Y, 0);
        float distance = float.Lerp(Distance, DistanceAbove, (_pitch - LowestPitch) / (HighestPitch - LowestPitch));
        Cam.Position = View.Around(target, _heading, _pitch, distance * size).Eye;
        Cam.LookAt(target);
    }

    void Hide(Node node)
    {
        _hidden.Add((node, node.Active));
        node.Active = false;
    }
}
