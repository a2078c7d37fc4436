using Msg;

namespace Korvane;

/// <summary>Who comes into a clan, who leaves it, and who has which job there.</summary>
sealed class MemberOffice : Office
{
    const int Offered = 10;

    public MemberOffice(MainServer server) : base(server)
    {
        On<ApplyJoinClanR>((me, ask) => new ApplyJoinClanA { Rlt = Apply(me, ask.ClanTag) });
        On<QuickJoinClanR>(JoinAny);
        On<ClanApplyListR>((me, _) => new ClanApplyListA { ApplyPlayers = { (Led(me)?.Applicants ?? []).Select(Clans.Row).OfType<Player4Clan>() } });
        On<DealClanApplyR>((me, ask) => new DealClanApplyA { Rlt = Decide(me, ask) });
        On<GetPlayer4ClanR>((_, ask) => new GetPlayer4ClanA
        {
            Player = Clans.Of(ask.PlayerId)?.Member(ask.PlayerId) is { } member ? Clans.Row(member, member.Earned) : Clans.Row(ask.PlayerId),
        });
        On<ClanInviteListR>((me, _) => new ClanInviteListA { ApplyPlayers = { Free(me).Select(who => Clans.Row(who.Id)) } });
        On<ClanInviteR>((me, ask) => new ClanInviteA { Rlt = Invite(me, ask.PlayerID) });
        On<InvitedListR>((me, _) => new InvitedListA { InviteInfos = { Clans.All.Where(clan => clan.Invited.Contains(me.Id)).Select(Clans.Invitation) } });
        On<DealClanInviteR>((me, ask) => new DealClanInviteA { Rlt = Accept(me, ask) });
        On<LeaveClanR>((me, _) => new LeaveClanA { Rlt = Leave(me) });
        On<HandOverClanR>((me, ask) => new HandOverClanA { Rlt = HandOver(me, ask.PlayerID) });
        On<AdjustJobR>((me, ask) => new AdjustJobA { Rlt = Promote(me, ask) });
        On<RemoveClanMemberR>((me, ask) => new RemoveClanMemberA { Rlt = Expel(me, ask.PlayerID) });
        server.OnSnapshot += (me, player) => player.ClanActiveCd = Calendar.Until(me.ClanFrom);
    }

    Clans Clans => Server.Clans;

    /// <summary>The clan for which he may decide.</summary>
    Clan? Led(Account me) => Clans.Of(me.Id) is { } clan && clan.IsLed(me.Id) ? clan : null;

    ApplyJoinClanA.Types.Rlt Apply(Account me, string tag)
    {
        if (Clans.Of(me.Id) != null || Clans.Find(tag) is not { } clan || me.Info.Score < clan.RequiredScore) return ApplyJoinClanA.Types.Rlt.ErrOther;
        if (clan.IsFull) return ApplyJoinClanA.Types.Rlt.ErrMemberFull;
        switch (clan.Info.Condition)
        {
            case ClanCharter.Open:
                Clans.Join(clan, Server.People.Of(me), isTold: false);
                return ApplyJoinClanA.Types.Rlt.Success;
            case ClanCharter.OnApproval:
                if (!clan.Applicants.Contains(me.Id)) Clans.Apply(clan, me.Id);
                return ApplyJoinClanA.Types.Rlt.Pending;
            default: return ApplyJoinClanA.Types.Rlt.ErrRejectAnyone;
        }
    }

    QuickJoinClanA JoinAny(Account me, QuickJoinClanR ask)
    {
        if (Clans.Of(me.Id) != null) return new QuickJoinClanA { Rlt = QuickJoinClanA.Types.Rlt.ErrOther };
        var clan = Clans.All.Where(clan => clan.Info.Condition == ClanCharter.Open && !clan.IsFull && me.Info.Score >= clan.RequiredScore)
            .MaxBy(clan => (clan.RequiredScore, clan.Members.Count));
        if (clan == null) return new QuickJoinClanA { Rlt = QuickJoinClanA.Types.Rlt.ErrNoJoinableClan };
        Clans.Join(clan, Server.People.Of(me), isTold: false);
        return new QuickJoinClanA { ClanData = Clans.Short(clan) };
    }

    DealClanApplyA.Types.Rlt Decide(Account me, DealClanApplyR ask)
    {
        if (Led(me) is not { } clan || Server.People.Find(ask.PlayerId) is not { } who) return DealClanApplyA.Types.Rlt.ErrOther;
        if (Clans.Of(who.Id) != null) return DealClanApplyA.Types.Rlt.ErrInClan;
        if (!clan.Applicants.Contains(who.Id)) return DealClanApplyA.Types.Rlt.ErrOther;
        if (ask.IsApproved && clan.IsFull) return DealClanApplyA.Types.Rlt.ErrMemberFull;
        clan.Applicants.Remove(who.Id);
        if (ask.IsApproved) Clans.Join(clan, who, isTold: true);
        return DealClanApplyA.Types.Rlt.Success;
    }

    /// <summary>The clan into which he may invite.</summary>
    Clan? Host(Account me) => Clans.Of(me.Id) is { } clan && ClanCharter.MayInvite(clan.Member(me.Id)!.Job, clan.Info.Condition) ? clan : null;

