namespace Korvane;

/// <summary>
/// Follows what the server tells of a ship that somebody else drives. Each report is old when it comes: it is drawn out to
/// where the ship is by now and a little later, and the ship is eased there.
/// </summary>
sealed class ServerTrack
{
    const float Lead = 0.3f, Early = 0.1f, Near = 9;

    /// <summary>Share of what it is behind or ahead that a ship makes good in a second.</summary>
    const float CatchUp = 1;

    Vector3 _told, _from, _to;
    Quaternion _fromTurn, _toTurn;
    float _speed, _delay, _since;

    /// <summary>Whether the ship follows. From the first report on, until somebody here takes the helm.</summary>
    public bool IsOn { get; private set; }

    public void Stop() => IsOn = false;

    /// <summary>Whether it is bringing the ship from there to a far place of which it has just heard. She goes straight through the land, or an island would keep her.</summary>
    public bool Fetches(Vector3 from) => IsOn && IsUnderWay && !IsNear(from, _told);

    /// <param name="delay">Seconds since it was sent.</param>
    public void Take(Msg.SyncTrans report, float delay, Node ship)
    {
        _delay = Math.Max(0, delay);
        _told = new(report.PosX, 0, report.PosZ);
        (_from, _fromTurn) = (ship.Position with { Y = 0 }, ship.Rotation);
        (_to, var heading) = DeadReckoning(_told, report.RotateY, report.MoveSpeed, report.RotateSpeed, _delay + Lead);
        _toTurn = Angles.Turned(heading);
        (_speed, _since, IsOn) = (report.MoveSpeed, 0, true);
    }

    public void Follow(Node ship, float dt)
    {
        if (!IsUnderWay) return;

        float half = _delay / 2, left = half + Lead - _since;
        _since += dt;
        float share = Math.Min(1, _since / (half + Lead));
        if (!IsNear(_from, _to)) ship.Position = Vector3.Lerp(_from, _to, share);
        else if (_since < half + Early) Approach(ship, left, dt);
        else Arrive(ship, Math.Min(1, dt / left), dt / (half + Lead));
        ship.Rotation = Quaternion.Lerp(_fromTurn, _toTurn, share);
    }

    bool IsUnderWay => _since < _delay / 2 + Lead;

    bool IsNear(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) <= _speed * _speed + Near;

    /// <summary>At its own speed, or it would jerk with every report; but what it has lost while none came must not stay lost.</summary>
    /// <param name="left">Seconds until it should be there.</param>
    void Approach(Node ship, float left, float dt)
    {
        var way = _to - ship.Position;
        float length = way.Length(), speed = Math.Max(0, _speed + CatchUp * (length - _speed * left));
        if (length > 0) ship.Position += way * Math.Min(1, speed * dt / length);
    }

    /// <summary>The next report is late. A speed-up, of which none tells, may have carried the ship past this one: she is not pulled back.</summary>
    /// <param name="ofRest">Share of the way before her that is due now.</param>
    /// <param name="ofAll">The same of the whole way. She makes no more: what the land has held back must not leap.</param>
    void Arrive(Node ship, float ofRest, float ofAll)
    {
        var way = _to - ship.Position;
        if (Vector3.Dot(way, ship.Forward) > 0) ship.Position += way * Math.Min(ofRest, ofAll * Vector3.Distance(_from, _to) / way.Length());
    }

    /// <summary>Where a ship gets that holds its speed and its helm: on a circle, or straight ahead.</summary>
    static (Vector3 At, float Heading) DeadReckoning(Vector3 at, float heading, float speed, float turn, float time)
    {
        float start = float.DegreesToRadians(heading), rate = float.DegreesToRadians(turn), end = start + rate * time;
        var way = Math.Abs(rate) < 1e-3f
            ? new Vector3(MathF.Sin(start), 0, MathF.Cos(start)) * time
            : new Vector3(MathF.Cos(start) - MathF.Cos(end), 0, MathF.Sin(end) - MathF.Sin(start)) / rate;
        return (at + way * speed, heading + turn * time);
    }
}
