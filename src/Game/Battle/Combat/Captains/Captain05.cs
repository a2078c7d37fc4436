namespace Korvane;

/// <summary>Heals a friend, or his own ship.</summary>
public sealed class Captain05 : Captain
{
    public override void Fire(long targetId, float delay)
    {
        base.Fire(targetId, delay);
        if (!SC.Node.IsShown) return;
        if (!PVPMgr.Ins.Ships.TryGetValue(targetId, out var friend) || friend.Info.TeamID != SC.Info.TeamID) friend = SC;
        if (friend == SC) Heal(SC);
        else SkillBullet.Launch("Skills/TreatmentBullet", Palette.Confirm, SC, friend, Config.game_config.Row.SkillBulletSpeed, delay, Heal);
    }

    /// <summary>The server gives the hit points; one client tells it that the cure has arrived.</summary>
    void Heal(ShipControl friend)
    {
        if (BattleInfo.Ins.IsAIHolder) PVPClient.Ins?.Send(new Msg.SyncSkillTreatment { Sender = SC.Info.Id, Target = friend.Info.Id });
        friend.JustShowTreatmentFx(Sp1);
    }
}
