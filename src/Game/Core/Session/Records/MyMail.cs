namespace Korvane;

/// <summary>From the harbour.</summary>
public sealed class MyMail : Letter
{
    public bool IsReceived { get; set; }

    public override bool HasGifts => base.HasGifts && !IsReceived;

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
