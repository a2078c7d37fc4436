using Msg;

namespace Korvane.Tests;

/// <summary>Captains are hired and sailors take up duty on the real servers, and both are felt in the next battle.</summary>
public sealed class CrewTests : IDisposable
{
    const int Falcon = 5, Gorm = 10;

    readonly Sailor _sailor = new(settings => settings.BattleSeconds = 20);

    public CrewTests()
    {
        var falcon = new Ship { CfgId = Falcon, Builded = true, Lv = 20, Grade = 2, NowCaptain = 1, CrewFormIndex = 1 };
        _sailor.Servers.Admit(Device.Id, new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 2000, BestScore = 2000, Gold = 1000, Gem = 300, CrewToken = 3000, NowShip = Falcon, NowCaptain = 1, NewFightCnt = 4 },
            [falcon], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 5, Pices = 20 }, new Msg.Captain { CfgId = Gorm, Lv = 1, Pices = 3 }]);
        _sailor.Login();
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
    }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void A_carpenter_on_duty_holds_the_hull_together()
    {
        const int best = 6;
        int before = _sailor.InBattle(ship => ship.MaxHP);
        Open<CrewSceneMgr>(Menu.ChangeToCrew);
        Menu.Show<CrewCardDialogMgr>().Init(best);
        _sailor.Run(1);
        _sailor.Tap(Menu.Opened<CrewCardDialogMgr>()!.Btn1);
        _sailor.Run(1);
        Assert.Equal((1, 2000), (Sailors.Owned(best), Me.CrewToken));
        Menu.Opened<CrewCardDialogMgr>()!.CloseAnim();
        _sailor.Run(1);

        var crew = CrewCardsPanelUI.Ins!;
        _sailor.Tap(crew.Cards[0].Btn);
        _sailor.Run(0.5);
        _sailor.Tap(crew.RightCardsPanel.Node.All<CrewCardItemUI>().First(card => card.CrewId == best).Node.All<Button>().First());
        _sailor.Run(1);
        Assert.Equal(best, crew.FormCrewIds[0]);
        Assert.Equal(2, crew.CurCrewCard!.Index);       // on to the next free place
        Assert.Equal(before * 1.02, _sailor.InBattle(ship => ship.MaxHP), 2.0);
    }

    /// <summary>The line is cut after he has paid.</summary>
    [Fact]
    public void Who_signs_on_is_greeted_though_the_answer_was_lost()
    {
        Open<CrewSceneMgr>(Menu.ChangeToCrew);
        CrewSceneMgr.Ins!.ShowPanel(1);
        _sailor.Run(1);
        var tavern = _sailor.Find<CrewGetPanelUI>()!;
        _sailor.Servers.Faults.Add("RecruitCrewA", Fault.Cut);
        _sailor.Tap(tavern.Gems.One);
        _sailor.Until(() => tavern.GetPanel.Node.IsShown);
        Assert.Equal(GameData.CrewList.Keys.Select(id => $"Card{id}"), tavern.GetPanel.Lines.Children.Select(card => card.Name));
    }

    /// <summary>The line is cut after he has paid, and he presses once more.</summary>
    [Fact]
    public void A_place_opens_once_though_the_answer_was_lost()
    {
        Open<CrewSceneMgr>(Menu.ChangeToCrew);
        _sailor.Tap(CrewCardsPanelUI.Ins!.Cards.First(card => card.State == CrewPlaceState.Next).Btn);
        _sailor.Run(1);
        var dialog = _sailor.Find<QuickOpenCrewDialogMgr>()!;
        _sailor.Servers.Faults.Add("OpenCrewPosByGemA", Fault.Cut);
        for (int i = 0; i < 2; i++)
        {
            dialog.Btn1Onclick();
            _sailor.Run(1);
            _sailor.Until(() => !Menu.Loading.Node.Active && GameData.HasChannelLogin);
        }
        var known = _sailor.Servers.Accounts.All.Single(one => one.Info.Name == Me.Name).Info;
        Assert.Equal((known.CrewOpenState, 250), (string.Join(',', Me.CrewOpenState), Me.Gem));
    }

    [Fact]
    public void A_hired_captain_takes_the_ship_out_and_a_promoted_one_knows_more()
    {
        Open<CaptainsSceneMgr>(Menu.ChangeToCaptains);
        var tavern = CaptainsSceneMgr.Ins!;
        Choose(Gorm);
        Act();
        Assert.Equal((true, 1, 0, 880L), (GameData.AllCaptains[Gorm].Owned, GameData.AllCaptains[Gorm].Lv, GameData.AllCaptains[Gorm].Pices, Me.Gold));
        Act();      // no pieces for another level
        Assert.Equal((1, 880L), (GameData.AllCaptains[Gorm].Lv, Me.Gold));
        Choose(1);
        Act();
        Assert.Equal((6, 200L), (GameData.AllCaptains[1].Lv, Me.Gold));
        _sailor.World.Input.PressBack();        // who is impatient stays in the tavern
        _sailor.Until(() => _sailor.Find<CaptainLvUpMgr>() == null);
        Assert.True(tavern.Exists());
        tavern.BackMain();
        Assert.Equal(6, _sailor.InBattle(ship => ship.Info.CaptainLv));

        _sailor.Do(MainClient.Ins!.ChangeCaptain4Ship(Falcon, Gorm));
        Assert.Equal((Gorm, 1), _sailor.InBattle(ship => (ship.Info.CaptainCfgId, ship.Info.CaptainLv)));

        void Choose(int captain)
        {
            tavern.OnClickItem(tavern.Items.Single(item => item.Captain.CfgId == captain));
            _sailor.Run(0.5);
        }

        void Act()
        {
            _sailor.Tap(tavern.InfoUI.Btn);
            _sailor.Tap(tavern.InfoUI.Btn);
            _sailor.Run(1);
        }
    }

    /// <summary>The line is cut when both are on board already.</summary>
    [Fact]
    public void Who_sails_is_seen_on_board_though_the_answer_was_lost()
    {
        _sailor.Do(MainClient.Ins!.HireCaptain(Gorm));
        Open<BattleReadySceneMgr>(Menu.ChangeToBattleReady4Pve);
        var ready = BattleReadySceneMgr.Ins!;
        foreach (string answer in (string[])["ChangeCaptain4ShipA", "ChangeCrewForm4ShipA"]) _sailor.Servers.Faults.Add(answer, Fault.Cut);
        ready.ChangeCaptain();
        _sailor.Run(1);
        var captains = _sailor.Find<ChangeCaptainSceneMgr>()!;
        captains.OnClickItem(captains.Items.Single(item => item.Captain.CfgId == Gorm));
        captains.Hire();
        _sailor.Until(() => !ready.IsChoosingChaptain);
        ready.FormBtnOnclick(2);
        _sailor.Until(() => ready.FormName.Params is ["3"]);
        Assert.Equal((Gorm, Gorm), (ready.CurSelectedItem!.Ship.CaptainId, GameData.AllShips[Falcon].CaptainId));
    }

    /// <summary>The guided player presses nothing but what the guide points at.</summary>
    [Fact]
    public void The_guide_leads_from_the_first_recruits_to_the_first_two_on_duty()
    {
        const int praise = 1008, end = 1014;
        (Me.Gold, Me.Gem) = (0, 0);
        var guide = Guide(10);
        Open<CrewSceneMgr>(Menu.ChangeToCrew);
        for (int i = 0; i < 20 && guide.GetStep() != end; i++)
        {
            if (guide.GetStep() == praise) guide.NextStep(guide.TempTarget, 1);
            Hand.Tap(_sailor.World, guide.Target!);
            _sailor.Run(2);
        }
        Assert.Equal(end, guide.GetStep());
        Assert.Equal([11, 21], CrewCardsPanelUI.Ins!.FormCrewIds.Index().Where(place => place.Item != 0).Select(place => place.Index + 1));
    }

    [Theory]
    [InlineData(5, Gorm)]
    [InlineData(6, 1)]
    public void The_guide_leads_to_a_captain_and_to_his_button(int lesson, int captain)
    {
        var before = GameData.AllCaptains[captain].Clone();
        var guide = Guide(lesson);
        guide.CaptainId = captain;
        Open<CaptainsSceneMgr>(Menu.ChangeToCaptains);
        for (int i = 0; i < 2; i++)
        {
            Hand.Tap(_sailor.World, guide.Target!);
            _sailor.Run(2);
        }
        Assert.NotEqual((before.Owned, before.Lv), (GameData.AllCaptains[captain].Owned, GameData.AllCaptains[captain].Lv));
        Assert.Equal(lesson * 100 + 5, guide.GetStep());
    }

    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>()];

    /// <summary>Whatever becomes of the answer: who has paid for sailors has them, and nobody pays for nothing.</summary>
    [Theory, MemberData(nameof(Faults))]
    public void Sailors_come_for_what_was_paid_whatever_happens_to_the_line(Fault fault)
    {
        Open<CrewSceneMgr>(Menu.ChangeToCrew);
        CrewSceneMgr.Ins!.ShowPanel(1);
        _sailor.Run(1);
        _sailor.Servers.Faults.Add("RecruitCrewA", fault);
        _sailor.Find<CrewGetPanelUI>()!.GetCrewByType(RecruitKind.GemFive);
        _sailor.Until(() => !MenuMgr.Ins!.Loading.Node.Active && GameData.HasChannelLogin);
        // An answer without content can't tell him what is left in his purse; the way back from the next battle does.
        if (fault == Fault.Refuse) _sailor.ComeHome();
        int came = GameData.CrewList.Values.Sum(card => card.OwnNum);
        Assert.Equal(300 - Me.Gem, came / 5 * 135);
        Assert.Equal(came, _sailor.Servers.Accounts.All.Single(one => one.Info.Name == Me.Name).Crew.Sum(card => card.OwnNum));
    }

    /// <summary>A guide that points at the way to the screen. Some say something first.</summary>
    static Guide4MainMgr Guide(int type)
    {
        var panel = Resources.Load("Scenes/GuidePanel")!;
        Menu.MainCanvas.Add(panel);
        var guide = panel.Get<Guide4MainMgr>();
        guide.Begin(type, null);
        if (guide.GetStep() % 100 == 1) guide.NextStep(null, 1);
        GameData.IsGuide = true;
        return guide;
    }

    void Open<T>(Action open) where T : Component
    {
        open();
        _sailor.Until(() => _sailor.Find<T>() != null);
        _sailor.Run(2);
    }
}
