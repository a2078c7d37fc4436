using Msg;

namespace Korvane;

/// <summary>Ranking seasons: each begins closer together, and tokens of the last one buy things.</summary>
sealed class SeasonOffice : Office
{
    public SeasonOffice(MainServer server) : base(server)
    {
        On<SeasonChangeInfoR>(Change);
        On<BuySeasonShopItemR>(Buy);
        server.OnSnapshot += (me, player) =>
        {
            if (me.Season == 0) me.Season = Calendar.Season;
            // Only who hears that his season is over asks what the new one brings.
            player.SeasonEndTime = me.Season == Calendar.Season ? Calendar.SeasonEnds : 0;
        };
    }

    /// <summary>A new season starts at the beginning of the league that the player had reached, so nobody falls out of it.</summary>
    SeasonChangeInfoA Change(Account me, SeasonChangeInfoR ask)
    {
        var answer = new SeasonChangeInfoA { PreSocre = me.Info.Score, CurScore = me.Info.Score, SeasonEndTime = Calendar.SeasonEnds };
        if (me.Season != 0 && me.Season != Calendar.Season)
        {
            int league = Growth.League(me);
            me.Info.Score = answer.CurScore = Config.arena.Of(league).Score;
            answer.AddSeasconToken = league * ServerRules.Of.Rewards.SeasonTokensWin;
            me.Info.SeasonToken += answer.AddSeasconToken;
            me.SeasonShop.Clear();
        }
        me.Season = Calendar.Season;
        return answer;
    }

    BuySeasonShopItemA Buy(Account me, BuySeasonShopItemR ask)
    {
        var answer = new BuySeasonShopItemA();
        if (Config.season_shop.Find(ask.Idx) is { } row && me.SeasonShop.GetValueOrDefault(row.Id) < row.MaxNum)
        {
            answer.Rlt = me.Info.SeasonToken < row.Token ? BuySeasonShopItemA.Types.Rlt.ErrNotEnoughToken : BuySeasonShopItemA.Types.Rlt.Success;
            if (answer.Rlt == BuySeasonShopItemA.Types.Rlt.Success)
            {
                me.Info.SeasonToken -= row.Token;
                me.SeasonShop[row.Id] = me.SeasonShop.GetValueOrDefault(row.Id) + 1;
                var loot = Gifts.Give(me, Prize.Of(row), Dice);
                answer.Gold = loot.Gold;
                answer.Pices.AddRange(loot.Pices);
            }
        }
        answer.SeasonToken = me.Info.SeasonToken;
        return answer;
    }
}
