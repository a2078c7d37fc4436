using Msg;

namespace Korvane;

/// <summary>Who would like to join, for officers to decide.</summary>
public sealed class ApplyJoinGuildMgr : ApplicationsMgr
{
    protected override IEnumerable<(long Id, string Name, string Region, int Score)> Applicants =>
        GameData.ApplyJoinPlayers.Select(player => (player.Id, player.Name, player.Region, player.Score));

    protected override async Routine Deal(long id, bool isAgree)
    {
        switch (await Menu.Busy(MainClient.Ins!.DealClanApply(id, isAgree)))
        {
            case DealClanApplyA.Types.Rlt.Success: break;
            case DealClanApplyA.Types.Rlt.ErrInClan: Menu.ShowPromptDialog("[[join_other_clan]]", 1); break;
            case DealClanApplyA.Types.Rlt.ErrMemberFull: Menu.ShowPromptDialog("[[members_full_prompt]]", 1); break;
            default:        // another officer may have sent him away
                Menu.ShowTips("[[refused]]");
                await MainClient.Ins.GetClanApplyList(GameData.MyPlayerInfo!.ClanTag);
                break;
        }
    }

    [Template("Scenes/ApplyJoinGuildDialog")]
    static Node Build() => Build(new ApplyJoinGuildMgr(), "[[clan_applications]]", "[[clan_applications_none]]");
}
