using Msg;

namespace Korvane.Tests;

/// <summary>Two whole clients become friends, talk, swap gold and fall out.</summary>
public sealed class SocialTests : IDisposable
{
    readonly Sailor _ada = new();
    readonly Mate _bob;

    public SocialTests()
    {
        _bob = _ada.Meet();
        Admit(Device.Id, "Ada");
        Admit("mate", "Bob");
        _ada.Login();
        _bob.Do(() => Mate.World.Scenes.Load("login"));
        Until(() => Mate.World.Root.All<ProtocolMgr>().Any() || Mate.World.Scenes.Name == "menu1");
        _bob.Do(() => Mate.World.Root.All<ProtocolMgr>().FirstOrDefault()?.Continue());
        Until(() => Mate.World.Scenes.Name == "menu1");
        _ada.Run(3);
        Hand.DismissGreetings();
        _bob.Do(Hand.DismissGreetings);
        _ada.Run(1);
    }

    public void Dispose() => _ada.Dispose();

    static MenuMgr Menu => MenuMgr.Ins!;

    void Admit(string device, string name) => _ada.Servers.Admit(device,
        new Player { Name = name, Region = "GB", Lv = 6, Score = 300, BestScore = 300, Gold = 5000, Gem = 500, NowShip = 1, NowCaptain = 1, NewFightCnt = 4, FightTimes = 50 },
        [new Ship { CfgId = 1, Builded = true, Lv = 3, Grade = 1, NowCaptain = 1 }], [new Msg.Captain { CfgId = 1, Lv = 1, Onwed = true }]);

    /// <summary>Until it is so with Bob.</summary>
    void Until(Func<bool> isSo) => _ada.Until(() => _bob.Ask(isSo), otherwise: "Bob still waits.");

    void Befriend()
    {
        Menu.Open<FriendsSceneMgr>();
        _ada.Press("[[friends_find]]");
        _ada.Until(() => _ada.Find<MakeFriendsUIMgr>() != null);
        _ada.Run(1);
        _ada.Find<MakeFriendsUIMgr>()!.NameInput.Content = "Bob";
        _ada.Press("[[search]]");
        _ada.Until(() => MakeFriendsUIMgr.Ins!.FriendList is [{ Name: "Bob" }]);
        _ada.Press("[[friends_add]]");
        _bob.Do(() => MenuMgr.Ins!.Open<FriendsSceneMgr>());
        Until(() => Hand.Press(Mate.World, "[[friends_requests]]"));
        Until(() => Hand.Press(Mate.World, "[[yes]]"));
        _ada.Until(() => GameData.MyFriends.Count == 1 && GameData.NewFriendMessage.Count == 1);
        Until(() => GameData.MyFriends.Count == 1 && GameData.ApplyMakeFriendsList.Count == 0);
    }

    [Fact]
    public void They_become_friends_talk_and_swap_gold_once()
    {
        Befriend();
        _ada.Press("[[friends_title]]");
        _ada.Run(0.5);
        FriendChatMgr.Show(GameData.MyFriends.Keys.Single());
        _ada.Until(() => FriendChatMgr.Ins != null);
        _ada.Run(1);
        Assert.Empty(GameData.NewFriendMessage);
        FriendChatMgr.Ins!.MessageInput.Field.Content = " Ahoy, <b>you</b> ";
        _ada.Press("[[sent_message]]");
        _ada.Until(() => _ada.World.Root.All<ChatTextItemUI>().Any(line => line is { IsOwn: true, Str: "Ahoy, <b>you</b>" }));
        Until(() => GameData.NewFriendMessage.Count == 1);
        FriendChatMgr.Ins.CloseAnim();

        _ada.Run(1);
        _ada.Press("[[friends_gold]]");
        Until(() => GameData.FriendMails.Count == 1);
        _bob.Do(() => MenuMgr.Ins!.ClearDialog());
        _bob.Do(() => MenuMgr.Ins!.Open<MailSceneMgr>());
        Until(() => MailSceneMgr.Ins != null);
        _ada.Run(1);
        Until(() => Hand.Press(Mate.World, "[[friends_title]]") && MailSceneMgr.Ins!.Tabs.Open == 1 || MailSceneMgr.Ins!.Tabs.Open == 1);
        Until(() => Hand.Press(Mate.World, "[[mail_gold_title]]"));
        Until(() => Hand.Press(Mate.World, "[[friend_mail_receive]]"));
        Until(() => GameData.MyPlayerInfo!.Gold == 5050 && GameData.FriendMails.Count == 0);
        _ada.Until(() => GameData.FriendMails.Count == 1);        // his comes back
    }

    [Fact]
    public void What_is_said_to_the_world_is_answered_and_silenced()
    {
        Menu.Open<ChatMgr>();
        _bob.Do(() => MenuMgr.Ins!.Open<ChatMgr>());
        Until(() => ChatMgr.Ins != null);
        _ada.Run(1);
        _bob.Do(() => ChatMgr.Ins!.MessageInput.Field.Content = "Who has <i>seen</i> my hat?");
        Until(() => Hand.Press(Mate.World, "[[sent_message]]"));
        _ada.Until(() => Heard() != null);
        Assert.Equal("Who has *i*seen*/i* my hat?", Heard()!.Str);

        _ada.Run(0.5);
        Hand.Tap(_ada.World, Heard()!.Bubble);
        _ada.Run(0.5);
        _ada.Press("[[chat_reply]]");
        _ada.Run(1);
        ChatMgr.Ins!.MessageInput.Field.Content = "The seagull.";
        _ada.Press("[[sent_message]]");
        Until(() => GameData.WorldChats.Values.Any(chat => chat is { ReplyName: "Bob" } && chat.Msg.EndsWith("The seagull.")));
        Assert.False(ChatMgr.Ins.MessageInput.SendBtn.Interactable);      // not so fast

        _ada.Run(1);
        Hand.Tap(_ada.World, Heard()!.Bubble);
        _ada.Run(0.5);
        _ada.Press("[[chat_report]]");
        _ada.Press("[[chat_report_content3]]");
        _ada.Press("[[sent_message]]");
        _ada.Until(() => Heard() == null);

        ChatTextItemUI? Heard() => _ada.World.Root.All<ChatTextItemUI>().FirstOrDefault(line => line is { Name: "Bob", Node.IsShown: true });
    }

    [Fact]
    public void All_rankings_open_and_lead_to_who_stands_in_them()
    {
        Menu.Open<RankSceneMgr>();
        _ada.Until(() => WeeklyRankMgr.Ins is { Board.ListView.Count: > 50 });
        _ada.Press("[[ranks_clans]]");
        _ada.Until(() => WeeklyRankMgr.Ins!.Board.ListView4Clan.Count > 2);
        _ada.Press("[[this_season]]");
        _ada.Until(() => TotalRankMgr.Ins is { Board.ListView.Count: > 50 });
        _ada.Press("[[ranks_power]]");
        _ada.Until(() => PrRankMgr.Ins is { Board.ListView.Count: > 50 });
        _ada.Run(1);
        Hand.Tap(_ada.World, PrRankMgr.Ins!.Striker.Best[0].Node);
        _ada.Until(() => PlayerInfoSceneMgr.Ins is { Member: not null });
        PlayerInfoSceneMgr.Ins!.CloseAnim();
        _ada.Run(1);
        LeagueSceneMgr.Open();
        _ada.Press("[[fight]]");
        _ada.Until(() => LeagueState3Mgr.Ins is { Players.Count: > 0 });
    }
}
