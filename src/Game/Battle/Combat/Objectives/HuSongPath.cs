namespace Korvane;

/// <summary>
/// The way of the escorted ship, a curve through key points. It turns a share of the way into a place and a heading, and
/// tells the server how long the way takes.
/// </summary>
public sealed class HuSongPath : Component, ISingle<HuSongPath>
{
    const float Ahead = 0.1f;       // of a piece of the way: she looks there

    public static HuSongPath? Ins => ISingle<HuSongPath>.Ins;

    /// <summary>Whose way it is, for the player: team 1 brings the ship home.</summary>
    public static Team Side => BattleInfo.Ins.MyInfo.TeamID == 1 ? Team.Own : Team.Enemy;

    /// <summary>Key points; T rises from 0 to 1.</summary>
    public required IReadOnlyList<BattleMap.RoutePoint> WayPoints { get; init; }

    /// <summary>Length in metres.</summary>
    public required float TotalDistance { get; init; }

    /// <summary>The map's row: places to start from, times and speeds.</summary>
    public required Config.mode3_config.Types.Record Times { get; init; }

    /// <summary>Marks what is to be reached: the middle of the way, then its end.</summary>
    public required Node CenterFlag { get; init; }

    /// <summary>Share of the way at its middle. Who has passed it never falls behind it.</summary>
    public float CenterPercent => WayPoints[WayPoints.Count / 2].T;

    float HalfDistance => CenterPercent * TotalDistance;

    public Vector3 Start => GetPosition(0);

    /// <summary>Beyond the end the last piece goes on as it curves.</summary>
    public Vector3 GetPosition(float totalPercent)
    {
        var (from, to, t) = Find(totalPercent);
        return CalculateBezier(t, from, to);
    }

    /// <summary>Always towards the end: a ship that is pushed back goes stern first.</summary>
    public Quaternion GetRotation(float totalPercent)
    {
        var (from, to, t) = Find(totalPercent);
        return Angles.Turned(Angles.Heading(CalculateBezier(t + Ahead, from, to) - CalculateBezier(t, from, to)));
    }

    protected override void OnCreated() => ShowGoal(CenterPercent);

    protected override void OnStarted()
    {
        var (info, start) = (BattleInfo.Ins, Start);
        CenterFlag.Get<Body>().Team = Side;
        (info.HuSongShipPos, info.HuSongShipR) = (start, HuSongExtent.Ins!.R);
        (info.TotalTime, info.TotalDistance, info.HalfDistance) = (Times.FullPathTime, TotalDistance, HalfDistance);
        PVPClient.Ins?.Send(new Msg.HuSongGameConfig
        {
            StrongholdX = MathF.Round(start.X), StrongholdZ = MathF.Round(start.Z), StrongholdR = MathF.Round(info.HuSongShipR),
            MidTime = MathF.Ceiling(CenterPercent * Times.FullPathTime), AllTime = Times.FullPathTime, StartTime = Times.StartTime, AddTime = Times.AddTime,
        });
    }

    /// <summary>Puts the goal's marker on the way.</summary>
    public void ShowGoal(float totalPercent) => CenterFlag.Position = GetPosition(totalPercent);

    /// <summary>The piece of the way that holds a share of it, and how much of the piece is done.</summary>
    (BattleMap.RoutePoint From, BattleMap.RoutePoint To, float T) Find(float totalPercent)
    {
        int next = 1;
        while (next < WayPoints.Count - 1 && totalPercent >= WayPoints[next].T) next++;
        var (from, to) = (WayPoints[next - 1], WayPoints[next]);
        return (from, to, (totalPercent - from.T) / (to.T - from.T));
    }

    static Vector3 CalculateBezier(float t, BattleMap.RoutePoint from, BattleMap.RoutePoint to)
    {
        float left = 1 - t;
        var at = from.At * (left * left * left) + from.Out * (3 * left * left * t) + to.In * (3 * left * t * t) + to.At * (t * t * t);
        return new(at.X, 0, at.Y);
    }
}
