namespace Korvane;

/// <summary>Tokens buy pieces for ships that still need some. Each ship is a jigsaw puzzle of her four modules.</summary>
public sealed partial class ExchangeShipPartsMgr : BaseDialog, IDraws, ISingle<ExchangeShipPartsMgr>
{
    public static ExchangeShipPartsMgr? Ins => ISingle<ExchangeShipPartsMgr>.Ins;

    public required ListView ListView { get; init; }
    public required Node Puzzle { get; init; }
    public required ExchangeShipPartsAttrUI[] AttrUIs { get; init; }
    public required LanguageLabel Name { get; init; }

    /// <summary>Shown when no ship needs pieces.</summary>
    public required Node Tips { get; init; }

    /// <summary>Strongest first. They stay while the screen is open.</summary>
    public IReadOnlyList<MyShip> Ships { get; private set; } = [];

    public MyShip? Chosen { get; private set; }

    /// <summary>Begins with the puzzle of this ship, if she needs pieces.</summary>
    public void Init(MyShip ship)
    {
        int row = Ships.TakeWhile(other => other != ship).Count();
        if (row == Ships.Count) return;
        Choose(ship);
        ListView.Refill(row);
    }

    public void Choose(MyShip ship)
    {
        Chosen = ship;
        Draw();
    }

    public void Draw()
    {
        ListView.Show(Ships.Count);
        Puzzle.Active = Chosen != null;
        Tips.Active = Chosen == null;
        if (Chosen == null) return;
        var plan = new ShipPlan(Chosen);
        (Name.Value, Name.Get<Text>().Color) = (plan.Row.Name, plan.NameColor);
        foreach (var part in AttrUIs) part.Init(plan);
    }

    protected override void OnCreated()
    {
        Ships = [.. GameData.AllShips.Values.Select(ship => new ShipPlan(ship)).Where(plan => !plan.IsLocked && plan.Ship.Builded && !plan.IsTopGrade)
            .OrderByDescending(plan => GameData.GetShipPR(plan.Ship, false)).ThenByDescending(plan => plan.Row.Quality).Select(plan => plan.Ship)];
        Chosen = Ships.FirstOrDefault();
    }
}
