using Msg;
using Kind = Msg.SignItem.Types.SignItemType;

namespace Korvane;

/// <summary>The sign-in calendar: a day's reward each day, and missed days for gems.</summary>
sealed class SignOffice : Office
{
    const int Length = 30;

    public SignOffice(MainServer server) : base(server)
    {
        On<ReceiveSignR>(Sign);
        server.OnSnapshot += (me, player) =>
        {
            Renew(me);
            player.SignItems.Clear();
            player.SignItems.AddRange(me.Info.SignItems);
            player.SignIndex = me.Info.SignIndex;
            player.SignRemainingTimes = Left(me);
            player.NextFreeSignTime = NextFree(me);
        };
    }

    static Config.game_config.Types.Record Rules => Config.game_config.Row;

    ReceiveSignA Sign(Account me, ReceiveSignR ask)
    {
        Renew(me);
        var answer = new ReceiveSignA();
        int price = NextFree(me) == 0 ? 0 : Rules.RemedyCost;
        if (Left(me) > 0 && me.Info.Gem >= price)
        {
            me.Info.Gem -= price;
            if (price == 0) me.SignedOn = Calendar.Day;
            else (me.RemediedOn, me.Remedies) = (Calendar.Day, Remedies(me) + 1);
            Give(me, me.Info.SignItems[me.Info.SignIndex++], answer);
            answer.Success = true;
        }
        (answer.Gem, answer.SignIndex, answer.SignRemainingTimes, answer.NextFreeSignTime) = (me.Info.Gem, me.Info.SignIndex, Left(me), NextFree(me));
        return answer;
    }

    int NextFree(Account me) => me.SignedOn == Calendar.Day ? Calendar.DayEnds : 0;

    /// <summary>How many missed days he has bought today.</summary>
    int Remedies(Account me) => me.RemediedOn == Calendar.Day ? me.Remedies : 0;

    /// <summary>Today's reward, and a few each day of those that he missed.</summary>
    int Left(Account me)
    {
        int today = me.SignedOn == Calendar.Day ? 0 : 1, missed = Calendar.Day - me.SignStart + 1 - me.Info.SignIndex - today;
        return Math.Min(me.Info.SignItems.Count - me.Info.SignIndex, today + Math.Max(0, Math.Min(missed, Rules.RemedyCount - Remedies(me))));
    }

    void Renew(Account me)
    {
        bool isOver = me.Info.SignIndex >= me.Info.SignItems.Count || me.SignStart > Calendar.Day || Calendar.Day - me.SignStart >= 2 * Length;
        if (me.Info.SignItems.Count > 0 && (!isOver || me.SignedOn == Calendar.Day)) return;
        me.Info.SignItems.Clear();
        (me.Info.SignIndex, me.SignStart) = (0, Calendar.Day);
        for (int i = 0; i < Length; i++) me.Info.SignItems.Add(Throw(me));
    }

    SignItem Throw(Account me)
    {
        var rows = Config.sign.All;
        var row = rows[Dice.Throw([.. rows.Select(row => row.Probability)])];
        // From the first league's amount to the last one's.
        int leagues = Config.arena.All.Count;
        int num = row.Num[0] + (row.Num[^1] - row.Num[0]) * (Growth.BestLeague(me) - 1) / (leagues - 1);
        // The table goes on where the protocol's kinds end: after them come captains.
        var kind = (Kind)row.TypeId;
        if (kind is Kind.Gold or Kind.Gem or Kind.CrewToken) return new SignItem { ItemType = kind, Num = num };

        var pice = new Pice { PiceCnt = num };
        if (kind == Kind.Pice) pice.ShipCfgId = Pieces.AnyShip(me, row.QualityProb, Dice).CfgId;
        else pice.CapCfgId = Pieces.AnyCaptain(me, row.QualityProb, Dice).CfgId;
        return new SignItem { ItemType = Kind.Pice, Pices = pice };
    }

    void Give(Account me, SignItem item, ReceiveSignA answer)
    {
        if (item.ItemType == Kind.Pice)
        {
            item = item.Clone();
            if (item.Pices.ShipCfgId != 0) item.Pices.PiceType = Dice.Pick(Pieces.Modules);
            answer.Pices.Add(item.Pices);
        }
        if (item.ItemType == Kind.Gold) answer.RewardGold = item.Num;
        if (item.ItemType == Kind.CrewToken) answer.RewardToken = item.Num;
        Gifts.Give(me, Prize.Of(item));
    }
}
