using Msg;

namespace Korvane;

/// <summary>The clan's hall: what it owns, what a member does here every day, and the ways to all that he can do for it.</summary>
public sealed partial class GuildMainMgr : Component, IDraws
{
    public required Image Banner { get; init; }
    public required Image Icon { get; init; }
    public required Text NameText { get; init; }
    public required Text IdText { get; init; }
    public required Image Flag { get; init; }
    public required Text Des { get; init; }

    /// <summary>Who may join, and with what score.</summary>
    public required LanguageLabel Condition { get; init; }

    public required Amount FundValue { get; init; }
    public required Amount TokenValue { get; init; }
    public required Amount PrestigeValue { get; init; }

    /// <summary>The member's own tokens.</summary>
    public required Amount ContributionValue { get; init; }

    public required Amount WeeklyActive { get; init; }
    public required Amount SeasonActive { get; init; }

    public required Text MemberNum { get; init; }
    public required LanguageLabel GivesLeft { get; init; }
    public required LanguageLabel PacksWaiting { get; init; }
    public required Countdown ShopTime { get; init; }

    public required Node SignDot { get; init; }
    public required Node ContributionDot { get; init; }
    public required Node GiftDot { get; init; }

    public required Button InviteBtn { get; init; }
    public required LanguageLabel QuiteText { get; init; }
    public required Node EditBtn { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;
    static Config.clan.Types.Record Rules => Config.clan.Row;

    public void Draw()
    {
        if (GameData.OwnClan is not { } clan) return;
        Banner.Sprite = $"GuildIcon/banner{clan.Icon}";
        ShipResources.SetGuildIcon(Icon, clan.Icon, clan.Lv);
        (NameText.Content, IdText.Content, Des.Content) = (clan.Name, $"#{clan.Tag}", clan.Description.Heard());
        Flag.Sprite = ShipResources.FlagSpr(GameData.GetFalgName(clan.Region));
        Condition.UpdateParams(ClanRights.ConditionOf(clan.Condition), LanguagesTool.Number(ClanCharter.RequiredScore(clan.RequireScoreIdx)));
        (FundValue.Value, TokenValue.Value, PrestigeValue.Value, ContributionValue.Value) = (clan.Fund, clan.Token, clan.Prestige, Me.ClanToken);
        (WeeklyActive.Value, SeasonActive.Value) = (clan.DonateWeekly, clan.Donations);
        MemberNum.Content = $"{clan.Members.Count} / {Rules.MaxMember}";
        GivesLeft.UpdateParams($"{Me.ContributionTimes}");
        ShopTime.End = Me.ClanRefreshTime;

        bool isIn = Me.ClanActiveTime <= GameData.Now;
        SignDot.Active = isIn && !Me.HasClanSign || Me.CanReceiveWage > 0;
        ContributionDot.Active = isIn && Me.ContributionTimes > 0;
        int packs = GameData.ClanPackList.Count(pack => !pack.IsReceived);
        GiftDot.Active = PacksWaiting.Node.Active = packs > 0;
        PacksWaiting.UpdateParams($"{packs}");

        EditBtn.Active = Me.ClanJob == ClanJob.Leader;
        InviteBtn.Node.Active = ClanRights.MayInvite;
        InviteBtn.Enable(clan.Members.Count < Rules.MaxMember);
        QuiteText.Value = Me.ClanJob == ClanJob.Leader && clan.Members.Count > 1 ? "[[hand_over_guild]]" : "[[quite]]";
    }

    protected override void OnShown() => Run(IGetClanInfo());

    /// <summary>What others have done meanwhile is not all told.</summary>
    static async Routine IGetClanInfo()
    {
        await Menu.Busy(Client.ClanData(Me.ClanTag));
        await Client.GetClanPackList();
    }

    void ShowGuildInfo() => GuildInfoMgr.Show(Me.ClanTag);

    /// <summary>A leader hands over first, unless nobody is left.</summary>
    public static void Quite()
    {
        SoundMgr.Play("ButtonOn");
        if (Me.ClanJob == ClanJob.Leader && GameData.OwnClan?.Members.Count > 1)
        {
            Menu.Open<GiveUpGuildMgr>();
            return;
        }
        var prompt = Menu.ShowPromptDialog(Me.ClanJob == ClanJob.Leader ? "[[quite_guild_prompt]]" : "[[clan_leave_tips]]", 2);
        prompt.SetBtn1ClickedEvent(() => Menu.Play(IQuite()));
    }

    static async Routine IQuite()
    {
        if (await Menu.Busy(Client.LeaveClan()) != LeaveClanA.Types.Rlt.Success) Menu.ShowTips("[[refused]]");
    }

    static void Tell(string rules)
    {
        SoundMgr.Play("ButtonOn");
        var dialog = Menu.Show<RulesMgr>();
        dialog.Init(rules);
        dialog.SetAlign(Align.Left);
    }

    static void Open<T>() where T : Component
    {
        SoundMgr.Play("ButtonOn");
        Menu.Open<T>();
    }

    static void ExchangePrestige()
    {
        if (ClanRights.Leads)
        {
            Open<ExchangeClanPrestigeMgr>();
            return;
        }
        SoundMgr.Play("ErrorSound");
        Menu.ShowTips("[[job_not_match]]");
    }
}
