namespace Korvane;

/// <summary>The ram, which a ship carries before it while it speeds up. It strikes once.</summary>
public sealed class Horns : Component, ITouch
{
    const float Radius = 4;

    ShipControl _sc = null!;
    Node _followPoint = null!;
    float _left;

    /// <summary>The plain ram, or the one of a skin.</summary>
    public static Node Build(string? skin)
    {
        string path = "Cannons/Horns_" + skin;
        return new Node("Horns")
        {
            new Horns(), new Body(Pack.HasModel(path) ? path : "Cannons/Horns"),
            new Collider { Shape = Shape.Ball(Radius), Layer = Layers.Ram },
        };
    }

    /// <summary>A part that only its own player sees.</summary>
    public Node? MyselfSee { get; init; }

    /// <param name="dur">Seconds that it stays.</param>
    public void Init(ShipControl sc, Node followPoint, float dur)
    {
        (_sc, _followPoint, _left) = (sc, followPoint, dur);
        sc.HornsNum++;
        if (MyselfSee != null) MyselfSee.Active = sc.IsMine;
        Follow();
    }

    /// <summary>Everybody who sees it reports it; the server takes the reports for one.</summary>
    public void OnTouch(Collider other)
    {
        if (BattleInfo.Ins.GameOver || other.Layer != Layers.Ship) return;
        var ship = other.Ship();
        if (ship.Info.TeamID == _sc.Info.TeamID) return;

        ship.BeShoot();
        _sc.SpeedUpRemainingTime = 0;
        BattleFx.Play("ShipWoodBreak", _sc.Node.Position);
        PVPClient.Ins?.Send(new Msg.HornsHitVote { PlayerID = _sc.Info.Id, TargetID = ship.Info.Id });
        BattleFx.Show("Particles/Hit", Node.Position, BattleFx.Afar);
        Node.Destroy();
    }

    protected override void OnLateFrame()
    {
        _left -= Time.Delta;
        if (_left <= 0) _sc.HornsNum--;
        if (_left <= 0 || _sc.Die || _sc.SpeedUpRemainingTime <= 0.1f) Node.Destroy();
        else Follow();
    }

    void Follow() => (Node.Position, Node.Rotation) = (_followPoint.Position, _followPoint.Rotation);
}
