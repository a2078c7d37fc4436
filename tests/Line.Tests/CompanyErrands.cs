using Google.Protobuf;
using Msg;
using static Korvane.Tests.Errand;

namespace Korvane.Tests;

/// <summary>What a player does with others, and what he is paid for expeditions and places.</summary>
static class CompanyErrands
{
    /// <summary>A day on which players have one of their own.</summary>
    const int EventOfShips = 17;

    static readonly long _friend = Rivals.Ids.First();

    public static Errand[] All =>
    [
        new("MakeFriendA", Open<FriendsSceneMgr>("[[friends_find]]", "[[friends_add]]")),
        new("DealMakeFriendApplyA", Open<ApplyMakeFriendsMgr>("[[yes]]"), me => me.Admirers.Add(Rivals.Ids.MinBy(Rivals.Zeal))),
        new("DelFriendA", At<FriendItemUI>(() => Menu.Open<FriendsSceneMgr>(), friend => friend.DelBtn, "[[yes]]"), Befriend),
        new("SendGoldA", Open<FriendsSceneMgr>("[[friends_gold]]"), Befriend),
        new("FriendChatTalkA", sailor =>
        {
            FriendChatMgr.Show(_friend);
            Say(sailor);
        }, Befriend),

        new("ReadMailA", sailor => Read(sailor, page: 0), Write),
        new("ReceveiMailRewardA", sailor =>
        {
            Read(sailor, page: 0);
            sailor.Press("[[receive]]");
        }, Write),
        new("DeleteEmailA", sailor =>
        {
            Read(sailor, page: 0);
            sailor.Press<MailContentUI>(sheet => sheet.DeleteBtn);
        }, me =>
        {
            Write(me);
            me.Mails.ForEach(mail => mail.Rewards.Clear());
        }),
        new("ReadFriendMailA", sailor => Read(sailor, page: 1), Write),
        new("ReceveiFriendMailRewardA", sailor =>
        {
            Read(sailor, page: 1);
            sailor.Press("[[friend_mail_receive]]");
        }, Write),

        new("CreateTeamBattleRoomA", _ => Menu.ChangeToTeamBattle()) { IsPassing = true },
        new("InviteJoinTeamBattleRoomA", At(() => Menu.ChangeToTeamBattle(), "[[invite]]"), Befriend) { IsPassing = true },
        new("TeamBattleChatTalkA", sailor =>
        {
            Menu.ChangeToTeamBattle();
            Say(sailor);
        }) { IsPassing = true },
        new("ApplyJoinTeamBattleRoomA", sailor => Menu.Play(TeamBattleMgr.AskToJoin(Ask(sailor, new CreateTeamBattleRoomR())))),
        new("JoinTeamBattleRoomA", BeInvited),
        new("ChangeTeamBattleStateA", sailor =>
        {
            BeInvited(sailor);
            sailor.Press("[[ready]]");
        }),
        new("LeaveTeamBattleRoomA", sailor =>
        {
            BeInvited(sailor);
            sailor.Press<TeamBattleMgr>(room => room.Node.Get("Head/Back"));
        }),
        new("CreateClanMatchRoomA", OpenRoom) { Clan = _ => { } },
        new("ClanBattleChatTalkA", sailor =>
        {
            OpenRoom(sailor);
            Say(sailor);
        }) { Clan = _ => { } },
        new("LeaveClanMatchRoomA", sailor =>
        {
            OpenRoom(sailor);
            sailor.Press<GuildBattleMgr>(page => page.CurItem.CloseBtn);
        }) { Clan = _ => { } },
        new("JoinClanMatchRoomA", JoinRoom) { Clan = _ => { } },
        new("StartChangeBattleShipAndCapA", sailor =>
        {
            JoinRoom(sailor);
            sailor.Press("[[change]]");
        }) { Clan = _ => { } },
        new("ChangeBattleShipAndCapA", sailor =>
        {
            JoinRoom(sailor);
            sailor.Press("[[change]]");
            sailor.Press("[[ready]]");
        }) { Clan = _ => { } },

        new("ReceivePveRewardA", At<PveItemUI>(() => Menu.ChangeToPve(), chapter => chapter.CanReceivePanel.Get("Take")), me => me.Chapter = 2),
        new("ReceivePveFMRewardA", sailor =>
        {
            Me(sailor).EndlessWeeks[ThisWeek(sailor) - 1] = 1;
            sailor.Do(MainClient.Ins!.GetPveInfo());
            PveRewardListMgr.Open(Campaign.EndlessChapter);
            sailor.Press("[[receive]]");
        }, me => me.Chapter = Campaign.EndlessChapter),
        new("WeekRankRewardA", sailor =>
        {
            Me(sailor).WeekPrizes.Add(new WeekRankReward { Gem = 100 });
            sailor.Do(Menu.Busy(MainClient.Ins!.GetWeekRankReward()));
        }),
        new("ReceiveActiveMatchRewardA", sailor =>
        {
            Me(sailor).Event = new EventRecord { Week = ThisWeek(sailor) - 1, Points = 100, Fights = 50 };
            sailor.Do(MainClient.Ins!.ActiveMatchList());
            ActiveMatchRewardMgr.Show(ThisWeek(sailor) - 1);
            sailor.Press("[[receive]]");
        }),
    ];

