using Msg;

namespace Korvane;

/// <summary>What the clan still lacks for its next level, and what a member can give for it each day.</summary>
public sealed partial class ClanLvUpMgr : BaseDialog, IDraws
{
    const int FundAnIcon = 5;

    public required Image CurLvIcon { get; init; }
    public required Image NextLvIcon { get; init; }
    public required Image TopLvIcon { get; init; }

    /// <summary>While there is a level above.</summary>
    public required Node UnTopPanel { get; init; }
    public required Node HasTopPanel { get; init; }

    public required Image FundBar { get; init; }
    public required Text FundText { get; init; }
    public required Image TokenBar { get; init; }
    public required Text TokenText { get; init; }

    public required Button LvUpBtn { get; init; }

    /// <summary>Says who may, to who may not.</summary>
    public required Node LvUpCondition { get; init; }

    public required LanguageLabel Tips { get; init; }

    /// <summary>A film, gold, gems.</summary>
    public required IReadOnlyList<Gift> Items { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    /// <summary>When members may give again: after the daily reset, and a day after they have joined.</summary>
    public static DateTimeOffset NextTime => Me.ContributionTimes < 1 && Me.ClanRefreshTime > Me.ClanActiveTime ? Me.ClanRefreshTime : Me.ClanActiveTime;

    public void Draw()
    {
        if (GameData.OwnClan is not { } clan)
        {
            CloseAnim();
            return;
        }
        var levels = Config.clan_lvup.All;
        int level = Math.Max(1, clan.Lv);
        bool isTop = level >= levels.Count;
        (UnTopPanel.Active, HasTopPanel.Active) = (!isTop, isTop);
        TopLvIcon.Sprite = CurLvIcon.Sprite = ShipResources.GetGuildLvSpr(level);
        if (!isTop)
        {
            var cost = levels[level - 1];
            NextLvIcon.Sprite = ShipResources.GetGuildLvSpr(level + 1);
            (FundBar.Fill, FundText.Content) = (Math.Min(1, clan.Fund / (float)cost.CostFund), $"{LanguagesTool.Number(clan.Fund)} / {LanguagesTool.Number(cost.CostFund)}");
            (TokenBar.Fill, TokenText.Content) = (Math.Min(1, clan.Token / (float)cost.CostToken), $"{LanguagesTool.Number(clan.Token)} / {LanguagesTool.Number(cost.CostToken)}");
            (LvUpBtn.Node.Active, LvUpCondition.Active) = (ClanRights.Leads, !ClanRights.Leads);
            LvUpBtn.Enable(clan.Fund >= cost.CostFund && clan.Token >= cost.CostToken);
        }
        Tips.UpdateParams($"{Me.ContributionTimes}");
        bool isOpen = Me.ContributionTimes > 0 && Me.ClanActiveTime <= GameData.Now;
        foreach (var item in Items)
        {
            item.Btn.Enable(isOpen);
            (item.Price.Active, item.RemainingTime.Node.Active) = (isOpen, !isOpen);
            item.RemainingTime.End = NextTime;
        }
    }

    void Contribute(int type)
    {
        int cost = Config.contribution.Of(type).Cost;
        if (type == Contributions.Film) Run(IWatch());
        else if (type == Contributions.Gold ? Menu.CheckGoldEnough(cost) : Menu.CheckDiamondEnough(cost))
        {
            SoundMgr.Play("ButtonOn");
            Run(IContribute(type));
        }
        else SoundMgr.Play("ErrorSound");
    }

    async Routine IWatch()
    {
        if (await Menu.Busy(ADUtil.Watch(GetChestAdChannelR.Types.AdPos.Contribution))) await IContribute(Contributions.Film);
    }

    async Routine IContribute(int type)
    {
        var rlt = await Menu.Busy(Client.Contribution(type));
        if (rlt == ContributionA.Types.Rlt.Success)
        {
            Menu.Gather("clan-fund", Config.contribution.Of(type).GetFund / FundAnIcon, Items[type - 1].Btn.Node, FundBar.Node);
        }
        else Menu.ShowTips(rlt == ContributionA.Types.Rlt.ErrNotHasTimes ? "[[clan_gives_max]]" : "[[refused]]");
    }

    void LvUp()
    {
        SoundMgr.Play("ButtonOn");
        Run(ILvUp());
    }

    async Routine ILvUp()
    {
        switch (await Menu.Busy(Client.ClanLvUp()))
        {
            case ClanLvUpA.Types.Rlt.Success: break;
            case ClanLvUpA.Types.Rlt.NotLeaderErr: Menu.ShowTips("[[job_not_match]]"); break;
            case ClanLvUpA.Types.Rlt.FullLvErr: Menu.ShowTips("[[captain_skill_up_top]]"); break;
            case ClanLvUpA.Types.Rlt.FundNotEnoughErr: Menu.ShowTips("[[clan_fund_not_enough]]"); break;
            case ClanLvUpA.Types.Rlt.MedalNotEnoughErr: Menu.ShowTips("[[clan_token_not_enough]]"); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    void ShowRank()
    {
        SoundMgr.Play("ButtonOn");
        Run(IGetRank());
    }

    async Routine IGetRank()
    {
        var a = await Menu.Busy(Client.TodayContributionRank());
        Menu.Open<ContributionRankMgr>(rank =>
        {
            rank.Init(a.Members);
            rank.SetPreUI(Node);
        });
    }

    /// <summary>A way to give something.</summary>
    /// <param name="Price">Makes room for the time while nothing can be given.</param>
    public sealed record Gift(Button Btn, Node Price, Countdown RemainingTime);
}
