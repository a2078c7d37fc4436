namespace Korvane;

/// <summary>The garage: all ships of the game, built or not, and one of them on the stage beside the list.</summary>
public sealed partial class ShipsViewSceneMgr : Component, IDraws, ISingle<ShipsViewSceneMgr>
{
    /// <summary>Steps of the guides for building a ship and for making one stronger.</summary>
    const int TouchToBuild = 402, TouchToUpgrade = 302, LeaveGarage = 311;

    public static ShipsViewSceneMgr? Ins => ISingle<ShipsViewSceneMgr>.Ins;

    public required CardGrid Cards { get; init; }
    public required ShipChooser Chooser { get; init; }

    /// <summary>In the order in which they are shown.</summary>
    public List<ShipsViewItemUI> Items { get; } = [];

    /// <summary>First those that open first.</summary>
    public static IReadOnlyList<MyShip> Ships =>
        [.. GameData.AllShips.Values.Select(ship => new ShipPlan(ship)).OrderBy(plan => plan.Row.UnlockArena).ThenBy(plan => plan.Row.Quality).Select(plan => plan.Ship)];

    /// <summary>The ship so many places on, around the ends.</summary>
    public static int Beside(int shipId, int by)
    {
        var ships = Ships;
        int index = ships.TakeWhile(ship => ship.CfgId != shipId).Count() + by;
        return ships[(index + ships.Count) % ships.Count].CfgId;
    }

    static MenuMgr Menu => MenuMgr.Ins!;

    public static void OpenDetail(int shipId) => Menu.Open<ShipsDetailSceneMgr>(detail => detail.Init(shipId));

    public void Draw()
    {
        foreach (var item in Items) item.ChangeState();
        Chooser.Stand ??= Get<ScreenFrame>().Stage?.Get<ShipStand>();
        Chooser.Draw();
    }

    public void BackMain()
    {
        Menu.Close(this);
        Guide4MainMgr.StepOn(LeaveGarage, null);
    }

    protected override void OnCreated()
    {
        foreach (var ship in Ships)
        {
            var cell = Cell();
            Cards.Node.Add(cell);
            Items.Add(cell.Get<ShipsViewItemUI>());
            Items[^1].Init(ship);
        }
    }

    protected override void OnStarted() => Cards.Come(Guided());

    int Guided() => (Guide4MainMgr.At(TouchToBuild) ?? Guide4MainMgr.At(TouchToUpgrade)) is { } guide ? Items.FindIndex(item => item.Ship.CfgId == guide.ShipId) : -1;
}
