using Msg;

namespace Korvane;

/// <summary>What members bring in (fund, tokens, prestige), and what the clan buys with it: levels and wages.</summary>
sealed class MeansOffice : Office
{
    public MeansOffice(MainServer server) : base(server)
    {
        // Clients take the totals of every answer, whatever its result.
        On<ClanDailySignR>((me, _) => new ClanDailySignA { Rlt = Sign(me), CurContributeScore = me.Info.ClanToken, CurPrestige = Of(me).Prestige });
        On<ContributionR>((me, ask) => new ContributionA { Rlt = Contribute(me, ask.Type), CurClanToken = me.Info.ClanToken, CurFund = Of(me).Fund });
        On<ClanLvUpR>((me, _) => new ClanLvUpA { Rlt = LevelUp(me), CurToken = Of(me).Token, Curfund = Of(me).Fund });
        On<SendClanWelfareR>((me, _) => new SendClanWelfareA { Rlt = PayWages(me), CurPrestige = Of(me).Prestige });
        On<ReceiveClanWelfareR>((me, _) => new ReceiveClanWelfareA { Rlt = Collect(me), CurGold = me.Info.Gold });
        On<ExchangeClanTokenR>((me, ask) => new ExchangeClanTokenA { Rlt = BuyTokens(me, ask.Num), CurClanToken = Of(me).Token, CurGem = me.Info.Gem });
        On<ExchangeClanPrestigeR>((me, ask) => new ExchangeClanPrestigeA
        {
            Rlt = BuyPrestige(me, ask.CostToken), CurClanToken = Of(me).Token, CurPrestige = Of(me).Prestige,
        });
        On<TodaySignMemberListR>((me, _) => new TodaySignMemberListA { Members = { Members(me, member => member.SignedOn == Calendar.Day) } });
        On<TodayContributionRankR>((me, _) => new TodayContributionRankA
        {
            Members = { Members(me, member => member.EarnedOn == Calendar.Day && member.EarnedToday > 0).OrderByDescending(member => member.Contribution) },
        });
        server.OnSnapshot += (me, player) =>
        {
            me.BeginClanDay(Calendar.Day);
            (player.HasClanSign, player.TodayDonateClanToken, player.CanReceiveWage) = (me.HasSigned, me.DonatedTokens, me.Wages);
            player.RemainingContributionTimes = Clan.Rules.ContributionTimes - me.Contributions;
        };
    }

    Clans Clans => Server.Clans;

    ClanData Of(Account me) => Clans.Of(me.Id)?.Info ?? new ClanData();

    IEnumerable<Player4Clan> Members(Account me, Func<ClanMember, bool> which) =>
        (Clans.Of(me.Id)?.Members ?? []).Where(which).Select(member => Clans.Row(member, member.EarnedToday)).OfType<Player4Clan>();

    /// <summary>His clan, once its daily life is open to him.</summary>
    Clan? Active(Account me)
    {
        me.BeginClanDay(Calendar.Day);
        return Calendar.Until(me.ClanFrom) == 0 ? Clans.Of(me.Id) : null;
    }

    ClanDailySignA.Types.Rlt Sign(Account me)
    {
        if (Active(me) is not { } clan) return ClanDailySignA.Types.Rlt.Other;
        if (me.HasSigned) return ClanDailySignA.Types.Rlt.HasSignedErr;
        me.HasSigned = true;
        Sign(clan, me.Id);
        return ClanDailySignA.Types.Rlt.Success;
    }

    public void Sign(Clan clan, long id)
    {
        clan.Member(id)!.SignedOn = Calendar.Day;
        Clans.Earn(clan, id, Clan.Rules.SignRewardToken);
        clan.Info.Prestige += Clan.Rules.SignRewardPrestige;
        Clans.Notify(clan, NoticeType.NtPrestigeChange, $"{clan.Info.Prestige}", except: id);
    }

    ContributionA.Types.Rlt Contribute(Account me, int type)
    {
        if (Active(me) is not { } clan || Config.contribution.Find(type) is not { } row) return ContributionA.Types.Rlt.Other;
        if (me.Contributions >= Clan.Rules.ContributionTimes) return ContributionA.Types.Rlt.ErrNotHasTimes;
        if (type == Contributions.Gold ? me.Info.Gold < row.Cost : type != Contributions.Film && me.Info.Gem < row.Cost) return ContributionA.Types.Rlt.ErrNotEnoughToken;
        if (type == Contributions.Gold) me.Info.Gold -= row.Cost;
        else if (type != Contributions.Film) me.Info.Gem -= row.Cost;
        me.Contributions++;
        Contribute(clan, me.Id, row);
        return ContributionA.Types.Rlt.Success;
    }

    public void Contribute(Clan clan, long id, Config.contribution.Types.Record row)
    {
        Clans.Earn(clan, id, row.GetClanToken);
        clan.Info.Fund += row.GetFund;
        Clans.Notify(clan, NoticeType.NtFundChange, $"{clan.Info.Fund}", except: id);
    }

