using Msg;

namespace Korvane;

/// <summary>
/// The chests that victories bring. One unlocks at a time, on and on while the player is away; another one may queue behind it.
/// Opening early costs gems for the time that is left.
/// </summary>
sealed class ChestOffice : Office
{
    const int ForGems = 1;

    /// <summary>The guide to opening a chest before its time, and where the numbers begin by which clients report the steps of guides.</summary>
    const int HasteGuide = 7, Steps = 10_000, StepsOfAGuide = 100;

    public ChestOffice(MainServer server) : base(server)
    {
        On<BattleChestsR>((me, _) => new BattleChestsA { Chests = { Show(me) } });
        On<OpenChestR>((me, ask) => new OpenChestA { Rlt = Unlock(me, ask.Idx), LeftChests = { Show(me) } });
        On<ChestLineUpR>((me, ask) => new ChestLineUpA
        {
            Rlt = Queue(me, ask.Idx), LeftChests = { Show(me).Where(chest => chest.Idx == ask.Idx) },
        });
        On<PickChestR>(Pick);
        On<ReduceChestTimeByAdR>(Hasten);
        On<PickExtraChestR>(PickExtra);
        server.OnSnapshot += (me, player) =>
        {
            if (me.Info.ExtraChest is { } extra) player.ExtraChest = extra;
        };
    }

    static ServerRules.ChestRules Rules => ServerRules.Of.Chests;

    /// <summary>Gives the chest that a battle has brought, if there is a place for it. The very first one is open at once.</summary>
    public BattleChest? Win(Account me, bool won, bool isBest)
    {
        var order = Config.loot_box.Row.BoxQuality;
        var first = ServerRules.Of.Welcome.Chests;
        int league = Growth.League(me), kind = me.ChestsWon < first.Length ? first[me.ChestsWon] : order[me.ChestsWon % order.Count];
        if (won && me.Info.WinTimes % Config.game_config.Row.SpecialChestNum == 0)
            me.Info.ExtraChest = new BattleChest
            {
                Quality = order[(me.ChestsWon + 1) % order.Count], Arena = league,
                RemainTime = Config.game_config.Row.SpecialChestOpenDur,
            };

        int place = Enumerable.Range(1, Rules.Slots).FirstOrDefault(idx => me.Chests.TrueForAll(one => one.Idx != idx));
        if (place == 0) return null;
        var chest = new BattleChest { Idx = place, Quality = kind, Arena = league, Mvp = isBest, AdOpenTimes = ServerRules.Of.Videos.ChestTimes };
        if (me.ChestsWon++ == 0)
        {
            chest.State = ChestStates.Unlocking;
            me.ChestReady[place] = Calendar.Now;
        }
        me.Chests.Add(chest);
        return chest;
    }

    OpenChestA.Types.Rlt Unlock(Account me, int idx)
    {
        MoveOn(me);
        if (me.Chests.Find(chest => chest.Idx == idx) is not { } chest) return OpenChestA.Types.Rlt.ErrNotExist;
        if (chest.State != ChestStates.Locked) return OpenChestA.Types.Rlt.Other;
        if (me.Chests.Exists(other => IsUnderWay(me, other))) return OpenChestA.Types.Rlt.ErrOtherOpening;
        Begin(me, chest, Calendar.Now);
        return OpenChestA.Types.Rlt.Success;
    }

    ChestLineUpA.Types.Rlt Queue(Account me, int idx)
    {
        MoveOn(me);
        if (me.PassVip < 1) return ChestLineUpA.Types.Rlt.ErrNotIsVip;
        if (me.Chests.Find(chest => chest.Idx == idx) is not { } chest) return ChestLineUpA.Types.Rlt.ErrNotExist;
        if (chest.State != ChestStates.Locked || !me.Chests.Exists(other => IsUnderWay(me, other)) || me.Chests.Exists(other => other.State == ChestStates.Queued))
            return ChestLineUpA.Types.Rlt.ErrErrorState;
        chest.State = ChestStates.Queued;
        return ChestLineUpA.Types.Rlt.Success;
    }

