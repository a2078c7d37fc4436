using Msg;

namespace Korvane;

/// <summary>The mailbox. The mails of the table reach everybody whom their row fits.</summary>
sealed class MailOffice : Office
{
    public const long All = -1;

    public MailOffice(MainServer server) : base(server)
    {
        On<MailRecordsR>(Show);
        On<ReadMailR>((me, ask) =>
        {
            if (me.Mails.Find(mail => mail.Id == ask.MailId) is not { } mail) return new ReadMailA();
            mail.IsRead = true;
            return new ReadMailA { Ok = true };
        });
        On<ReceveiMailRewardR>((me, ask) => new ReceveiMailRewardA { Ok = Take(me, ask.MailId) });
        On<DeleteEmailR>((me, ask) =>
        {
            me.Mails.RemoveAll(mail => mail.Id == ask.Id);
            me.MailTimes.Remove(ask.Id);
            return new DeleteEmailA();
        });
    }

    MailRecordsA Show(Account me, MailRecordsR ask)
    {
        foreach (var row in Config.system_mail.All)
            if (Fits(me, row) && me.SystemMails.Add(row.Id)) Send(me, row);
        if (me.IsMended) Send(me, new() { TitleKey = "mail_mended_title", ContentKey = "mail_mended_text" });
        me.IsMended = false;
        foreach (var mail in me.Mails) mail.SendAt = Calendar.Since(me.MailTimes[mail.Id]);
        return new MailRecordsA { Mails = { me.Mails } };
    }

    static bool Fits(Account me, Config.system_mail.Types.Record row) =>
        row.Active != 0 && me.Info.Lv >= row.MinLevel && me.Info.Lv <= row.MaxLevel && me.Info.Score >= row.MinScore && me.Info.Score <= row.MaxScore;

    void Send(Account me, Config.system_mail.Types.Record row)
    {
        var mail = new Mail { Id = me.NextNumber(), Title = $"[[{row.TitleKey}]]", Content = $"[[{row.ContentKey}]]" };
        if (row.Gold > 0) mail.Rewards.Add(new MailReward { RewardType = MailRewardType.Gold, Num = row.Gold });
        if (row.Gem > 0) mail.Rewards.Add(new MailReward { RewardType = MailRewardType.Gem, Num = row.Gem });
        me.Mails.Add(mail);
        me.MailTimes[mail.Id] = Calendar.Now;
    }

    static bool Take(Account me, long id)
    {
        var mails = me.Mails.FindAll(mail => !mail.IsReceived && (id == All ? mail.Rewards.Count > 0 : mail.Id == id));
        foreach (var mail in mails)
        {
            mail.IsReceived = true;
            if (id == All) mail.IsRead = true;
            foreach (var reward in mail.Rewards) Gifts.Give(me, Prize.Of(reward));
        }
        return mails.Count > 0 || id == All;
    }
}
