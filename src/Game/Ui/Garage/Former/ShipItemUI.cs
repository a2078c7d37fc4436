namespace Korvane;

/// <summary>A ship in the first garage's list.</summary>
public sealed class ShipItemUI(ShipsSceneMgr mgr) : Component, ICell
{
    const float Pulse = 1;

    public required Image Bg { get; init; }
    public required Image ShipIcon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required Text LVValue { get; init; }
    public required Text PRText { get; init; }
    public required Image StateIcon { get; init; }
    public required Node Selected { get; init; }

    /// <summary>She can be built and was not looked at yet: a light breathes behind her.</summary>
    public required Node NewTag { get; init; }
    public required Image Light { get; init; }

    public MyShip Ship { get; private set; } = null!;

    public void ScrollCellIndex(int index)
    {
        Ship = mgr.Ships[index];
        var plan = new ShipPlan(Ship);
        (Bg.Sprite, Name.Value) = ($"Skin/Quality{plan.Row.Quality}", plan.Row.Name);
        (ShipIcon.Sprite, ShipIcon.Material) = (ShipResources.GetShopShipSprById(Ship.CfgId), plan.IsLocked ? "locked" : null);
        (LVValue.Content, PRText.Content) = ($"{Ship.Lv}", LanguagesTool.Number(GameData.GetShipPR(Ship, ignoreLv: false)));
        if (plan.IsReady) Ship.IsLoked2 = true;
        StateIcon.Sprite = plan.StateIcon;
        StateIcon.Node.Active = plan.StateIcon != null;
        Selected.Active = Ship == mgr.Chosen;
        NewTag.Active = Light.Node.Active = plan.State == ShipState.NotBuilt && !Ship.IsLoked;
    }

    public void OnClick() => mgr.OnClickItem(Ship);

    protected override void OnFrame()
    {
        if (Light.Node.Active) Light.Alpha = (1 - MathF.Cos((float)Time.Now * MathF.PI / Pulse)) / 2;
    }
}
