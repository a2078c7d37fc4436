using Msg;

namespace Korvane;

/// <summary>
/// A member's life in the clan: sign-in, contributions, wages, shop, packs, chat and donations. Answers tell how things are,
/// also when they refuse.
/// </summary>
public sealed partial class MainClient
{
    static Config.clan.Types.Record ClanRules => Config.clan.Row;

    public async Routine<ClanDailySignA.Types.Rlt> ClanSign() => (await DoRequest<ClanDailySignA>(new ClanDailySignR(), a =>
    {
        Me.ClanToken = a.CurContributeScore;
        GameData.OwnClan?.Prestige = a.CurPrestige;
        if (a.Rlt is not (ClanDailySignA.Types.Rlt.Success or ClanDailySignA.Types.Rlt.HasSignedErr)) return;
        Me.HasClanSign = true;
        GameData.GetClanMemberById(Me.Id)?.HasSign = true;
        if (a.Rlt == ClanDailySignA.Types.Rlt.Success) RaiseActivity(ClanRules.SignRewardToken);
    })).Rlt;

    public async Routine<TodaySignMemberListA> TodaySignMemberList() => await DoRequest<TodaySignMemberListA>(new TodaySignMemberListR(), a =>
    {
        foreach (var member in a.Members) GameData.GetClanMemberById(member.Id)?.HasSign = true;
    });

    /// <param name="type">The row in the table of contributions: a film, gold, or gems.</param>
    public async Routine<ContributionA.Types.Rlt> Contribution(int type) => (await DoRequest<ContributionA>(new ContributionR { Type = type }, a =>
    {
        GameData.OwnClan?.Fund = a.CurFund;
        Me.ClanToken = a.CurClanToken;
        if (a.Rlt == ContributionA.Types.Rlt.ErrNotHasTimes) Me.ContributionTimes = 0;
        if (a.Rlt != ContributionA.Types.Rlt.Success) return;
        var row = Config.contribution.Of(type);
        Me.ContributionTimes--;
        if (type == Contributions.Gold) Me.Gold -= row.Cost;
        else if (type > Contributions.Gold) Me.Gem -= row.Cost;
        RaiseActivity(row.GetClanToken);
    })).Rlt;

    public async Routine<TodayContributionRankA> TodayContributionRank() => await DoRequest<TodayContributionRankA>(new TodayContributionRankR());

    /// <summary>The new level comes as a notice, to all members.</summary>
    public async Routine<ClanLvUpA.Types.Rlt> ClanLvUp() => (await DoRequest<ClanLvUpA>(new ClanLvUpR(), a =>
    {
        GameData.OwnClan?.Fund = a.Curfund;
        GameData.OwnClan?.Token = a.CurToken;
    })).Rlt;

    /// <summary>An officer pays the wages. How often that was done comes as a notice.</summary>
    public async Routine<SendClanWelfareA.Types.Rlt> SendClanWelfare() => (await DoRequest<SendClanWelfareA>(new SendClanWelfareR(), a =>
    {
        GameData.OwnClan?.Prestige = a.CurPrestige;
        if (a.Rlt == SendClanWelfareA.Types.Rlt.NotHasTimesErr) GameData.OwnClan?.WageTimes = int.MaxValue;
    })).Rlt;

    public async Routine<ReceiveClanWelfareA.Types.Rlt> ReceiveClanWelfare() => (await DoRequest<ReceiveClanWelfareA>(new ReceiveClanWelfareR(), a =>
    {
        Me.Gold = a.CurGold;
        if (a.Rlt != ReceiveClanWelfareA.Types.Rlt.Other) Me.CanReceiveWage = 0;
    })).Rlt;

    public async Routine<ClanShopA> GetClanShop() => await DoRequest<ClanShopA>(new ClanShopR());

