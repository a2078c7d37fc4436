namespace Korvane;

/// <summary>
/// The sea between the controls: a drag turns the view, which runs on after the finger. The enemy nearest the middle of the
/// view becomes the target of the guns, and the view then follows it.
/// </summary>
public sealed class ViewRotateUI : Component, IPress, IDrag
{
    const float MinSpeed = 1, FollowSpeed = 5, Cone = 30;

    /// <summary>Seconds in which the view swings to the next enemy.</summary>
    const float Swing = 0.2f;

    /// <summary>A screen of this density is what the tables' speed was tried on.</summary>
    const float UsualDpi = 326;

    float _inertiaDur, _scale, _rotateSpeed, _rsd;
    bool _flock = true;
    Job? _autoRotate, _swinging;
    ShipControl? _looked;

    /// <summary>For those who steer with keys: the next enemy to the right comes into view, wherever he is.</summary>
    public void LookAtNext()
    {
        if (BattleGuide.Ins?.Allows(BattleControl.View) == false) return;
        _swinging?.Stop();
        if (GameData.BattleMode == BattleMode.Boss)
        {
            if (ShipBoss.Ins is { Die: false } boss) _swinging = Run(SwingTo(boss.Node));
            return;
        }
        var last = _looked is { Die: false } && _looked.Exists() && MathF.Abs(SignedAngle(_looked.Node)) < Cone ? _looked.Node : Ship.TargetShip;
        float from = last.Exists() ? SignedAngle(last) : 0;
        _looked = PVPMgr.Ins.Ships.Values
            .Where(ship => ship.Exists() && !ship.Die && ship.InvisibleDur == 0 && ship.Info.TeamID != Ship.Info.TeamID)
            .MinBy(ship => ship.Node == last ? 360 : (SignedAngle(ship.Node) - from + 360) % 360);
        if (_looked != null) _swinging = Run(SwingTo(_looked.Node));
    }

    public void StopRotate() => _rotateSpeed = 0;

    public void OnPress(Pointer pointer)
    {
        if (Time.Scale == 0 || BattleGuide.Ins?.Allows(BattleControl.View) == false) return;
        _flock = false;
        _swinging?.Stop();
        _rotateSpeed = 0;
        _rsd = _inertiaDur;
    }

    public void OnRelease(Pointer pointer) => _flock = true;

    public void OnDrag(Pointer pointer)
    {
        if (Time.Scale == 0 || Time.RealDelta == 0 || BattleGuide.Ins?.AllowsDrag(BattleControl.View) == false) return;
        float speed = pointer.Delta.X / Time.RealDelta / CanvasUI.Ins!.UIWidth * _scale * (UsualDpi / World.Screen.Dpi) * GameData.ViewRotateScale;
        if (MathF.Abs(speed) <= MathF.Abs(_rotateSpeed * _rsd)) return;
        _rotateSpeed = speed;
        _rsd = _inertiaDur;
    }

    protected override void OnStarted()
    {
        var rules = Config.game_config.Row;
        _inertiaDur = rules.ViewInertiaDur;
        _scale = rules.ViewRotateScale;
    }

    protected override void OnShown() => _flock = true;

    protected override void OnLateFrame()
    {
        if (!BattleInfo.Ins.Exists() || BattleInfo.Ins.GameOver || PVPMgr.OwnShip == null || CameraCenter.Ins == null) return;
        if (BattleGuide.Ins is { TurnsViewBack: true })
        {
            if (_autoRotate is not { IsRunning: true }) _autoRotate = Run(IAutoRotate());
            return;
        }
        if (BattleGuide.Ins is { CanRotateView: false }) StopRotate();
        if (MathF.Abs(_rotateSpeed) > MinSpeed)
        {
            Pivot.Turn(_rotateSpeed * _rsd * Time.Delta);
            _rsd = Math.Max(_rsd - Time.Delta, 0);
        }
        if (_swinging is { IsRunning: true }) return;
        if (Followed() is { } target) Follow(target);
        else if (GameData.BattleMode == BattleMode.Boss) LockBoss();
        else LockShip();
    }

    static ShipControl Ship => PVPMgr.Ins.MyShipControl;
    static Node Pivot => CameraCenter.Ins!.Node;

    static bool IsSkillReady => Ship.Cap is { CurCD: 0 };

