using Msg;

namespace Korvane;

/// <summary>What makes the ship better.</summary>
public sealed partial class ShipsDetailSceneMgr
{
    const int DailyUpgrades = 6, LevelQuest = 24;

    public void Build()
    {
        if (Begins(Plan.Cost.ShipPrices[CurMyShip.Grade])) Run(IBuild());
    }

    public void UpgradeModule(ModuleType module)
    {
        if (IsAnimation) return;
        // A card without enough pieces leads to where there are some, or says so.
        if (!Plan.Need(module).IsEnough && PieceOffers.Find(CurShipId, module) is { } section) ShopSceneMgr.Open(section);
        else if (!Plan.Need(module).IsEnough)
        {
            SoundMgr.Play("ErrorSound");
            Menu.ShowTips("[[pieces_not_enough]]");
        }
        else if (Begins(Plan.Cost.MoudlePrices[CurMyShip.Grade + 1])) Run(IUpgradeModule(module));
    }

    public void UpgradeShip()
    {
        if (Begins(Plan.Cost.ShipPrices[CurMyShip.Grade + 1])) Run(IUpgradeShip());
    }

    public void UseExpPackage(int packageId)
    {
        if (Begins(0)) Run(IUseExpPackage(packageId));
    }

    bool Begins(int gold)
    {
        if (IsAnimation) return false;
        SoundMgr.Play("ButtonOn");
        return Menu.CheckGoldEnough(gold);
    }

    /// <summary>The answer has changed the ship's record already. Refused, she stays as she is, and the player hears it.</summary>
    bool IsDone(bool isSuccess, string sound)
    {
        if (isSuccess) SoundMgr.Play(sound);
        else Menu.ShowTips("[[refused]]");
        Menu.SetGold(GameData.MyPlayerInfo!.Gold, isChange: true);
        return isSuccess;
    }

    async Routine IBuild()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.BuildShip(CurShipId));
        if (!IsDone(rlt == BuildShipA.Types.Rlt.Success, "BuyShip")) return;
        Guide4MainMgr.At(TouchBuild)?.SendOverToServer();
        foreach (var module in ShipPlan.Modules) ShipParts.Celebrate(Stand.Ship!, module);
    }

    async Routine IUpgradeModule(ModuleType module)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.UpgradeModule(CurShipId, module));
        if (!IsDone(rlt == UpgradeModuleA.Types.Rlt.Success, "ShipLvUp")) return;
        ShipParts.Celebrate(Stand.Ship!, module);
        GuideOn();
        GameData.UpdateTaskProgress(DailyUpgrades, 1);
    }

    async Routine IUpgradeShip()
    {
        var rlt = await Menu.Busy(MainClient.Ins!.UpgradeShip(CurShipId));
        if (!IsDone(rlt == UpgradeShipA.Types.Rlt.Success, "ShipLvUp")) return;
        Guide4MainMgr.At(TouchGradeUp)?.SendOverToServer();
        GameData.UpdateTaskProgress(DailyUpgrades, 1);
        CountForQuest();
        await Animate(ShowGrade());
    }

    async Routine IUseExpPackage(int packageId)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.CostExpPacakge(packageId, CurShipId));
        if (rlt != CostExpPackageA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        await Animate(ShowLearnt());
    }

    async Routine ShowGrade()
    {
        await FlyStar();
        await Present(dialog => dialog.InitByGradeUp(CurMyShip, CurMyShip.Grade, null));
        // The new grade may let her have levels that she has learnt for already.
        await ShowLearnt();
    }

    async Routine ShowLearnt()
    {
        bool hasRisen = Figures.CurLv < CurMyShip.Lv;
        await Figures.Learn(CurMyShip);
        if (hasRisen) await Present(dialog => dialog.InitByLvUp(CurMyShip, CurMyShip.Lv, null));
    }

    /// <summary>An adventure may ask for this ship at this level.</summary>
    void CountForQuest()
    {
        if (GameData.CurAdventure is { } quest && CfgMgr.GetTable<Config.adventure>().GetRecordById(quest.Id) is { QuestType: LevelQuest } row
            && row.Param[0] == CurShipId && row.Param[2] == CurMyShip.Lv) quest.Progress++;
    }

    /// <summary>A star flies to its place. The first of a new band changes the badge beside them.</summary>
    async Routine FlyStar()
    {
        int star = GameData.GetShipGradeStar(CurMyShip.Grade);
        var goal = star == 1 ? Figures.GradeIcon.Node : Figures.GradeStars.Stars[star - 1].Node;
        var flying = new Node("Star", Place.Box(108, 108)) { new Image(star == 1 ? $"Skin/Grade{GameData.GetShipGradeLv(CurMyShip.Grade)}" : "Icon/star") { TakesTouches = false } };
        Node.Add(flying);
        flying.Position = Modules.Btn.Node.Position;
        await flying.ScaleTo(1.5f, 0.4f);
        await Wait.All(flying.MoveTo(goal.Position, 0.3f), flying.ScaleTo(goal.Width / 108, 0.3f));
        Figures.ShowGrade(CurMyShip.Grade);
        await Wait.All(flying.ScaleTo(1, 0.3f), flying.Get<Image>().FadeTo(0, 0.3f));
        flying.Destroy();
    }

    /// <summary>Shows what has become better, until that is gone again.</summary>
    async Routine Present(Action<ShipLvUpMgr> setUp)
    {
        var panel = World.Templates.Make("Scenes/ShipLvUpPanel")!;
        setUp(panel.Get<ShipLvUpMgr>());
        Node.Add(panel);
        await Wait.Until(() => !panel.Exists());
    }
}
