using static Engine.Place;

namespace Korvane;

/// <summary>The crew: who is on duty, who signs on, who goes ashore.</summary>
public sealed class CrewSceneMgr : Component, IDraws, ISingle<CrewSceneMgr>
{
    const int OnDuty = 0, Recruiting = 1, TouchCrewBtn = 1002;

    public static CrewSceneMgr? Ins => ISingle<CrewSceneMgr>.Ins;

    public required Choice Tabs { get; init; }

    /// <summary>In the order of the tabs.</summary>
    public required Node[] Panels { get; init; }

    /// <summary>Somebody could be taken on for nothing; somebody could be put on duty.</summary>
    public required Node Dot { get; init; }
    public required Node Dot2 { get; init; }

    /// <summary>How far the guided player is: 0 at the beginning, 1 with a gunner, 2 with somebody for the special weapon.</summary>
    public static int Step => HasCard(3) ? 2 : HasCard(2) ? 1 : 0;

    public void Draw()
    {
        Dot.Active = Due.Recruit;
        Dot2.Active = GameData.CheckHasActiveCrew();
    }

    public void ShowPanel(int index)
    {
        Tabs.Open = index;
        for (int i = 0; i < Panels.Length; i++) Panels[i].Active = i == index;
        Get<ScreenFrame>().Show(index == Recruiting ? CrewScenery.Quay() : CrewScenery.Sea());
    }

    /// <summary>From the new sailors back to the tables, from a new name to the old one, from a comparison to the decks, else home.</summary>
    public void BackMain()
    {
        if (Panels[Recruiting].Get<CrewGetPanelUI>() is { GetPanel.Node.IsShown: true } recruiting) recruiting.OkBtnOnclick();
        else if (CrewCardsPanelUI.Ins is { RenamePanel.IsShown: true } formations) formations.RenamePanel.Active = false;
        else if (CrewCardsPanelUI.Ins is { ComparePanel.Node.IsShown: true, RightCardsPanel: var cards }) cards.Back();
        else MenuMgr.Ins!.Close(this);
    }

    protected override void OnCreated() => Tabs.Changed += index =>
    {
        SoundMgr.Play("ButtonOn");
        ShowPanel(index);
    };

    protected override void OnStarted()
    {
        if (Guide4MainMgr.At(TouchCrewBtn) is { } guide) Run(Guide(guide));
    }

    protected override void OnDestroyed() => CrewCardResourceMgr.ClearAll();

    async Routine Guide(Guide4MainMgr guide)
    {
        await Wait.Frame;
        guide.TempTarget = Tab(OnDuty);
        if (Panels[Recruiting].Get<CrewGetPanelUI>().Guided != null) guide.NextStep(Tab(Recruiting), 1);
        else guide.NextStep(Tab(OnDuty), 7);
    }

    Node Tab(int index) => Tabs.Node.Get($"Page{index + 1}");

    static bool HasCard(int colour) => GameData.CrewList.Values.Any(card => card.OwnNum > 0 && Sailors.Of(card.Id) is { Level: <= Recruits.GuidedLevel } row && row.Color == colour);

    void Reveal(bool isRevealing)
    {
        Tabs.Node.Active = !isRevealing;
        if (Panels[Recruiting].Active && Get<ScreenFrame>().Stage != null) Get<ScreenFrame>().Show(isRevealing ? CrewScenery.Sea() : CrewScenery.Quay());
    }

    [Template("Scenes/CrewPanel")]
    static Node Build()
    {
        CrewSceneMgr crew = null!;
        crew = new CrewSceneMgr
        {
            Tabs = new Choice(), Dot = Widgets.Dot(), Dot2 = Widgets.Dot(),
            Panels = [CrewCardsPanelUI.Build().Node, CrewGetPanelUI.Build(isRevealing => crew.Reveal(isRevealing)).Node, CrewDismissPanelUI.Build().Node],
        };
        for (int i = 1; i < crew.Panels.Length; i++) crew.Panels[i].Active = false;
        var tabs = Widgets.Choice("Tabs", Area(486, 42, 774, 66, Top), crew.Tabs, "[[crew_on_duty]]", "[[crew_recruit]]", "[[crew_dismiss]]");
        tabs.Get("Page1").Add(crew.Dot2);
        tabs.Get("Page2").Add(crew.Dot);
        var screen = Widgets.Screen(crew, "[[home_crew]]", () => crew.BackMain(), new ScreenFrame { Scenery = _ => CrewScenery.Sea(), TitleRoom = 330 },
            new Node("Pages", Fill) { crew.Panels }, tabs);
        // A free recruit comes with the time, not with a message.
        screen.Add(new Node("Badges") { new Follows(crew.Draw) { Interval = 1 } });
        return screen;
    }
}
