namespace Korvane.Tests;

public class ClanScreenTests : MenuFixture
{
    /// <summary>The news of it stays.</summary>
    [Fact]
    public void Whom_his_clan_expels_leaves_her_dialogs()
    {
        Menu.SkipGreetings();
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan) = ("#A", new());
        GuildSceneMgr.Open();
        Wait(0.5f);
        Menu.Open<InviteMgr>();
        Wait(0.5f);
        Assert.NotNull(Menu.Opened<InviteMgr>());
        (GameData.MyPlayerInfo.ClanTag, GameData.MyClan) = ("", null);
        Menu.Announce(new MyNotice { MsgType = Msg.NoticeType.NtClanExpel });
        GameData.HasChanged();
        Wait(0.5f);
        Assert.Equal("Notice", Assert.Single(Menu.DialogPanel.Children).Name);
    }

    [Fact]
    public void Whom_his_clan_expels_no_longer_prepares_for_her_battle()
    {
        Menu.SkipGreetings();
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan) = ("#A", new());
        GuildSceneMgr.Open();
        Wait(0.5f);
        Menu.ChangeToBattleReady(fromGuild: true, isSelfCreate: true, fromTeam: false);
        Wait(0.5f);
        Assert.True(BattleReadySceneMgr.Ins.Exists());
        (GameData.MyPlayerInfo.ClanTag, GameData.MyClan) = ("", null);
        Wait(0.5f);
        Assert.False(BattleReadySceneMgr.Ins.Exists());
    }

    [Fact]
    public void A_page_has_its_dot_until_it_is_open()
    {
        Menu.SkipGreetings();
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan) = ("#A", new());
        GuildSceneMgr.OpenRoom(0);
        Wait(0.5f);
        GameData.CountNewGuildMessage(Msg.ClanChatType.CctRequest);
        GameData.HasChanged();
        Wait(0.1f);
        var clan = GuildSceneMgr.Ins!;
        Assert.True(clan.ChatDot.Active);
        clan.Show(0);
        Wait(0.1f);
        Assert.False(clan.ChatDot.Active);
    }
}
