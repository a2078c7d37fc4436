using Msg;

namespace Korvane;

/// <summary>What makes the ship better.</summary>
public sealed partial class ShipsDetailSceneMgr
{
    public void Build()
    {
        if (!IsAnimation) Run(IBuild());
    }

    public void UpgradeModule(ModuleType module)
    {
        if (!IsAnimation) Run(IUpgradeModule(module));
    }

    public void UpgradeShip()
    {
        if (!IsAnimation) Run(IUpgradeShip());
    }

    public void UseExpPackage(int packageId)
    {
        if (IsAnimation) return;
        SoundMgr.Play("ButtonOn");
        Run(IUseExpPackage(packageId));
    }

    async Routine IBuild()
    {
        if (!await ShipYard.Build(CurMyShip)) return;
        foreach (var module in ShipPlan.Modules) ShipParts.Celebrate(Stand.Ship!, module);
    }

    async Routine IUpgradeModule(ModuleType module)
    {
        if (!await ShipYard.UpgradeModule(CurMyShip, module)) return;
        ShipParts.Celebrate(Stand.Ship!, module);
        ShipLessons.GoOn(Modules, CurMyShip);
    }

    async Routine IUpgradeShip()
    {
        if (await ShipYard.UpgradeShip(CurMyShip)) await Animate(ShowGrade());
    }

    async Routine IUseExpPackage(int packageId)
    {
        var rlt = await Menu.Busy(MainClient.Ins!.CostExpPacakge(packageId, CurShipId));
        if (rlt != CostExpPackageA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[refused]]");
            return;
        }
        Figures.ShowPackages(Plan);     // the rest waits until the bar is full
        await Animate(ShowLearnt());
    }

    async Routine ShowGrade()
    {
        await FlyStar();
        await Present(dialog => dialog.InitByGradeUp(CurMyShip, CurMyShip.Grade));
        // The new grade may let her have levels that she has learnt for already.
        await ShowLearnt();
    }

    async Routine ShowLearnt()
    {
        bool hasRisen = Figures.CurLv < CurMyShip.Lv;
        await Figures.Learn(CurMyShip);
        if (hasRisen) await Present(dialog => dialog.InitByLvUp(CurMyShip, CurMyShip.Lv));
    }

    /// <summary>A star flies to its place. The first of a new band changes the badge beside them.</summary>
    async Routine FlyStar()
    {
        int star = GameData.GetShipGradeStar(CurMyShip.Grade);
        var goal = star == 1 ? Figures.GradeIcon.Node : Figures.GradeStars.Stars[star - 1].Node;
        var flying = new Node("Star", Place.Box(108, 108)) { new Image(star == 1 ? $"Skin/Grade{GameData.GetShipGradeLv(CurMyShip.Grade)}" : "Icon/star") };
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
        var panel = Menu.ShowDialog("ShipLvUpPanel").Get<ShipLvUpMgr>();
        setUp(panel);
        await Wait.Until(() => !panel.Exists());
    }
}