    ClanLvUpA.Types.Rlt LevelUp(Account me) =>
        Clans.Of(me.Id) is not { } clan ? ClanLvUpA.Types.Rlt.Other : clan.IsLed(me.Id) ? LevelUp(clan) : ClanLvUpA.Types.Rlt.NotLeaderErr;

    public ClanLvUpA.Types.Rlt LevelUp(Clan clan)
    {
        var levels = Config.clan_lvup.All;
        if (clan.Info.Lv >= levels.Count) return ClanLvUpA.Types.Rlt.FullLvErr;
        var step = levels[clan.Info.Lv - 1];
        if (clan.Info.Fund < step.CostFund) return ClanLvUpA.Types.Rlt.FundNotEnoughErr;
        if (clan.Info.Token < step.CostToken) return ClanLvUpA.Types.Rlt.MedalNotEnoughErr;
        clan.Info.Fund -= step.CostFund;
        clan.Info.Token -= step.CostToken;
        clan.Info.Lv++;
        Clans.Notify(clan, NoticeType.NtClanLvUp, $"{clan.Info.Lv}");
        Clans.Notify(clan, NoticeType.NtFundChange, $"{clan.Info.Fund}");
        Clans.Notify(clan, NoticeType.NtTokenChange, $"{clan.Info.Token}");
        return ClanLvUpA.Types.Rlt.Success;
    }

    SendClanWelfareA.Types.Rlt PayWages(Account me) =>
        Clans.Of(me.Id) is not { } clan ? SendClanWelfareA.Types.Rlt.Other : clan.IsLed(me.Id) ? PayWages(clan) : SendClanWelfareA.Types.Rlt.NotLeaderErr;

    /// <summary>Pays each member's wage out of the clan's prestige, a few times a day.</summary>
    public SendClanWelfareA.Types.Rlt PayWages(Clan clan)
    {
        var level = Config.clan_lvup.All[clan.Info.Lv - 1];
        if (clan.Info.WageTimes >= level.WageMaxCount) return SendClanWelfareA.Types.Rlt.NotHasTimesErr;
        if (clan.Info.Prestige < Math.Max(level.WageNeedMinPrestige, Clan.Rules.WageCost)) return SendClanWelfareA.Types.Rlt.PrestigeNotEnoughErr;
        clan.Info.Prestige -= Clan.Rules.WageCost;
        clan.Info.WageTimes++;
        foreach (var member in Clans.Accounts(clan)) member.Wages += Clan.Rules.WageGold;
        Clans.Notify(clan, NoticeType.NtWage, $"{clan.Info.WageTimes}");
        Clans.Notify(clan, NoticeType.NtPrestigeChange, $"{clan.Info.Prestige}");
        return SendClanWelfareA.Types.Rlt.Success;
    }

    static ReceiveClanWelfareA.Types.Rlt Collect(Account me)
    {
        if (me.Wages == 0) return ReceiveClanWelfareA.Types.Rlt.HasReceivedErr;
        me.Info.Gold += me.Wages;
        me.Wages = 0;
        return ReceiveClanWelfareA.Types.Rlt.Success;
    }

    ExchangeClanTokenA.Types.Rlt BuyTokens(Account me, int count)
    {
        if (Clans.Of(me.Id) is not { } clan || count < 1) return ExchangeClanTokenA.Types.Rlt.Other;
        long price = (long)count * Clan.Rules.ClanTokenPrice;
        if (me.Info.Gem < price) return ExchangeClanTokenA.Types.Rlt.ErrNotEnoughToken;
        me.Info.Gem -= (int)price;
        clan.Info.Token += count;
        Clans.Notify(clan, NoticeType.NtTokenChange, $"{clan.Info.Token}", except: me.Id);
        return ExchangeClanTokenA.Types.Rlt.Success;
    }

    ExchangeClanPrestigeA.Types.Rlt BuyPrestige(Account me, int tokens)
    {
        if (Clans.Of(me.Id) is not { } clan || tokens < 1) return ExchangeClanPrestigeA.Types.Rlt.Other;
        if (!clan.IsLed(me.Id)) return ExchangeClanPrestigeA.Types.Rlt.ErrNotLeader;
        if (clan.Info.Token < tokens) return ExchangeClanPrestigeA.Types.Rlt.ErrNotEnoughToken;
        clan.Info.Token -= tokens;
        clan.Info.Prestige += (long)tokens * Clan.Rules.ClanTokenBuyPrestige;
        Clans.Notify(clan, NoticeType.NtTokenChange, $"{clan.Info.Token}", except: me.Id);
        Clans.Notify(clan, NoticeType.NtPrestigeChange, $"{clan.Info.Prestige}", except: me.Id);
        return ExchangeClanPrestigeA.Types.Rlt.Success;
    }
}
