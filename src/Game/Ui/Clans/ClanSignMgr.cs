using Msg;

namespace Korvane;

/// <summary>The clan's log: every member signs in it once a day, and its wages are paid over it.</summary>
public sealed partial class ClanSignMgr : BaseDialog, IDraws
{
    const int PrestigeAnIcon = 5;

    /// <summary>How many have signed today.</summary>
    public required LanguageLabel HasSignText { get; init; }

    /// <summary>Of the first few.</summary>
    public required Node[] Signatures { get; init; }

    public required Button SignBtn { get; init; }
    public required Node SignBtnText { get; init; }

    /// <summary>Until he can sign again.</summary>
    public required Countdown SignRemainigTime { get; init; }

    public required Image PrestigeBar { get; init; }
    public required Text ProgressText { get; init; }
    public required Button SendBtn { get; init; }

    /// <summary>Says who pays, to who doesn't.</summary>
    public required Node ConditionBg { get; init; }

    public required LanguageLabel RemainingTimes { get; init; }
    public required Image WageIcon { get; init; }
    public required Text WageNum { get; init; }
    public required Button ReceiveWageBtn { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    public void Draw()
    {
        if (GameData.OwnClan is not { } clan)
        {
            CloseAnim();
            return;
        }
        int signed = clan.Members.Count(member => member.HasSign);
        HasSignText.UpdateParams($"{signed}");
        for (int i = 0; i < Signatures.Length; i++) Signatures[i].Active = i < signed;
        bool maySign = !Me.HasClanSign && Me.ClanActiveTime <= GameData.Now;
        SignBtn.Enable(maySign);
        (SignBtnText.Active, SignRemainigTime.Node.Active) = (maySign, !maySign);
        SignRemainigTime.End = Me.HasClanSign && Me.ClanRefreshTime > Me.ClanActiveTime ? Me.ClanRefreshTime : Me.ClanActiveTime;

        var wages = Config.clan_lvup.Of(Math.Max(1, clan.Lv));
        (PrestigeBar.Fill, ProgressText.Content) = (Math.Min(1, clan.Prestige / (float)wages.WageNeedMinPrestige), $"{LanguagesTool.Number(clan.Prestige)} / {LanguagesTool.Number(wages.WageNeedMinPrestige)}");
        (SendBtn.Node.Active, ConditionBg.Active) = (ClanRights.Leads, !ClanRights.Leads);
        SendBtn.Enable(clan.Prestige >= wages.WageNeedMinPrestige && clan.WageTimes < wages.WageMaxCount);
        RemainingTimes.UpdateParams($"{Math.Max(0, wages.WageMaxCount - clan.WageTimes)}");

        WageNum.Content = $"+{LanguagesTool.Number(Me.CanReceiveWage)}";
        ReceiveWageBtn.Enable(Me.CanReceiveWage > 0);
    }

    void Press(Func<Routine> what)
    {
        SoundMgr.Play("ButtonOn");
        Run(what());
    }

    async Routine ISign()
    {
        var rlt = await Menu.Busy(Client.ClanSign());
        if (rlt == ClanDailySignA.Types.Rlt.Success) Menu.Gather("prestige", Config.clan.Row.SignRewardPrestige / PrestigeAnIcon, SignBtn.Node, PrestigeBar.Node);
        else if (rlt == ClanDailySignA.Types.Rlt.Other) Menu.ShowTips("[[refused]]");
    }

    void SendWage()
    {
        SoundMgr.Play("ButtonOn");
        if (Me.HasClanSign) Run(ISendWage());
        else Menu.ShowPromptDialog("[[no_clan_sign_tips]]", 2).SetBtn1ClickedEvent(() => Menu.Play(ISendWage()));
    }

    /// <summary>They arrive as a notice, with everybody.</summary>
    static async Routine ISendWage()
    {
        switch (await Menu.Busy(Client.SendClanWelfare()))
        {
            case SendClanWelfareA.Types.Rlt.Success: Menu.ShowTips("[[send_clan_wage_suceess]]"); break;
            case SendClanWelfareA.Types.Rlt.NotLeaderErr: Menu.ShowTips("[[job_not_match]]"); break;
            case SendClanWelfareA.Types.Rlt.PrestigeNotEnoughErr: Menu.ShowTips("[[clan_prestige_not_enough]]"); break;
            case SendClanWelfareA.Types.Rlt.NotHasTimesErr: break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    async Routine IReceive()
    {
        if (await Menu.Busy(Client.ReceiveClanWelfare()) == ReceiveClanWelfareA.Types.Rlt.Success) Menu.AnimationGetGold(WageIcon.Node, toC: false);
        else Menu.ShowTips("[[refused]]");
    }

    async Routine IGetSignList()
    {
        var a = await Menu.Busy(Client.TodaySignMemberList());
        Menu.Open<ClanSignListMgr>(list =>
        {
            list.Init(a.Members);
            list.SetPreUI(Node);
        });
    }
}
