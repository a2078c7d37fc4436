using Msg;

namespace Korvane;

/// <summary>Those who would like to be friends.</summary>
public sealed class ApplyMakeFriendsMgr : ApplicationsMgr
{
    protected override IEnumerable<(long Id, string Name, string Region, int Score)> Applicants =>
        GameData.ApplyMakeFriendsList.Select(player => (player.Id, player.Name, player.Region, player.Score));

    protected override async Routine Deal(long id, bool isAgree)
    {
        var a = await Menu.Busy(MainClient.Ins!.DealMakeFriendsApply(id, isAgree));
        switch (a.Rlt)
        {
            case DealMakeFriendApplyA.Types.Rlt.Success:
                GameData.ApplyMakeFriendsList.RemoveAll(applicant => applicant.Id == id);
                if (isAgree && a.FriendInfo != null) MainClient.Ins!.Befriend(a.FriendInfo);
                GameData.HasChanged();
                break;
            case DealMakeFriendApplyA.Types.Rlt.ErrFriendsFull:      // his own list, or the other's
                Menu.ShowPromptDialog(GameData.MyFriends.Count < Config.game_config.Row.FriendMaxNum ? "[[ta_friends_full_tips]]" : "[[friends_full_tips]]", 1);
                break;
            default: Menu.ShowTips("[[refused]]"); break;
        }
    }

    [Template("Scenes/ApplyMakeFriendsDialog")]
    static Node Build() => Build(new ApplyMakeFriendsMgr(), "[[friends_requests]]", "[[friends_requests_none]]");
}
