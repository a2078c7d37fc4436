using Msg;

namespace Korvane;

/// <summary>The subscription: a chest at once, and gems and gold on each of its days. The purse has them before the client shows them.</summary>
sealed class VipOffice : Office
{
    public VipOffice(MainServer server) : base(server)
    {
        On<ReceiveVipAwardR>((me, _) =>
        {
            bool isDue = me.Info.VipRewardNum > 0;
            me.Info.VipRewardNum = 0;
            return new ReceiveVipAwardA { Ok = isDue };
        });
        server.OnSnapshot += (me, player) =>
        {
            PayDay(me);
            (player.Gem, player.Gold, player.VipRewardNum) = (me.Info.Gem, me.Info.Gold, me.Info.VipRewardNum);
        };
    }

    static Config.subscribe.Types.Record Terms => Config.subscribe.Row;

    /// <summary>Begins it, or adds to one that still runs. Today is its first day, and it ends with its last.</summary>
    public Loot Begin(Account me)
    {
        me.VipEnds = me.VipEnds > Calendar.Now ? me.VipEnds.AddDays(Terms.EffectiveDays) : Calendar.Begins(Calendar.Day + Terms.EffectiveDays);
        PayDay(me);
        return Loot.Open(me, Terms.GiftChestId, Growth.League(me), Dice);
    }

    /// <summary>Once a day.</summary>
    void PayDay(Account me)
    {
        if (me.VipEnds <= Calendar.Now || me.VipPaidOn == Calendar.Day) return;
        me.VipPaidOn = Calendar.Day;
        me.Info.Gem += Terms.DailyGem;
        me.Info.Gold += Terms.DailyGold;
        me.Info.VipRewardNum = 1;
    }
}
