using Msg;

namespace Korvane;

/// <summary>Any member buys the clan some tokens for gems of his own.</summary>
public sealed class ExchangeClanTokenMgr : ClanExchange
{
    protected override int Most => Me.Gem / Math.Max(1, Rules.ClanTokenPrice);

    protected override (int Cost, int Gain) Deal(int count) => (count * Rules.ClanTokenPrice, count);

    protected override bool CanPay(int count) => Menu.CheckDiamondEnough(Deal(count).Cost);

    protected override async Routine<string?> Buy(int count) => await Client.ExchangeClanToken(count) switch
    {
        ExchangeClanTokenA.Types.Rlt.Success => null,
        ExchangeClanTokenA.Types.Rlt.ErrNotEnoughToken => "[[token_not_enough]]",
        _ => "[[refused]]",
    };

    [Template("Scenes/ExchangeClanTokenDialog")]
    static Node Build() => Make(new ExchangeClanTokenMgr(), "[[clan_tokens_buy]]", "gems", "clan-token");
}
