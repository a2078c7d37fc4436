namespace Korvane;

/// <summary>The guide through the first crew.</summary>
public sealed partial class CrewCardsPanelUI
{
    const int TouchManageCrewBtn = 1009, ChooseBlueCrewPos = 1010, ChooseBlueCrew = 1011, ChooseGreenCrewPos = 1012, ChooseGreenCrew = 1013;

    /// <summary>Where the guided player puts his first two sailors.</summary>
    const int FirstSpecial = 21, FirstGunner = 11;

    async Routine Guide()
    {
        await Wait.Until(() => Guide4MainMgr.At(TouchManageCrewBtn) != null);
        var guide = Guide4MainMgr.Ins!;
        switch (FormCrewIds.Count(id => id != 0))
        {
            case 0: guide.NextStep(Cards[FirstSpecial - 1].Node.Parent, 1); break;
            case 1: guide.NextStep(Cards[FirstGunner - 1].Node.Parent, 3); break;
            default: guide.NextStep(null, 5); break;
        }
    }

    /// <summary>The list of sailors is open: one of them is to be put on duty.</summary>
    void GuideToCard()
    {
        if (Guide4MainMgr.At(ChooseBlueCrewPos) != null || Guide4MainMgr.At(ChooseGreenCrewPos) != null) Run(PointAtFirst());
    }

    async Routine PointAtFirst()
    {
        await Wait.Frame;
        RightCardsPanel.ListView.CanDrag = false;
        Guide4MainMgr.Ins?.NextStep(RightCardsPanel.ListView.Content.Children.FirstOrDefault(), 1);
    }

    void GuidePlaced()
    {
        Guide4MainMgr.StepOn(ChooseGreenCrew, null);
        Guide4MainMgr.StepOn(ChooseBlueCrew, Cards[FirstGunner - 1].Node.Parent);
    }
}
