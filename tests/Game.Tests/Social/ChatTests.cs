using static Engine.Place;

namespace Korvane.Tests;

public class ChatTests : MenuFixture
{
    /// <summary>The last word is to be read, however long it is and whatever becomes of the window.</summary>
    [Theory]
    [InlineData(400, 300)]
    [InlineData(300, 400)]
    [InlineData(95, 95)]
    public void A_chat_ends_with_its_last_word(float before, float after)
    {
        var node = ChatList.Make("Lines", Box(900, before), "", out var list);
        Menu.Node.Add(node);
        list.Show(Enumerable.Range(0, 50).Select(id => new ChatEntry(id, () => new Node("Line", Row(id == 49 ? 130 : 90)))));
        Wait(0.5f);
        node.Height = after;
        Wait(0.1f);
        Assert.Equal((list.View.MaxOffset, 1), (list.View.Offset, list.View.Content.Children.ToArray()[^1].Get<Group>().Alpha));
    }

    [Fact]
    public void Notes_are_seen_in_every_line_that_has_room()
    {
        Menu.Node.Add(ChatList.Make("Notes", Box(900, 837), "", out var list, lanes: 2));
        list.Show(Enumerable.Range(0, 4).Select(id => new ChatEntry(id, () => new Node("Note", Box(424, 381)))));
        Wait(0.1f);
        Assert.All(list.View.Content.Children.ToArray(), note => Assert.Equal(1, note.Get<Group>().Alpha));
    }

    /// <summary>It can be pressed there.</summary>
    [Fact]
    public void A_note_that_is_half_in_view_is_seen()
    {
        Menu.Node.Add(ChatList.Make("Notes", Box(900, 600), "", out var list));
        list.Show(Enumerable.Range(0, 2).Select(id => new ChatEntry(id, () => new Node("Note", Box(424, 381)))));
        Wait(0.1f);
        Assert.InRange(list.View.Content.Children[0].Get<Group>().Alpha, 0.2f, 0.5f);
    }

    [Fact]
    public void What_one_can_do_about_a_line_stays_with_it_while_others_go_on_talking()
    {
        GameData.ChatIgnoreType = 1;
        for (int i = 0; i < 20; i++) Hear(i);
        Menu.Open<ChatMgr>();
        Wait(1);
        var chat = ChatMgr.Ins!;
        var line = chat.Node.All<ChatTextItemUI>().Last();
        chat.PopMgr.ShowPop(line);
        Wait(0.5f);
        float above = chat.PopMgr.Pop.Middle.Y - line.Bubble.Middle.Y, before = line.Bubble.Middle.Y;
        Hear(20);
        Hear(21);
        Wait(0.5f);
        Assert.NotEqual(before, line.Bubble.Middle.Y);
        Assert.Equal(above, chat.PopMgr.Pop.Middle.Y - line.Bubble.Middle.Y, 1f);
        for (int i = 22; i < 40; i++) Hear(i);
        Wait(0.5f);
        Assert.False(chat.PopMgr.Node.Active);

        static void Hear(int id)
        {
            GameData.WorldChats[id] = new MyWorldChat { Id = id, SenderId = 77, Msg = "GB,1,Pearl,Hello", SendAt = GameData.Now };
            GameData.HasChanged();
        }
    }

    [Fact]
    public void Another_friends_talk_opens_at_its_end_wherever_one_has_read()
    {
        foreach (long id in (long[])[1, 2])
            GameData.MyFriends[id] = new MyFriend
            {
                Id = id, Name = $"Friend {id}",
                ChatList = [.. Enumerable.Range(0, 40).Select(i => new MyFriendChat { Id = id * 100 + i, FriendId = id, SenderId = id, Msg = $"GB,1,Friend {id},Hello", SendAt = GameData.Now })],
            };
        Menu.Open<FriendChatMgr>(chat => chat.TalkTo(1));
        Wait(1);
        var talk = FriendChatMgr.Ins!;
        talk.Lines.View.Offset = 0;
        Wait(0.1f);
        talk.TalkTo(2);
        Wait(1);
        Assert.True(talk.Lines.View.MaxOffset > 0);
        Assert.Equal(talk.Lines.View.MaxOffset, talk.Lines.View.Offset);
    }

    /// <summary>All is counted anew after that.</summary>
    [Fact]
    public void What_was_read_stays_read_though_the_line_is_lost_before_the_chat_is_closed()
    {
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan, GameData.ChatIgnoreType) = ("#A", new(), 1);
        GameData.WorldChats[1] = new MyWorldChat { Id = 1, SenderId = 77, Msg = "GB,1,Pearl,Hello", SendAt = GameData.Now };
        GameData.ClanChats[1] = new() { Id = 1, SenderId = 77, Msg = "GB,1,Pearl,Hello", SendAt = GameData.Now };
        GameData.ClanChats[2] = new() { Id = 2, MsgType = Msg.ClanChatType.CctBattleResult };
        Count();
        Menu.Open<ChatMgr>();
        Wait(0.5f);
        ChatMgr.Ins!.Show(1);
        Wait(0.5f);
        Count();
        Assert.Equal((false, 1), (GameData.HasNewWorldMessage, GameData.NewGuidMessageNum));
        Assert.Equal([false, false, true], GameData.NewGuidMessageTypes);

        static void Count()
        {
            GameData.LoadWorldMessageState();
            GameData.LoadNewGuildMessageNum();
        }
    }
}
