namespace Korvane;

public sealed class MyFriendChat
{
    public long Id { get; set; }
    public long SenderId { get; set; }
    public string Msg { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public long FriendId { get; set; }

    public static MyFriendChat ParseFrom(global::Msg.FriendChat chat) => new()
    {
        Id = chat.Id,
        SenderId = chat.SenderID,
        Msg = chat.Msg,
        SendAt = GameData.TimeAgo(chat.SendAt),
        FriendId = chat.FriendId,
    };
}
