using Msg;

namespace Korvane;

/// <summary>What the supply ship gathers by the hour, and the monster that turns up behind the menu once a day.</summary>
sealed class IdleOffice : Office
{
    const int Hour = 3600, MostParts = 3, MonsterEvery = 60;

    double _sinceMonster;

    public IdleOffice(MainServer server) : base(server)
    {
        On<GetOnHookRewardsR>(Collect);
        On<GetKillSeaMonsterRewardsR>(SinkMonster);
        server.OnSnapshot += (me, player) =>
        {
            if (me.IdleSince == default) me.IdleSince = Calendar.Now;
            player.OnlineHookTime = player.LimitHookTime = Calendar.Since(me.IdleSince);
        };
    }

    /// <summary>The monster turns up again and again until it is sunk. Clients who don't look at the sea miss it.</summary>
    public void Advance(double seconds)
    {
        _sinceMonster += seconds;
        if (_sinceMonster < MonsterEvery) return;
        _sinceMonster = 0;
        foreach (var me in Server.Accounts.All)
            if (me.SeaMonsterDay != Calendar.Day && me.Info.FightTimes > 0 && Server.Battles.Find(me.Id) == null)
                me.Caller?.Send(new SeaMonster());
    }

    GetOnHookRewardsA Collect(Account me, GetOnHookRewardsR ask)
    {
        int seconds = me.IdleSince == default ? 0 : Math.Min(Calendar.Since(me.IdleSince), ServerRules.Of.Idle.MostHours * Hour);
        me.IdleSince = Calendar.Now;
        var answer = new GetOnHookRewardsA { OnHookDurTime = seconds };
        var rules = Config.on_hook_config.Row;
        int stage = rules.ProfitLvs.Count(from => from > 0 && seconds >= from);
        if (stage == 0) return answer;

        answer.Rewards.Add(new SignItem { ItemType = SignItem.Types.SignItemType.Gold, Num = Gold(me, seconds) });
        int gems = Dice.Next(rules.GemDropRate[1], rules.GemDropRate[^1] + 1);
        int tokens = Dice.Next(rules.SailorsDropRate[1], rules.SailorsDropRate[^1] + 1);
        // The longer he was away, the more kinds of cargo there are.
        for (int i = 1; i < stage; i++)
            answer.Rewards.Add(Dice.Throw(rules.EventDropRate) switch
            {
                1 => Piece(me, rules.PartsDropRate),
                2 => new SignItem { ItemType = SignItem.Types.SignItemType.Gem, Num = gems },
                3 => new SignItem { ItemType = SignItem.Types.SignItemType.CrewToken, Num = tokens },
                _ => CaptainPiece(me, rules.CaptainsDropRate),
            });
        foreach (var reward in answer.Rewards) Gifts.Give(me, Prize.Of(reward));
        Server.Done(me, DailyTasks.IdleReward);
        return answer;
    }

    GetKillSeaMonsterRewardsA SinkMonster(Account me, GetKillSeaMonsterRewardsR ask)
    {
        if (me.SeaMonsterDay == Calendar.Day) return new GetKillSeaMonsterRewardsA();
        me.SeaMonsterDay = Calendar.Day;
        var reward = new SignItem { ItemType = SignItem.Types.SignItemType.Gem, Num = Config.octopus.Row.AwardGem };
        Gifts.Give(me, Prize.Of(reward));
        Server.Done(me, DailyTasks.SeaMonster);
        return new GetKillSeaMonsterRewardsA { Reward = reward };
    }

    /// <summary>Every hour has its own row; later ones are like the last.</summary>
    static int Gold(Account me, int seconds)
    {
        var hours = Config.on_hook.All;
        double gold = 0;
        for (int hour = 0; hour * Hour < seconds; hour++)
            gold += hours[Math.Min(hour, hours.Count - 1)].OfflineGold[Growth.League(me)] * Math.Min(1.0, (double)(seconds - hour * Hour) / Hour);
        return (int)gold;
    }

    SignItem Piece(Account me, IReadOnlyList<float> byQuality) => new()
    {
        ItemType = SignItem.Types.SignItemType.Pice,
        Pices = new Pice { ShipCfgId = Pieces.AnyShip(me, byQuality, Dice).CfgId, PiceType = Dice.Pick(Pieces.Modules), PiceCnt = Dice.Next(1, MostParts + 1) },
    };

    SignItem CaptainPiece(Account me, IReadOnlyList<float> byQuality) => new()
    {
        ItemType = SignItem.Types.SignItemType.Pice,
        Pices = new Pice { CapCfgId = Pieces.AnyCaptain(me, byQuality, Dice).CfgId, PiceCnt = Dice.Next(1, MostParts + 1) },
    };
}
