using Msg;

namespace Korvane;

/// <summary>An officer turns the clan's tokens into prestige.</summary>
public sealed class ExchangeClanPrestigeMgr : ClanExchange
{
    protected override int Most => (int)Math.Min(int.MaxValue, GameData.OwnClan?.Token ?? 0);

    protected override (int Cost, int Gain) Deal(int count) => (count, count * Rules.ClanTokenBuyPrestige);

    protected override async Routine Exchange(int count)
    {
        if (Most < count)
        {
            SoundMgr.Play("ErrorSound");
            Menu.ShowTips("[[clan_token_not_enough]]");
            return;
        }
        SoundMgr.Play("ButtonOn");
        var rlt = await Menu.Busy(Client.ExchangeClanPrestige(count));
        Menu.ShowTips(rlt switch
        {
            ExchangeClanPrestigeA.Types.Rlt.Success => "[[exchange_parts_tips]]",
            ExchangeClanPrestigeA.Types.Rlt.ErrNotEnoughToken => "[[clan_token_not_enough]]",
            ExchangeClanPrestigeA.Types.Rlt.ErrNotLeader => "[[job_not_match]]",
            _ => "[[refused]]",
        });
        if (rlt == ExchangeClanPrestigeA.Types.Rlt.Success) CloseAnim();
    }

    [Template("Scenes/ExchangeClanPrestigeDialog")]
    static Node Build()
    {
        var howMany = Widgets.HowMany("HowMany", HowManyPlace, out var chosen);
        return Make(new ExchangeClanPrestigeMgr
        {
            HowMany = chosen, Cost = new Text(Lettering.Number.At(76)), Num = new Text(Lettering.Number.At(76)),
            ProgressText = new Amount { Follows = () => GameData.OwnClan?.Token ?? 0 },
        }, howMany, "[[clan_prestige_buy]]", "clan-token", "prestige");
    }
}
