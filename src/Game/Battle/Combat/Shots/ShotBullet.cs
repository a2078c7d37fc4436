namespace Korvane;

/// <summary>A fire bomb, which flies straight to a point of the water and bursts there or at what it meets.</summary>
public sealed class ShotBullet : Shot
{
    Vector3 _from, _to;
    float _time, _duration;
    int _index;
    bool _hasBurst;

    /// <summary>Shields don't hold it.</summary>
    protected override uint Mask => Layers.Boss | Layers.ZhangYu | Layers.Ship | Layers.Land;

    /// <param name="index">Its name at the server.</param>
    public void Init(ShipControl sender, Vector3 spos, Vector3 tpos, int index, float delay)
    {
        (_from, _to, _index, _hasBurst) = (spos, tpos, index, false);
        _duration = Vector3.Distance(spos, tpos) / (sender.Rd.SubSpeed + sender.Info.GetCrewAddAttr(CrewAttr.FlameSpeedup));
        _time = Math.Min(delay, _duration);
        Launch(sender, spos, tpos);
    }

    /// <param name="toServer">Whether it burst by itself. Otherwise the server has said so.</param>
    public void Bomb(bool toServer)
    {
        if (_hasBurst) return;
        _hasBurst = true;

        var blast = BattleResources.Ins.WreckBombIns();
        blast.Position = Node.Position with { Y = 0 };
        blast.Get<WreckBomb>().Init(Sender, Sender.Rd.SubOffAngle, isShotBullet: true);

        PVPMgr.Ins.ShotBullets.Remove(_index);
        if (toServer && BattleInfo.Ins.IsAIHolder) PVPClient.Ins?.Send(new Msg.SyncShotBomb { Index = _index });
        Recycle();
    }

    protected override void Fly(float dt)
    {
        _time += dt;
        if (Reaches(Vector3.Lerp(_from, _to, Math.Min(1, _time / _duration))) && _time >= _duration) Bomb(toServer: true);
    }

    /// <summary>The others see it burst when the bot holder says so.</summary>
    protected override bool Stops(Collider other) =>
        (BattleInfo.Ins.IsAIHolder || GameData.BattleMode != BattleMode.Normal) && !(other.Layer == Layers.Ship && other.Ship() == Sender);

    protected override void Strike(Collider other) => Bomb(toServer: true);
}
