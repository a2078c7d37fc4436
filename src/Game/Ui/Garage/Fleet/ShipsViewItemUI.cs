namespace Korvane;

/// <summary>A ship of the fleet, and what can be done with her next.</summary>
public sealed class ShipsViewItemUI : Component
{
    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text LvText { get; init; }
    public required Text PrText { get; init; }
    public required Image SubGunIcon { get; init; }
    public required Image GradeIcon { get; init; }
    public required StarRow StarIcons { get; init; }

    /// <summary>Locked, to be built, ready to be built, or ready to become better.</summary>
    public required Image StateIcon { get; init; }

    /// <summary>The score that opens her league.</summary>
    public required Node Unlock { get; init; }
    public required Text UnlockScore { get; init; }

    public required Node NewTag { get; init; }
    public required Image YokeSkill { get; init; }

    /// <summary>Shown while the bond is active.</summary>
    public required Text YokeLv { get; init; }

    public MyShip Ship { get; private set; } = null!;

    public void Init(MyShip ship)
    {
        Ship = ship;
        ChangeState();
    }

    public void ChangeState()
    {
        var plan = new ShipPlan(Ship);
        var (row, state) = (plan.Row, plan.State);
        bool isLocked = state == ShipState.Locked;
        (Bg.Sprite, Name.Value) = ($"Skin/Quality{row.Quality}", row.Name);
        (Icon.Sprite, Icon.Material) = (ShipResources.GetShopShipSprById(row.Id), isLocked || !Ship.Builded ? "locked" : null);
        Bg.Material = isLocked ? "grey" : null;
        (LvText.Content, PrText.Content) = ($"{Ship.Lv}", LanguagesTool.Number(GameData.GetShipPR(Ship, ignoreLv: false)));
        SubGunIcon.Sprite = ShipResources.GetShipSubGunSprByType(row.SubWeapon);
        GradeIcon.Sprite = $"Skin/Grade{GameData.GetShipGradeLv(Ship.Grade)}";
        StarIcons.Show(GameData.GetShipGradeStar(Ship.Grade));

        if (plan.IsReady) Ship.IsLoked2 = true;
        StateIcon.Sprite = plan.StateIcon;
        StateIcon.Node.Active = plan.StateIcon != null;
        Unlock.Active = isLocked;
        if (isLocked) UnlockScore.Content = LanguagesTool.Number(Config.arena.Of(row.UnlockArena).Score);
        NewTag.Active = state == ShipState.NotBuilt && !Ship.IsLoked;

        int bond = GameData.GetYokeSkillLevel(Ship.CfgId);
        (YokeSkill.Sprite, YokeSkill.Material) = (ShipResources.GetYokeSkillById(row.YokeSkillId), bond > 0 ? null : "grey");
        YokeSkill.Alpha = bond > 0 ? 1 : 0.45f;
        YokeLv.Node.Parent!.Active = bond > 0;
        YokeLv.Content = $"{bond}";
    }

    public void Onclick()
    {
        SoundMgr.Play("ButtonOn");
        ShipsViewSceneMgr.OpenDetail(Ship.CfgId);
    }
}
