namespace Korvane;

/// <summary>The garage with a fleet in it.</summary>
static class GarageStages
{
    [Template("Stages/Garage")]
    static Node Fleet() => Stage.Menu(SetOut, menu => menu.Open<ShipsViewSceneMgr>());

    /// <summary>Another ship than the one that he sails stands on the stage.</summary>
    [Template("Stages/GarageChoice")]
    static Node Choice() => Stage.Menu(SetOut, menu => menu.Open<ShipsViewSceneMgr>(garage =>
    {
        garage.Draw();
        garage.Chooser.SetObj(6);
    }));

    [Template("Stages/Ship")]
    static Node Ship() => Detail(5);

    [Template("Stages/ShipFigures")]
    static Node Figures() => Detail(5, then: ship => ship.Figures.ChangeRightShow());

    [Template("Stages/ShipLocked")]
    static Node Locked() => Detail(12);

    [Template("Stages/ShipToBuild")]
    static Node ToBuild() => Detail(4);

    [Template("Stages/ShipToRise")]
    static Node ToRise() => Detail(5, () => (GameData.AllShips[5].CannonActived, GameData.AllShips[5].TorpedoActived) = (true, true));

    [Template("Stages/ShipComplete")]
    static Node Complete() => Detail(5, () => GameData.AllShips[5].Grade = 20);

    [Template("Stages/ShipSkins")]
    static Node Skins() => Detail(9, then: ship => ship.ChangeShowingState(1));

    [Template("Stages/ShipCoatings")]
    static Node Coatings() => Detail(3, then: ship => ship.ChangeShowingState(2));

    [Template("Stages/ShipAttributes")]
    static Node Attributes() => Detail(5, then: ship => ship.ShowAttrDetail());

    [Template("Stages/ShipBond")]
    static Node Bond() => Stage.Menu(SetOut, menu => menu.Open<YokeSkillDetailMgr>(dialog => dialog.Init(5)));

    static Node Detail(int id, Action? set = null, Action<ShipsDetailSceneMgr>? then = null) => Stage.Menu(() =>
    {
        SetOut();
        set?.Invoke();
    }, menu => menu.Open<ShipsDetailSceneMgr>(screen =>
    {
        screen.Init(id);
        then?.Invoke(screen);
    }));

    /// <summary>A player some way on, whose ships are in all states.</summary>
    public static void SetOut()
    {
        SamplePlayer.SetOut();
        var me = GameData.MyPlayerInfo!;
        (me.ShipPartsToken, me.CaptainPartsToken, me.SkinToken) = (46, 38, 52);
        GameData.ShopRefreshTime = GameData.TimeIn(22_360);
        foreach (var ship in GameData.AllShips.Values)
        {
            if (!ship.Builded) continue;
            (ship.Lv, ship.Grade) = (Math.Max(ship.Lv, 5 + ship.CfgId), Math.Max(ship.Grade, 2));
            (ship.ArmorPices, ship.CannonPices, ship.TorpedoPices, ship.RamPices) = (5, 4, 1, 2);
            (ship.ArmorActived, ship.RamActived) = (true, true);
            ship.Exp = Config.ships_exp.Of(ship.Lv).Exp + 40;
            GameData.DailyShopPiceList[ship.CfgId] = new Msg.DailyPice { ShipId = ship.CfgId, State = "0,1,0,0", Num = 10 };
        }
        GameData.ShopPiceList.Add(new Msg.ShopPice { Id = 1, ShipCfgId = 5, PiceType = Msg.ModuleType.MtTorpedo, Price = 280, LeftNum = 4 });
        foreach (var captain in GameData.AllCaptains.Values)
        {
            captain.Owned = captain.CfgId < 9;
            (captain.Lv, captain.Pices) = (Math.Max(1, 9 - captain.CfgId), 50 / captain.CfgId);
        }
        foreach (var skin in Config.ship_skin.All) GameData.AllShipSkins[skin.Id] = new Msg.ShipSkinM { CfgId = skin.Id, Own = skin.Id % 2 == 1 };
        GameData.ExpPackageNums.Clear();
        GameData.ExpPackageNums.AddRange([6, 2, 0]);
    }
}
