using Msg;

namespace Korvane;

/// <summary>The first garage: a list of the player's ships, and beside it what can be done with the chosen one. Nothing leads there any more.</summary>
public sealed partial class ShipsSceneMgr : Component, IDraws, ISingle<ShipsSceneMgr>
{
    /// <summary>Steps of the guides for building a ship and for making one stronger.</summary>
    const int TouchToBuild = 402, TouchToUpgrade = 302;

    public static ShipsSceneMgr? Ins => ISingle<ShipsSceneMgr>.Ins;

    public required ListView ListView { get; init; }
    public required ShipInfoUI InfoUI { get; init; }

    /// <summary>Those that he has come first, then those that open first.</summary>
    public IReadOnlyList<MyShip> Ships { get; } = [.. GameData.AllShips.Values.Select(ship => new ShipPlan(ship))
        .OrderByDescending(plan => plan.Ship.Builded).ThenBy(plan => plan.Row.UnlockArena).ThenBy(plan => plan.Row.Id).Select(plan => plan.Ship)];

    public MyShip Chosen { get; private set; } = null!;

    static MenuMgr Menu => MenuMgr.Ins!;

    public void Draw()
    {
        ListView.Show(Ships.Count);
        InfoUI.Draw(Chosen);
    }

    public void OnClickItem(MyShip ship)
    {
        SoundMgr.Play("ButtonOn");
        Choose(ship);
        ShipLessons.Begin(InfoUI.Modules, ship);
        ListView.CanDrag = true;
    }

    public void UpgradeModule(ModuleType module) => Run(IUpgradeModule(module));

    /// <summary>Builds her, or raises her grade.</summary>
    public void BuildOrRaise() => Run(IBuildOrRaise());

    public void BuyParts()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Show<DailyPartsDialogMgr>().Init(Chosen.CfgId);
    }

    public void BackMain()
    {
        Menu.Close(this);
        ShipLessons.End();
    }

    protected override void OnCreated() => Choose(Ships[Math.Max(0, Guided())]);

    protected override void OnStarted()
    {
        if (Guided() is >= 0 and var index) Run(Guide(index));
    }

    void Choose(MyShip ship)
    {
        Chosen = ship;
        if (!ship.IsLoked && !new ShipPlan(ship).IsLocked)
        {
            GameData.SaveLooked(1, ship.CfgId);
            ship.IsLoked = true;
        }
        Draw();
    }

    int Guided() => (Guide4MainMgr.At(TouchToBuild) ?? Guide4MainMgr.At(TouchToUpgrade)) is { } guide ? Ships.TakeWhile(ship => ship.CfgId != guide.ShipId).Count() : -1;

    async Routine Guide(int index)
    {
        ListView.Refill(index);
        await Wait.Frame;
        Guide4MainMgr.Ins?.NextStep(ListView.Content.All<ShipItemUI>().First(item => item.Ship == Ships[index]).Node, 1);
        ListView.CanDrag = false;
    }

    async Routine IUpgradeModule(ModuleType module)
    {
        if (!await ShipYard.UpgradeModule(Chosen, module)) return;
        ShipLessons.GoOn(InfoUI.Modules, Chosen);
        InfoUI.PlayItemLvupAnim();
    }

    async Routine IBuildOrRaise()
    {
        if (!Chosen.Builded) await ShipYard.Build(Chosen);
        else if (await ShipYard.UpgradeShip(Chosen)) InfoUI.PlayLvupAnim(Chosen);
    }
}
