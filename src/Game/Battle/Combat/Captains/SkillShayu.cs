namespace Korvane;

/// <summary>A shark that swims straight on, grows on its way and bites the first enemy.</summary>
public sealed class SkillShayu : Component, ITouch
{
    const float Start = 0.5f, Growth = 2.5f, LeavesShore = 0.1f;

    Vector3 _from;
    float _time;

    public required ShipControl SC { get; init; }

    public void OnTouch(Collider other)
    {
        if (BattleInfo.Ins.GameOver || other.Layer == Layers.Obstacle && _time <= LeavesShore) return;
        if (other.Layer == Layers.Ship)
        {
            var ship = other.Ship();
            if (ship.Info.TeamID == SC.Info.TeamID) return;
            PVPMgr.Ins.Report(Weapon.Captain, SC, ship, new Msg.CaptainHitVote { Dis = Vector3.Distance(_from, Node.Position) });
            ship.BeShoot();
        }
        Blast();
    }

    protected override void OnStarted() => (_from, Node.Scale) = (Node.Position, Start);

    protected override void OnFrame()
    {
        float speed = SC.CapRd!.BulletSpeed, duration = SC.CapRd.Range / speed;
        _time += Time.Delta;
        if (_time > duration)
        {
            Blast();
            return;
        }
        Node.Scale = Start + Growth * _time / duration;
        Node.MoveForward(speed * Time.Delta);
    }

    void Blast()
    {
        BattleFx.Show("Skills/ShayuHitFx", Node.Position, BattleFx.Afar);
        Node.Destroy();
    }
}
