using Msg;

namespace Korvane;

/// <summary>
/// The campaign. Stages are played on the client alone; this office says which are open, what may be chosen between them and what
/// they pay. A report, a choice or a revival is insisted on: it may come twice, and counts once.
/// </summary>
sealed class CampaignOffice : Office
{
    const int Choices = 3;

    readonly EndlessOffice _endless;

    public CampaignOffice(MainServer server) : base(server)
    {
        _endless = new EndlessOffice(server);
        On<GetPveInfoR>(Show);
        On<StartPveBattleR>(Start);
        On<BackToPveBattleR>(GoOn);
        On<FinishPveBattleR>(Finish);
        On<ChoosePveBuffR>((me, ask) => new ChoosePveBuffA { IsSuccess = Choose(me, ask) });
        On<PveRebornR>((me, ask) => new PveRebornA { Rlt = Return(me, ask.RebornType), CurGem = me.Info.Gem });
        On<ReceivePveRewardR>((me, ask) => new ReceivePveRewardA { Rlt = TakeReward(me, ask) });
    }

    static Config.pve_config.Types.Record Rules => Config.pve_config.Row;

    GetPveInfoA Show(Account me, GetPveInfoR ask) => _endless.Complete(me, new GetPveInfoA
    {
        PveIndex = me.Chapter, PveSubIndex = me.Chapter < Campaign.EndlessChapter ? me.Run?.Stage ?? 0 : 0, BestSubIndex = me.BestStage,
        PveRewardProcess = string.Join(',', me.ChapterRewards), IsCanPlayFinal = CanPlayEndless(me), NextCanPlayFinalTime = UntilEndless(me),
    });

    bool CanPlayEndless(Account me)
    {
        if (me.EndlessDay != Calendar.Day) (me.EndlessDay, me.EndlessRuns) = (Calendar.Day, 0);
        return me.EndlessRuns < Rules.FModeTimes;
    }

    int UntilEndless(Account me) => CanPlayEndless(me) ? 0 : Calendar.DayEnds;

    StartPveBattleA Start(Account me, StartPveBattleR ask)
    {
        // Before its first choice a run that is asked for again is the same: the game may have been closed over it.
        if (me.Run is { Stage: 1, LastChoice: -1 } begun && begun.Ship == ask.ShipCfgId)
        {
            begun.Hp = ask.CurHp;
            return new StartPveBattleA { IsOk = true, BuffIds = { begun.Offered }, NextCanPlayFinalTime = UntilEndless(me) };
        }
        bool ok = me.Ship(ask.ShipCfgId) is { Builded: true } && Growth.BestLeague(me) >= Config.unlock_sys.Row.Pve
            && (me.Chapter < Campaign.EndlessChapter || CanPlayEndless(me));
        if (!ok) return new StartPveBattleA { NextCanPlayFinalTime = UntilEndless(me) };
        if (me.Chapter == Campaign.EndlessChapter) me.EndlessRuns++;
        me.Run = new CampaignRun { Ship = ask.ShipCfgId, Hp = ask.CurHp, Seconds = (int)Rules.BattleDurTime };
        Offer(me.Run);
        return new StartPveBattleA { IsOk = true, BuffIds = { me.Run.Offered }, NextCanPlayFinalTime = UntilEndless(me) };
    }

    static BackToPveBattleA GoOn(Account me, BackToPveBattleR ask) => me.Run is not { } run ? new BackToPveBattleA() : new BackToPveBattleA
    {
        ShipCfgId = run.Ship, CurHp = run.Hp, BuffIds = { run.Buffs }, HasRebirthTime = run.CanReturn, CurIndex = run.Stage, RemainingTime = run.Seconds,
    };

    FinishPveBattleA Finish(Account me, FinishPveBattleR report)
    {
        if (me.Run == null && report.CurIndex == Stages(me.Chapter - 1)) return new FinishPveBattleA { IsValid = true };      // the chapter's end again
        if (me.Run is not { } run || report.ShipCfgId != run.Ship) return new FinishPveBattleA();
        bool isRepeated = report.CurIndex == run.Stage - 1;
        if (report.CurIndex != run.Stage && !isRepeated) return new FinishPveBattleA();
        if (!report.IsWin)
        {
            me.Run = null;
            return new FinishPveBattleA { IsValid = true };
        }
        if (!isRepeated) Win(me, run, report);
        return new FinishPveBattleA { IsValid = true, IsWatchAd = run.VideoSeconds > 0, BuffIds = { run.Offered } };
    }