    /// <summary>People without a clan who would suit: all players who are there, and with them others each time.</summary>
    IEnumerable<Person> Free(Account me)
    {
        if (Host(me) is not { } clan) return [];
        var free = Server.People.All.Where(who => who.Score >= clan.RequiredScore && !clan.Invited.Contains(who.Id) && Clans.Of(who.Id) == null).ToArray();
        Dice.Shuffle(free);
        return free.OrderBy(who => who is not { Account: not null, IsThere: true }).Take(Offered).OrderBy(who => !who.IsThere);
    }

    ClanInviteA.Types.Rlt Invite(Account me, long id)
    {
        if (Host(me) is not { } clan || clan.IsFull) return ClanInviteA.Types.Rlt.ErrLimited;
        if (Server.People.Find(id) is not { } who) return ClanInviteA.Types.Rlt.ErrNoPlayer;
        if (Clans.Of(id) != null) return ClanInviteA.Types.Rlt.ErrInOther;
        if (clan.Invited.Contains(id)) return ClanInviteA.Types.Rlt.Success;
        clan.Invited.Add(id);
        who.Account?.Caller?.Send(Clans.Invitation(clan));
        return ClanInviteA.Types.Rlt.Success;
    }

    DealClanInviteA.Types.Rlt Accept(Account me, DealClanInviteR ask)
    {
        if (Clans.Find(ask.ClanTag) is not { } clan) return DealClanInviteA.Types.Rlt.ErrClanNotExist;
        if (!clan.Invited.Contains(me.Id)) return DealClanInviteA.Types.Rlt.Other;
        if (!ask.Accept)
        {
            clan.Invited.Remove(me.Id);
            return DealClanInviteA.Types.Rlt.RejectSuccess;
        }
        if (Clans.Of(me.Id) != null) return DealClanInviteA.Types.Rlt.ErrInOtherClan;
        if (clan.IsFull) return DealClanInviteA.Types.Rlt.ErrMaxMember;
        Clans.Join(clan, Server.People.Of(me), isTold: false);
        return DealClanInviteA.Types.Rlt.AcceptSuccess;
    }

    LeaveClanA.Types.Rlt Leave(Account me)
    {
        if (Clans.Of(me.Id) is not { } clan) return LeaveClanA.Types.Rlt.Other;
        // A leader hands over first, unless nobody is left.
        if (clan.Member(me.Id)!.Job == ClanJob.Leader && clan.Members.Count > 1) return LeaveClanA.Types.Rlt.ErrYouAreManager;
        var who = Server.People.Of(me);
        Clans.Leave(clan, who, ClanChatType.CctLeave, who.Signature);
        return LeaveClanA.Types.Rlt.Success;
    }

    HandOverClanA.Types.Rlt HandOver(Account me, long to)
    {
        if (Clans.OwnedBy(me.Id) is not { } clan || to == me.Id) return HandOverClanA.Types.Rlt.Other;
        if (clan.Member(to) == null) return HandOverClanA.Types.Rlt.ErrPlayNotExist;
        SetJob(clan, me.Id, ClanJob.Member);
        SetJob(clan, to, ClanJob.Leader);
        return HandOverClanA.Types.Rlt.Success;
    }

    AdjustJobA.Types.Rlt Promote(Account me, AdjustJobR ask)
    {
        if (ask.PlayerID == me.Id) return AdjustJobA.Types.Rlt.ErrYourself;
        // The leader gives and takes all jobs but his own.
        if (Clans.OwnedBy(me.Id) is not { } clan || ask.Job is < ClanJob.Member or >= ClanJob.Leader) return AdjustJobA.Types.Rlt.ErrLimited;
        if (clan.Member(ask.PlayerID) is not { } member) return AdjustJobA.Types.Rlt.ErrNoPlayer;
        if (member.Job != ask.Job) SetJob(clan, member.Id, ask.Job);
        return AdjustJobA.Types.Rlt.Success;
    }

    void SetJob(Clan clan, long id, ClanJob job)
    {
        var member = clan.Member(id)!;
        bool hasRisen = job > member.Job;
        member.Job = job;
        Clans.Say(clan, ClanChatType.CctChangeJob, id, $"{Server.People.Find(id)!.Signature},{(int)job},{(hasRisen ? 1 : 0)}");
        if (Server.Accounts.Find(id) is { } account) Server.Notify(account, NoticeType.NtChangeJob, $"{(int)job}");
    }

    RemoveClanMemberA.Types.Rlt Expel(Account me, long id)
    {
        if (Led(me) is not { } clan) return RemoveClanMemberA.Types.Rlt.ErrLimited;
        if (clan.Member(id) is not { } member || Server.People.Find(id) is not { } who) return RemoveClanMemberA.Types.Rlt.ErrNotInClan;
        if (member.Job > ClanJob.Member) return RemoveClanMemberA.Types.Rlt.ErrHeIsManager;
        Clans.Leave(clan, who, ClanChatType.CctExpel, $"{who.Signature},{Server.People.Of(me).PlainName}");
        if (who.Account is { } account) Server.Notify(account, NoticeType.NtClanExpel, clan.Info.Name);
        return RemoveClanMemberA.Types.Rlt.Success;
    }
}