    PickChestA Pick(Account me, PickChestR ask)
    {
        MoveOn(me);
        var answer = new PickChestA { Diamond = me.Info.Gem };
        if (me.Chests.Find(chest => chest.Idx == ask.Idx) is not { } chest)
        {
            answer.Rlt = PickChestA.Types.Rlt.ErrNotExist;
            return answer;
        }
        int left = Left(me, chest), price = ask.IsPickByDiamond == ForGems && !IsGift(me) ? Hurry.Gems(left) : 0;
        if (ask.IsPickByDiamond != ForGems && (chest.State != ChestStates.Unlocking || left > 0))
        {
            (answer.Rlt, answer.RemainTime) = (PickChestA.Types.Rlt.ErrNotFinished, left);
            return answer;
        }
        if (me.Info.Gem < price)
        {
            answer.Rlt = PickChestA.Types.Rlt.ErrGemNotEnough;
            return answer;
        }
        me.Info.Gem -= price;
        if (ask.IsPickByDiamond == ForGems && IsGift(me)) me.Guides.Add(HasteGuide);
        me.Chests.Remove(chest);
        me.ChestReady.Remove(chest.Idx);
        if (IsQueueFree(me) && me.Chests.Find(other => other.State == ChestStates.Queued) is { } next) Begin(me, next, Calendar.Now);

        var loot = Loot.Open(me, chest.Quality, chest.Arena, Dice, chest.Mvp);
        Server.Done(me, DailyTasks.OpenChest);
        return new PickChestA
        {
            Rlt = PickChestA.Types.Rlt.Success, Pices = { loot.Pices }, Gold = loot.Gold, Diamond = me.Info.Gem, LeftChests = { Show(me) },
        };
    }

    /// <summary>A new player who is led to it opens one before its time for nothing.</summary>
    static bool IsGift(Account me) => me.IsPupil && (me.GuideStep - Steps) / StepsOfAGuide == HasteGuide && !me.Guides.Contains(HasteGuide);

    /// <summary>A video was watched for it.</summary>
    ReduceChestTimeByAdA Hasten(Account me, ReduceChestTimeByAdR ask)
    {
        MoveOn(me);
        if (me.Chests.Find(chest => chest.Idx == ask.ChestIndex) is not { } chest) return new ReduceChestTimeByAdA();
        if (chest.AdOpenTimes > 0 && IsUnderWay(me, chest))
        {
            chest.AdOpenTimes--;
            var ready = me.ChestReady[chest.Idx].AddMinutes(-Hurry.VideoMinutes);
            me.ChestReady[chest.Idx] = ready > Calendar.Now ? ready : Calendar.Now;      // not earlier: the next in the queue begins then
        }
        return new ReduceChestTimeByAdA { RemainTime = Left(me, chest) };
    }

    PickExtraChestA PickExtra(Account me, PickExtraChestR ask)
    {
        var answer = new PickExtraChestA { Rlt = PickExtraChestA.Types.Rlt.ErrNotExist };
        if (me.Info.ExtraChest is { } chest)
        {
            answer.Rlt = !ask.IsPick ? PickExtraChestA.Types.Rlt.ErrGiveUp
                : me.Info.Gem < Hurry.Gems(chest.RemainTime) ? PickExtraChestA.Types.Rlt.ErrGemNotEnough
                : PickExtraChestA.Types.Rlt.Success;
            if (answer.Rlt != PickExtraChestA.Types.Rlt.ErrGemNotEnough) me.Info.ExtraChest = null;
            if (answer.Rlt == PickExtraChestA.Types.Rlt.Success)
            {
                me.Info.Gem -= Hurry.Gems(chest.RemainTime);
                var loot = Loot.Open(me, chest.Quality, chest.Arena, Dice, chest.Mvp);
                answer.Gold = loot.Gold;
                answer.Pices.AddRange(loot.Pices);
                Server.Done(me, DailyTasks.OpenChest);
            }
        }
        answer.Diamond = me.Info.Gem;
        return answer;
    }

    /// <summary>A queued chest has begun when the one before it was done, however long ago.</summary>
    void MoveOn(Account me)
    {
        if (me.Chests.Find(chest => chest.State == ChestStates.Queued) is not { } next || !IsQueueFree(me)) return;
        Begin(me, next, me.ChestReady.Values.DefaultIfEmpty(Calendar.Now).Max());
    }

    bool IsQueueFree(Account me) => !me.Chests.Exists(chest => IsUnderWay(me, chest));

    bool IsUnderWay(Account me, BattleChest chest) => chest.State == ChestStates.Unlocking && Left(me, chest) > 0;

    static void Begin(Account me, BattleChest chest, DateTime at)
    {
        chest.State = ChestStates.Unlocking;
        me.ChestReady[chest.Idx] = at.AddSeconds(Duration(chest));
    }

    IEnumerable<BattleChest> Show(Account me)
    {
        MoveOn(me);
        foreach (var chest in me.Chests) chest.RemainTime = Left(me, chest);
        return me.Chests;
    }

    int Left(Account me, BattleChest chest) => chest.State == ChestStates.Unlocking ? Calendar.Until(me.ChestReady[chest.Idx]) : Duration(chest);

    static int Duration(BattleChest chest) => Config.chest.Of(chest.Quality).OpenDuration;
}
