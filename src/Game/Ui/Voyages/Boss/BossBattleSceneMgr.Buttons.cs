using Msg;

namespace Korvane;

/// <summary>What one can do about her.</summary>
public sealed partial class BossBattleSceneMgr
{
    void ToBattle()
    {
        if (!Menu.MayBegin()) return;
        SoundMgr.Play("ButtonOn");
        Menu.ChangeToBattleReady4Boss();
    }

    /// <summary>Looks at the end of the fight, and takes the gems if there are any.</summary>
    void ReceiveReward()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IGetReward());
    }

    async Routine IGetReward()
    {
        await Menu.Busy(Client.ReceiveClanBossReward());
        if (ReceiveBtn.IsShown) Menu.AnimationGetDiamond(KillReward, 0, toC: false);
        await IRefresh();
    }

    void ShowMoreRank()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IGetRankInfo());
    }

    async Routine IGetRankInfo()
    {
        var ranking = await Menu.Busy(Client.GetClanBossDamageRank());
        Members = [.. ranking.Players.OrderBy(member => member.Rank)];
        if (Members.FirstOrDefault(member => member.Id == Me.Id) is { } own) (_info.DamageRank, _info.Damage) = (own.Rank, own.Damage);
        ShowMembers();
        Menu.Open<BossBattleDamageRankMgr>(dialog => dialog.Init(Members));
    }

    void ShowRules()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<BossBattleRulesMgr>(rules => rules.Init(Lv));
    }

    void ResetBoss(int method)
    {
        if (method != BossRecall.ForFund && Me.Gem < Rules.ResetCostToken)
        {
            SoundMgr.Play("ErrorSound");
            Menu.ShowTips("[[diamond_not_enough]]");
            return;
        }
        SoundMgr.Play("ButtonOn");
        Menu.ShowPromptDialog("[[reset_boss_tips]]", 2).SetBtn1ClickedEvent(() =>
        {
            SoundMgr.Play("ButtonOn");
            Menu.Play(IReset(method));
        });
    }

    /// <summary>Once she is back, she is to be seen.</summary>
    async Routine IReset(int method)
    {
        var result = await Menu.Busy(Client.ResetClanBoss(method));
        switch (result)
        {
            case ResetClanBossA.Types.Rlt.Success: break;
            case ResetClanBossA.Types.Rlt.NotEnoughFundErr: Menu.ShowTips("[[clan_fund_not_enough]]"); return;
            case ResetClanBossA.Types.Rlt.NotLeaderErr:
                Menu.ShowTips("[[job_not_match]]");
                ResetBtn2.Active = false;
                return;
            case ResetClanBossA.Types.Rlt.HasRestErr: Menu.ShowTips("[[boss_has_reset]]"); break;
            default: Menu.ShowTips($"{result}"); return;
        }
        await IRefresh();
    }
}
