using Msg;

namespace Korvane;

/// <summary>Who belongs to which clan.</summary>
public sealed partial class MainClient
{
    static readonly TimeSpan _newMemberWait = TimeSpan.FromDays(1);

    /// <summary>All about one clan: the own one or another that the player looks at.</summary>
    public async Routine<ClanInfoA> ClanData(string clanTag) =>
        await DoRequest<ClanInfoA>(new ClanInfoR { ClanTag = clanTag }, a => TakeClan(a.ClanData));

    /// <summary>The largest clans come first.</summary>
    public async Routine SearchClan(string name, int minMemberNum, int maxMemberNum, int minScore, bool recommend) =>
        await DoRequest<SearchClanA>(new SearchClanR
        {
            ClanName = name,
            MinClanMemberNum = minMemberNum,
            MaxClanMemberNum = maxMemberNum,
            MinClanScore = minScore,
            IsRecommend = recommend,
        }, a =>
        {
            GameData.Clans.Clear();
            GameData.Clans.AddRange(a.Clans.OrderByDescending(clan => clan.MemberNum));
        });

    public async Routine<CreateClanA.Types.Rlt> CreateClan(string name, string region, string description, int condition, int requireScore, int icon) =>
        (await DoRequest<CreateClanA>(new CreateClanR
        {
            Name = name,
            Region = region,
            Condition = condition,
            RequireScoreIdx = requireScore,
            Description = description,
            Icon = icon,
        }, a =>
        {
            if (a.Rlt != CreateClanA.Types.Rlt.Success) return;
            GameData.MyPlayerInfo = MyPlayer.ParseFrom(a.Player);
        })).Rlt;

    public async Routine<EditClanA.Types.Rlt> EidtClan(string name, string region, int condition, int requireScore, string description, int icon) =>
        (await DoRequest<EditClanA>(new EditClanR
        {
            Name = name,
            Region = region,
            Condition = condition,
            RequireScoreIdx = requireScore,
            Description = description,
            Icon = icon,
        })).Rlt;

    public async Routine<RenameGuildA.Types.Rlt> GuildRename(string name, string tag) =>
        (await DoRequest<RenameGuildA>(new RenameGuildR { Tag = tag, Name = name }, a =>
        {
            if (a.Rlt != RenameGuildA.Types.Rlt.Success) return;
            (Me.ClanName, Me.Gem) = (name, a.Gem);
            GameData.MyClan?.Name = name;
        })).Rlt;