    /// <summary>All that ends in a battle, but for expeditions and the clan's boss.</summary>
    public static Errand[] Departures =>
    [
        new("JoinMatchA", At(() => Menu.ChangeToBattleReady(fromGuild: false, isSelfCreate: true, fromTeam: false), "[[fight]]")),
        new("StartActiveMatchA", At(() => Menu.ChangeToBattleReady4ActiveMatch(GameData.GetNeerActiveMatch()!), "[[fight]]")) { Days = EventOfShips },
        new("BeginTrainingA", At(() => Menu.ChangeToBattleReady4Training(), "[[fight]]")),
        new("JoinNewFightMatchA", sailor =>
        {
            GameData.SetBattleKind(training: true);
            sailor.World.Scenes.Load("loading");
        }),
        new("StartTeamBattleA", At(() => Menu.ChangeToTeamBattle(), "[[go]]")),
        new("StartClanMatchA", sailor =>
        {
            OpenRoom(sailor);
            sailor.Press("[[go]]");
        }) { Clan = _ => { } },
    ];

    static MenuMgr Menu => MenuMgr.Ins!;

    static Account Me(Sailor sailor) => sailor.Servers.Accounts.All[0];

    static int ThisWeek(Sailor sailor) => sailor.Servers.Main.Calendar.Week;

    static void Befriend(Account me) => me.Friends.Add(new Friendship { Id = _friend });

    static void Write(Account me)
    {
        Befriend(me);
        var gold = new MailReward { RewardType = MailRewardType.Gold, Num = 100 };
        me.Mails.Add(new Mail { Id = 1, Title = "Ahoy", Content = "Welcome", Rewards = { gold } });
        me.FriendMails.Add(new FriendMail { Id = 2, Title = "Ahoy", Content = "Welcome", SendId = _friend, SendName = "Bo", Rewards = { gold } });
        me.MailTimes[1] = me.FriendMailTimes[2] = new(2026, 5, 6, 9, 0, 0);
    }

    static void Read(Sailor sailor, int page)
    {
        Menu.Open<MailSceneMgr>(mail => mail.Show(page));
        sailor.Press("Ahoy");
    }

    public static void Say(Sailor sailor)
    {
        sailor.Until(() => sailor.Find<ChatInput>() != null);
        sailor.Find<ChatInput>()!.Field.Content = "Ahoy";
        sailor.Press("[[sent_message]]");
    }

    /// <summary>Somebody else from the same clan, if he has one.</summary>
    static long Ask(Sailor sailor, params IMessage[] requests)
    {
        var servers = sailor.Servers;
        var bob = servers.Accounts.Enter("bob", "bob", bob => PlayerOffice.Welcome(bob, "GB", lesson: 0));
        bob.Info.Score = 3000;
        servers.Main.Clans.Of(Me(sailor).Id)?.Members.Add(new ClanMember { Id = bob.Id });
        var line = new Stranger(servers.Ports.Main);
        line.SignIn("bob");
        foreach (var request in requests) line.Send(request);
        sailor.Run(1);
        return bob.Id;
    }

    static void BeInvited(Sailor sailor)
    {
        Ask(sailor, new CreateTeamBattleRoomR(), new InviteJoinTeamBattleRoomR { PlayerId = Me(sailor).Id });
        sailor.Press("[[team_invited_yes]]");
    }

    static void OpenRoom(Sailor sailor)
    {
        GuildSceneMgr.OpenRoom(0);
        sailor.Press("[[clan_room_open]]");
        sailor.Press("[[ready]]");
    }

    static void JoinRoom(Sailor sailor)
    {
        Ask(sailor, new CreateClanMatchRoomR { Type = 1 });
        GuildSceneMgr.OpenRoom(0);
        sailor.Press("[[join]]");
    }
}
