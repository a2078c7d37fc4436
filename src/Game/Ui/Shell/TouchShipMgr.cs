namespace Korvane;

/// <summary>A tap on a ship in the dock shows her from all sides, in the skins that she wears there. A tap on the flagship in the garage leads to the dock.</summary>
public sealed class TouchShipMgr : TouchModel
{
    protected override void Answer(MenuMgr menu)
    {
        if (menu.RotateShipPanel.Active) return;
        if (menu.Opened<ShipsDetailSceneMgr>() is { } dock)
        {
            if (dock.IsAnimation) return;
            SoundMgr.Play("ButtonOn");
            menu.ChangeShipSkin(Get<ShipSkin>());
            menu.RotateShipPanel.Active = true;
        }
        else if (menu.Opened<ShipsViewSceneMgr>() != null)
        {
            SoundMgr.Play("ButtonOn");
            ShipsViewSceneMgr.OpenDetail(Get<ShipSkin>().ShipCfgId);
        }
    }
}
