namespace Korvane;

/// <summary>What the chosen ship can do.</summary>
public sealed partial class BattleReadySceneMgr
{
    const float TipIn = 0.15f, TipOut = 0.08f;

    static readonly string[] _speeds = ["[[speed_slow]]", "[[speed_normal]]", "[[speed_fast]]"];

    Tween? _tip;

    public required LanguageLabel ShipName { get; init; }

    /// <summary>Speed, hull, guns, sub-weapon and ram, as the table counts them.</summary>
    public required IReadOnlyList<StarRow> Stars { get; init; }

    /// <summary>Stands in place of the ram's stars until the player may use it, and says when.</summary>
    public required LanguageLabel RamUnlockText { get; init; }

    public required LanguageLabel SpeedDes { get; init; }
    public required LanguageLabel SubText { get; init; }
    public required Image SubIcon { get; init; }
    public required Image SkillIcon { get; init; }
    public required LanguageLabel ShipSkillDes { get; init; }

    /// <summary>The bond of the fleet that she profits from.</summary>
    public required Node YokeSkillBg { get; init; }

    public required Image YokeSkillIcon { get; init; }
    public required Text YokeSkillLv { get; init; }

    /// <summary>Explains the bond while its picture is held.</summary>
    public required Node Tips { get; init; }

    public required LanguageLabel TipText { get; init; }

    void ShowRamLock() => (RamUnlockText.Node.Parent!.Active, Stars[^1].Node.Active) = (RamLock.IsClosed, !RamLock.IsClosed);

    public void ShowTips() => ScaleTips(1, TipIn);
    public void HideTips() => ScaleTips(0, TipOut);

    void ReloadAttrs()
    {
        var ship = CurSelectedItem!.Rd;
        ShipName.Value = ship.Name;
        ShipName.Get<Text>().Color = GameConfig.ShipNameColors[ship.Quality - 1].Lighter(0.6f);
        for (int i = 0; i < Stars.Count; i++) Stars[i].Show(ship.PartsStar[i]);
        SpeedDes.Value = _speeds[Math.Clamp(ship.PartsStar[0], 1, _speeds.Length) - 1];
        SubText.Value = GameData.GetSubStrByType(ship.SubWeapon);
        SubIcon.Sprite = ShipResources.GetShipSubGunSprByType(ship.SubWeapon);

        ShipFigures.ShowSkill(ship, SkillIcon, ShipSkillDes);
        ShowBond(ship);
    }

    void ShowBond(Config.ships.Types.Record ship)
    {
        int level = GameData.GetYokeSkillLevel(ship.Id);
        TipText.Describe(Config.yoke_skill.Of(ship.YokeSkillId), level);
        YokeSkillBg.Active = level > 0;
        YokeSkillIcon.Sprite = ShipResources.GetYokeSkillById(ship.YokeSkillId);
        YokeSkillLv.Content = $"{level}";
    }

    void ScaleTips(float to, float duration)
    {
        _tip?.Stop();
        _tip = Tips.ScaleTo(to, duration).Eased(Ease.Linear);
    }
}
