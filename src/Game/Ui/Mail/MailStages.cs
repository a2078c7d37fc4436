using Msg;

namespace Korvane;

/// <summary>A box with letters in all states.</summary>
static class MailStages
{
    static void SetOut()
    {
        SamplePlayer.SetOut();
        Put("[[mail_welcome_title]]", "[[mail_welcome_text]]", hours: 2, false, Gift(MailRewardType.Gold, 500), Gift(MailRewardType.Gem, 50), new MailReward { RewardType = MailRewardType.ShipModulePice, ConfigId = 5, PiceType = ModuleType.MtCannon, Num = 10 });
        Put("[[league_over]]", "[[league_rules3]]", hours: 26, false, Gift(MailRewardType.CrewToken, 3));
        Put("[[mail_mended_title]]", "[[mail_mended_text]]", hours: 50, true);
        Put("Escort", "[[mail_mended_text]]", hours: 130, true);
        GameData.FriendMails[9] = new MyFriendMail { Id = 9, Title = "[[mail_gold_title]]", Content = "[[mail_gold_text]]", SenderName = "<Mira>", SenderId = 200, SendAt = GameData.Now, Rewards = [Gift(MailRewardType.Gold, 50)] };
        GameData.MyFriends[200] = new MyFriend { Id = 200, Name = "<Mira>" };
    }

    static void Put(string title, string content, int hours, bool isRead, params MailReward[] gifts)
    {
        int id = GameData.Mails.Count + 1;
        GameData.Mails[id] = new MyMail { Id = id, Title = title, Content = content, SendAt = GameData.TimeAgo(hours * 3600), IsRead = isRead, IsLooked = isRead, Rewards = gifts };
    }

    static MailReward Gift(MailRewardType type, int num) => new() { RewardType = type, Num = num };

    static Node Mail(int page, long open) => Stage.Menu(SetOut, menu => menu.Open<MailSceneMgr>(mail =>
    {
        mail.Show(page);
        mail.Open(open);
    }));

    [Template("Stages/Mail")]
    static Node Harbour() => Mail(0, 1);

    [Template("Stages/MailClosed")]
    static Node Closed() => Mail(0, -1);

    [Template("Stages/MailEmpty")]
    static Node Empty() => Stage.Menu(SamplePlayer.SetOut, menu => menu.Open<MailSceneMgr>());

    [Template("Stages/MailFriend")]
    static Node Friend() => Mail(1, 9);
}
