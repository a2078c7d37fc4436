using Msg;

namespace Korvane;

/// <summary>The clan, and what one can do about another player.</summary>
public sealed partial class PlayerInfoSceneMgr
{
    public required Text GuildName { get; init; }
    public required LanguageLabel GuildJob { get; init; }
    public required Image GuildIcon { get; init; }
    public required Node Guild { get; init; }
    public required Node NoOwnGuildText { get; init; }

    /// <summary>Promote, demote, remove from the clan.</summary>
    public required Button GuildBtn1 { get; init; }
    public required Button GuildBtn2 { get; init; }
    public required Button GuildBtn3 { get; init; }

    public required Button EditNameBtn { get; init; }
    public required Button MakeFriendsBtn { get; init; }
    public required Button InviteJoinGuildBtn { get; init; }

    static MyPlayer Me => GameData.MyPlayerInfo!;

    void ShowClan(string tag, string name, ClanJob job, int icon, int lv)
    {
        Guild.Active = tag != "";
        NoOwnGuildText.Active = tag == "";
        if (tag == "") return;
        GuildName.Content = name;
        ShowJob(job);
        ShipResources.SetGuildIcon(GuildIcon, icon, lv);
    }

    void ShowJob(ClanJob job)
    {
        GuildJob.Value = $"[[guild_job{(int)job}]]";
        if (job != ClanJob.None) GuildJob.Get<Text>().Color = GameConfig.GuildJobColors[(int)job - 1].Darker(0.3f);
    }

    void ShowChoices()
    {
        EditNameBtn.Node.Active = Member == null;
        MakeFriendsBtn.Node.Active = Member != null && !GameData.MyFriends.ContainsKey(Member.Id);
        InviteJoinGuildBtn.Node.Active = Member is { ClanTag: "" } && ClanRights.MayInvite && MenuMgr.Ins!.Opened<InviteMgr>() == null;
        ShowOfficersChoices();
    }

    /// <summary>A leader moves everybody below him; a deputy may only send members away.</summary>
    void ShowOfficersChoices()
    {
        bool isOfficer = Member != null && Me.ClanTag != "" && Member.ClanTag == Me.ClanTag && Me.ClanJob > ClanJob.Elders;
        bool leads = isOfficer && Me.ClanJob == ClanJob.Leader;
        GuildBtn1.Node.Active = GuildBtn2.Node.Active = leads;
        GuildBtn3.Node.Active = leads || isOfficer && Member!.ClanJob == ClanJob.Member;
        if (!leads) return;
        GuildBtn1.Enable(Member!.ClanJob < Me.ClanJob - 1);
        GuildBtn2.Enable(Member.ClanJob > ClanJob.Member);
        GuildBtn3.Enable(Member.ClanJob == ClanJob.Member);
    }

    void ModifyJob(int by) => Run(IModifyJob(by));

    async Routine IModifyJob(int by)
    {
        SoundMgr.Play("ButtonOn");
        var job = Member!.ClanJob + by;
        if (await MenuMgr.Ins!.Busy(MainClient.Ins!.AdjustJob(Member.Id, job)) != AdjustJobA.Types.Rlt.Success) return;
        Member.ClanJob = job;
        ShowJob(job);
        ShowOfficersChoices();
    }

    async Routine IFire()
    {
        SoundMgr.Play("ButtonOn");
        if (await MenuMgr.Ins!.Busy(MainClient.Ins!.RemoveClanMember(Member!.Id)) != RemoveClanMemberA.Types.Rlt.Success) return;
        (Member.ClanTag, Member.ClanJob) = ("", ClanJob.None);
        ShowClan("", "", ClanJob.None, 0, 0);
        ShowOfficersChoices();
    }

    async Routine IMakeFriend()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.ShowTips(MakeFriendsUIMgr.TipsOf(await MenuMgr.Ins.Busy(MainClient.Ins!.MakeFriends(Member!.Id))));
        MakeFriendsBtn.Node.Active = false;
        MakeFriendsUIMgr.Ins?.Mark(Member.Id);
    }

    async Routine IInvite()
    {
        SoundMgr.Play("ButtonOn");
        var rlt = await MenuMgr.Ins!.Busy(MainClient.Ins!.ClanInvite(Member!.Id));
        InviteJoinGuildBtn.Node.Active = false;
        if (rlt == ClanInviteA.Types.Rlt.Success) MenuMgr.Ins.ShowTips("[[invite_join_team_tips]]");
    }

    void ShowRename()
    {
        SoundMgr.Play("ButtonOn");
        MenuMgr.Ins!.Show<ModifyInfoMgr>();
    }

    /// <summary>What leads elsewhere closes the profile first.</summary>
    void Leave(Action<MenuMgr> goOn)
    {
        Node.Destroy();
        goOn(MenuMgr.Ins!);
    }
}
