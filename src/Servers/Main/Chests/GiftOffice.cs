using Msg;

namespace Korvane;

/// <summary>Chests that cost nothing: three gifts a day, and the league's at the end of a week.</summary>
sealed class GiftOffice : Office
{
    const int AllTaken = 4;

    static readonly int[] _gifts = [1, 9, 10];

    public GiftOffice(MainServer server) : base(server)
    {
        On<PickFreeChestR>(PickGift);
        On<PickLeagueChestR>(PickLeague);
        server.OnSnapshot += (me, player) =>
        {
            player.FreeProcess = Step(me);
            player.LastDaily = Calendar.Since(me.LastGift);
            player.LeagueState = League(me);
        };
    }

    /// <summary>At the end of a week everybody who was in the league has a chest to take.</summary>
    int League(Account me)
    {
        if (me.LeagueWeek != Calendar.Week)
        {
            if (me.LeagueWeek != 0 && Growth.BestLeague(me) >= Config.unlock_sys.Row.League) me.Info.LeagueState = LeagueStates.Chest;
            me.LeagueWeek = Calendar.Week;
        }
        return me.Info.LeagueState;
    }

    /// <summary>Which gift comes next. A new day begins with the first.</summary>
    public int Step(Account me)
    {
        if (me.GiftDay != Calendar.Day) (me.GiftDay, me.GiftStep) = (Calendar.Day, 1);
        return me.GiftStep;
    }

    PickFreeChestA PickGift(Account me, PickFreeChestR ask)
    {
        int step = Step(me);
        var answer = new PickFreeChestA { FreeProcess = step, GiftRefreshTime = Calendar.DayEnds, LastDaily = Calendar.Since(me.LastGift) };
        if (step == AllTaken || step > 1 && Calendar.Since(me.LastGift) < Config.game_config.Row.GiftDur)
        {
            answer.Rlt = PickFreeChestA.Types.Rlt.ErrTimeErr;
            return answer;
        }
        var loot = Loot.Open(me, _gifts[step - 1], Growth.League(me), Dice);
        (me.GiftStep, me.LastGift) = (step + 1, Calendar.Now);
        (answer.Rlt, answer.Gold, answer.FreeProcess, answer.LastDaily) = (PickFreeChestA.Types.Rlt.Success, loot.Gold, me.GiftStep, 0);
        answer.Pices.AddRange(loot.Pices);
        return answer;
    }

    PickLeagueChestA PickLeague(Account me, PickLeagueChestR ask)
    {
        if (League(me) != LeagueStates.Chest) return new PickLeagueChestA { Rlt = PickLeagueChestA.Types.Rlt.ErrNotExist };
        me.Info.LeagueState = LeagueStates.Chart;
        var loot = Loot.Open(me, Config.game_config.Row.LeagueBoxId, Growth.League(me), Dice);
        return new PickLeagueChestA { Rlt = PickLeagueChestA.Types.Rlt.Success, SeasonEnd = Calendar.WeekEnds, Gold = loot.Gold, Pices = { loot.Pices } };
    }
}
