namespace Korvane;

/// <summary>Who sank whom, and with what.</summary>
public sealed class KillRollViewUI : Component
{
    const float Life = 5;

    public void Add(PVPPlayer killer, string icon, PVPPlayer victim)
    {
        var line = KillUI.Build(killer, icon, victim, isOwn: killer.TeamID == BattleInfo.Ins.MyInfo.TeamID);
        Get<RollViewUI>().AddContent(line);
        line.Destroy(Life);
    }
}
