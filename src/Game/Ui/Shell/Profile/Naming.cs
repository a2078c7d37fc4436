using Msg;

namespace Korvane;

/// <summary>Asks the server for another name, and shows it wherever the player's name stands. The server knows which names are allowed.</summary>
static class Naming
{
    /// <returns>Whether the name is his now; if not, he has been told why.</returns>
    public static async Routine<bool> Rename(string name, string region)
    {
        var menu = MenuMgr.Ins!;
        switch (await menu.Busy(MainClient.Ins!.Rename(name, region)))
        {
            case RenameA.Types.Rlt.Success:
                menu.SetGem(GameData.MyPlayerInfo!.Gem, isChange: true);
                menu.RefereshName();
                PlayerInfoSceneMgr.Ins?.RefreshName();
                return true;
            case RenameA.Types.Rlt.ErrSensitive:
                menu.ShowPromptDialog("[[name_sensitive_prompt]]", 1);
                return false;
            case RenameA.Types.Rlt.ErrIllegal:
                menu.ShowPromptDialog("[[name_illegal_prompt]]", 1);
                return false;
            default:
                return false;
        }
    }
}
