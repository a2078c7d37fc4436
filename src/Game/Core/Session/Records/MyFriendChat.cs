namespace Korvane;

public sealed class MyFriendChat : ChatLine
{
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
