namespace Korvane;

/// <summary>A tap on a ship in the garage shows her from all sides, in the skins that she wears there.</summary>
public sealed class TouchShipMgr : TouchModel
{
    protected override void Answer(MenuMgr menu)
    {
        if (menu.RotateShipPanel.Active || menu.OpenScreen("ShipsDetailPanel") is not { } garage || garage.Find<IAnimates>() is { IsAnimation: true }) return;
        SoundMgr.Play("ButtonOn");
        menu.ChangeShipSkin(Get<ShipSkin>());
        menu.RotateShipPanel.Active = true;
    }
}
