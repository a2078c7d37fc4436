using Msg;

namespace Korvane;

/// <summary>
/// What the server sends unasked. <see cref="GameData"/> has it before the event of its kind is raised; what follows the data
/// comes last, so that an open screen can mark it as seen.
/// </summary>
public sealed partial class MainClient
{
    readonly MsgHandlers _pushes = new();

    public event Action<Mail>? OnMail;
    public event Action<FriendMail>? OnFriendMail;
    public event Action<WorldChat>? OnWorldChat;
    public event Action<InviteInfo>? OnInviteInfo;
    public event Action<MyTeamBattleChat>? OnTeamBattleChat;

    /// <summary>The monster turns up on the sea behind the menu. Who doesn't look at it misses that.</summary>
    public event Action? OnSeaMonster;

    protected override bool TakePush(MsgType type, byte[] body) => _pushes.Handle(type, body);

    void HearPushes()
    {
        _pushes.On<OtherLogin>(this, _ => LeaveToOther());
        _pushes.On<MaintenanceSoon>(this, TakeMaintenance);
        _pushes.On<Mail>(this, TakeMail);
        _pushes.On<FriendMail>(this, TakeMail);
        _pushes.On<WorldChat>(this, TakeChat);
        _pushes.On<TeamBattleChat>(this, chat => OnTeamBattleChat?.Invoke(MyTeamBattleChat.ParseFrom(chat)));
        _pushes.On<InviteInfo>(this, invitation =>
        {
            GameData.InviteList.Add(invitation);
            OnInviteInfo?.Invoke(invitation);
        });
        _pushes.On<SeaMonster>(this, _ => OnSeaMonster?.Invoke());
        HearClan();
        HearClanRooms();
        HearFriends();
    }

    /// <summary>The account has signed in on another device, which keeps it until the player wants it back. Where there is no menu the login asks him.</summary>
    void LeaveToOther()
    {
        GameData.OtherLogin = true;
        GameData.SaveLoginInfo(LoginTypes.Device, "", "");
        _reconnection?.Stop();
        GiveUp();
        if (MenuMgr.Ins is not { } menu)
        {
            GoToLogin();
            return;
        }
        menu.ShowLoading(false);
        var prompt = menu.ShowPromptDialog("[[other_login_prompt]]", 1);
        prompt.DotCanClose();
        prompt.SetBtn1ClickedEvent(() =>
        {
            GameData.OtherLogin = false;
            GoToLogin();
        });
    }

    void TakeMaintenance(MaintenanceSoon soon)
    {
        GameData.IsMaintaining = true;
        GameData.SysMaintainTime = GameData.TimeIn(soon.RemainSecond);
        Log.Info($"服务器将在 {soon.RemainSecond} 秒后维护");
        BattleReadySceneMgr.Ins?.ForceBackMain();
    }

    void TakeMail(Mail mail)
    {
        GameData.Mails[mail.Id] = MyMail.ParseFrom(mail);
        OnMail?.Invoke(mail);
        Announce(new MyNotice { MsgType = NoticeType.NtEmail });
    }

    void TakeMail(FriendMail mail)
    {
        GameData.FriendMails[mail.Id] = MyFriendMail.ParseFrom(mail);
        OnFriendMail?.Invoke(mail);
        Announce(new MyNotice { MsgType = NoticeType.NtEmail });
    }

    /// <summary>A line for the player to see, wherever he is in the menu.</summary>
    static void Announce(MyNotice notice) => MenuMgr.Ins?.Announce(notice);

    void TakeChat(WorldChat chat)
    {
        var line = GameData.WorldChats[chat.Id] = MyWorldChat.ParseFrom(chat);
        if (line.IsHeard()) GameData.HasNewWorldMessage = true;
        OnWorldChat?.Invoke(chat);
    }
}
