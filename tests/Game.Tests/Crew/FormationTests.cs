namespace Korvane.Tests;

/// <summary>The places of a crew, and who could take them.</summary>
public sealed class FormationTests : MenuFixture
{
    const int Carpenter = 1, BetterCarpenter = 2, Rammer = 61;

    public FormationTests()
    {
        CrewStages.SetOut();
        GameData.MyPlayerInfo!.CrewOpenState = [3, 2, 1];
        GameData.CrewList.Clear();
        foreach (var (id, num) in ((int, int)[])[(Carpenter, 3), (BetterCarpenter, 1), (Rammer, 1)]) GameData.CrewList[id] = new Msg.Crew { Id = id, OwnNum = num };
        GameData.CrewFormList[0].FormStr = $"{Carpenter},0,{Carpenter},0,0,0,0,0,0,0,{Rammer}";
        GameData.CrewFormList[1].FormStr = $"{Carpenter}";
        GameData.CrewFormList[2].FormStr = "";
        Menu.ChangeToCrew();
        Wait(0.6f);
    }

    static CrewCardsPanelUI Panel => CrewCardsPanelUI.Ins!;

    /// <summary>The row with the fewest places opens next by level, the upper one if there are several; the others open for gems.</summary>
    [Theory]
    [InlineData("2,1,1", 12, "3,22")]
    [InlineData("3,3,3", 4, "14,24")]
    [InlineData("2,2,1", 22, "3,13")]
    [InlineData("10,10,9", 30, "")]
    [InlineData("10,10,10", 0, "")]
    public void What_opens_next(string counts, int byLevel, string forGems)
    {
        int[] open = [.. counts.Split(',').Select(int.Parse)];
        var states = Enumerable.Range(0, CrewPlace.Count).Select(place => CrewPlace.StateOf(place, 0, open)).ToList();
        Assert.Equal(byLevel, states.IndexOf(CrewPlaceState.Next) + 1);
        Assert.Equal(forGems, string.Join(',', states.Index().Where(place => place.Item == CrewPlaceState.ForGems).Select(place => place.Index + 1)));
        Assert.Equal(open.Sum(), states.Count(state => state == CrewPlaceState.Free));
    }

    /// <summary>The first time it shows those who are still to come.</summary>
    [Fact]
    public void Enter_welcomes_new_sailors()
    {
        CrewSceneMgr.Ins!.ShowPanel(1);
        Wait(0.6f);
        var recruiting = CrewSceneMgr.Ins.Panels[1].Get<CrewGetPanelUI>();
        recruiting.Reveal([Carpenter, BetterCarpenter, Rammer]);
        Wait(0.4f);
        foreach (bool isShown in (bool[])[true, false])
        {
            World.Input.Keys.Press(Key.Enter);
            Wait(0.1f);
            World.Input.Keys.Release(Key.Enter);
            Assert.Equal(isShown, recruiting.GetPanel.Node.IsShown);
        }
    }

    /// <summary>The better first; only those who are not in this formation yet.</summary>
    [Fact]
    public void Who_could_come_on_duty()
    {
        Panel.ShowCardsPanel(0, isChange: false);
        Assert.Equal([(BetterCarpenter, 1), (Carpenter, 1)], Panel.RightCardsPanel.Crews);
        Panel.SetForm(2);
        Panel.ShowCardsPanel(2, isChange: false);
        Assert.Equal([(Rammer, 1)], Panel.RightCardsPanel.Crews);
    }

    [Fact]
    public void What_they_add_is_summed_by_attribute()
    {
        var carpenter = Sailors.Of(Carpenter).Gifts().Single();
        var rammer = Sailors.Of(Rammer).Gifts();
        Assert.Equal([(carpenter.Attr, 2 * carpenter.Value), (rammer[0].Attr, rammer[0].Value), (rammer[1].Attr, rammer[1].Value)], Panel.RightAttrPanel.Attrs.Select(line => (line.Key, line.Value)));
    }

    /// <summary>Two of three carpenters are needed by the formation that has most of them.</summary>
    [Fact]
    public void Only_those_are_sent_home_whom_no_formation_needs() =>
        Assert.Equal([(Carpenter, 1)], CrewDismissCardDialogMgr.Spare(1).Select(card => (card.Id, card.OwnNum)));

    [Fact]
    public void Nobody_is_replaced_before_somebody_is_picked()
    {
        Tap(Panel.Cards[0].Btn);
        Panel.ShowChangeCardsPanel();
        Assert.False(Panel.RightCardsPanel.ChangeBtn.Interactable);
        Panel.RightCardsPanel.ChooseItem(BetterCarpenter);
        Assert.True(Panel.RightCardsPanel.ChangeBtn.Interactable);
        PressBack();
        Assert.Equal((false, true), (Panel.ComparePanel.Node.IsShown, Panel.CardsPanel.IsShown));
    }

    /// <summary>The player sees what he types, and the back key gives up the new name, not the screen.</summary>
    [Fact]
    public void A_crew_gets_a_name()
    {
        Panel.ShowRename();
        Assert.True(Panel.RenameField.Label!.FontSize > 20);
        PressBack();
        Assert.Equal((false, true), (Panel.RenamePanel.Active, Panel.Node.IsShown));
    }

    [Fact]
    public void After_a_row_with_sailors_waiting_comes_one_without()
    {
        Tap(Panel.Cards[1].Btn);
        Assert.Equal(2, Panel.RightCardsPanel.Crews.Count);
        Tap(Panel.Cards[11].Btn);
        Assert.True(Panel.RightCardsPanel.EmptyTips.Active);
    }

    /// <summary>The answer got lost; the next sign-in told that he serves there. The next tap must not send him away again.</summary>
    [Fact]
    public void Who_came_on_duty_unheard_makes_way_for_the_next()
    {
        Tap(Panel.Cards[1].Btn);
        GameData.CrewFormList[0].FormStr = $"{Carpenter},{BetterCarpenter},{Carpenter}";
        GameData.HasChanged();
        Wait(0.1f);
        Assert.Equal(11, Panel.CurCrewCard!.Index);
    }

    [Fact]
    public void New_sailors_come_one_after_the_other_and_the_best_last()
    {
        var recruiting = CrewSceneMgr.Ins!.Panels[1].Get<CrewGetPanelUI>();
        CrewSceneMgr.Ins.ShowPanel(1);
        recruiting.Reveal([Carpenter, 6, BetterCarpenter]);
        Wait(0.1f);
        recruiting.GetPanel.Skip();         // the second half of a double click
        Wait(0.4f);
        Assert.Equal(1, recruiting.GetPanel.Get<Group>().Alpha);
        Assert.Equal(["GetCrew"], Sounds.Where(sound => sound.StartsWith("Get")));
        recruiting.GetPanel.Skip();
        Assert.Equal(["GetCrew", "GetCrew", "GetBestCrew"], Sounds.Where(sound => sound.StartsWith("Get")));
    }
}
