using Msg;

namespace Korvane;

/// <summary>
/// Events that run for some days of each season: rewards and skin tokens for gems that are bought, a pack of one's own choice, and once a
/// year the anniversary with its exchange. Who cannot go to the shop yet hears nothing of what is sold.
/// </summary>
sealed class FairOffice : Office
{
    public FairOffice(MainServer server) : base(server)
    {
        On<ReceiveTopUpRewardR>((me, ask) => new ReceiveTopUpRewardA { Success = TakeTopUp(me, ask.Index) });
        On<ReceiveGiveSkinTokenR>((me, _) =>
        {
            var record = Record(me);
            if (IsOn(Rules.SkinTokens) && record is { HasSkinTokens: false, SkinTokens: > 0 })
            {
                record.HasSkinTokens = true;
                me.Info.SkinToken += record.SkinTokens;
            }
            return new ReceiveGiveSkinTokenA { CurToken = me.Info.SkinToken };
        });
        On<ExchangeAnniversaryItemR>(Exchange);
        On<SelectedCustomizePackR>((me, ask) =>
        {
            Record(me);     // what he has bought in another season he can have again
            return new SelectedCustomizePackA { Ok = ChosenPack.Choose(me, [ask.Lv1Index, ask.Lv2Index, ask.Lv3Index]) };
        });
    }

    static ServerRules.FairRules Rules => ServerRules.Of.Events.Fairs;
    static IReadOnlyList<Config.top_up.Types.Record> TopUps => Config.top_up.All;
    static IReadOnlyList<Config.sp_active.Types.Record> Presents => Config.sp_active.All;

    bool IsAnniversary => Calendar.Season % Rules.AnniversaryEvery == 0 && IsOn(Rules.Anniversary);

    /// <summary>Adds those that are on.</summary>
    public void Show(Account me, GetActiveInfoA answer)
    {
        var record = Record(me);
        if (IsOn(Rules.TopUp) && CanShop(me))
            answer.TopUpAcive = new TopUpActive
            {
                HasChargeToken = record.Gems, States = string.Join(',', TopUps.Select(row => record.TopUps.Contains(row.Id) ? 1 : 0)),
                TopUpActiveTime = Period(Rules.TopUp),
            };
        if (IsOn(Rules.SkinTokens) && CanShop(me))
            answer.GiveSkinTokenActive = new GiveSkinTokenActive
            {
                RewardSkinToken = record.SkinTokens, HasReceived = record.HasSkinTokens, ActiveTime = Period(Rules.SkinTokens),
            };
        if (CanShop(me)) answer.CustomizePackActive = ShowPack(me);
        if (IsAnniversary)
            answer.AnniversaryActive = new AnniversaryActive
            {
                Token = record.Tokens, TodayHasGet = record.TokenDay == Calendar.Day ? record.TokensToday : 0, ActiveTime = Period(Rules.Anniversary),
                HasExchangeNum = string.Join(',', Presents.Select(row => record.Exchanges.GetValueOrDefault(row.Id))),
            };
    }

    /// <summary>Null while none is sold.</summary>
    public CustomizePackActive? ShowPack(Account me)
    {
        Record(me);
        if (!IsOn(Rules.OwnPack)) return null;
        var pack = ChosenPack.Show(me);
        pack.ActiveTime = Period(Rules.OwnPack);
        return pack;
    }

    /// <summary>Somebody has paid for gems.</summary>
    public void CountGems(Account me, int pack, int gems, BoughtGoodsA answer)
    {
        var record = Record(me);
        if (IsOn(Rules.TopUp)) record.Gems += gems;
        if (IsOn(Rules.SkinTokens) && Config.give_skin_token_active.Find(pack) is { SkinToken: var tokens })
        {
            record.SkinTokens += tokens;
            if (record.HasSkinTokens) me.Info.SkinToken += tokens;       // who has taken the first ones gets these at once
        }
        (answer.HasChargeToken, answer.GiveSkinTokenNum) = (record.Gems, record.SkinTokens);
    }

    /// <summary>Each battle brings a few of the anniversary's tokens.</summary>
    public void CountBattle(Account me, bool won)
    {
        if (!IsAnniversary) return;
        var record = Record(me);
        if (record.TokenDay != Calendar.Day) (record.TokenDay, record.TokensToday) = (Calendar.Day, 0);
        int tokens = Math.Min(won ? Rules.TokensWin : Rules.TokensDefeat, Rules.TokensADay - record.TokensToday);
        record.TokensToday += tokens;
        record.Tokens += tokens;
    }

    bool TakeTopUp(Account me, int id)
    {
        var record = Record(me);
        if (!IsOn(Rules.TopUp) || Config.top_up.Find(id) is not { } row || record.Gems < row.Token || !record.TopUps.Add(id)) return false;
        Gifts.Give(me, Prize.Of(row));
        me.Info.Gem += row.RewardGem;
        return true;
    }

    ExchangeAnniversaryItemA Exchange(Account me, ExchangeAnniversaryItemR ask)
    {
        var record = Record(me);
        if (!IsAnniversary || Config.sp_active.Find(ask.CfgId) is not { } row) return new ExchangeAnniversaryItemA();
        int taken = record.Exchanges.GetValueOrDefault(row.Id);
        if (taken >= row.MaxNum) return new ExchangeAnniversaryItemA { Rlt = ExchangeAnniversaryItemA.Types.Rlt.ErrNotEnough };
        if (record.Tokens < row.Cost) return new ExchangeAnniversaryItemA { Rlt = ExchangeAnniversaryItemA.Types.Rlt.ErrNotEnoughToken };
        record.Tokens -= row.Cost;
        record.Exchanges[row.Id] = taken + 1;
        return new ExchangeAnniversaryItemA
        {
            Rlt = ExchangeAnniversaryItemA.Types.Rlt.Success, Pices = { Gifts.Give(me, Prize.Of(row), Dice).Pices },
        };
    }

    FairRecord Record(Account me)
    {
        if (me.Fairs.Season == Calendar.Season) return me.Fairs;
        me.PackBought = [[], [], []];
        return me.Fairs = new FairRecord { Season = Calendar.Season };
    }

    static bool CanShop(Account me) => Growth.BestLeague(me) >= Config.unlock_sys.Row.Shop;

    /// <param name="days">The first day of the season, and the first one after it.</param>
    bool IsOn(int[] days) => Calendar.Day % Korvane.Calendar.SeasonDays is var day && day >= days[0] && day < days[1];

    string Period(int[] days) => Calendar.Period(days[0], days[1]);
}
