using Msg;

namespace Korvane;

/// <summary>The player's lists, loaded after each sign-in in chains that run side by side.</summary>
public sealed partial class MainClient
{
    /// <summary>All of them. The player's own record comes first, by <see cref="GetPlayerInfo"/>.</summary>
    public async Routine LoadLists()
    {
        await Wait.All(LoadOffers(), LoadMessages(), LoadClan(), LoadFleet(), LoadFriends());
        _hasMissed = false;
    }

    async Routine LoadOffers()
    {
        await RefreshShop();
        await GetAchievement();
        await RefreshTask();
        await GetCrewInfo();
        await GetActiveInfo();
        await GetBattlePassInfo();
        if (Me.SeasonEndTime <= GameData.Now) await GetSeasonChangeInfo();
        if (GameData.SeasonShopState.Count > 0) await TotalRankMembers();       // they tell what is left there
        await ActiveMatchList();
        await GetPveInfo();
    }

    async Routine LoadMessages()
    {
        await MailRecords();
        await FriendMailRecords();
        await GetWorldChatList();
        await GetInvitedList();
        await NoticeRecords();
        GameData.LoadNotice();
        GameData.LoadChatIgnore();
        GameData.LoadWorldMessageState();
    }

    async Routine LoadClan()
    {
        if (Me.ClanTag == "") return;
        await ClanData(Me.ClanTag);
        await ClanChatRecords();
        await SearchClanMatchRoom();
        if (Me.ClanJob >= ClanJob.DeputyLeader) await GetClanApplyList(Me.ClanTag);
        GameData.LoadNewGuildMessageNum();
    }

    public async Routine LoadFleet()
    {
        await GetAllShips();
        // Nobody is without a ship: the answer has lost them on its way, and the menu could do nothing.
        if (!GameData.AllShips.ContainsKey(Me.NowShip)) Disconnect();
        await GetAllCaptains();
        await GetBattleChests();
        await GetAllShipSkins();
    }

    async Routine LoadFriends()
    {
        await GetFriendsList();
        await GetApplyMakeFriendList();
        GameData.LoadFriendMessageState();
    }
}
