namespace Korvane;

/// <summary>The guide through the first crew.</summary>
public sealed partial class CrewCardsPanelUI
{
    const int TouchManageCrewBtn = 1009, ChooseBlueCrewPos = 1010, ChooseBlueCrew = 1011, ChooseGreenCrewPos = 1012, ChooseGreenCrew = 1013, CrewE = 1014;

    /// <summary>Where the guided player puts his first two sailors.</summary>
    const int FirstSpecial = 21, FirstGunner = 11;

    static readonly int[] _first = [FirstSpecial, FirstGunner];

    async Routine Guide()
    {
        await Wait.Until(() => Guide4MainMgr.At(TouchManageCrewBtn) != null);
        GuideOn(Guide4MainMgr.Ins!);
    }

    /// <summary>To a place that nobody has and somebody can take, or to the end. Without a crew there is nothing to praise there.</summary>
    void GuideOn(Guide4MainMgr guide)
    {
        int crew = FormCrewIds.Count(id => id != 0), place = crew < 2 ? _first.FirstOrDefault(IsWaiting) : 0;
        if (crew == 0 && place == 0)
        {
            guide.SendOverToServer();
            return;
        }
        int step = place switch { FirstSpecial => ChooseBlueCrewPos, FirstGunner => ChooseGreenCrewPos, _ => CrewE };
        guide.NextStep(place == 0 ? null : Cards[place - 1].Node.Parent, step - guide.GetStep());
    }

    bool IsWaiting(int place) =>
        FormCrewIds[place - 1] == 0 && GameData.CrewList.Values.Any(card => card.OwnNum > 0 && Sailors.Of(card.Id).Color == Cards[place - 1].Type);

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
        if ((Guide4MainMgr.At(ChooseBlueCrew) ?? Guide4MainMgr.At(ChooseGreenCrew)) is { } guide) GuideOn(guide);
    }
}
