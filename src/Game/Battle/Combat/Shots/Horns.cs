namespace Korvane;

/// <summary>The ram, which a ship carries before it while it speeds up. It strikes once.</summary>
public sealed class Horns : Component, ITouch
{
    ShipControl _sc = null!;
    Node _followPoint = null!;
    float _left;

    /// <summary>A part that only its own player sees.</summary>
    public Node? MyselfSee { get; init; }

    /// <summary>Mounts it. Until then, and in the harbour, it is a mere ornament.</summary>
    /// <param name="dur">Seconds that it stays.</param>
    public void Init(ShipControl sc, Node followPoint, float dur)
    {
        (_sc, _followPoint, _left) = (sc, followPoint, dur);
        Enabled = true;
        sc.HornsNum++;
        if (MyselfSee != null) MyselfSee.Active = sc.IsMine;
        Follow();
    }

    public void OnTouch(Collider other)
    {
        if (BattleInfo.Ins.GameOver || other.Layer is not (Layers.Ship or Layers.Boss)) return;
        var ship = other.Layer == Layers.Ship ? other.Ship() : null;
        if (ship?.Info.TeamID == _sc.Info.TeamID) return;

        ship?.BeShoot();
        _sc.SpeedUpRemainingTime = 0;
        BattleFx.Play("ShipWoodBreak", _sc.Node.Position);
        if (GameData.BattleMode != BattleMode.Normal) _sc.RamHit().Strike(other);
        else if (ship != null) PVPMgr.Ins.Report(Weapon.Ram, _sc, ship, new Msg.HornsHitVote());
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

    /// <summary>It is as visible as its ship.</summary>
    void Follow()
    {
        (Node.Position, Node.Rotation) = (_followPoint.Position, _followPoint.Rotation);
        var model = Get<Body>();
        if (model.Cover != _sc.Body.Cover) model.Cover = _sc.Body.Cover;
    }
}
