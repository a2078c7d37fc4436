using Msg;

namespace Korvane;

/// <summary>The ways into a clan. Wherever one leads from, the clan's screen follows by itself once the player is in.</summary>
static class ClanEntry
{
    static MenuMgr Menu => MenuMgr.Ins!;
    static MainClient Client => MainClient.Ins!;

    public static int MostMembers => Config.clan.Row.MaxMember;

    /// <summary>At once, or as an application, as the clan wants it.</summary>
    public static void Join(string tag, string name, int icon, int members)
    {
        if (HasRoom(members)) Menu.Play(IJoin(tag, name, icon));
    }

    /// <summary>Into the best clan that takes him.</summary>
    public static void JoinAny()
    {
        SoundMgr.Play("ButtonOn");
        Menu.Play(IJoinAny());
    }

    public static void Accept(InviteInfo invitation)
    {
        if (HasRoom(invitation.MemberNum)) Menu.Play(IAccept(invitation));
    }

    public static void Refuse(InviteInfo invitation)
    {
        SoundMgr.Play("ButtonOff");
        Menu.Play(Menu.Busy(Client.DealClanInvite(invitation, accept: false)));
    }

    static bool HasRoom(int members)
    {
        bool hasRoom = members < MostMembers;
        SoundMgr.Play(hasRoom ? "ButtonOn" : "ErrorSound");
        if (!hasRoom) Tell("[[members_full_prompt]]");
        return hasRoom;
    }

    static async Routine IJoin(string tag, string name, int icon)
    {
        switch (await Menu.Busy(Client.ApplyJoinClan(tag, name, icon)))
        {
            case ApplyJoinClanA.Types.Rlt.Success: break;
            case ApplyJoinClanA.Types.Rlt.Pending: Tell("[[wait_apply_prompt]]"); break;
            case ApplyJoinClanA.Types.Rlt.ErrMemberFull: Tell("[[members_full_prompt]]"); break;
            default: Menu.ShowTips(Lacks(tag) ?? "[[refused]]"); break;
        }
    }

    /// <summary>A search also finds clans that ask for more than he has.</summary>
    static string? Lacks(string tag)
    {
        int needed = ClanCharter.RequiredScore(GameData.Clans.Find(clan => clan.Tag == tag)?.RequireScoreIdx ?? 1);
        return GameData.MyPlayerInfo!.Score < needed ? $"[[need_cup]]: {LanguagesTool.Number(needed)}" : null;
    }

    static async Routine IJoinAny()
    {
        switch (await Menu.Busy(Client.QuickJoinClan()))
        {
            case QuickJoinClanA.Types.Rlt.Success: break;
            case QuickJoinClanA.Types.Rlt.ErrNoJoinableClan: Tell("[[quick_join_guild_err]]"); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    static async Routine IAccept(InviteInfo invitation)
    {
        switch (await Menu.Busy(Client.DealClanInvite(invitation, accept: true)))
        {
            case DealClanInviteA.Types.Rlt.AcceptSuccess: break;
            case DealClanInviteA.Types.Rlt.ErrPending: Tell("[[wait_apply_prompt]]"); break;
            case DealClanInviteA.Types.Rlt.ErrMaxMember: Tell("[[members_full_prompt]]"); break;
            case DealClanInviteA.Types.Rlt.ErrClanNotExist: Tell("[[clan_destroy_tips]]"); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    static void Tell(string what) => Menu.ShowPromptDialog(what, 1);
}
