namespace Korvane;

/// <summary>From a friend. It leaves the box with its gift.</summary>
public sealed class MyFriendMail : Letter
{
    public string SenderName { get; set; } = "";
    public long SenderId { get; set; }

    /// <summary>He gets gold for gold, once a day.</summary>
    public override bool IsSwap => GameData.MyFriends.TryGetValue(SenderId, out var friend) && !friend.IsSendedGold;

    public static MyFriendMail ParseFrom(Msg.FriendMail mail) => new()
    {
        Id = mail.Id,
        Title = mail.Title,
        Content = mail.Content,
        SendAt = GameData.TimeAgo(mail.SendAt),
        IsRead = mail.IsRead,
        SenderName = mail.SendName,
        SenderId = mail.SendId,
        Rewards = [.. mail.Rewards],
        IsLooked = GameData.LoadMailLooked(mail.Id, isFriend: true),
    };
}
