namespace Korvane;

/// <summary>Blesses a friend, or his own ship.</summary>
public sealed class Captain16 : Captain
{
    /// <summary>Everybody reports it; the server takes the reports for one.</summary>
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        if (SC.Die) return;
        SC.ShowStatus("Skills/SkillBlessing", 1.4f);
        long target = PVPMgr.Ins.Ships.ContainsKey(targetId) ? targetId : SC.Info.Id;
        PVPClient.Ins?.Send(new Msg.SyncSkillBlessing { Sender = SC.Info.Id, Target = target });
    }
}
