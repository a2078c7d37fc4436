namespace Korvane;

/// <summary>
/// The ship that one side brings home. Nobody steers her: about once a second the server tells how far she has come, and
/// she glides on from there.
/// </summary>
public sealed class HuSongShipControl : Component, ITouch
{
    const float AtStart = 0.01f;
    const float PhaseStep = 0.03f, Heave = 0.6f, Pitch = 1.2f;

    Msg.HuSongProcess? _news;
    float _phase, _age;
    Vector3 _target;
    Quaternion _turn;

    public required HuSongPath Path { get; init; }

    public required Body Body { get; init; }

    /// <summary>All that is seen of her.</summary>
    public required Node Bodys { get; init; }

    /// <summary>-1 goes back, 0 halts, 1 to 3 goes on with so many escorts.</summary>
    public int Velocity { get; private set; }

    /// <summary>Whether she is under way, forward or back.</summary>
    public bool Moving { get; private set; }

    /// <summary>How often she has set off.</summary>
    public int ForwardTimes { get; private set; }

    public void SyncHuSongProcess(Msg.HuSongProcess news)
    {
        int velocity = news.InState switch
        {
            1 => Math.Clamp(news.Team1Num, 1, 3),
            0 or 2 => -1,
            _ => 0,
        };
        if (velocity > 0 && Velocity <= 0) ForwardTimes++;
        bool isFirst = _news == null;
        (_news, _age, Velocity, Moving) = (news, PVPClient.Ins!.Ping / 1000f, velocity, velocity != 0);
        Aim();
        // Amid a battle she would glide there from the start, and the server takes the place where the bots' client sees her for hers.
        if (isFirst) (Node.Position, Node.Rotation) = (_target, _turn);
    }

    public void OnTouch(Collider other)
    {
        if (!BattleInfo.Ins.GameOver) BattleFx.Play("ShipHitShip", Node.Position);
    }

    protected override void OnStarted()
    {
        Body.Team = HuSongPath.Side;
        (Node.Position, Node.Rotation) = (Path.Start, Path.GetRotation(0));
        (_target, _turn) = (Node.Position, Node.Rotation);
    }

    protected override void OnFrame()
    {
        if (BattleInfo.Ins.GameOver) return;
        _age += Time.Delta;
        if (Moving) Aim();
        float share = Math.Min(1, Time.Delta);
        Node.Position = Vector3.Lerp(Node.Position, _target, share);
        Node.Rotation = Quaternion.Slerp(Node.Rotation, _turn, share);
    }

    protected override void OnStep()
    {
        if (BattleInfo.Ins.GameOver) return;
        _phase += PhaseStep;
        Bodys.LocalPosition = new(0, MathF.Sin(_phase) * Heave * (Moving ? 1 : 0.5f), 0);
        Bodys.LocalRotation = Quaternion.CreateFromYawPitchRoll(0, float.DegreesToRadians(MathF.Sin(_phase) * Pitch), 0);
    }

    /// <summary>Where she is by now: the news is as old as its way here and the time since.</summary>
    void Aim()
    {
        if (_news is not { } news) return;
        if (news.Team1 <= AtStart)
        {
            _target = Path.Start;
            return;
        }
        float share = news.Team1 + Math.Sign(Velocity) * _age * Path.Times.SpeedFactor[Math.Max(1, Velocity)] / Path.Times.FullPathTime;
        if (Velocity < 0) share = Math.Max(share, news.HoldState == 0 ? 0 : Path.CenterPercent);
        _target = Velocity == 0 ? new(news.StrongholdX, 0, news.StrongholdZ) : Path.GetPosition(share);
        _turn = Path.GetRotation(Velocity == 0 ? news.Team1 : share);
    }
}
