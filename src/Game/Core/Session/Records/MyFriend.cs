namespace Korvane;

public sealed class MyFriend
{
    public long Id { get; set; }
    public string Region { get; set; } = "";
    public string Name { get; set; } = "";
    public int Score { get; set; }
    public int State { get; set; }
    public bool IsSendedGold { get; set; }
    public List<MyFriendChat> ChatList { get; set; } = [];

    public static MyFriend ParseFrom(Msg.Friend friend) => new()
    {
        Id = friend.Id,
        Region = friend.Region,
        Name = friend.Name,
        Score = friend.Score,
        State = friend.State,
        IsSendedGold = friend.IsSendedGold,
        ChatList = [.. friend.Chats.Select(MyFriendChat.ParseFrom)],
    };
}