    void Win(Account me, CampaignRun run, FinishPveBattleR report)
    {
        me.BestStage = Math.Max(me.BestStage, run.Stage);
        if (me.Chapter == Campaign.EndlessChapter) _endless.Count(me, run.Ship, run.Stage, (int)Rules.BattleDurTime - report.RemainingTime);
        else if (run.Stage >= Stages(me.Chapter))
        {
            me.Chapter++;
            (me.BestStage, me.Run) = (0, null);
            run.Offered.Clear();
            return;
        }
        run.Hp = report.CurHp;
        run.Seconds = Math.Clamp(report.RemainingTime, 0, run.Seconds + run.VideoSeconds);
        // Who runs short of time may get more for a video, in place of a perk or a repair.
        run.VideoSeconds = run.Stage % Rules.AdInterval == 0 && run.Seconds < Rules.BattleDurTime / 2 && Dice.NextDouble() < Rules.AdRate ? (int)Rules.AdRecoverHpRate : 0;
        run.Stage++;
        Offer(run);
    }

    static int Stages(int chapter) => Config.pve.All.Count(stage => stage.Area == chapter);

    /// <summary>Some of what he can still use; a ship that was hurt may be repaired instead.</summary>
    void Offer(CampaignRun run)
    {
        run.LastChoice = -1;
        run.Offered.Clear();
        if (run.VideoSeconds > 0) return;
        var open = Config.pve_buff.All.Select(buff => buff.Id).Where(id => !run.Full.Contains(id)).ToArray();
        Dice.Shuffle(open);
        run.Offered = [.. open.Take(run.Stage > 1 ? Choices - 1 : Choices)];
        if (run.Stage > 1) run.Offered.Add(Campaign.Repair);
    }

    static bool Choose(Account me, ChoosePveBuffR choice)
    {
        if (me.Run is not { } run) return false;
        if (run.LastChoice == choice.BuffId) return true;
        if (!run.Offered.Contains(choice.BuffId)) return false;
        run.LastChoice = choice.BuffId;
        run.Offered.Clear();
        if (choice.BuffId == Campaign.Repair) run.Hp = choice.MaxHp;
        else run.Buffs.Add(choice.BuffId);
        if (choice.Except) run.Full.Add(choice.BuffId);
        return true;
    }

    /// <summary>One return a run. A repeated question gets the first answer and costs nothing more.</summary>
    static PveRebornA.Types.Rlt Return(Account me, int kind)
    {
        if (me.Run is not { } run) return PveRebornA.Types.Rlt.Other;
        if (kind == Rebirths.GiveUp) run.CanReturn = false;
        if (kind == Rebirths.GiveUp || !run.CanReturn && run.ReturnedAt == run.Stage) return PveRebornA.Types.Rlt.Success;
        if (!run.CanReturn) return PveRebornA.Types.Rlt.RebornTimesErr;
        if (kind is not (Rebirths.ForGems or Rebirths.ForVideo)) return PveRebornA.Types.Rlt.Other;
        if (kind == Rebirths.ForGems)
        {
            if (me.Info.Gem < Rules.RebirthGem) return PveRebornA.Types.Rlt.NotEnoughGemErr;
            me.Info.Gem -= Rules.RebirthGem;
        }
        (run.CanReturn, run.ReturnedAt) = (false, run.Stage);
        return PveRebornA.Types.Rlt.Success;
    }

    /// <summary>Rewards are taken in their order, each once its stage is cleared. The client adds the gems that the tables name.</summary>
    static ReceivePveRewardA.Types.Rlt TakeReward(Account me, ReceivePveRewardR ask)
    {
        if (ask.Idx < 1 || ask.Idx > Campaign.EndlessChapter) return ReceivePveRewardA.Types.Rlt.Other;
        int taken = me.ChapterRewards[ask.Idx - 1], stage = Rules.FModeRewardLevel * (taken + 1), gems = Rules.FModeRewardGem;
        if (ask.Idx < Campaign.EndlessChapter)
        {
            var rewards = Config.pve_reward.Of(ask.Idx);
            if (taken >= rewards.Level.Count) return ReceivePveRewardA.Types.Rlt.Other;
            (stage, gems) = (rewards.Level[taken], rewards.RewardGem[taken]);
        }
        if (ask.SubIdx != stage) return ReceivePveRewardA.Types.Rlt.Other;
        if (ask.Idx > me.Chapter || ask.Idx == me.Chapter && me.BestStage < stage) return ReceivePveRewardA.Types.Rlt.NotFinishErr;
        me.ChapterRewards[ask.Idx - 1]++;
        me.Info.Gem += gems;
        return ReceivePveRewardA.Types.Rlt.Success;
    }
}
