namespace Korvane;

/// <summary>
/// Follows the player's ship from behind and above. It looks past the ship towards the target, as long as that lies ahead,
/// and comes round more slowly than the ship turns.
/// </summary>
public sealed class CameraCenter : Component, ISingle<CameraCenter>
{
    const float Behind = 84, Above = 40, Ahead = 34, LookHeight = 13;
    const float Ease = 1.9f, Glance = 0.45f, MostGlance = 38;

    float _heading;

    public static CameraCenter? Ins => ISingle<CameraCenter>.Ins;

    protected override void OnStarted()
    {
        PVPMgr.Ins.ALToShipDistance = new(0, Above, 0);
        _heading = PVPMgr.Ins.MyShipControl.Node.Heading;
        Follow();
    }

    protected override void OnLateFrame()
    {
        if (BattleInfo.Ins.GameOver) return;
        var ship = PVPMgr.Ins.MyShipControl;
        float goal = ship.Node.Heading;
        if (ship.TargetShip is { } target && target.Exists())
        {
            float aside = Angles.Between(goal, Angles.Heading(target.Position - ship.Node.Position));
            if (Math.Abs(aside) < 120) goal += Math.Clamp(aside * Glance, -MostGlance, MostGlance);
        }
        _heading += Angles.Between(_heading, goal) * Math.Min(1, Ease * Time.Delta);
        Follow();
    }

    void Follow()
    {
        var ship = PVPMgr.Ins.MyShipControl.Node.Position;
        var ahead = Vector3.Transform(Vector3.UnitZ, Angles.Turned(_heading));
        Node.Position = ship - ahead * Behind + Vector3.UnitY * Above;
        Node.LookAt(ship + ahead * Ahead + Vector3.UnitY * LookHeight);
    }
}
