using Msg;

namespace Korvane;

/// <summary>Any member buys the clan some tokens for gems of his own.</summary>
public sealed class ExchangeClanTokenMgr : ClanExchange
{
    protected override int Most => Me.Gem / Math.Max(1, Rules.ClanTokenPrice);

    protected override (int Cost, int Gain) Deal(int count) => (count * Rules.ClanTokenPrice, count);

    protected override async Routine Exchange(int count)
    {
        bool canPay = Menu.CheckDiamondEnough(Deal(count).Cost);
        SoundMgr.Play(canPay ? "ButtonOn" : "ErrorSound");
        if (!canPay) return;
        var rlt = await Menu.Busy(Client.ExchangeClanToken(count));
        Menu.ShowTips(rlt switch
        {
            ExchangeClanTokenA.Types.Rlt.Success => "[[exchange_parts_tips]]",
            ExchangeClanTokenA.Types.Rlt.ErrNotEnoughToken => "[[token_not_enough]]",
            _ => "[[refused]]",
        });
        if (rlt == ExchangeClanTokenA.Types.Rlt.Success) CloseAnim();
    }

    [Template("Scenes/ExchangeClanTokenDialog")]
    static Node Build()
    {
        var howMany = Widgets.HowMany("HowMany", HowManyPlace, out var chosen);
        return Make(new ExchangeClanTokenMgr
        {
            HowMany = chosen, Cost = new Text(Lettering.Number.At(76)), Num = new Text(Lettering.Number.At(76)),
            ProgressText = new Amount { Follows = () => GameData.OwnClan?.Token ?? 0 },
        }, howMany, "[[clan_tokens_buy]]", "gems", "clan-token");
    }
}