    /// <summary>What a chest held lies ready for the chest view.</summary>
    public async Routine<BuyClanShopItemA.Types.Rlt> BuyClanShopItem(int idx) => (await DoRequest<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = idx }, a =>
    {
        Me.ClanToken = a.ClanToken;
        if (a.Rlt == BuyClanShopItemA.Types.Rlt.Success) Rewards.Credit(Prize.Of(Config.clan_shop.Of(idx)), a.Pices, a.Gold);
    })).Rlt;

    public async Routine<RefreshClanShopManuallyA.Types.Rlt> RefreshClanShop() =>
        (await DoRequest<RefreshClanShopManuallyA>(new RefreshClanShopManuallyR(), a => GameData.OwnClan?.Fund = a.CurFund)).Rlt;

    public async Routine GetClanPackList() => await DoRequest<ClanPackListA>(new ClanPackListR(), a =>
    {
        GameData.ClanPackList.Clear();
        GameData.ClanPackList.AddRange(a.Packs);
    });

    /// <summary>Afterwards it is gone, opened now or before.</summary>
    public async Routine<PickOneClanPackA.Types.Rlt> PickOneClanPack(long id) => (await DoRequest<PickOneClanPackA>(new PickOneClanPackR { PackId = id }, a =>
    {
        Me.Gem = a.CurGem;
        if (a.Rlt != PickOneClanPackA.Types.Rlt.Other) GameData.ClanPackList.RemoveAll(pack => pack.PackId == id);
    })).Rlt;

    public async Routine<PickAllClanPackA.Types.Rlt> PickAllClanPack() => (await DoRequest<PickAllClanPackA>(new PickAllClanPackR(), a =>
    {
        Me.Gem = a.CurGem;
        if (a.Rlt != PickAllClanPackA.Types.Rlt.Other) GameData.ClanPackList.Clear();
    })).Rlt;

    /// <summary>Clan tokens for gems.</summary>
    public async Routine<ExchangeClanTokenA.Types.Rlt> ExchangeClanToken(int num)
    {
        var a = await DoRequest<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = num });
        Me.Gem = a.CurGem;
        GameData.OwnClan?.Token = a.CurClanToken;
        return a.Rlt;
    }

    /// <summary>Clan tokens for prestige.</summary>
    public async Routine<ExchangeClanPrestigeA.Types.Rlt> ExchangeClanPrestige(int cost)
    {
        var a = await DoRequest<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = cost });
        GameData.OwnClan?.Prestige = a.CurPrestige;
        GameData.OwnClan?.Token = a.CurClanToken;
        return a.Rlt;
    }

    /// <summary>What members do counts more, the higher the clan's level.</summary>
    static void RaiseActivity(int tokens)
    {
        if (GameData.OwnClan is not { } clan) return;
        clan.Donations += tokens * clan.Lv;
        clan.DonateWeekly += tokens * clan.Lv;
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
        (await DoRequest<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = shipCfgId, Module = module }, a =>
        {
            if (a.Rlt != ClanDonateRequestA.Types.Rlt.Success) return;
            Me.LastRequest = GameData.Now;
            GameData.UpdateTaskProgress(DailyTasks.AskForPieces);
        })).Rlt;

    /// <summary>Gives a piece to a member who asked for it.</summary>
    /// <param name="chatId">The line in which he did.</param>
    public async Routine<DonateA.Types.Rlt> Donate(long chatId) => (await DoRequest<DonateA>(new DonateR { ChatId = chatId }, a =>
    {
        if (a.Rlt == DonateA.Types.Rlt.ErrNotExist) GameData.ClanChats.Remove(chatId);
        if (a.Rlt != DonateA.Types.Rlt.Success) return;
        Me.CanDonate = GameData.TimeIn(a.DonateCd);
        (Me.Exp, Me.ClanToken) = (a.Exp, a.Contribution);
        if (!GameData.ClanChats.TryGetValue(chatId, out var chat) || DonationRequest.Read(chat.Msg) is not { } wanted || !GameData.AllShips.TryGetValue(wanted.Ship, out var ship)) return;
        ship.AddPices(wanted.Module, -1);
        int quality = Config.ships.Of(wanted.Ship).Quality;
        Me.DonateCnt += Donations.Score(quality);
        if (quality <= 2) GameData.UpdateTaskProgress(quality == 1 ? DailyTasks.GiveOrdinary : DailyTasks.GiveRare);
        QuestChain.Count(Quests.ForMates);
    })).Rlt;
}
