namespace Korvane;

/// <summary>What ships can do in lessons, where everything goes faster and targets last as long as they are needed.</summary>
static class Lesson
{
    public const float TorpedoSpeed = 60;

    /// <summary>Seconds that a captain's blow works.</summary>
    public const float SkillDur = 8;

    const int TargetHp = 3000, HitsToSink = 5, FirstEnemy = 12, Rams = 2, FireBombs = 3;

    /// <summary>Whether it is about a single weapon.</summary>
    public static bool IsAboutWeapon => GameData.IsGuide && GameData.GuideBattleMode > 0;

    public static bool IsAboutRam => GameData.IsGuide && GameData.GuideBattleMode == Rams;

    public static float MainGunCD => BattleGuide.Ins?.MainGunCD ?? 5;
    public static float SubGunCD => BattleGuide.Ins?.SubGunCD ?? (IsAboutWeapon ? 3 : 5);

    /// <summary>Null when a ship's own counts.</summary>
    public static float? SpeedUpCd => BattleGuide.Ins?.SpeedUpCd ?? (IsAboutWeapon ? 5 : null);

    /// <summary>Full hit points of somebody else's ship; null if it has its own.</summary>
    public static int? MaxHP(ShipControl ship)
    {
        if (!GameData.IsGuide || ship.Info.Id == GameData.MyPlayerInfo!.Id) return null;
        if (!IsAboutWeapon) return ship.Info.Id == FirstEnemy ? TargetHp : null;
        return GameData.GuideBattleMode == FireBombs ? HitsToSink * PVPMgr.Ins.MyShipControl.BaseSubDamage : TargetHp;
    }
}
