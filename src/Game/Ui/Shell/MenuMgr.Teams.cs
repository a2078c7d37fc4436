using Msg;

namespace Korvane;

/// <summary>Battles that begin in a room: with friends, with the clan, or in an event.</summary>
public sealed partial class MenuMgr
{
    const int ChestSlots = 4;

    readonly List<NotifyInviteJoinTeamBattleRoom> _invitations = [];

    /// <summary>Somebody waits for an answer.</summary>
    public bool HasInvitations => _invitations.Count > 0;

    public void ShowChooseBattleMode()
    {
        if (GameData.BattleChests.Count < ChestSlots) Open<ChooseBattleModeMgr>();
        else Open<BoxFullDialogMgr>();
    }

    /// <summary>Opens a room for friends.</summary>
    public void ChangeToTeamBattle()
    {
        if (CanTouch) Play(ICreateTeamBattle());
    }

    /// <summary>Into a room that the player has joined. Other invitations are void.</summary>
    public void ChangeToTeamBattle(JoinTeamBattleRoomA a, long roomId)
    {
        _invitations.Clear();
        ForceOpen<TeamBattleMgr>(room =>
        {
            CloseScreens(but: room);
            ClearDialog();
            room.Init((a, roomId));
        });
    }

    /// <summary>Shows the oldest invitation when the player has time for it. Without one the start-up chain goes on.</summary>
    public void ShowInviteJoinTeamBattleDialog()
    {
        bool isPreparing = Msm is not { Node.IsShown: true } && BattleReadySceneMgr.Ins != null;
        if (IsInRoom || isPreparing || GameData.IsGuide || Opened<InviteJoinTeamDialogMgr>() != null) return;
        if (_invitations.Count > 0)
        {
            var invitation = _invitations[0];
            _invitations.RemoveAt(0);
            Show<InviteJoinTeamDialogMgr>().Init(invitation);
        }
        else if (!IsChainOver) CheckIndex++;
    }

    /// <summary>These come at any time, so they are heard as long as the menu is there.</summary>
    void ListenToServer()
    {
        MainClient.Ins?.OpFuncs.On<NotifyInviteJoinTeamBattleRoom>(this, Keep);
        MainClient.Ins?.OpFuncs.On<NotifyStartWaitingClanMatch>(this, StartClanMatch);
        MainClient.Ins?.OpFuncs.On<GameOver>(this, _ => HasNewResult = true);
    }

    void Keep(NotifyInviteJoinTeamBattleRoom invitation)
    {
        _invitations.RemoveAll(known => known.RoomId == invitation.RoomId);
        _invitations.Add(invitation);
        if (IsChainOver) ShowInviteJoinTeamBattleDialog();
    }

    void StartClanMatch(NotifyStartWaitingClanMatch start)
    {
        if (GameData.ClanMatchRooms.TryGetValue(start.RoomId, out var room) && room.GetPlayerById(GameData.MyPlayerInfo!.Id) != null)
        {
            GameData.SetBattleKind(guild: true);
            Show<WaitBattleBeginMgr>().Init(start.RoomId);
        }
        GameData.ClanMatchRooms.Remove(start.RoomId);
    }

    async Routine ICreateTeamBattle()
    {
        var a = await Busy(MainClient.Ins!.CreateTeamBattle());
        if (a.Player == null)
        {
            ShowTips("[[refused]]");
            return;
        }
        ForceOpen<TeamBattleMgr>(room =>
        {
            room.Init(a);
            CloseModeChoice();
        });
    }
}
