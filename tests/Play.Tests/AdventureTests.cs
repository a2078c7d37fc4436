using Msg;

namespace Korvane.Tests;

/// <summary>The adventure's rewards on the real servers, and the way from island to island.</summary>
public sealed class AdventureTests : IDisposable
{
    readonly Sailor _sailor = new();

    public void Dispose() => _sailor.Dispose();

    static AdventureMapMgr Map => AdventureMapMgr.Ins!;
    static MyPlayer Me => GameData.MyPlayerInfo!;

    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>()];

    [Fact]
    public void A_reward_is_taken_once_and_the_next_quest_follows()
    {
        OpenMap(quest: 1, progress: 1);
        long gold = Me.Gold;
        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Run(6);
        Assert.Equal((gold + 100, 2, 1), (Me.Gold, GameData.CurAdventure!.Id, Map.UIMgr.CurSelectedIndex));
        Assert.Equal("[[todo]]", Map.UIMgr.ReceiveText.Value);

        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Until(() => _sailor.Find<BattleReadySceneMgr>() != null);
        Assert.Null(AdventureMapMgr.Ins);
    }

    /// <summary>Its last quest brings a chest, and the island opens when that is closed.</summary>
    [Fact]
    public void A_finished_island_leads_to_the_next()
    {
        OpenMap(quest: 6);
        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        Assert.NotEmpty(CardResourceMgr.Ins!.Cards);
        _sailor.Run(2);
        Assert.Equal(1, Map.CurSelectedId);
        MenuMgr.Ins!.HideOpenBoxPanel();
        _sailor.Run(4);
        Assert.Equal((2, 2, 7, false), (Map.CurSelectedId, Map.CurTaskIslandId, GameData.CurAdventure!.Id, Map.IsAnimationing));
        Assert.Equal("[[island_name2]]", Map.UIMgr.NameText.Value);
    }

    /// <summary>The next island asks for more than he has: its first quest waits, but nobody sails there.</summary>
    [Fact]
    public void An_island_stays_shut_until_the_player_may_enter()
    {
        OpenMap(quest: 6, level: 4);
        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Until(() => MenuMgr.Ins!.OpenBoxCanvas.Active);
        MenuMgr.Ins!.HideOpenBoxPanel();
        _sailor.Run(4);
        Assert.Equal((1, 7), (Map.CurSelectedId, GameData.CurAdventure!.Id));
        Assert.True(Map.UIMgr.CompletedText.Active);
        Map.UIMgr.ArrowBtnOnclick();
        _sailor.Run(1);
        Assert.Equal((true, "[[lv]]\u00A05"), (Map.Islands[1].LockItem.Active, Map.Islands[1].LockText.Value));
        Assert.True(Map.Islands[0].CompletedIcon.Active);
    }

    [Theory, MemberData(nameof(Faults))]
    public void A_reward_is_given_once_whatever_happens_to_the_line(Fault fault)
    {
        OpenMap(quest: 1, progress: 1);
        long gold = Me.Gold;
        _sailor.Servers.Faults.Add("ReceiveAdventureRewardA", fault);
        for (int i = 0; i < 2 && GameData.CurAdventure!.Id == 1; i++)
        {
            _sailor.Tap(Map.UIMgr.ReceiveBtn);
            _sailor.Until(() => !Map.UIMgr.IsReceiving && GameData.HasChannelLogin);
            _sailor.Run(1);
        }
        Assert.Equal((gold + 100, 2, 1), (Me.Gold, GameData.CurAdventure!.Id, Map.UIMgr.CurSelectedIndex));
    }

    [Theory, MemberData(nameof(Faults))]
    public void A_chest_shows_its_contents_whatever_happens_to_the_line(Fault fault)
    {
        OpenMap(quest: 6);
        int before = Pieces();
        _sailor.Servers.Faults.Add("ReceiveAdventureRewardA", fault);
        for (int i = 0; i < 2 && !MenuMgr.Ins!.OpenBoxCanvas.Active; i++)
        {
            _sailor.Tap(Map.UIMgr.ReceiveBtn);
            _sailor.Until(() => !Map.UIMgr.IsReceiving && GameData.HasChannelLogin);
            _sailor.Run(3);
        }
        Assert.True(MenuMgr.Ins!.OpenBoxCanvas.Active);
        Assert.Equal((Pieces() - before, 7), (CardResourceMgr.Ins!.Cards.Sum(card => card.Num), GameData.CurAdventure!.Id));

        static int Pieces() => GameData.AllShips.Values.Sum(ship => ship.Modules.Sum(module => module.Pices)) + GameData.AllCaptains.Values.Sum(captain => captain.Pices);
    }

    [Fact]
    public void The_guide_leads_to_the_first_reward()
    {
        ComeHome(quest: 1, progress: 1, level: 12);
        GameData.GuidSteps = [11];
        MainSceneMgr.Ins!.CheckGuide();
        _sailor.Run(2);
        for (int i = 0; i < 3 && AdventureMapMgr.Ins == null; i++)
        {
            _sailor.Tap(MainSceneMgr.Ins.Node.Get("Right/AdventureBtn").Get<Button>());      // it says something first
            _sailor.Run(2);
        }
        _sailor.Until(() => Guide4MainMgr.Ins?.Target == AdventureMapMgr.Ins?.UIMgr.ReceiveBtn.Node);
        _sailor.Run(2);
        long gold = Me.Gold;
        _sailor.Tap(Map.UIMgr.ReceiveBtn);
        _sailor.Run(8);
        Assert.Equal((gold + 100, 2), (Me.Gold, GameData.CurAdventure!.Id));
        for (int i = 0; i < 6 && Guide4MainMgr.Ins.Exists(); i++)
        {
            _sailor.Tap(Map);        // it says something more
            _sailor.Run(2);
        }
        Assert.False(Guide4MainMgr.Ins.Exists() || GameData.IsGuide);
    }

    void OpenMap(int quest, int progress = 0, int level = 12)
    {
        ComeHome(quest, progress, level);
        MenuMgr.Ins!.ChangeToAdventure();
        _sailor.Until(() => AdventureMapMgr.Ins is { IsAnimationing: false, UIMgr.IsShow: true });
    }

    void ComeHome(int quest, int progress, int level)
    {
        _sailor.Servers.Admit(Device.Id,
            new Player { Name = "Juniper", Region = "GB", Lv = level, Score = 500, BestScore = 500, Gold = 1000, Gem = 100, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 300, CurAdventure = new Adventure { Id = quest, Progress = progress } },
            [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1, CrewFormIndex = 1 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 5 }, new Msg.Captain { CfgId = 2, Onwed = true, Lv = 2 }]);
        _sailor.Login();
        // He has told his name already.
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.Run(1);
        _sailor.ComeHome();
    }
}
