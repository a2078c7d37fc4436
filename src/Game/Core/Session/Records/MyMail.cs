namespace Korvane;

public sealed class MyMail
{
    public long Id { get; set; }
    public string Title { get; set; } = "";
    public string Content { get; set; } = "";
    public DateTimeOffset SendAt { get; set; }
    public bool IsRead { get; set; }
    public bool IsReceived { get; set; }
    public IReadOnlyList<Msg.MailReward> Rewards { get; set; } = [];

    /// <summary>It was in the list when the player last opened it.</summary>
    public bool IsLooked { get; set; }

    public static MyMail ParseFrom(Msg.Mail mail) => new()
    {
        Id = mail.Id,
        Title = mail.Title,
        Content = mail.Content,
        SendAt = GameData.TimeAgo(mail.SendAt),
        IsRead = mail.IsRead,
        IsReceived = mail.IsReceived,
        Rewards = [.. mail.Rewards],
        IsLooked = GameData.LoadMailLooked(mail.Id, isFriend: false),
    };
}
