using System.Globalization;
using Msg;

namespace Korvane;

/// <summary>News of the clan. Its texts hold fields between commas; one that breaks its form changes nothing.</summary>
public sealed partial class MainClient
{
    public event Action<Notice>? OnNotice;
    public event Action<ClanChat>? OnClanChat;
    public event Action<NotifyApplyJoinClan>? OnApplyJoinClan;

    void HearClan()
    {
        _pushes.On<Notice>(this, TakeNotice);
        _pushes.On<ClanChat>(this, TakeChat);
        _pushes.On<NotifyApplyJoinClan>(this, apply =>
        {
            GameData.ApplyJoinPlayers.Add(apply.ApplyPlayer);
            OnApplyJoinClan?.Invoke(apply);
        });
        _pushes.On<NotifyClanMemberOnOff>(this, change =>
        {
            if (GameData.GetClanMemberById(change.PlayerId) is { } member)
                member.State = change.State switch { ClanPresence.Here => 0, ClanPresence.Gone => 1, ClanPresence.Fighting => -1, _ => member.State };
        });
        _pushes.On<NotifyEditClan>(this, TakeEdit);
    }

    void TakeNotice(Notice notice)
    {
        if (GameData.MyPlayerInfo == null) return;      // his record is still on its way, and knows it already
        string text = notice.Msg;
        bool isNumber = long.TryParse(text, CultureInfo.InvariantCulture, out long number);
        switch (notice.MsgType)
        {
            case NoticeType.NtClanInvite: TakeInvitation(text); break;
            case NoticeType.NtChangeJob when isNumber: SetJob(Me.Id, (ClanJob)number); break;
            case NoticeType.NtClanExpel: BeClanless(); break;
            case NoticeType.NtBeDonated: TakeDonation(text.Split(',')); break;
            case NoticeType.NtWage when isNumber:
                Me.CanReceiveWage += Config.clan.Of(1).WageGold;
                GameData.OwnClan?.WageTimes = (int)number;
                break;
            case NoticeType.NtClanLvUp when isNumber:
                Me.ClanLv = (int)number;
                GameData.OwnClan?.Lv = (int)number;
                break;
            case NoticeType.NtClanPack: GameData.ClanPackList.Add(new ClanPack()); break;
            case NoticeType.NtFundChange when isNumber: GameData.OwnClan?.Fund = number; break;
            case NoticeType.NtTokenChange when isNumber: GameData.OwnClan?.Token = number; break;
            case NoticeType.NtPrestigeChange when isNumber: GameData.OwnClan?.Prestige = number; break;
        }
        OnNotice?.Invoke(notice);
        if (notice.MsgType is not (NoticeType.NtClanInvite or NoticeType.NtFundChange or NoticeType.NtTokenChange or NoticeType.NtPrestigeChange))
            Announce(MyNotice.ParseFrom(notice));
    }

    /// <summary>A clan has taken the player in: "tag,name,emblem".</summary>
    void TakeInvitation(string text)
    {
        int afterTag = text.IndexOf(','), beforeIcon = text.LastIndexOf(',');
        if (afterTag >= beforeIcon || !int.TryParse(text.AsSpan(beforeIcon + 1), CultureInfo.InvariantCulture, out int icon)) return;
        Play(EnterClan(text[..afterTag], text[(afterTag + 1)..beforeIcon], icon));
    }

    /// <summary>Other clans may invite him again.</summary>
    void BeClanless()
    {
        ForgetClan();
        Play(GetInvitedList());
    }

    /// <summary>A member gave the player a piece: "ship,module,name".</summary>
    void TakeDonation(string[] parts)
    {
        if (parts.Length < 2 || !int.TryParse(parts[0], CultureInfo.InvariantCulture, out int ship) ||
            !int.TryParse(parts[1], CultureInfo.InvariantCulture, out int module)) return;
        if (GameData.AllShips.TryGetValue(ship, out var mine)) mine.AddPices((ModuleType)module, 1);
        QuestChain.Count(Quests.FromMates);
    }

    void TakeChat(ClanChat chat)
    {
        if (GameData.MyPlayerInfo is not { ClanTag: not "" }) return;
        GameData.ClanChats[chat.Id] = MyClanChat.ParseFrom(chat);
        CountUnread(chat);
        switch (chat.MsgType)
        {
            case ClanChatType.CctJoin:
                GameData.ApplyJoinPlayers.RemoveAll(player => player.Id == chat.SenderID);      // another officer may have let him in
                Play(IGetPlayer4Clan(chat.SenderID));
                break;
            case ClanChatType.CctLeave or ClanChatType.CctExpel: RemoveMember(chat.SenderID); break;
            case ClanChatType.CctChangeJob when ReadJob(chat.Msg) is { } job: SetJob(chat.SenderID, job); break;
        }
        OnClanChat?.Invoke(chat);
    }

    /// <summary>A request that has already received something is only renewed, not new.</summary>
    static void CountUnread(ClanChat chat)
    {
        if (chat.MsgType != ClanChatType.CctRequest || DonationRequest.Read(chat.Msg) is not { Received: not 0 }) GameData.CountNewGuildMessage(chat.MsgType);
    }

    void RemoveMember(long id)
    {
        if (GameData.OwnClan is { } clan && GameData.GetClanMemberById(id) is { } member)
        {
            clan.Members.Remove(member);
            clan.Score -= member.Score;
        }
        if (GameData.MyClan is { } mine) mine.MemberNum = Math.Max(0, mine.MemberNum - 1);
    }

    void SetJob(long id, ClanJob job)
    {
        GameData.GetClanMemberById(id)?.ClanJob = job;
        if (id != Me.Id || job == Me.ClanJob) return;
        Me.ClanJob = job;
        // Who would like to join is the officers' business.
        GameData.ApplyJoinPlayers.Clear();
        if (job >= ClanJob.DeputyLeader) Play(GetClanApplyList(Me.ClanTag));
    }

    /// <summary>"region,score,name,job,flag", where the name may hold commas.</summary>
    static ClanJob? ReadJob(string text) =>
        text.Split(',') is { Length: >= 5 } parts && int.TryParse(parts[^2], CultureInfo.InvariantCulture, out int job) ? (ClanJob)job : null;

    void TakeEdit(NotifyEditClan edit)
    {
        if (GameData.MyPlayerInfo == null) return;
        (Me.ClanName, Me.ClanIcon) = (edit.Name, edit.Icon);
        if (GameData.MyClan is { } clan)
        {
            (clan.Name, clan.Icon, clan.Region, clan.Description) = (edit.Name, edit.Icon, edit.Region, edit.Description);
            (clan.Condition, clan.RequireScoreIdx) = (edit.Condition, edit.RequireScoreIdx);
        }
        if (GameData.OwnClan is { } details)
        {
            (details.Name, details.Icon, details.Region, details.Description) = (edit.Name, edit.Icon, edit.Region, edit.Description);
            (details.Condition, details.RequireScoreIdx) = (edit.Condition, edit.RequireScoreIdx);
        }
    }
}
