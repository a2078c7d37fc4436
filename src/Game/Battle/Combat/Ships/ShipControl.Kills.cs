namespace Korvane;

/// <summary>What hitting and sinking others is worth to a ship, by its skill and its bond.</summary>
public sealed partial class ShipControl
{
    public void HasHit(HitResult hit)
    {
        if (hit.Kind is not (Weapon.Torpedo or Weapon.TwinTorpedo) || !hit.ActiveSkill || Info.YokeSkillLv == 0) return;
        if (YokeSkillRd?.Id == Bonds.CriticalHealing && Cap != null) Cap.CurCD = 0;
        if (YokeSkillRd?.Id == Bonds.FastLaunchers) SubCdReduce(YokeSkillRd.Param2[Info.YokeSkillLv]);
    }

    public void HasSunk(HitResult hit)
    {
        if (hit.Kind == Weapon.Wreck) return;
        switch (SkillRd?.Id)
        {
            case ShipSkills.ReloadBySinking when hit.Kind == Weapon.Guns: MainCdReduce(SkillRd.Param1); break;
            case ShipSkills.TorpedoHunter when hit.Kind is Weapon.Torpedo or Weapon.TwinTorpedo:
                CurTorpedoCDs[hit.Batch] = Math.Max(0, CurTorpedoCDs[hit.Batch] - SkillRd.Param1);
                break;
            case ShipSkills.HasteBySinking: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param1); break;
            case ShipSkills.HealingBySinking: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param2); break;
        }
        if (hit.ActiveSkill && YokeSkillRd?.Id == Bonds.SpeedingFighter) ClearMainSubCd();
    }
}
