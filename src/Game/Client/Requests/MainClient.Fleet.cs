using Msg;

namespace Korvane;

/// <summary>Ships, their skins and coatings, and the pieces they are built of.</summary>
public sealed partial class MainClient
{
    /// <summary>All ships, the unbuilt ones too. A screen that shows one keeps her record, also when the line was lost meanwhile.</summary>
    public async Routine GetAllShips() => await DoRequest<AllShipsA>(new AllShipsR(), a =>
    {
        foreach (var ship in a.Ships)
        {
            if (!GameData.AllShips.TryGetValue(ship.CfgId, out var mine)) GameData.AllShips[ship.CfgId] = mine = new MyShip();
            mine.MergeMsg(ship);
            mine.IsLoked = GameData.LoadLooked(1, ship.CfgId);
        }
    });

    public async Routine GetAllShipSkins()
    {
        var a = await DoRequest<AllShipSkinsA>(new AllShipSkinsR());
        GameData.AllShipSkins.Clear();
        foreach (var skin in a.ShipSkins) GameData.AllShipSkins[skin.CfgId] = skin;
    }

    public async Routine<BuildShipA.Types.Rlt> BuildShip(int shipCfgId) =>
        (await DoRequest<BuildShipA>(new BuildShipR { ShipCfgId = shipCfgId }, a =>
        {
            TakeShip(a.Ship, a.Gold, a.PlayerLv, a.PlayerExp);
            if (a.Rlt == BuildShipA.Types.Rlt.Success) GameData.WithdrawNewShip(shipCfgId);
        })).Rlt;

    public async Routine<UpgradeModuleA.Types.Rlt> UpgradeModule(int shipCfgId, ModuleType module) =>
        (await DoRequest<UpgradeModuleA>(new UpgradeModuleR { ShipCfgId = shipCfgId, Module = module }, a =>
        {
            TakeShip(a.Ship, a.Gold, a.PlayerLv, a.PlayerExp);
            if (a.Rlt == UpgradeModuleA.Types.Rlt.Success) GameData.UpdateTaskProgress(DailyTasks.Upgrade);
        })).Rlt;

    public async Routine<UpgradeShipA.Types.Rlt> UpgradeShip(int shipCfgId) =>
        (await DoRequest<UpgradeShipA>(new UpgradeShipR { ShipCfgId = shipCfgId }, a =>
        {
            TakeShip(a.Ship, a.Gold, a.PlayerLv, a.PlayerExp);
            if (a.Rlt == UpgradeShipA.Types.Rlt.Success) GameData.UpdateTaskProgress(DailyTasks.Upgrade);
        })).Rlt;

    /// <summary>The ship to sail with. Its captain comes along.</summary>
    public async Routine ChangeMyShip(int shipId)
    {
        var a = await DoRequest<ChangeShipA>(new ChangeShipR { ShipId = shipId });
        if (a.Ok) (Me.NowShip, Me.NowCaptain) = (shipId, GameData.AllShips[shipId].CaptainId);
    }

    /// <summary>Spends an experience package, from 1, on a ship.</summary>
    public async Routine<CostExpPackageA.Types.Rlt> CostExpPacakge(int packageId, int shipId)
    {
        var a = await DoRequest<CostExpPackageA>(new CostExpPackageR { PackageId = packageId, ShipId = shipId });
        if (IsSilent(a)) return a.Rlt;
        var ship = GameData.AllShips[shipId];
        if (a.NowLv > 0) (ship.Exp, ship.Lv) = (a.NowExp, a.NowLv);
        if (a.Rlt == CostExpPackageA.Types.Rlt.Success) GameData.ExpPackageNums[packageId - 1]--;
        if (a.Rlt == CostExpPackageA.Types.Rlt.ErrNoPackage) GameData.ExpPackageNums[packageId - 1] = 0;
        return a.Rlt;
    }

