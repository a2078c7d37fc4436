namespace Korvane;

/// <summary>The stage beside the fleet: one ship after the other turns there, and the player says which one he sails.</summary>
public sealed class ShipChooser : Component
{
    const float AloneScale = 1.45f;

    public required CameraRotateByDrag DragPanel { get; init; }
    public required LanguageLabel ShipName { get; init; }

    /// <summary>Speed, hull, guns and special weapon.</summary>
    public required StarRow[] Stars { get; init; }
    public required Image SecondaryIcon { get; init; }

    /// <summary>Holds the stars. They have all the room where no button is.</summary>
    public required Node Traits { get; init; }

    /// <summary>Makes her the flagship, or leads to where she is built. The flagship has none.</summary>
    public required Node ConfirmBtn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    public int CurId { get; private set; }

    static MenuMgr Menu => MenuMgr.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;

    /// <summary>Set when the screen is there.</summary>
    public ShipStand? Stand { get; set; }

    public void Draw()
    {
        if (Stand == null) return;
        if (CurId == 0) SetObj(Me.NowShip);
        var ship = GameData.AllShips[CurId];
        ConfirmBtn.Active = CurId != Me.NowShip;
        Traits.Scale = ConfirmBtn.Active ? 1 : AloneScale;
        BtnText.Value = ship.Builded ? "[[garage_sail]]" : "[[garage_build]]";
        Stand.Ship!.Get<ShipSkin>().ResetToMain();
    }

    public void SetObj(int id)
    {
        CurId = id;
        var ship = ShipSkin.OwnShip(id);
        ship.Add(new TouchShipMgr());
        Stand!.Show(ship);
        if (DragPanel.Stand == null) DragPanel.Stand = Stand;
        else DragPanel.ResetRotation();

        var plan = new ShipPlan(GameData.AllShips[id]);
        (ShipName.Value, ShipName.Get<Text>().Color) = (plan.Row.Name, plan.NameColor);
        for (int i = 0; i < Stars.Length; i++) Stars[i].Show(plan.Row.PartsStar[i]);
        SecondaryIcon.Sprite = plan.Icon(Msg.ModuleType.MtTorpedo);
        Draw();
    }

    /// <summary>To the ship beside her in the list; after the last comes the first.</summary>
    public void Step(int by)
    {
        SoundMgr.Play("ButtonOn");
        SetObj(ShipsViewSceneMgr.Beside(CurId, by));
    }

    public void Confirm()
    {
        SoundMgr.Play("ButtonOn");
        if (GameData.AllShips[CurId].Builded) Run(ISaveChange());
        else ShipsViewSceneMgr.OpenDetail(CurId);
    }

    async Routine ISaveChange()
    {
        int id = CurId;
        await Menu.Busy(MainClient.Ins!.ChangeMyShip(id));
        if (Me.NowShip != id) Menu.ShowTips("[[refused]]");
        else Menu.SetShip(id);
    }
}
