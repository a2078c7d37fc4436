namespace Korvane.Tests;

/// <summary>Whom one hears in the world's chat.</summary>
public class ChatFilterTests : MenuFixture
{
    public ChatFilterTests()
    {
        GameData.MyPlayerInfo!.Region = "GB";
        (long By, string Text)[] said = [(7, "GB,1,Juniper,mine"), (8, "FR,1,Marguerite,french"), (9, "GB,1,Old Tom,british, mostly"), (10, "DE,1,Ilse,german"), (11, "DE,1e3,Ilse,broken"), (12, "DE,Ilse,short")];
        foreach (var (by, text) in said) GameData.WorldChats[by] = new MyWorldChat { Id = by, SenderId = by, Msg = text, SendAt = GameData.Now };
    }

    static string Heard => string.Join('|', WorldTalk.Read().Select(line => line.Said.Words));

    [Theory]
    [InlineData(WorldTalk.AllBut, "", "mine|french|british, mostly|german")]
    [InlineData(WorldTalk.AllBut, "FR,GB", "mine|german")]
    [InlineData(WorldTalk.OwnRegion, "", "mine|british, mostly")]
    public void Regions_are_chosen_and_one_always_hears_oneself(int type, string silent, string expected)
    {
        GameData.ChatIgnoreType = type;
        GameData.ChatIgnoreCountries.AddRange(silent.Split(',', StringSplitOptions.RemoveEmptyEntries));
        Assert.Equal(expected, Heard);
    }

    [Fact]
    public void Who_was_reported_is_silent_also_after_the_next_start()
    {
        GameData.ChatIgnoreType = WorldTalk.AllBut;
        GameData.Silence(9);
        Assert.Equal("mine|french|german", Heard);
        GameData.SilencedPlayers.Clear();
        GameData.LoadChatIgnore();
        Assert.Equal("mine|french|german", Heard);
        GameData.ClanChats[1] = new MyClanChat { Id = 1, SenderId = 9, MsgType = Msg.ClanChatType.CctTalk, Msg = "GB,1,Old Tom,british" };
        Assert.Empty(ClanLog.ReadTalk());
    }

    [Fact]
    public void What_one_does_not_hear_is_no_news()
    {
        GameData.ChatIgnoreType = WorldTalk.OwnRegion;
        GameData.WorldChats.Remove(7);
        GameData.WorldChats.Remove(9);
        GameData.LoadWorldMessageState();
        Assert.False(GameData.HasNewWorldMessage);
        GameData.ChatIgnoreType = WorldTalk.AllBut;
        GameData.LoadWorldMessageState();
        Assert.True(GameData.HasNewWorldMessage);
    }

    [Fact]
    public void Who_leaves_his_clan_sees_who_invites_him()
    {
        (GameData.MyPlayerInfo!.ClanTag, GameData.ChatIgnoreType) = ("TIDE", WorldTalk.AllBut);
        Menu.Open<ChatMgr>();
        Wait(1);
        var chat = ChatMgr.Ins!;
        chat.Show(3);
        Wait(0.1f);
        Assert.True(chat.Panels[3].IsShown);
        GameData.MyPlayerInfo.ClanTag = "";
        GameData.HasChanged();
        Wait(0.1f);
        Assert.True(chat.Invitations.IsShown && !chat.Tabs.Node.Active && !chat.Panels.Any(panel => panel.IsShown));
    }
}
