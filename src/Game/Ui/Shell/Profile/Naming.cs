using Msg;

namespace Korvane;

/// <summary>Asks the server for another name, and shows it wherever the player's name stands. The server knows which names are allowed.</summary>
static class Naming
{
    /// <param name="refuse">Tells the player why he cannot have it.</param>
    /// <returns>Whether the name is his now.</returns>
    public static async Routine<bool> Rename(string name, string region, Action<string> refuse)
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
                refuse("[[name_sensitive_prompt]]");
                return false;
            case RenameA.Types.Rlt.ErrIllegal:
                refuse("[[name_illegal_prompt]]");
                return false;
            default:
                return false;
        }
    }
}