    /// <summary>The ship that the view holds on to, if there still is one.</summary>
    Node? Followed()
    {
        if (!_flock) return null;
        if (Ship.TargetShipF is { } friend && friend.Exists() && friend.Find<ShipControl>() is { Die: false } && IsSkillReady) return friend;
        if (Ship.TargetShip is { } enemy && enemy.Exists() && enemy.Find<ShipControl>() is { Die: false, InvisibleDur: 0 }) return enemy;
        return null;
    }

    void Follow(Node target)
    {
        float angle = SignedAngle(target), step = Time.Delta * FollowSpeed;
        // For a second after a shot the view does not let go.
        if (Time.Real - Ship.LastAttack < 1) step *= 2;
        else if (MathF.Abs(angle) > Cone || !See(target).IsFree)
        {
            if (Ship.TargetShipF != null) Ship.TargetShipF = null;
            else Ship.ChangeTargetShip(null);
            return;
        }
        Pivot.Turn(Math.Clamp(angle, -step, step));
    }

    void LockShip()
    {
        bool helpsFriends = Ship.Cap is { ID: Captains.Healing or Captains.Blessing } && IsSkillReady;
        ShipControl? nearest = null;
        float least = Cone;
        foreach (var ship in PVPMgr.Ins.Ships.Values)
        {
            if (!ship.Exists() || ship.Die || ship == Ship || ship.InvisibleDur > 0) continue;
            if (ship.Info.TeamID == Ship.Info.TeamID && !helpsFriends) continue;
            float angle = MathF.Abs(SignedAngle(ship.Node));
            if (angle >= least || !See(ship.Node).IsFree) continue;
            (nearest, least) = (ship, angle);
        }
        Lock(nearest);
    }

    /// <summary>Nobody else is told: no server takes part.</summary>
    void LockBoss()
    {
        bool isSeen = ShipBoss.Ins is { Die: false } boss && MathF.Abs(SignedAngle(boss.Node)) < Cone && See(boss.Node).IsFree;
        Ship.ChangeTargetShip(isSeen ? ShipBoss.Ins!.Node : null);
    }

    async Routine SwingTo(Node enemy)
    {
        StopRotate();
        for (float left = Swing; left > 0 && enemy.Exists(); left -= Time.Delta)
        {
            Pivot.Turn(SignedAngle(enemy) * Math.Min(1, Time.Delta / left));
            await Wait.Frame;
        }
        if (enemy.Exists() && enemy.Find<ShipControl>() is { } ship) Lock(See(enemy).IsFree ? ship : null);
    }

    /// <summary>Back to the ship's heading within a second.</summary>
    async Routine IAutoRotate()
    {
        float from = Pivot.Heading, way = Angles.Between(from, Ship.Node.Heading);
        for (float t = Time.Delta; t < 1; t += Time.Delta)
        {
            Pivot.Heading = from + way * t;
            await Wait.Frame;
        }
        Pivot.Heading = from + way;
    }

    static void Lock(ShipControl? ship)
    {
        Ship.TargetShipF = null;
        if (ship != null && ship.Info.TeamID == Ship.Info.TeamID)
        {
            Ship.TargetShipF = ship.Node;
            Ship.ChangeTargetShip(null);
            return;
        }
        if (ship?.Node == Ship.TargetShip) return;
        Ship.ChangeTargetShip(ship?.Node);
        PVPClient.Ins?.SendLock(Ship.Info.Id, ship?.Info.Id ?? 0);
    }

    /// <summary>Degrees from the middle of the view, to the right when positive.</summary>
    static float SignedAngle(Node target)
    {
        var seen = Pivot.ToLocal(target.Position with { Y = Pivot.Position.Y });
        return float.RadiansToDegrees(MathF.Atan2(seen.X, seen.Z));
    }

    /// <summary>Whether the guns reach it and no land lies between.</summary>
    (bool IsFree, float Distance) See(Node target)
    {
        var eye = Pivot.Position;
        var way = (target.Position - eye) with { Y = 0 };
        float distance = way.Length();
        bool isFree = distance <= Ship.MainGunRange && World.Collisions.Ray(eye with { Y = eye.Y / 5 }, way, distance, Layers.Obstacle) == null;
        return (isFree, distance);
    }
}
