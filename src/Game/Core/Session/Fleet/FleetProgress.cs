namespace Korvane;

/// <summary>Which ships and captains of the player can be had or improved now.</summary>
static class FleetProgress
{
    static IEnumerable<ShipPlan> Ships => GameData.AllShips.Values.Select(ship => new ShipPlan(ship));

    /// <summary>What the list of ships has shown already no longer counts.</summary>
    public static (FleetState State, bool HasNew) OfShips(int arena)
    {
        var (state, hasNew) = (FleetState.Nothing, false);
        foreach (var plan in Ships.Where(plan => plan.Row.UnlockArena <= arena))
        {
            if (plan.Ship is { Builded: false, IsLoked: false }) hasNew = true;
            else if (plan.Ship.IsLoked2) continue;
            else if (!plan.Ship.Builded) state = plan.CanBuild ? FleetState.CanGet : state;
            else if (state == FleetState.Nothing && plan.CanRise) state = FleetState.CanImprove;
        }
        return (state, hasNew);
    }

    public static (FleetState State, bool HasNew) OfCaptains(int arena)
    {
        var (state, hasNew) = (FleetState.Nothing, false);
        foreach (var captain in GameData.AllCaptains.Values.Where(captain => captain.Row().UnlockArena <= arena))
        {
            if (captain is { Owned: false, IsLoked: false }) hasNew = true;
            else if (captain.IsLoked2 || !captain.HasPieces()) continue;
            else if (!captain.Owned) state = FleetState.CanGet;
            else if (state == FleetState.Nothing) state = FleetState.CanImprove;
        }
        return (state, hasNew);
    }

    /// <summary>A ship that can rise to her next grade at once, or 0.</summary>
    public static int CheckShipCanLvUp() => IdOf(plan =>
    {
        if (!plan.Ship.Builded || plan is not { GradePrice: { } grade, ModulePrice: { } module }) return false;
        var toRaise = plan.Ship.Modules.Where(one => !one.IsActived).ToArray();
        return GameData.MyPlayerInfo!.Gold >= grade.Gold + toRaise.Length * (long)module.Gold && toRaise.All(one => one.Pices >= module.Pieces);
    });

    public static int CheckShipCanBuild(int arena) => IdOf(plan =>
        !plan.Ship.Builded && plan.Row.UnlockArena <= arena && GameData.MyPlayerInfo!.Gold >= plan.BuildPrice.Gold && plan.CanBuild);

    public static int CheckCaptainCanHire(int arena) => IdOf(captain => !captain.Owned && captain.Row().UnlockArena <= arena && CanPay(captain));

    public static int CheckCaptainCanLvUp() => IdOf(captain => captain.Owned && CanPay(captain));

    static bool CanPay(MyCaptain captain) => captain.HasPieces() && GameData.MyPlayerInfo!.Gold >= captain.NextPrice()?.Gold;

    static int IdOf(Func<ShipPlan, bool> can) => Ships.FirstOrDefault(can)?.Ship.CfgId ?? 0;
    static int IdOf(Func<MyCaptain, bool> can) => GameData.AllCaptains.Values.FirstOrDefault(can)?.CfgId ?? 0;
}
