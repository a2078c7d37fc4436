using Msg;

namespace Korvane;

/// <summary>Mails, with the rewards in them, and notices.</summary>
public sealed partial class MainClient
{
    /// <summary>In place of one mail's id.</summary>
    const long All = -1;

    public async Routine MailRecords() => await DoRequest<MailRecordsA>(new MailRecordsR(), a =>
    {
        GameData.Mails.Clear();
        foreach (var mail in a.Mails) GameData.Mails[mail.Id] = MyMail.ParseFrom(mail);
    });

    public async Routine FriendMailRecords() => await DoRequest<FriendMailRecordsA>(new FriendMailRecordsR(), a =>
    {
        GameData.FriendMails.Clear();
        foreach (var mail in a.Mails) GameData.FriendMails[mail.Id] = MyFriendMail.ParseFrom(mail);
    });

    public async Routine NoticeRecords() => await DoRequest<NoticeRecordsA>(new NoticeRecordsR(), a =>
    {
        GameData.NoticeList.Clear();
        GameData.NoticeList.AddRange(a.Notices.Select(MyNotice.ParseFrom));
    });

    /// <summary>False: there is no such mail any more.</summary>
    public async Routine<bool> ReadMail(long mailId)
    {
        var a = await DoRequest<ReadMailA>(new ReadMailR { MailId = mailId });
        if (!a.Ok) GameData.Mails.Remove(mailId);
        else if (GameData.Mails.TryGetValue(mailId, out var mail)) mail.IsRead = true;
        return a.Ok;
    }

    /// <inheritdoc cref="ReadMail"/>
    public async Routine<bool> ReadFriendMail(long mailId)
    {
        var a = await DoRequest<ReadFriendMailA>(new ReadFriendMailR { MailId = mailId });
        if (!a.Ok) GameData.FriendMails.Remove(mailId);
        else if (GameData.FriendMails.TryGetValue(mailId, out var mail)) mail.IsRead = true;
        return a.Ok;
    }

    public async Routine DeleteEmail(long id) => await DoRequest<DeleteEmailA>(new DeleteEmailR { Id = id }, _ => GameData.Mails.Remove(id));

    /// <param name="mailId">-1 for all.</param>
    public async Routine<bool> ReceveiMailReward(long mailId)
    {
        var a = await DoRequest<ReceveiMailRewardA>(new ReceveiMailRewardR { MailId = mailId });
        if (!a.Ok) return false;
        if (mailId == All)
        {
            foreach (var mail in GameData.Mails.Values.Where(mail => mail.Rewards.Count > 0 && !mail.IsReceived))
            {
                Rewards.Credit(mail.Rewards);
                mail.IsRead = mail.IsReceived = true;
            }
        }
        else if (GameData.Mails.TryGetValue(mailId, out var mail))
        {
            Rewards.Credit(mail.Rewards);
            mail.IsReceived = true;
        }
        return true;
    }

    /// <summary>
    /// A friend's mail leaves the box with its gift, and the friend counts as thanked. Skin tokens come with the player's data.
    /// </summary>
    /// <param name="mailId">-1 for all.</param>
    public async Routine<bool> ReceveiFriendMailReward(long mailId)
    {
        var a = await DoRequest<ReceveiFriendMailRewardA>(new ReceveiFriendMailRewardR { MailId = mailId });
        if (!a.Ok) return false;
        var taken = GameData.FriendMails.Values.Where(mail => mailId == All ? mail.Rewards.Count > 0 : mail.Id == mailId).ToList();
        foreach (var mail in taken)
        {
            Rewards.Credit(mail.Rewards.Where(reward => reward.RewardType != MailRewardType.ShipSkinToken));
            if (GameData.MyFriends.TryGetValue(mail.SenderId, out var friend)) friend.IsSendedGold = true;
            GameData.FriendMails.Remove(mail.Id);
        }
        return true;
    }
}
