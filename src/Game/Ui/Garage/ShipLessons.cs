namespace Korvane;

/// <summary>Where the menu's guides point while they teach to build a ship, and to make one stronger.</summary>
static class ShipLessons
{
    const int ChooseToBuild = 403, ChooseToUpgrade = 303, UpgradeFirst = 304, TouchGradeUp = 308, LeaveShip = 310;

    /// <summary>The ship that the player was to choose is there.</summary>
    public static void Begin(ShipModules modules, MyShip ship)
    {
        if (Guide4MainMgr.At(ChooseToBuild) is { } guide) guide.NextStep(modules.Btn.Node, 1);
        else if (Guide4MainMgr.At(ChooseToUpgrade) != null) Point(modules, ship);
    }

    /// <summary>On to the next module, once one is upgraded.</summary>
    public static void GoOn(ShipModules modules, MyShip ship)
    {
        if (GameData.IsGuide && Guide4MainMgr.Ins?.GetStep() is >= UpgradeFirst and < TouchGradeUp) Point(modules, ship);
    }

    /// <summary>The player has gone back to where he chose her.</summary>
    public static void End() => Guide4MainMgr.StepOn(LeaveShip, null);

    /// <summary>At the first module that still has to be upgraded, or else at the button for the whole ship.</summary>
    static void Point(ShipModules modules, MyShip ship)
    {
        int next = ship.Modules.TakeWhile(module => module.IsActived).Count();
        var guide = Guide4MainMgr.Ins!;
        guide.NextStep(next < modules.Cards.Length ? modules.Cards[next].Btn : modules.Btn.Node, UpgradeFirst + next - guide.GetStep());
    }
}