    /// <summary>Some clans take the player at once, others decide about him.</summary>
    public async Routine<ApplyJoinClanA.Types.Rlt> ApplyJoinClan(string tag, string name, int icon)
    {
        var a = await DoRequest<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = tag });
        if (a.Rlt == ApplyJoinClanA.Types.Rlt.Success) await EnterClan(tag, name, icon);
        return a.Rlt;
    }

    /// <summary>Into any clan that takes the player.</summary>
    public async Routine<QuickJoinClanA.Types.Rlt> QuickJoinClan()
    {
        var a = await DoRequest<QuickJoinClanA>(new QuickJoinClanR());
        if (a.Rlt != QuickJoinClanA.Types.Rlt.Success || a.ClanData is not { } clan) return a.Rlt;
        await EnterClan(clan.Tag, clan.Name, clan.Icon);
        return a.Rlt;
    }

    public async Routine<LeaveClanA.Types.Rlt> LeaveClan() => (await DoRequest<LeaveClanA>(new LeaveClanR(), a =>
    {
        if (a.Rlt == LeaveClanA.Types.Rlt.Success) BeClanless();
    })).Rlt;

    /// <summary>Players who want to join.</summary>
    public async Routine GetClanApplyList(string clanTag)
    {
        var a = await DoRequest<ClanApplyListA>(new ClanApplyListR { ClanTag = clanTag });
        GameData.ApplyJoinPlayers.Clear();
        GameData.ApplyJoinPlayers.AddRange(a.ApplyPlayers);
    }

    public async Routine<DealClanApplyA.Types.Rlt> DealClanApply(long id, bool agree) =>
        (await DoRequest<DealClanApplyA>(new DealClanApplyR { PlayerId = id, IsApproved = agree }, a =>
        {
            if (a.Rlt is DealClanApplyA.Types.Rlt.Success or DealClanApplyA.Types.Rlt.ErrInClan) GameData.ApplyJoinPlayers.RemoveAll(player => player.Id == id);
        })).Rlt;

    /// <summary>Clans that invite the player.</summary>
    public async Routine GetInvitedList()
    {
        var a = await DoRequest<InvitedListA>(new InvitedListR());
        GameData.InviteList.Clear();
        GameData.InviteList.AddRange(a.InviteInfos);
    }

    /// <summary>A refused invitation is gone, whatever the server says.</summary>
    public async Routine<DealClanInviteA.Types.Rlt> DealClanInvite(InviteInfo invitation, bool accept)
    {
        var a = await DoRequest<DealClanInviteA>(new DealClanInviteR { ClanTag = invitation.ClanTag, Accept = accept }, a =>
        {
            if (!accept || a.Rlt == DealClanInviteA.Types.Rlt.AcceptSuccess) GameData.InviteList.RemoveAll(one => one.ClanTag == invitation.ClanTag);
        });
        if (a.Rlt == DealClanInviteA.Types.Rlt.AcceptSuccess) await EnterClan(invitation.ClanTag, invitation.ClanName, invitation.ClanIcon);
        return a.Rlt;
    }

    /// <summary>Players whom the own clan may invite.</summary>
    public async Routine GetClanInviteList()
    {
        var a = await DoRequest<ClanInviteListA>(new ClanInviteListR { ClanTag = Me.ClanTag });
        GameData.InvitePlayers.Clear();
        GameData.InvitePlayers.AddRange(a.ApplyPlayers);
    }

    public async Routine<ClanInviteA.Types.Rlt> ClanInvite(long playerId) =>
        (await DoRequest<ClanInviteA>(new ClanInviteR { PlayerID = playerId })).Rlt;

    /// <summary>Makes another member the leader.</summary>
    public async Routine<HandOverClanA.Types.Rlt> HandOver(long aimPlayerId) =>
        (await DoRequest<HandOverClanA>(new HandOverClanR { PlayerID = aimPlayerId })).Rlt;

    public async Routine<AdjustJobA.Types.Rlt> AdjustJob(long aimPlayerId, ClanJob job) =>
        (await DoRequest<AdjustJobA>(new AdjustJobR { PlayerID = aimPlayerId, Job = job })).Rlt;

    public async Routine<RemoveClanMemberA.Types.Rlt> RemoveClanMember(long aimPlayerId) =>
        (await DoRequest<RemoveClanMemberA>(new RemoveClanMemberR { PlayerID = aimPlayerId })).Rlt;

    /// <summary>Another player has joined the clan.</summary>
    async Routine IGetPlayer4Clan(long id)
    {
        var a = await DoRequest<GetPlayer4ClanA>(new GetPlayer4ClanR { PlayerId = id });
        // A clan that was looked at meanwhile has him already.
        if (GameData.GetClanMemberById(id) != null) return;
        if (a.Player is { } mate && GameData.OwnClan is { } own)
        {
            own.Members.Add(mate);
            own.Score += mate.Score;
        }
        if (GameData.MyClan is { } clan)
            clan.MemberNum = Math.Min(clan.MemberNum + 1, Config.clan.Of(1).MaxMember);
    }

    async Routine EnterClan(string tag, string name, int icon)
    {
        JoinClan(tag, name, icon);
        await LoadClanLife();
    }

    /// <summary>What goes on in a clan that the player has just joined.</summary>
    async Routine LoadClanLife()
    {
        await ClanData(Me.ClanTag);
        await SearchClanMatchRoom();
        await ClanChatRecords();
        GameData.LoadNewGuildMessageNum();
    }

    static void JoinClan(string tag, string name, int icon)
    {
        (Me.ClanTag, Me.ClanName, Me.ClanIcon, Me.ClanJob) = (tag, name, icon, ClanJob.Member);
        Me.JoinClanTimes++;
        Me.ClanActiveTime = GameData.Now + _newMemberWait;
        GameData.MyClan = new ShortClanData { Tag = tag, Name = name, Icon = icon };
    }

    static void ForgetClan()
    {
        (Me.ClanTag, Me.ClanName, Me.ClanIcon, Me.ClanLv, Me.ClanJob) = ("", "", 0, 0, ClanJob.None);
        GameData.MyClan = null;
        GameData.ClanMatchRooms.Clear();
        GameData.ClanPackList.Clear();
        GameData.ClanChats.Clear();
        GameData.ForgetNewGuildMessages();
        GameData.ApplyJoinPlayers.Clear();
    }

    static void TakeClan(ClanData? clan)
    {
        if (clan == null) return;
        GameData.TempClan = clan;
        if (GameData.Clans.Find(found => found.Tag == clan.Tag) is { } listed) Shorten(clan, listed);
        if (clan.Tag != Me.ClanTag) return;
        Shorten(clan, GameData.MyClan ??= new());
        (Me.ClanName, Me.ClanIcon, Me.ClanLv) = (clan.Name, clan.Icon, clan.Lv);
        if (GameData.GetClanMemberById(Me.Id) is { } self) Me.ClanJob = self.ClanJob;
    }

    static void Shorten(ClanData clan, ShortClanData into)
    {
        (into.Tag, into.Name, into.Icon, into.Region) = (clan.Tag, clan.Name, clan.Icon, clan.Region);
        (into.Condition, into.RequireScoreIdx, into.Description) = (clan.Condition, clan.RequireScoreIdx, clan.Description);
        (into.MemberNum, into.Lv) = (clan.Members.Count, clan.Lv);
    }
}
