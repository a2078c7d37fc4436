namespace Korvane;

/// <summary>The chosen ship of the first garage: who she is, and what comes next for her.</summary>
public sealed class ShipInfoUI : Component
{
    int _shown;

    public required Image ShipIcon { get; init; }

    /// <summary>Before a ship whose league is still to come.</summary>
    public required Node LockIcon { get; init; }

    public required LanguageLabel Name { get; init; }
    public required Text LVValue { get; init; }
    public required CountUp PRText { get; init; }
    public required Image SkillIcon { get; init; }
    public required LanguageLabel SkillDescrb { get; init; }
    public required StarRow Stars { get; init; }
    public required ShipModules Modules { get; init; }

    /// <summary>Sells the day's pieces for her.</summary>
    public required Node ShopBtn { get; init; }

    public void Draw(MyShip ship)
    {
        var plan = new ShipPlan(ship);
        bool isOther = _shown != ship.CfgId;
        _shown = ship.CfgId;
        (ShipIcon.Sprite, ShipIcon.Material) = (ShipResources.GetBigShipSprById(ship.CfgId), plan.IsLocked ? "locked" : null);
        LockIcon.Active = plan.IsLocked;
        (Name.Value, Name.Get<Text>().Color) = (plan.Row.Name, plan.NameColor);
        LVValue.Content = $"{ship.Lv}";
        PRText.Show(GameData.GetShipPR(ship, ignoreLv: false), isOther);
        ShipFigures.ShowSkill(plan.Row, SkillIcon, SkillDescrb);
        Stars.Show(plan.Row.PartsStar[0]);
        Modules.Draw(plan, isOther);
        ShopBtn.Active = plan.SellsDailyParts;
    }

    /// <summary>A module has become better.</summary>
    public void PlayItemLvupAnim()
    {
        var banner = Resources.Load<LvUpAnimMgr>();
        banner.NewLv(0, null);
        ShipIcon.Node.Add(banner.Node);
    }

    /// <summary>She has a new grade.</summary>
    public void PlayLvupAnim(MyShip ship) => MenuMgr.Ins!.ShowDialog("ShipLvUpPanel").Get<ShipLvUpMgr>().InitByGradeUp(ship, ship.Grade);
}
