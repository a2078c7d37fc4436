using Msg;

namespace Korvane.Tests;

/// <summary>What members do for their clan and for each other.</summary>
public class ClanLifeTests : ClanFixture
{
    [Fact]
    public void Daily_life_pays_and_refuses_by_the_tables()
    {
        Found();
        var sign = Client.Ask<ClanDailySignA>(new ClanDailySignR());
        Assert.Equal((ClanDailySignA.Types.Rlt.Success, 10, 5L), (sign.Rlt, sign.CurContributeScore, sign.CurPrestige));
        Assert.Equal(ClanDailySignA.Types.Rlt.HasSignedErr, Client.Ask<ClanDailySignA>(new ClanDailySignR()).Rlt);
        for (int i = 0; i < 3; i++) Assert.Equal(ContributionA.Types.Rlt.Success, Client.Ask<ContributionA>(new ContributionR { Type = 3 }).Rlt);
        Assert.Equal(ContributionA.Types.Rlt.ErrNotHasTimes, Client.Ask<ContributionA>(new ContributionR { Type = 3 }).Rlt);
        Assert.Equal((130, 4840), (Me.Info.ClanToken, Me.Info.Gem));

        Assert.Equal(ClanLvUpA.Types.Rlt.FundNotEnoughErr, Client.Ask<ClanLvUpA>(new ClanLvUpR()).Rlt);
        Assert.Equal(SendClanWelfareA.Types.Rlt.PrestigeNotEnoughErr, Client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(ExchangeClanTokenA.Types.Rlt.Success, Client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = 20 }).Rlt);
        Assert.Equal(ExchangeClanTokenA.Types.Rlt.ErrNotEnoughToken, Client.Ask<ExchangeClanTokenA>(new ExchangeClanTokenR { Num = int.MaxValue }).Rlt);
        Assert.Equal(205, Client.Ask<ExchangeClanPrestigeA>(new ExchangeClanPrestigeR { CostToken = 20 }).CurPrestige);
        Assert.Equal(SendClanWelfareA.Types.Rlt.Success, Client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(SendClanWelfareA.Types.Rlt.NotHasTimesErr, Client.Ask<SendClanWelfareA>(new SendClanWelfareR()).Rlt);
        Assert.Equal(50500, Client.Ask<ReceiveClanWelfareA>(new ReceiveClanWelfareR()).CurGold);
        Assert.Equal(ReceiveClanWelfareA.Types.Rlt.HasReceivedErr, Client.Ask<ReceiveClanWelfareA>(new ReceiveClanWelfareR()).Rlt);

        Assert.Equal(BuyClanShopItemA.Types.Rlt.Success, Client.Ask<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = 3 }).Rlt);
        Assert.Equal(BuyClanShopItemA.Types.Rlt.ErrMaxToday, Client.Ask<BuyClanShopItemA>(new BuyClanShopItemR { CfgId = 3 }).Rlt);
        Assert.Equal((80, 4650), (Me.Info.ClanToken, Me.Info.Gem));
        Harbour.Wall.Advance(TimeSpan.FromDays(1));
        Harbour.Advance(0.2);
        Assert.Equal(ClanDailySignA.Types.Rlt.Success, Client.Ask<ClanDailySignA>(new ClanDailySignR()).Rlt);
    }

    [Fact]
    public void Who_is_there_at_midnight_hears_what_rivals_have_earned_for_the_clan()
    {
        Me.Info.Score = 5000;       // the best clans have the keenest rivals
        Assert.Equal(QuickJoinClanA.Types.Rlt.Success, Client.Ask<QuickJoinClanA>(new QuickJoinClanR()).Rlt);
        var clan = Harbour.Servers.Main.Clans.Of(Me.Id)!.Info;
        long told = clan.Token = 0;       // too few to be spent at once
        Harbour.Wall.Advance(TimeSpan.FromDays(1));
        Harbour.Advance(0.2);
        while (Client.Hear<Notice>() is { } notice)
            if (notice.MsgType == NoticeType.NtTokenChange) told = long.Parse(notice.Msg);
        Assert.NotEqual(0, clan.Token);
        Assert.Equal(clan.Token, told);
    }

    [Fact]
    public void Members_give_pieces_to_who_asks()
    {
        var (other, friend) = FoundWithMate();
        int ship = Me.Info.NowShip, before = friend.Ship(ship)!.CannonPices = 5;
        int had = Me.Ship(ship)!.CannonPices;
        Client.Forget();
        Assert.Equal(ClanDonateRequestA.Types.Rlt.Success, Client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = ship, Module = ModuleType.MtCannon }).Rlt);
        Assert.Equal(ClanDonateRequestA.Types.Rlt.ErrTimeLimited, Client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = ship, Module = ModuleType.MtCannon }).Rlt);
        var plea = (ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest });
        Assert.Equal(DonateA.Types.Rlt.Success, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
        Assert.Equal((before - 1, had + 1), (friend.Ship(ship)!.CannonPices, Me.Ship(ship)!.CannonPices));
        Assert.EndsWith(",1,1", ((ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest })).Msg);
        Assert.Equal(DonateA.Types.Rlt.ErrNotExist, other.Ask<DonateA>(new DonateR { ChatId = 999 }).Rlt);
        Harbour.Wall.Advance(TimeSpan.FromDays(1));
        Assert.Equal(DonateA.Types.Rlt.ErrNotExist, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
    }

    /// <summary>No quest of today's table asks for it, but the next one may.</summary>
    [Fact]
    public void An_adventure_may_ask_for_pieces_given_and_got()
    {
        var (other, friend) = FoundWithMate();
        friend.Ship(1)!.CannonPices = 5;
        (Me.Info.CurAdventure, friend.Info.CurAdventure) = (new Adventure { Id = 1 }, new Adventure { Id = 2 });
        var (got, given) = (Config.adventure.Of(1), Config.adventure.Of(2));
        var before = (got.QuestType, given.QuestType);
        (got.QuestType, given.QuestType) = (26, 27);
        try
        {
            Client.Forget();
            Client.Ask<ClanDonateRequestA>(new ClanDonateRequestR { ShipCfgId = 1, Module = ModuleType.MtCannon });
            var plea = (ClanChat)other.Next(message => message is ClanChat { MsgType: ClanChatType.CctRequest });
            Assert.Equal(DonateA.Types.Rlt.Success, other.Ask<DonateA>(new DonateR { ChatId = plea.Id }).Rlt);
            Assert.Equal((1, 1), (Me.Info.CurAdventure.Progress, friend.Info.CurAdventure.Progress));
        }
        finally
        {
            (got.QuestType, given.QuestType) = before;
        }
    }
}
