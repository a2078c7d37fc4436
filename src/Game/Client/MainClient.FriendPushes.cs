using Msg;

namespace Korvane;

/// <summary>What friends do and say.</summary>
public sealed partial class MainClient
{
    public event Action<FriendChat>? OnFriendChat;
    public event Action<Friend>? OnNewFriend;
    public event Action<ApplyMakeFriendPlayer>? OnApplyMakeFriends;
    public event Action<NotifyFriendStateChange>? OnFriendStateChange;

    void HearFriends()
    {
        _pushes.On<GetFriendsListA>(this, TakeFriends);
        _pushes.On<FriendChat>(this, TakeChat);
        _pushes.On<Friend>(this, TakeFriend);
        _pushes.On<ApplyMakeFriendPlayer>(this, applicant =>
        {
            GameData.ApplyMakeFriendsList.Add(applicant);
            OnApplyMakeFriends?.Invoke(applicant);
        });
        _pushes.On<NotifyFriendStateChange>(this, change =>
        {
            if (GameData.MyFriends.TryGetValue(change.FriendId, out var friend)) (friend.State, friend.Score) = (change.State, change.Score);
            OnFriendStateChange?.Invoke(change);
        });
    }

    /// <summary>All of them, when they were asked for, and when one of them is a friend no longer.</summary>
    static void TakeFriends(GetFriendsListA a)
    {
        var greetings = GameData.MyFriends.Values.SelectMany(friend => friend.ChatList).Where(line => line.Id < 0).ToArray();
        GameData.MyFriends.Clear();
        foreach (var friend in a.Friends) GameData.MyFriends[friend.Id] = MyFriend.ParseFrom(friend);
        foreach (var line in greetings) GameData.MyFriends.GetValueOrDefault(line.FriendId)?.ChatList.Insert(0, line);
        GameData.NewFriendMessage.RemoveAll(id => !GameData.MyFriends.ContainsKey(id));
    }

    void TakeChat(FriendChat chat)
    {
        if (!GameData.MyFriends.TryGetValue(chat.FriendId, out var friend)) return;
        friend.ChatList.Add(MyFriendChat.ParseFrom(chat));
        if (GameData.MyPlayerInfo is { } me && chat.SenderID != me.Id && !GameData.NewFriendMessage.Contains(chat.FriendId)) GameData.NewFriendMessage.Add(chat.FriendId);
        OnFriendChat?.Invoke(chat);
    }

    /// <summary>Whom the player had asked has agreed.</summary>
    void TakeFriend(Friend friend)
    {
        GameData.MyFriends[friend.Id] = MyFriend.ParseFrom(friend);
        Greet(friend.Id, friend.Id, friend.Region, friend.Score, friend.Name);
        GameData.ApplyMakeFriendsList.RemoveAll(applicant => applicant.Id == friend.Id);
        OnNewFriend?.Invoke(friend);
    }

    /// <summary>The player himself has agreed.</summary>
    public void Befriend(Friend friend)
    {
        GameData.MyFriends[friend.Id] = MyFriend.ParseFrom(friend);
        var me = GameData.MyPlayerInfo!;
        Greet(friend.Id, me.Id, me.Region, me.Score, me.Name);
    }

    /// <summary>Who has agreed says the first line, and both read it. Each client writes it for itself: no list of the server has it.</summary>
    void Greet(long friend, long from, string region, int score, string name) => TakeChat(new FriendChat
    {
        Id = -friend,
        SenderID = from,
        FriendId = friend,
        // A line is read by its commas, and has no empty place for one who sails under no flag.
        Msg = $"{(region == "" ? "NAN" : region)},{score},{name.Replace(',', ' ')},{LanguagesTool.ConvertKey("new_friend_message")}",
    });
}
