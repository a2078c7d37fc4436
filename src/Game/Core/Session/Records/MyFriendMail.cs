namespace Korvane;

public sealed class MyFriendMail
{
    public long Id { get; set; }
    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public bool IsRead { get; set; }
    public string SenderName { get; set; } = "";
    public long SenderId { get; set; }
    public IReadOnlyList<Msg.MailReward> Rewards { get; set; } = [];

    /// <summary>It was in the list when the player last opened it.</summary>
    public bool IsLooked { get; set; }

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
