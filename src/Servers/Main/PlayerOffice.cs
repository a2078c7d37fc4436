using Msg;

namespace Korvane;

/// <summary>The player himself: how he begins, his name, and the snapshot that every menu reads.</summary>
sealed class PlayerOffice : Office
{
    public PlayerOffice(MainServer server) : base(server)
    {
        On<PlayerInfoR>(Snapshot);
    }

    public static void Welcome(Account me, string region)
    {
        me.Info.Region = region;
    }

    PlayerInfoA Snapshot(Account me, PlayerInfoR ask) => new() { Player = me.Info };
}
