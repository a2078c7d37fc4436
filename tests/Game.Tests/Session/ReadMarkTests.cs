/*
 * Checks what GameData remembers of what a player has seen or chosen. Save methods write marks to
 * PlayerPrefs, and Load methods compare them with the present lists or read them back. Read marks
 * belong to the player in MyPlayerInfo, while settings and login name outlast him. InitMain clears
 * the session between players.
 */
namespace Korvane.Tests;

public class ReadMarkTests : SessionFixture
{
    [Fact]
    public void Mails_that_were_in_the_list_are_known_and_others_are_new()
    {
        GameData.Mails[4] = MyMail.ParseFrom(new() { Id = 4 });
        Assert.False(GameData.Mails[4].IsLooked);
        GameData.SaveMailLooked(isFriend: false);
        // Mails of friends have a list of their own, so 4 is known in one and new in the other.
        Assert.Equal((true, false, false), (GameData.LoadMailLooked(4, false), GameData.LoadMailLooked(5, false), GameData.LoadMailLooked(4, true)));

        GameData.Mails.Clear();
        // Saving replaces the old list instead of adding to it, so a mail that is gone is
        // forgotten.
        GameData.SaveMailLooked(isFriend: false);
        Assert.False(GameData.LoadMailLooked(4, false));
    }

    [Fact]
    public void Clan_chat_counts_what_is_new_and_of_which_kind()
    {
        GameData.ClanChats[1] = new() { Id = 1 };
        GameData.SaveGuildMessageLooked();
        for (int id = 2; id <= 150; id++) GameData.ClanChats[id] = new() { Id = id, MsgType = Msg.ClanChatType.CctRequest };

        GameData.LoadNewGuildMessageNum();
        // Messages 2 to 150 are 149 new ones. The field keeps the true count, while the method
        // stops at 99.
        Assert.Equal((149, 99), (GameData.NewGuidMessageNum, GameData.GetNewGuildMessageNum()));
        Assert.Equal([false, true, false], GameData.NewGuidMessageTypes);

        GameData.InitMain();        // the next player need not be in a clan
        Assert.Equal((0, false), (GameData.NewGuidMessageNum, GameData.NewGuidMessageTypes[1]));
    }

    [Fact]
    public void A_friend_with_new_lines_stands_out_until_he_is_read()
    {
        GameData.MyPlayerInfo = new() { Id = 7 };
        GameData.MyFriends[8] = new() { Id = 8, ChatList = [new() { Id = 1, SenderId = 8 }] };
        GameData.MyFriends[9] = new() { Id = 9, ChatList = [new() { Id = 2, SenderId = 7 }] };      // his own words are no news
        GameData.LoadFriendMessageState();
        Assert.Equal([8], GameData.NewFriendMessage);
        GameData.SaveFriendMessageLooked(8);
        // The marks are loaded again to show that the saved one counts, not just the set in
        // memory.
        GameData.LoadFriendMessageState();
        Assert.Empty(GameData.NewFriendMessage);
    }

    /// <summary>
    /// The type stands before the semicolon, the countries after it with commas. With nothing
    /// stored the type is 1, which is then saved as "1;".
    /// </summary>
    [Theory]
    [InlineData(null, 1, "")]
    [InlineData("2;US,DE", 2, "US DE")]
    [InlineData("3;", 3, "")]
    public void The_chat_filter_comes_back(string? stored, int type, string countries)
    {
        if (stored != null) PlayerPrefs.SetString("chat_ignore", stored);
        GameData.LoadChatIgnore();
        Assert.Equal((type, countries), (GameData.ChatIgnoreType, string.Join(' ', GameData.ChatIgnoreCountries)));
        GameData.SaveChatIgnore();
        Assert.Equal(stored ?? "1;", PlayerPrefs.GetString("chat_ignore"));
    }

    [Fact]
    public void Each_player_has_marks_of_his_own()
    {
        GameData.SaveGuideBattle(2);
        GameData.SaveGuideBattle(4);
        GameData.SaveUserProtocolState();
        // Both were saved, yet 2 reads back as 1 and 4 as 0.
        Assert.Equal((1, 0, true), (GameData.LoadGuideBattle(2), GameData.LoadGuideBattle(4), GameData.LoadUserProtocolState()));
        // Another id is enough to change the marks; nothing is erased for the first player.
        GameData.MyPlayerInfo = new() { Id = 8 };
        Assert.Equal((0, false), (GameData.LoadGuideBattle(2), GameData.LoadUserProtocolState()));
    }

    [Fact]
    public void Settings_outlive_a_login_and_the_program_and_the_player_does_not()
    {
        (GameData.Language, GameData.QualityLevel, GameData.BadNetTips) = ("German", 3, false);
        GameData.SaveLoginInfo(1, "id", "Anna");
        GameData.AllShips[1] = new();
        // Saved before InitMain and Start, since the settings have to survive both.
        GameData.SaveData();

        GameData.InitMain();
        // Ships and player belong to the session and are gone; language and login name stay.
        Assert.Equal((0, null, "German", "Anna"), (GameData.AllShips.Count, GameData.MyPlayerInfo, GameData.Language, GameData.LoginName));
        GameData.Start(new Clock());
        Assert.Equal(("German", 3, false), (GameData.Language, GameData.QualityLevel, GameData.BadNetTips));
    }
}
