using Msg;

namespace Korvane.Tests;

public class MailTests : MenuFixture
{
    static void Put(long id, int hours, bool isRead, bool isLooked, bool hasGift) => GameData.Mails[id] = new MyMail
    {
        Id = id, SendAt = GameData.TimeAgo(hours * 3600), IsRead = isRead, IsLooked = isLooked, Rewards = hasGift ? [new MailReward { RewardType = MailRewardType.Gold, Num = 5 }] : [],
    };

    [Fact]
    public void What_is_new_unread_or_full_comes_first_and_stays_where_it_is_while_one_reads()
    {
        Put(1, 1, isRead: true, isLooked: true, hasGift: false);
        Put(2, 2, isRead: true, isLooked: true, hasGift: true);
        Put(3, 3, isRead: false, isLooked: true, hasGift: false);
        Put(4, 4, isRead: false, isLooked: false, hasGift: false);
        Menu.Open<MailSceneMgr>();
        Wait(1);
        var mail = MailSceneMgr.Ins!;
        Assert.Equal([4L, 3, 2, 1], mail.Letters.Select(letter => letter.Id));
        Assert.Equal([4L], mail.Letters.Where(mail.IsNew).Select(letter => letter.Id));
        Assert.False(Due.Mail);

        GameData.Mails[4].IsRead = true;
        mail.Open(4);
        Wait(0.1f);
        Assert.Equal([4L, 3, 2, 1], mail.Letters.Select(letter => letter.Id));

        Put(5, 0, isRead: false, isLooked: false, hasGift: false);
        GameData.HasChanged();
        Wait(0.1f);
        Assert.Equal((5, 4), (mail.Letters[0].Id, mail.CurId));
    }

    [Fact]
    public void Friends_letters_have_a_dot_until_they_are_looked_at()
    {
        GameData.FriendMails[1] = new MyFriendMail { Id = 1, SenderName = "[[ok]]<b>", Content = "[[mail_gold_text]]" };
        Menu.Open<MailSceneMgr>();
        Wait(1);
        var mail = MailSceneMgr.Ins!;
        Assert.True(mail.Dots[1].Active);
        mail.Show(1);
        mail.Open(1);
        Wait(0.1f);
        Assert.False(mail.Dots[1].Active);
        Assert.Contains("<\u2060b>", mail.ContentUI.Content.Get<Text>().Content);       // no markup
    }
}
