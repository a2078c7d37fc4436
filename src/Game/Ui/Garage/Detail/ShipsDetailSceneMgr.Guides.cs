namespace Korvane;

/// <summary>Where the menu's guides point while they teach to build a ship, and to make one stronger.</summary>
public sealed partial class ShipsDetailSceneMgr
{
    const int ChooseToBuild = 403, TouchBuild = 404;
    const int ChooseToUpgrade = 303, UpgradeFirst = 304, TouchGradeUp = 308, UpgradeEnds = 310;

    void Guide()
    {
        if (Guide4MainMgr.At(ChooseToBuild) is { } guide) guide.NextStep(Modules.Btn.Node, 1);
        else if (Guide4MainMgr.At(ChooseToUpgrade) != null) PointOn();
    }

    /// <summary>On to the next module, once one is upgraded.</summary>
    void GuideOn()
    {
        if (GameData.IsGuide && Guide4MainMgr.Ins?.GetStep() is >= UpgradeFirst and < TouchGradeUp) PointOn();
    }

    /// <summary>At the first module that still has to be upgraded, or else at the button for the whole ship.</summary>
    void PointOn()
    {
        int next = CurMyShip.Modules.TakeWhile(module => module.IsActived).Count();
        var guide = Guide4MainMgr.Ins!;
        guide.NextStep(next < Modules.Cards.Length ? Modules.Cards[next].Btn : Modules.Btn.Node, UpgradeFirst + next - guide.GetStep());
    }
}
