namespace Korvane.Tests;

/// <summary>Two whole clients become friends, talk, swap gold and fall out.</summary>
public sealed class SocialTests : PairFixture
{
    static MenuMgr Menu => MenuMgr.Ins!;

    void Befriend()
    {
        Menu.Open<FriendsSceneMgr>();
        Ada.Press("[[friends_find]]");
        Ada.Until(() => Ada.Find<MakeFriendsUIMgr>() != null);
        Ada.Run(1);
        Ada.Find<MakeFriendsUIMgr>()!.NameInput.Content = "Bob";
        Ada.Press("[[search]]");
        Ada.Until(() => MakeFriendsUIMgr.Ins!.FriendList is [{ Name: "Bob" }]);
        Ada.Press("[[friends_add]]");
        Bob.Do(() => MenuMgr.Ins!.Open<FriendsSceneMgr>());
        Until(() => Hand.Press(Mate.World, "[[friends_requests]]"));
        Until(() => Hand.Press(Mate.World, "[[yes]]"));
        Ada.Until(() => GameData.MyFriends.Count == 1 && GameData.NewFriendMessage.Count == 1);
        Until(() => GameData.MyFriends.Count == 1 && GameData.ApplyMakeFriendsList.Count == 0);
    }

    [Fact]
    public void They_become_friends_talk_and_swap_gold_once()
    {
        Befriend();
        Ada.Press("[[friends_title]]");
        Ada.Run(0.5);
        FriendChatMgr.Show(GameData.MyFriends.Keys.Single());
        Ada.Until(() => FriendChatMgr.Ins != null);
        Ada.Run(1);
        Assert.Empty(GameData.NewFriendMessage);
        FriendChatMgr.Ins!.MessageInput.Field.Content = " Ahoy, <b>you</b> ";
        Ada.Press("[[sent_message]]");
        Ada.Until(() => Ada.World.Root.All<ChatTextItemUI>().Any(line => line is { IsOwn: true, Str: "Ahoy, <b>you</b>" }));
        Until(() => GameData.NewFriendMessage.Count == 1);
        FriendChatMgr.Ins.CloseAnim();

        Ada.Run(1);
        Ada.Press("[[friends_gold]]");
        Until(() => GameData.FriendMails.Count == 1 && NoticeMgr.Ins?.Label.Value == "[[new_mail_notice]]");
        Bob.Do(() => MenuMgr.Ins!.ClearDialog());
        Bob.Do(() => MenuMgr.Ins!.Open<MailSceneMgr>());
        Until(() => MailSceneMgr.Ins != null);
        Ada.Run(1);
        Until(() => Hand.Press(Mate.World, "[[friends_title]]") && MailSceneMgr.Ins!.Tabs.Open == 1 || MailSceneMgr.Ins!.Tabs.Open == 1);
        Until(() => Hand.Press(Mate.World, "[[mail_gold_title]]"));
        Until(() => Hand.Press(Mate.World, "[[friend_mail_receive]]"));
        Until(() => GameData.MyPlayerInfo!.Gold == 5050 && GameData.FriendMails.Count == 0);
        Ada.Until(() => GameData.FriendMails.Count == 1);        // his comes back
    }

    [Fact]
    public void What_is_said_to_the_world_is_answered_and_silenced()
    {
        Menu.Open<ChatMgr>();
        Bob.Do(() => MenuMgr.Ins!.Open<ChatMgr>());
        Until(() => ChatMgr.Ins != null);
        Ada.Run(1);
        Bob.Do(() => ChatMgr.Ins!.MessageInput.Field.Content = "Who has <i>seen</i> my hat?");
        Until(() => Hand.Press(Mate.World, "[[sent_message]]"));
        Ada.Until(() => Heard() != null);
        Assert.Equal("Who has *i*seen*/i* my hat?", Heard()!.Str);

        Ada.Run(0.5);
        Hand.Tap(Ada.World, Heard()!.Bubble);
        Ada.Run(0.5);
        Ada.Press("[[chat_reply]]");
        Ada.Run(1);
        ChatMgr.Ins!.MessageInput.Field.Content = "The seagull.";
        Ada.Press("[[sent_message]]");
        Until(() => GameData.WorldChats.Values.Any(chat => chat is { ReplyName: "Bob" } && chat.Msg.EndsWith("The seagull.")));
        Assert.False(ChatMgr.Ins.MessageInput.SendBtn.Interactable);      // not so fast

        Ada.Run(1);
        Hand.Tap(Ada.World, Heard()!.Bubble);
        Ada.Run(0.5);
        Ada.Press("[[chat_report]]");
        Ada.Press("[[chat_report_content3]]");
        Ada.Press("[[sent_message]]");
        Ada.Until(() => Heard() == null);

        ChatTextItemUI? Heard() => Ada.World.Root.All<ChatTextItemUI>().FirstOrDefault(line => line is { Name: "Bob", Node.IsShown: true });
    }

    [Fact]
    public void All_rankings_open_and_lead_to_who_stands_in_them()
    {
        Menu.Open<RankSceneMgr>();
        Ada.Until(() => WeeklyRankMgr.Ins is { Board.ListView.Count: > 50 });
        Ada.Press("[[ranks_clans]]");
        Ada.Until(() => WeeklyRankMgr.Ins!.Board.ListView4Clan.Count > 2);
        Ada.Press("[[this_season]]");
        Ada.Until(() => TotalRankMgr.Ins is { Board.ListView.Count: > 50 });
        Ada.Press("[[ranks_power]]");
        Ada.Until(() => PrRankMgr.Ins is { Board.ListView.Count: > 50 });
        Ada.Run(1);
        Hand.Tap(Ada.World, PrRankMgr.Ins!.Striker.Best[0].Node);
        Ada.Until(() => PlayerInfoSceneMgr.Ins is { Member: not null });
        PlayerInfoSceneMgr.Ins!.CloseAnim();
        Ada.Run(1);
        MenuMgr.Ins!.Open<LeagueSceneMgr>();
        Ada.Press("[[fight]]");
        Ada.Until(() => LeagueState3Mgr.Ins is { Players.Count: > 0 });
    }
}
