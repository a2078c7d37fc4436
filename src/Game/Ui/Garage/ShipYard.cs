using Msg;

namespace Korvane;

/// <summary>Orders that make a ship better: each is paid for, heard, and counted by tasks, quests and guides. They tell whether it was done.</summary>
static class ShipYard
{
    /// <summary>Where the guides for building a ship and for making one stronger end.</summary>
    const int TouchBuild = 404, TouchGradeUp = 308;

    static MenuMgr Menu => MenuMgr.Ins!;

    public static async Routine<bool> Build(MyShip ship)
    {
        if (!CanPay(new ShipPlan(ship).BuildPrice)) return false;
        var rlt = await Menu.Busy(MainClient.Ins!.BuildShip(ship.CfgId));
        if (!IsDone(rlt == BuildShipA.Types.Rlt.Success, "BuyShip")) return false;
        Guide4MainMgr.At(TouchBuild)?.SendOverToServer();
        return true;
    }

    /// <summary>A module without enough pieces leads to where there are some, or says so.</summary>
    public static async Routine<bool> UpgradeModule(MyShip ship, ModuleType module)
    {
        var plan = new ShipPlan(ship);
        if (!plan.Need(module).IsEnough)
        {
            if (PieceOffers.Find(ship.CfgId, module) is { } section) ShopSceneMgr.Open(section);
            else
            {
                SoundMgr.Play("ErrorSound");
                Menu.ShowTips("[[pieces_not_enough]]");
            }
            return false;
        }
        if (!CanPay(plan.ModulePrice)) return false;
        var rlt = await Menu.Busy(MainClient.Ins!.UpgradeModule(ship.CfgId, module));
        return IsDone(rlt == UpgradeModuleA.Types.Rlt.Success, "ShipLvUp");
    }

    public static async Routine<bool> UpgradeShip(MyShip ship)
    {
        if (!CanPay(new ShipPlan(ship).GradePrice)) return false;
        var rlt = await Menu.Busy(MainClient.Ins!.UpgradeShip(ship.CfgId));
        if (!IsDone(rlt == UpgradeShipA.Types.Rlt.Success, "ShipLvUp")) return false;
        Guide4MainMgr.At(TouchGradeUp)?.SendOverToServer();
        return true;
    }

    static bool CanPay(Price? price)
    {
        SoundMgr.Play("ButtonOn");
        return price is { Gold: var gold } && Menu.CheckGoldEnough(gold);
    }

    /// <summary>The answer has changed the ship's record already. Refused, she stays as she is, and the player hears it.</summary>
    static bool IsDone(bool isSuccess, string sound)
    {
        if (isSuccess) SoundMgr.Play(sound);
        else Menu.ShowTips("[[refused]]");
        return isSuccess;
    }
}
