using Msg;

namespace Korvane;

/// <summary>An officer turns the clan's tokens into prestige.</summary>
public sealed class ExchangeClanPrestigeMgr : ClanExchange
{
    protected override int Most => (int)Math.Min(int.MaxValue, GameData.OwnClan?.Token ?? 0);

    protected override (int Cost, int Gain) Deal(int count) => (count, count * Rules.ClanTokenBuyPrestige);

    protected override bool CanPay(int count)
    {
        if (count <= Most) return true;
        Menu.ShowTips("[[clan_token_not_enough]]");
        return false;
    }

    protected override async Routine<string?> Buy(int count) => await Client.ExchangeClanPrestige(count) switch
    {
        ExchangeClanPrestigeA.Types.Rlt.Success => null,
        ExchangeClanPrestigeA.Types.Rlt.ErrNotEnoughToken => "[[clan_token_not_enough]]",
        ExchangeClanPrestigeA.Types.Rlt.ErrNotLeader => "[[job_not_match]]",
        _ => "[[refused]]",
    };

    [Template("Scenes/ExchangeClanPrestigeDialog")]
    static Node Build() => Make(new ExchangeClanPrestigeMgr(), "[[clan_prestige_buy]]", "clan-token", "prestige");
}
