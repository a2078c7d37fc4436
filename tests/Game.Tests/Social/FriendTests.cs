namespace Korvane.Tests;

public class FriendTests : MenuFixture
{
    [Theory]
    [InlineData(0, "[[friend_state1]]")]
    [InlineData(-2, "[[friend_state3]]")]
    [InlineData(-9, "[[friend_state3]]")]       // a state of a later server
    [InlineData(86399, "[[offline1]]")]
    [InlineData(104_400, "[[offline2]] 1")]
    [InlineData(864_000, "[[offline2]] 7")]
    public void One_knows_where_a_friend_is(int state, string expected) =>
        Assert.Equal(expected, string.Join(' ', [FriendState.Of(state).Words, .. FriendState.Of(state).Values]));

    [Fact]
    public void A_talk_stays_with_its_friend_wherever_he_stands_in_the_list()
    {
        foreach (var (id, score) in ((long, int)[])[(1, 10), (2, 20), (3, 30)])
            GameData.MyFriends[id] = new MyFriend { Id = id, Name = $"Friend {id}", Score = score, ChatList = [new MyFriendChat { Id = id, FriendId = id, SenderId = id, Msg = $"GB,1,Friend {id},Hello", SendAt = GameData.Now }] };
        GameData.NewFriendMessage.AddRange([1, 2]);
        Menu.Open<FriendChatMgr>(chat => chat.TalkTo(2));
        Wait(1);
        var talk = FriendChatMgr.Ins!;
        Assert.Equal([1L], GameData.NewFriendMessage);

        GameData.MyFriends[1].State = -1;       // he comes to the top
        GameData.MyFriends.Remove(3);
        GameData.HasChanged();
        Wait(0.1f);
        Assert.Equal((2, "Friend 2"), (talk.FriendId, talk.Title.Content));

        GameData.MyFriends.Remove(2);
        GameData.HasChanged();
        Wait(1);
        Assert.Null(FriendChatMgr.Ins);
    }
}