    /// <summary>The player has seen a new skin. Nobody waits for it.</summary>
    public void LookShipSkin(int id)
    {
        Send(new LookShipSkin { CfgId = id });
        GameData.AllShipSkins[id].IsNew = false;
    }

    /// <param name="type">Where the skin goes: 1 armour, 2 cannon, 3 sail, 4 ram.</param>
    public async Routine<EquipShipSkinA.Types.Rlt> EquipShipSkin(int skinId, int shipId, int type) =>
        (await DoRequest<EquipShipSkinA>(new EquipShipSkinR { SkinId = skinId, ShipId = shipId, SkinType = type })).Rlt;

    public async Routine<BuyShipSkinA.Types.Rlt> BuyShipSkin(int skinId)
    {
        var a = await DoRequest<BuyShipSkinA>(new BuyShipSkinR { SkinId = skinId });
        if (a.Rlt == BuyShipSkinA.Types.Rlt.Success) OwnSkin(skinId);
        if (!IsSilent(a)) Me.Gem = a.CurGem;
        return a.Rlt;
    }

    /// <summary>A skin for skin tokens.</summary>
    public async Routine<ExchangeSkinA.Types.Rlt> ExchangeShipSkin(int skinId)
    {
        var a = await DoRequest<ExchangeSkinA>(new ExchangeSkinR { SkinId = skinId });
        if (a.Rlt == ExchangeSkinA.Types.Rlt.Success) OwnSkin(skinId);
        if (!IsSilent(a)) Me.SkinToken = a.CurToken;
        return a.Rlt;
    }

    public async Routine<bool> UseCoating(int id, int shipId)
    {
        var a = await DoRequest<UseCoatingA>(new UseCoatingR { CoatingId = id, ShipId = shipId });
        if (IsSilent(a)) return false;
        var ship = GameData.AllShips[shipId];
        Me.Gem = a.CurGem;
        ship.CoatingOverTime = GameData.TimeIn(a.OverTime);
        if (a.Success) ship.CoatingId = id;
        return a.Success;
    }

    /// <summary>Sells all pieces of a ship. The result is the tokens gained; 0 is a refusal.</summary>
    public async Routine<int> SellShipParts(int id)
    {
        var a = await DoRequest<SellShipPartsA>(new SellShipPartsR { ShipCfgId = id });
        if (a.ShipPartsToken > 0)
        {
            var ship = GameData.AllShips[id];
            ship.ArmorPices = ship.CannonPices = ship.TorpedoPices = ship.RamPices = 0;
        }
        Me.ShipPartsToken += a.ShipPartsToken;
        return a.ShipPartsToken;
    }

    /// <summary>Pieces for tokens.</summary>
    public async Routine<ExchangeShipPartsA.Types.Rlt> ExchangeShipParts(int id, ModuleType type, int num)
    {
        var a = await DoRequest<ExchangeShipPartsA>(new ExchangeShipPartsR { ShipCfgId = id, PiceType = type, Num = num });
        if (a.Rlt == ExchangeShipPartsA.Types.Rlt.Success)
        {
            GameData.AllShips[id].AddPices(type, num);
            Me.ShipPartsToken = a.CurShipPartsToken;
        }
        return a.Rlt;
    }

    /// <summary>A refusal that doesn't tell how things are: they stay as they were known.</summary>
    static bool IsSilent(Google.Protobuf.IMessage answer) => answer.CalculateSize() == 0;

    /// <summary>The answer tells how things are, also when it refuses.</summary>
    static void TakeShip(Ship? ship, long gold, int lv, int exp)
    {
        if (ship == null) return;
        if (GameData.AllShips.TryGetValue(ship.CfgId, out var mine)) mine.MergeMsg(ship);
        (Me.Gold, Me.Lv, Me.Exp) = (gold, lv, exp);
    }

    static void OwnSkin(int id)
    {
        var skin = GameData.AllShipSkins[id];
        (skin.Own, skin.IsNew) = (true, false);
    }
}
