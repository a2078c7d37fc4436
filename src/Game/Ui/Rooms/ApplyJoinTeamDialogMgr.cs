using static Engine.Place;

namespace Korvane;

/// <summary>Somebody rows over and asks for a place in the team.</summary>
public sealed class ApplyJoinTeamDialogMgr : TeamCall
{
    const int Rower = 8;

    public long PlayerId { get; private set; }

    public void Init(long playerId, string playerName)
    {
        PlayerId = playerId;
        Content.UpdateParams(playerName.Plain());
    }

    protected override async Routine Answer()
    {
        await TeamBattleMgr.Invite(PlayerId);
        CloseAnim();
    }

    protected override void OnDestroyed() => TeamBattleMgr.Ins?.ShowApplyJoinTeamBattleDialog();

    [Template("Scenes/ApplyJoinTeamDialog")]
    static Node Build() => Make(new ApplyJoinTeamDialogMgr { Content = new LanguageLabel { Value = "[[team_asked]]" } }, "[[invite]]",
        Widgets.Picture("Captain", Box(520, 520).At(0, 340), ShipResources.GetCaptainCardSprById(Rower)), Widgets.Picture("Dinghy", Box(516, 180).At(0, 60), "Skin/Dinghy"));
}
