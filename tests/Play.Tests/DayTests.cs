using Msg;

namespace Korvane.Tests;

/// <summary>A day at the harbour and the one after it: what tasks, pass and calendar have to give comes once, to who plays over midnight too.</summary>
public sealed class DayTests : IDisposable
{
    static readonly TimeSpan _toTomorrow = TimeSpan.FromHours(15);

    readonly Sailor _sailor = new();
    readonly Account _me;

    public DayTests()
    {
        var who = new Player { Name = "Juniper", Region = "GB", Lv = 12, Score = 500, BestScore = 500, Gold = 1000, Gem = 100, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 };
        _sailor.Servers.Admit(Device.Id, who, [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1, CrewFormIndex = 1 }], [new Msg.Captain { CfgId = 1, Onwed = true, Lv = 1 }]);
        _sailor.Login();
        _me = _sailor.Servers.Accounts.All.Single(one => one.Info.Name == who.Name);
        _sailor.Do(MainClient.Ins!.CompleteGuide(2));
        _sailor.ComeHome();
    }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;

    public void Dispose() => _sailor.Dispose();

    [Fact]
    public void Who_plays_over_midnight_sees_the_new_day_at_once()
    {
        foreach (var task in _me.Tasks) (task.Process, task.IsReceived) = (task.Condition, true);
        (_me.TaskScore, _me.Info.SignRemainingTimes) = (80, 0);
        GiveGoldToAFriend();
        var page = OpenTasks();
        Assert.Equal("80", page.Score.Content);
        Assert.All(GameData.MyTaskList.Values, task => Assert.True(task.IsReceived));
        page.ReceiveReward(5);      // he looks into the day's chest
        Assert.NotNull(TaskBoxDialog.Ins);

        _sailor.Idle(_toTomorrow);
        _sailor.Until(() => page.Score.Content == "0", 5);
        Assert.All(GameData.MyTaskList.Values, task => Assert.False(task.IsReceived));
        Assert.InRange(page.RefreshTime.Seconds, 1, 86_400);

        _sailor.Run(2);
        Assert.Null(TaskBoxDialog.Ins);
        Assert.False(GameData.MyFriends.Values.Single().IsSendedGold);
        page.Close();
        _sailor.Until(() => Menu.DialogPanel.Children.Length > 0, 10, "Nothing greets him with the new day's gifts.");
    }

    [Fact]
    public void A_place_in_the_endless_chapter_is_paid_in_the_next_week_though_he_stays_at_home()
    {
        _me.EndlessWeeks[_sailor.Servers.Main.Calendar.Week] = 5;
        Assert.False(GameData.PveInfo!.HasFmRankReward);
        _sailor.Idle(GameData.WeeklyRankRefreshTime - GameData.Now);
        _sailor.Until(() => GameData.PveInfo.HasFmRankReward, 5);
    }

    [Fact]
    public void Who_is_at_sea_at_midnight_may_give_his_friends_gold_again_too()
    {
        GiveGoldToAFriend();
        _sailor.World.Scenes.Load("to_menu");
        _sailor.Idle(_toTomorrow);
        _sailor.Until(() => _sailor.World.Scenes.Name == "menu1");
        Assert.False(GameData.MyFriends.Values.Single().IsSendedGold);
    }

    /// <summary>Else the next greeting would lie over what he reads.</summary>
    [Fact]
    public void A_greeting_that_has_given_its_gift_stays_while_he_reads_about_another()
    {
        Menu.ShowDialog("NewSignDialog");
        _sailor.Run(1);
        _sailor.Press("[[receive]]");
        _sailor.Until(() => GameData.NewSignIndex == 1);
        PrizeInfo.Show(new(PrizeKind.CrewToken, 5));
        _sailor.Run(4);
        Assert.Equal(2, Menu.DialogPanel.Children.Length);
        _sailor.World.Input.PressBack();
        _sailor.Until(() => !Menu.HasDialog, 2);
    }

    public static TheoryData<Fault> Faults => [.. Enum.GetValues<Fault>()];

    /// <summary>Whatever becomes of the answer, he has it once when he has tried again.</summary>
    [Theory, MemberData(nameof(Faults))]
    public void A_day_s_reward_comes_once_whatever_happens_to_the_line(Fault fault)
    {
        _me.TaskScore = 20;
        var page = OpenTasks();
        long gold = Me.Gold;
        Retry(fault, "ReceiveDailyTaskRewardA", () => page.Rewards[0].Node.All<Button>().First(), () => Me.Gold > gold);
        Assert.Equal(_me.Info.Gold, Me.Gold);
        Assert.Equal((true, true), (_me.TaskRewards[0], GameData.TaskRewardStates[0]));
        Assert.Equal(gold + Config.quest_award.Of(1).AwardGold[GameData.MyArenaLv()], Me.Gold);
    }

    /// <inheritdoc cref="A_day_s_reward_comes_once_whatever_happens_to_the_line"/>
    [Theory, MemberData(nameof(Faults))]
    public void So_does_a_level_of_the_pass(Fault fault)
    {
        _me.PassScore = 90;
        _sailor.Do(MainClient.Ins!.GetBattlePassInfo());
        _sailor.Run(1);
        BattlePassSceneMgr.Open();
        _sailor.Until(() => _sailor.Find<BattlePassSceneMgr>() != null);
        _sailor.Run(2);
        long gold = Me.Gold;
        Retry(fault, "ReceiveBattlePassRewardA", () => _sailor.Find<BattlePassRewardItemUI>()!.Btn.All<Button>().First(), () => Me.Gold > gold);
        Assert.Equal((gold + 220, gold + 220), (_me.Info.Gold, Me.Gold));
    }

    /// <summary>The server tells it once.</summary>
    [Theory, InlineData(Fault.Delay), InlineData(Fault.Lose), InlineData(Fault.Cut)]
    public void The_card_of_a_new_season_comes_though_the_answer_is_lost(Fault fault)
    {
        _sailor.Servers.Faults.Add("SeasonChangeInfoA", fault);
        _sailor.Idle(TimeSpan.FromDays(Calendar.SeasonDays));
        _sailor.Until(() => Me.Score == 450 && !Menu.Loading.Node.Active && GameData.HasChannelLogin);
        MainSceneMgr.Ins!.GoOn();
        _sailor.Until(() => _sailor.Find<NewSeasonMgr>() != null, 10, "Nobody tells him of the new season.");
        Assert.Equal((450, $"+ {_me.Info.SeasonToken}"), (Me.Score, _sailor.Find<NewSeasonMgr>()!.GetToken.Content));
    }

    /// <summary>What the tables promise is what both sides count, through a whole season of gifts.</summary>
    [Fact]
    public void Client_and_server_agree_after_every_gift()
    {
        var client = MainClient.Ins!;
        _me.Info.BestScore = 700;
        for (int day = 1; day <= Calendar.SeasonDays; day++)
        {
            (_me.PassScore, _me.PassVip, _me.SeaMonsterDay) = (1_000_000, 2, _sailor.Servers.Main.Calendar.Day);      // a monster that is sunk meanwhile would pay too
            _sailor.Do(Take(day));
            _sailor.Run(6);
            var mine = Belongings();
            _sailor.Do(LookAgain());
            _sailor.Run(3);
            Assert.Equal((day, Belongings()), (day, mine));
            _sailor.Idle(TimeSpan.FromDays(1));
            _sailor.Run(3);
        }
        Assert.Equal((8, 8, true), (_me.NewSigns, _me.ScoreRewards, _me.PassRewards.Contains(2)));

        async Routine Take(int level)
        {
            await client.GetActiveInfo();
            await client.GetBattlePassInfo();
            await client.ReceiveNewSign(GameData.NewSignIndex + 1);
            await client.ReceiveTimeLimitSign(GameData.TimeLimitSignIndex + 1);
            await client.ReceiveNewPlayerScoreReward(GameData.NewPlayerScoreReceiveIndex + 1);
            await client.ReceiveSign(isChest: false);
            await client.ReceiveBattlePassReward(level, isVip: false);
            await client.ReceiveBattlePassReward(level, isVip: true);
        }

        async Routine LookAgain()
        {
            await client.GetPlayerInfo();
            await client.GetAllShips();
            await client.GetAllCaptains();
        }
    }

    static (long Gold, int Gems, int Crew, int Skin, int OfShips, int OfCaptains) Belongings() =>
        (Me.Gold, Me.Gem, Me.CrewToken, Me.SkinToken, GameData.AllShips.Values.Sum(ship => ship.ArmorPices + ship.CannonPices + ship.TorpedoPices + ship.RamPices),
            GameData.AllCaptains.Values.Sum(captain => captain.Pices));

    void GiveGoldToAFriend()
    {
        _me.Friends.Add(new Friendship { Id = 1L << 39 });       // the first of the rivals
        _sailor.Do(MainClient.Ins!.GetFriendsList());
        _sailor.Until(() => GameData.MyFriends.Count == 1);
        _sailor.Do(MainClient.Ins.SendGold(-1));
        _sailor.Until(() => GameData.MyFriends.Values.Single().IsSendedGold);
    }

    DailyTaskSceneMgr OpenTasks()
    {
        _sailor.Do(MainClient.Ins!.RefreshTask());
        _sailor.Run(1);
        DailyTaskSceneMgr.Open();
        _sailor.Until(() => _sailor.Find<DailyTaskSceneMgr>() != null);
        _sailor.Run(2);
        return DailyTaskSceneMgr.Ins!;
    }

    void Retry(Fault fault, string answer, Func<Component> button, Func<bool> isDone)
    {
        _sailor.Servers.Faults.Add(answer, fault);
        for (int i = 0; i < 2 && !isDone(); i++)
        {
            _sailor.Tap(button());
            _sailor.Until(() => !Menu.Loading.Node.Active && GameData.HasChannelLogin);
            _sailor.Run(1);
        }
    }
}
