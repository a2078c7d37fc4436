using Msg;

namespace Korvane;

/// <summary>Asks the server for another name. It knows which names are allowed.</summary>
static class Naming
{
    /// <param name="refuse">Tells the player why he cannot have it.</param>
    /// <returns>Whether the name is his now.</returns>
    public static async Routine<bool> Rename(string name, string region, Action<string> refuse)
    {
        switch (await MenuMgr.Ins!.Busy(MainClient.Ins!.Rename(name, region)))
        {
            case RenameA.Types.Rlt.Success:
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
