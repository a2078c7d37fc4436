using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A friend has a place free in the team: a ship comes alongside to ask.</summary>
public sealed class InviteJoinTeamDialogMgr : TeamCall
{
    const int Messenger = 3;

    bool _isAgree;

    public long RoomId { get; private set; }

    public void Init(NotifyInviteJoinTeamBattleRoom invitation)
    {
        RoomId = invitation.RoomId;
        Content.UpdateParams(invitation.PlayerName.Plain());
    }

    protected override async Routine Answer()
    {
        _isAgree = true;
        var a = await Menu.Busy(MainClient.Ins!.JoinTeamBattle(RoomId));
        switch (a.Rlt)
        {
            case JoinTeamBattleRoomA.Types.Rlt.Success: Menu.ChangeToTeamBattle(a, RoomId); break;
            case JoinTeamBattleRoomA.Types.Rlt.ErrHasDestroy: Menu.ShowTips("[[no_team_tips]]"); break;
            case JoinTeamBattleRoomA.Types.Rlt.ErrFull: Menu.ShowTips("[[team_full_tips]]"); break;
            case JoinTeamBattleRoomA.Types.Rlt.ErrScore: Menu.ShowTips("[[score_err_tips]]"); break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
        CloseAnim();
    }

    /// <summary>Who says no may be asked by the next one.</summary>
    protected override void OnDestroyed()
    {
        if (!_isAgree) MenuMgr.Ins?.ShowInviteJoinTeamBattleDialog();
    }

    [Template("Scenes/InviteJoinTeamDialog")]
    static Node Build() => Make(new InviteJoinTeamDialogMgr { Content = new LanguageLabel { Value = "[[team_invited]]" } }, "[[team_invited_yes]]",
        Widgets.Picture("Ship", Box(672, 579).At(0, 222), ShipResources.GetBigShipSprById(Messenger)));
}
