namespace Korvane;

/// <summary>What hitting and sinking others is worth to a ship, by its skill and its bond.</summary>
public sealed partial class ShipControl
{
    const int GunsLoadFaster = 5, TorpedoesLoadFaster = 6, SpeedsUpSooner = 8, SpeedsUpSooner2 = 9;
    const int BondCaptainBack = 1, BondAllLoaded = 12, BondLaunchersLoadFaster = 15;

    public void HasHit(HitResult hit)
    {
        if (hit.Kind is not (HitKind.Torpedo1 or HitKind.Torpedo2) || !hit.ActiveSkill || Info.YokeSkillLv == 0) return;
        if (YokeSkillRd?.Id == BondCaptainBack && Cap != null) Cap.CurCD = 0;
        if (YokeSkillRd?.Id == BondLaunchersLoadFaster) SubCdReduce(YokeSkillRd.Param2[Info.YokeSkillLv]);
    }

    public void HasSunk(HitResult hit)
    {
        if (hit.Kind == HitKind.Final) return;
        switch (SkillRd?.Id)
        {
            case GunsLoadFaster when hit.Kind == HitKind.Main: MainCdReduce(SkillRd.Param1); break;
            case TorpedoesLoadFaster when hit.Kind is HitKind.Torpedo1 or HitKind.Torpedo2:
                CurTorpedoCDs[hit.Batch] = Math.Max(0, CurTorpedoCDs[hit.Batch] - SkillRd.Param1);
                break;
            case SpeedsUpSooner2: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param1); break;
            case SpeedsUpSooner: CurSpeedUpCd = Math.Max(0, CurSpeedUpCd - SkillRd.Param2); break;
        }
        if (hit.ActiveSkill && YokeSkillRd?.Id == BondAllLoaded) ClearMainSubCd();
    }
}
