namespace Korvane;

/// <summary>What hitting and sinking others is worth to a ship, by its skill and its bond.</summary>
public sealed partial class ShipControl
{
    public void HasHit(Weapon with, Msg.IHit hit)
    {
        if (!with.IsTorpedo || !hit.ActiveSkill || Info.YokeSkillLv == 0) return;
        if (YokeSkillRd?.Id == Bonds.CriticalHealing && Cap != null) Cap.CurCD = 0;
        if (YokeSkillRd?.Id == Bonds.FastLaunchers) SubCdReduce(YokeSkillRd.Param2[Info.YokeSkillLv]);
    }

    public void HasSunk(Weapon with, Msg.IHit hit)
    {
        if (with == Weapon.Wreck) return;
        if (with.IsTorpedo && SkillRd is { Id: ShipSkills.TorpedoHunter } hunter) CurTorpedoCDs[hit.Batch] = Math.Max(0, CurTorpedoCDs[hit.Batch] - hunter.Param1);
        HastenBySinking(with);
        if (hit.ActiveSkill && YokeSkillRd?.Id == Bonds.SpeedingFighter) ClearMainSubCd();
    }

    /// <summary>What her skill spares her of waiting for her guns or her speed, in every battle.</summary>
    public void HastenBySinking(Weapon with)
    {
        switch (SkillRd?.Id)
        {
            case ShipSkills.ReloadBySinking when with == Weapon.Guns: MainCdReduce(SkillRd.Param1); break;
            case ShipSkills.HasteBySinking: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param1); break;
            case ShipSkills.HealingBySinking: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param2); break;
        }
    }
}
