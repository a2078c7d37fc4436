using Msg;

namespace Korvane;

/// <summary>
/// A member's life in the clan: sign-in, contributions, wages, shop, packs, chat and donations. Answers tell how things are,
/// also when they refuse.
/// </summary>
public sealed partial class MainClient
{
    public async Routine<ClanDailySignA.Types.Rlt> ClanSign()
    {
        var a = await DoRequest<ClanDailySignA>(new ClanDailySignR());
        Me.ClanToken = a.CurContributeScore;
        GameData.TempClan?.Prestige = a.CurPrestige;
        return a.Rlt;
    }

    public async Routine<TodaySignMemberListA> TodaySignMemberList() => await DoRequest<TodaySignMemberListA>(new TodaySignMemberListR());

    /// <param name="type">The row in the table of contributions.</param>
    public async Routine<ContributionA.Types.Rlt> Contribution(int type)
    {
        var a = await DoRequest<ContributionA>(new ContributionR { Type = type });
        GameData.TempClan?.Fund = a.CurFund;
        Me.ClanToken = a.CurClanToken;
        return a.Rlt;
    }

    public async Routine<TodayContributionRankA> TodayContributionRank() => await DoRequest<TodayContributionRankA>(new TodayContributionRankR());

    public async Routine<ClanLvUpA.Types.Rlt> ClanLvUp()
    {
        var a = await DoRequest<ClanLvUpA>(new ClanLvUpR());
        GameData.TempClan?.Fund = a.Curfund;
        GameData.TempClan?.Token = a.CurToken;
        return a.Rlt;
    }

    /// <summary>The leader pays the wages.</summary>
    public async Routine<SendClanWelfareA.Types.Rlt> SendClanWelfare()
    {
        var a = await DoRequest<SendClanWelfareA>(new SendClanWelfareR());
        GameData.TempClan?.Prestige = a.CurPrestige;
        return a.Rlt;
    }

    public async Routine<ReceiveClanWelfareA.Types.Rlt> ReceiveClanWelfare()
    {
        var a = await DoRequest<ReceiveClanWelfareA>(new ReceiveClanWelfareR());
        Me.Gold = a.CurGold;
        return a.Rlt;
    }

    public async Routine<ClanShopA> GetClanShop() => await DoRequest<ClanShopA>(new ClanShopR());

    public async Routine<BuyClanShopItemA> BuyClanShopItem(int idx)
    {
        var a = await DoRequest<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = idx });
        Me.ClanToken = a.ClanToken;
        return a;
    }

    public async Routine<RefreshClanShopManuallyA.Types.Rlt> RefreshClanShop()
    {
        var a = await DoRequest<RefreshClanShopManuallyA>(new RefreshClanShopManuallyR());
        GameData.TempClan?.Fund = a.CurFund;
        return a.Rlt;
    }

    public async Routine GetClanPackList()
    {
        var a = await DoRequest<ClanPackListA>(new ClanPackListR());
        GameData.ClanPackList.Clear();
        GameData.ClanPackList.AddRange(a.Packs);
    }

    public async Routine PickOneClanPack(long id) =>
        Me.Gem = (await DoRequest<PickOneClanPackA>(new PickOneClanPackR { PackId = id })).CurGem;

    public async Routine PickAllClanPack()
    {
        var a = await DoRequest<PickAllClanPackA>(new PickAllClanPackR());
        GameData.ClanPackList.Clear();
        Me.Gem = a.CurGem;
    }

    /// <summary>Clan tokens for gems.</summary>
    public async Routine<ExchangeClanTokenA.Types.Rlt> ExchangeClanToken(int num)
    {
        var a = await DoRequest<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = num });
        Me.Gem = a.CurGem;
        GameData.TempClan?.Token = a.CurClanToken;
        return a.Rlt;
    }

    /// <summary>Clan tokens for prestige.</summary>
    public async Routine<ExchangeClanPrestigeA.Types.Rlt> ExchangeClanPrestige(int cost)
    {
        var a = await DoRequest<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = cost });
        GameData.TempClan?.Prestige = a.CurPrestige;
        GameData.TempClan?.Token = a.CurClanToken;
        return a.Rlt;
    }

    public async Routine<GetClanRankHistoryA> GetClanRankHistory() => await DoRequest<GetClanRankHistoryA>(new GetClanRankHistoryR());

    public async Routine ClanChatRecords() => await DoRequest<ClanChatRecordsA>(new ClanChatRecordsR(), a =>
    {
        foreach (var chat in a.Chats) GameData.ClanChats[chat.Id] = MyClanChat.ParseFrom(chat);
    });

    /// <summary>The line comes back like everybody's.</summary>
    public async Routine ClanTalk(string msg) => await DoRequest<ClanTalkA>(new ClanTalkR { Msg = msg });

    /// <summary>Asks the clan for a piece.</summary>
    public async Routine<ClanDonateRequestA.Types.Rlt> ClanDonateRequest(int shipCfgId, ModuleType module) =>
        (await DoRequest<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = shipCfgId, Module = module })).Rlt;

    /// <summary>Gives a piece to a member who asked for it.</summary>
    /// <param name="chatId">The line in which he did.</param>
    public async Routine<DonateA.Types.Rlt> Donate(long chatId) => (await DoRequest<DonateA>(new DonateR { ChatId = chatId }, a =>
    {
        MenuMgr.Ins?.ShowLoading(false);
        if (a.Rlt != DonateA.Types.Rlt.Success) return;
        if (GameData.ClanChats.TryGetValue(chatId, out var chat) && DonationRequest.Read(chat.Msg) is { } wanted &&
            GameData.AllShips.TryGetValue(wanted.Ship, out var ship)) ship.AddPices(wanted.Module, -1);
        Me.CanDonate = GameData.TimeIn(a.DonateCd);
        (Me.Exp, Me.ClanToken) = (a.Exp, a.Contribution);
    })).Rlt;
}
