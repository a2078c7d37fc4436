using Msg;

namespace Korvane.Tests;

public class NoticeTests : MenuFixture
{
    /// <summary>What nobody has words for is passed over.</summary>
    [Fact]
    public void News_comes_one_after_another()
    {
        GameData.Language = "English";
        MyNotice[] news =
        [
            new() { MsgType = NoticeType.NtEmail },
            new() { MsgType = NoticeType.NtClanInvite },
            new() { MsgType = NoticeType.NtBeDonated, Msg = "5,3,12" },
        ];
        Menu.Notices.AddRange(news);
        Menu.ShowNewNotice();
        Menu.ShowNewNotice();
        Assert.Equal("[[new_mail_notice]]", NoticeMgr.Ins!.Label.Value);
        Wait(2.4f);
        Assert.Equal("[[donated_notice]]", NoticeMgr.Ins!.Label.Value);
        string words = NoticeMgr.Ins.Label.Get<Text>().Content;
        Assert.All(["12", LanguagesTool.GetString("torpedo1")], word => Assert.Contains(word, words));
        Wait(2.4f);
        Assert.Null(NoticeMgr.Ins);
    }

    [Fact]
    public void A_dialog_hears_the_back_key_while_news_slides_over_it()
    {
        var dialog = Menu.Show<RulesMgr>();
        Wait(0.3f);
        Menu.Notices.Add(new() { MsgType = NoticeType.NtEmail });
        Menu.ShowNewNotice();
        World.Run(FrameTime);
        PressBack();
        Wait(0.5f);
        Assert.Equal((false, true), (dialog.Exists(), NoticeMgr.Ins.Exists()));
    }

    /// <summary>The number on the menu's button counts the entries that want a look.</summary>
    [Fact]
    public void Red_dots_add_up_on_the_menu_button()
    {
        var me = GameData.MyPlayerInfo!;
        FaceBookPlugin.Service = new SocialNetwork(async () => "");
        me.IsGotFacebookAward = true;
        Change();
        Assert.False(Dot.Active);
        GameData.FriendMails[4] = new MyFriendMail();
        me.IsGotFacebookAward = false;
        Change();
        Assert.Equal((true, "2"), (Dot.Active, Menu.TopMgr.Waiting.Content));

        // Nobody can bind his account where there is no service for it.
        FaceBookPlugin.Service = null;
        Change();
        Assert.Equal("1", Menu.TopMgr.Waiting.Content);
    }

    void Change()
    {
        GameData.HasChanged();
        World.Run(FrameTime);
    }

    static Node Dot => Menu.TopMgr.MenuBtn.Node.Get("Dot");
}
