namespace Korvane;

/// <summary>
/// Whom the player hit, and who sank whom. The teams' score is counted here and nowhere else,
/// so a client without a window has none.
/// </summary>
public sealed partial class BattleUI
{
    /// <summary>Damage that the player has done, in his own account.</summary>
    public void AddDamage(Weapon kind, int damage) => ControlUI.Damages.Add(damage, WeaponIcons.Of(kind, BattleInfo.Ins.MyInfo));

    /// <summary>Tells everybody who sank whom.</summary>
    public void AddKillUI(Weapon kind, long killerId, long victimId)
    {
        if (Who(killerId) is { } killer && Who(victimId) is { } victim) ControlUI.Kills.Add(killer, WeaponIcons.Of(kind, killer), victim);
        ChangeKillInfo(killerId);
    }

    /// <summary>Counts a ship for the team that sank it.</summary>
    public void ChangeKillInfo(long killerId)
    {
        var info = BattleInfo.Ins;
        if (GameData.Mode == Modes.FreeForAll || !info.PlayerMap.TryGetValue(killerId, out var killer)) return;
        if (killer.TeamID == 1) info.Team1KillCout++;
        else info.Team2KillCout++;
        ShowKillInfo();
    }

    /// <summary>The ships of a lesson are in no list of players.</summary>
    static PVPPlayer? Who(long id) =>
        GameData.IsGuide ? PVPMgr.Ins.Ships.GetValueOrDefault(id)?.Info : BattleInfo.Ins.PlayerMap.GetValueOrDefault(id);

    /// <summary>How many ships each team has sunk, as it is known here.</summary>
    public void ShowKillInfo()
    {
        var info = BattleInfo.Ins;
        var (own, others) = (info.Team1KillCout, info.Team2KillCout);
        if (info.MyInfo.TeamID != 1) (own, others) = (others, own);
        ControlUI.Kill1.Content = $"{own}";
        ControlUI.Kill2.Content = $"{others}";
    }
}
