using Msg;
using static Engine.Place;

namespace Korvane;

static class CrewStages
{
    /// <summary>Every sailor, in the levels that there are; those of the lower row are on duty.</summary>
    [Template("Stages/CrewCards")]
    static Node Cards() => Stage.Flat(new Node("Cards", Fill) { new Gallery() });

    [Template("Stages/Crew")]
    static Node Crew() => Open(0);

    [Template("Stages/CrewPlaced")]
    static Node Placed() => Open(0, () => Formations.SelectCard(Formations.Cards[2], withSound: false));

    /// <summary>Somebody is about to be replaced by a better one.</summary>
    [Template("Stages/CrewReplace")]
    static Node Replace() => Open(0, () =>
    {
        Formations.SelectCard(Formations.Cards[2], withSound: false);
        Formations.ShowChangeCardsPanel();
        Formations.RightCardsPanel.ChooseItem(Formations.RightCardsPanel.Crews[0].Id);
    });

    [Template("Stages/CrewReplaceWhom")]
    static Node ReplaceWhom() => Open(0, () =>
    {
        Formations.SelectCard(Formations.Cards[12], withSound: false);
        Formations.ShowChangeCardsPanel();
    });

    [Template("Stages/CrewFormations")]
    static Node Forms() => Open(0, () => Formations.ShowForms());

    [Template("Stages/CrewRename")]
    static Node Rename() => Open(0, () =>
    {
        Formations.SetForm(1);
        Formations.ShowRename();
    });

    [Template("Stages/CrewPlace")]
    static Node Place() => Open(0, () => Formations.SelectCard(Formations.Cards.First(card => card.State == CrewPlaceState.ForGems), withSound: false));

    [Template("Stages/CrewRecruit")]
    static Node Recruit() => Open(1);

    [Template("Stages/CrewReveal")]
    static Node Reveal() => Open(1, () => CrewSceneMgr.Ins!.Panels[1].Get<CrewGetPanelUI>().Reveal([15, 47, 2, 104, 51]));

    [Template("Stages/CrewDismiss")]
    static Node Dismiss() => Open(2);

    [Template("Stages/CrewCard")]
    static Node Card() => Open(2, () => MenuMgr.Ins!.Show<CrewCardDialogMgr>().Init(57));

    /// <summary>Nobody to let go, and too few tokens for one.</summary>
    [Template("Stages/CrewCardMissing")]
    static Node Missing() => Open(2, () => MenuMgr.Ins!.Show<CrewCardDialogMgr>().Init(5));

    [Template("Stages/CrewDismissMany")]
    static Node Many() => Open(2, () =>
    {
        var dialog = MenuMgr.Ins!.Show<CrewDismissCardDialogMgr>();
        dialog.BtnOnclick(0);
        dialog.BtnOnclick(1);
    });

    [Template("Stages/CrewTokens")]
    static Node Tokens() => Open(2, () => MenuMgr.Ins!.Show<GetCrewTokenMgr>().Init(73));

    static CrewCardsPanelUI Formations => CrewCardsPanelUI.Ins!;

    static Node Open(int tab, Action? then = null) => Stage.Menu(SetOut, menu => menu.Open<CrewSceneMgr>(crew =>
    {
        crew.ShowPanel(tab);
        then?.Invoke();
    }));

    /// <summary>Somebody with half a ship's crew, and more of them ashore.</summary>
    public static void SetOut()
    {
        SamplePlayer.SetOut();
        var me = GameData.MyPlayerInfo!;
        (me.CrewToken, me.CrewGoldRecruitTimes, me.CrewGemRecruitTimes, me.CrewFreeTime4Gold, me.CrewFreeTime4Gem) = (143, 3, 1, GameData.Now, GameData.TimeIn(137_000));
        me.CrewOpenState = [6, 5, 4];
        GameData.CrewFormList.Clear();
        GameData.CrewFormList.Add(Form(1, "", [3, 28, 14, 9, 2], [45, 52, 38, 44], [69, 92, 70]));
        GameData.CrewFormList.Add(Form(2, "Rammers", [21, 22], [], []));
        GameData.CrewFormList.Add(Form(3, "", [], [], []));
        GameData.CrewList.Clear();
        foreach (var sailor in Config.sailor.All.Where(sailor => sailor.Level < 5 && sailor.Id % 7 != 5))
            GameData.CrewList[sailor.Id] = new Msg.Crew { Id = sailor.Id, OwnNum = sailor.Id == 57 ? 4 : 1 + sailor.Id * 5 % 7 / sailor.Level };
    }

    static CrewForm Form(int index, string name, params int[][] rows)
    {
        int[] places = new int[CrewPlace.Count];
        for (int row = 0; row < rows.Length; row++) rows[row].CopyTo(places, row * CrewPlace.PerRow);
        return new CrewForm { Index = index, Name = name, FormStr = string.Join(',', places) };
    }

    sealed class Gallery : Component
    {
        const int Columns = 12;

        protected override void OnCreated()
        {
            var sailors = Config.sailor.All.DistinctBy(sailor => sailor.IconName).ToList();
            for (int i = 0; i < 2 * sailors.Count; i++)
            {
                var sailor = sailors[i % sailors.Count];
                var place = new Node("Place", Spot(48 + i % Columns * 154, 120 + i / Columns * 220, 132, 158));
                Node.Add(place);
                CrewCardResourceMgr.InitCard(place, sailor.IconName, 1 + i % 6, sailor.Color, need: i >= sailors.Count);
            }
        }
    }
}
