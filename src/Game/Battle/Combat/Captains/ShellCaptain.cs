namespace Korvane;

/// <summary>Throws a shell at a ship. Every client reports its arrival, and the server says what comes of it.</summary>
public abstract class ShellCaptain : Captain
{
    public override bool NeedLock => true;

    /// <summary>Path of its model.</summary>
    protected abstract string Shell { get; }

    protected abstract Color Tail { get; }

    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        if (PVPMgr.Ins.Ships.TryGetValue(targetId, out var target)) SkillBullet.Launch(Shell, Tail, SC, target, SC.CapRd!.BulletSpeed, delay, Arrive);
    }

    protected virtual void Arrive(ShipControl target)
    {
        if (GameData.IsGuide) HasHit(target, Lesson.SkillDur);
        else PVPClient.Ins?.Send(new Msg.CaptainHitVote { PlayerID = SC.Info.Id, TargetID = target.Info.Id });
    }
}
