namespace Korvane.Tests;

public class ClanScreenTests : MenuFixture
{
    public ClanScreenTests()
    {
        Menu.SkipGreetings();
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan) = ("#A", new());
        GuildSceneMgr.Open();
        Wait(0.5f);
    }

    void BeExpelled()
    {
        Wait(0.5f);
        (GameData.MyPlayerInfo!.ClanTag, GameData.MyClan) = ("", null);
        GameData.HasChanged();
        Wait(0.5f);
    }

    /// <summary>The news of it stays.</summary>
    [Fact]
    public void Whom_his_clan_expels_leaves_her_dialogs()
    {
        Menu.Open<InviteMgr>();
        Wait(0.5f);
        Assert.NotNull(Menu.Opened<InviteMgr>());
        Menu.Announce(new MyNotice { MsgType = Msg.NoticeType.NtClanExpel });
        BeExpelled();
        Assert.Equal("Notice", Assert.Single(Menu.DialogPanel.Children).Name);
    }

    /// <summary>He has gone there from the clan.</summary>
    [Fact]
    public void Whom_his_clan_expels_keeps_what_he_looks_at_in_the_shop()
    {
        Menu.Open<ShopSceneMgr>();
        Wait(0.5f);
        Menu.Open<VipDialogMgr>();
        BeExpelled();
        Assert.NotNull(Menu.Opened<VipDialogMgr>());
    }

    [Fact]
    public void Whom_his_clan_expels_no_longer_prepares_for_her_battle()
    {
        Menu.ChangeToBattleReady(fromGuild: true, isSelfCreate: true, fromTeam: false);
        Wait(0.5f);
        Assert.True(BattleReadySceneMgr.Ins.Exists());
        BeExpelled();
        Assert.False(BattleReadySceneMgr.Ins.Exists());
    }

    /// <summary>Its host has left, or it sailed without him, while his line was lost: the lists that come then lack it.</summary>
    [Fact]
    public void Whose_room_has_ended_unheard_no_longer_prepares_for_its_battle()
    {
        GameData.ClanMatchRooms[7] = new() { Id = 7, CreateTime = GameData.Now, Players = { new() { Id = GameData.MyPlayerInfo!.Id } } };
        GameData.ClanMatchRoomId = 7;
        Menu.ChangeToBattleReady(fromGuild: true, isSelfCreate: false, fromTeam: false);
        Wait(1);
        Assert.True(BattleReadySceneMgr.Ins.Exists());
        GameData.ClanMatchRooms.Clear();
        Wait(0.5f);
        Assert.False(BattleReadySceneMgr.Ins.Exists());
    }

    [Fact]
    public void A_page_has_its_dot_until_it_is_open()
    {
        var clan = GuildSceneMgr.Ins!;
        clan.Show(3);
        GameData.CountNewGuildMessage(Msg.ClanChatType.CctRequest);
        GameData.HasChanged();
        Wait(0.1f);
        Assert.True(clan.ChatDot.Active);
        clan.Show(0);
        Wait(0.1f);
        Assert.False(clan.ChatDot.Active);
    }
}
