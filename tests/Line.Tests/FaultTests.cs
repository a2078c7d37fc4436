namespace Korvane.Tests;

/// <summary>Whatever goes wrong on the way, the player ends in the menu or before words that say what is wrong.</summary>
public class FaultTests
{
    static readonly string[] _onTheWay =
    [
        "update", "ver_host", "store_url", "check_version", "check_obsolete", "check_asset", "check_alive",
        "main", "QueuingA", "VerConfigA", "TableA", "DeviceLoginA", "SettingA", "PlayerInfoA",
        "RefreshShopA", "AchievementA", "RefreshDailyTaskA", "GetCrewInfoA", "GetActiveInfoA", "GetBattlePassInfoA", "ActiveMatchListA", "GetPveInfoA",
        "MailRecordsA", "FriendMailRecordsA", "WorldChatListA", "InvitedListA", "NoticeRecordsA", "ClanInfoA", "ClanChatRecordsA",
        "SearchClanMatchRoomA", "AllShipsA", "AllCaptainsA", "BattleChestsA", "AllShipSkinsA", "GetChestAdChannelA", "GetFriendsListA", "GetApplyMakeFriendListA", "InBattleA", "CheckGameOverA",
    ];

    public static IEnumerable<object[]> OneFault =>
        from answer in _onTheWay
        from fault in Enum.GetValues<Fault>()
        where (answer, fault) != ("VerConfigA", Fault.Refuse)    // the server does not want this version
        select new object[] { answer, fault };

    [Theory]
    [MemberData(nameof(OneFault))]
    public void One_fault_on_the_way_in_is_got_over(string answer, Fault fault)
    {
        using var sailor = new Sailor();
        sailor.JoinClan();
        sailor.Servers.Faults.Add(answer, fault);
        sailor.World.Scenes.Load("login");
        sailor.Until(() =>
        {
            sailor.Find<ProtocolMgr>()?.Continue();
            sailor.AnswerPrompt();
            return sailor.World.Scenes.Name == "menu1";
        }, 60, $"Still at \"{sailor.Find<LoginMgr>()?.TipsText.Value}\".");
        Assert.False(sailor.Servers.Faults.IsPlanned(answer), "Nobody has asked for it.");
    }

    [Theory]
    [InlineData("update", Fault.Cut, "NetWorkTipsPanel")]
    [InlineData("check_alive", Fault.Refuse, "MaintainingText")]
    [InlineData("check_obsolete", Fault.Refuse, "UpgradePanel")]
    [InlineData("main", Fault.Cut, "NetWorkTipsPanel")]
    [InlineData("VerConfigA", Fault.Refuse, "UpgradePanel")]
    [InlineData("DeviceLoginA", Fault.Refuse, "[[sign_in_refused]]")]
    [InlineData("PlayerInfoA", Fault.Refuse, "NetWorkTipsPanel")]
    [InlineData("AllShipsA", Fault.Garble, "NetWorkTipsPanel")]
    public void A_fault_that_lasts_is_explained(string answer, Fault fault, string words)
    {
        using var sailor = new Sailor();
        sailor.Servers.Faults.Add(answer, fault, 1000);
        sailor.World.Scenes.Load("login");
        sailor.Until(() => sailor.Obstacle == words);
        for (int i = 0; i < 20; i++)
        {
            sailor.Run(1);
            Assert.Equal(words, sailor.Obstacle);
        }
    }

    /// <summary>The scene still begins, after all that it needs has ended.</summary>
    [Fact]
    public void Who_closes_the_game_as_the_login_begins_leaves_no_fault()
    {
        using var sailor = new Sailor();
        sailor.World.Scenes.Load("login");
    }
}
