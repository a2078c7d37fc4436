using Msg;

namespace Korvane;

/// <summary>A letter from the harbour or from a friend, as the player sees it.</summary>
/// <param name="SenderId">Of a friend's letter, else 0.</param>
/// <param name="SenderName">Goes into the text.</param>
public sealed record Letter(long Id, string Title, string Content, DateTimeOffset SendAt, bool IsRead, bool IsNew, bool HasGifts, IReadOnlyList<MailReward> Gifts, long SenderId = 0, string SenderName = "")
{
    public string Icon => HasGifts ? "Icon/gift" : "Icon/mail";

    /// <summary>Taking a friend's gold sends him some back, once a day.</summary>
    public bool IsSwap => GameData.MyFriends.TryGetValue(SenderId, out var friend) && !friend.IsSendedGold;

    /// <summary>What one hasn't seen or read yet comes first, then what still has gifts, then the latest.</summary>
    /// <param name="isNew">Whether it hasn't been seen, by its number; looking at the list takes that mark away before the player has looked.</param>
    public static IReadOnlyList<Letter> Read(bool fromFriends, Func<long, bool> isNew) =>
    [
        .. (fromFriends ? GameData.FriendMails.Values.Select(mail => Of(mail, isNew(mail.Id))) : GameData.Mails.Values.Select(mail => Of(mail, isNew(mail.Id))))
            .OrderByDescending(letter => letter.IsNew).ThenBy(letter => letter.IsRead).ThenByDescending(letter => letter.IsRead && letter.HasGifts)
            .ThenByDescending(letter => letter.SendAt).ThenByDescending(letter => letter.Id),
    ];

    static Letter Of(MyMail mail, bool isNew) =>
        new(mail.Id, mail.Title, mail.Content, mail.SendAt, mail.IsRead, isNew, mail.Rewards.Count > 0 && !mail.IsReceived, mail.Rewards);

    static Letter Of(MyFriendMail mail, bool isNew) =>
        new(mail.Id, mail.Title, mail.Content, mail.SendAt, mail.IsRead, isNew, mail.Rewards.Count > 0, mail.Rewards, mail.SenderId, mail.SenderName);
}
