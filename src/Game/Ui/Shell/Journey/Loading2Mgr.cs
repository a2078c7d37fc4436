using System.Globalization;

namespace Korvane;

/// <summary>
/// The first scene of a client without a player or a window: it asks the battle server for a bot's seat and plays one battle.
/// The program ends with the connection, or when it takes too long.
/// </summary>
public sealed class Loading2Mgr : Component
{
    const string AddressFile = "host";
    const int UsualPort = 26722;
    const float LongestLife = 30 * 60;

    // The battle's scene takes this one's place; what watches over the whole life stands beside them.
    protected override void OnStarted()
    {
        var task = new Task();
        World.Root.Add(new Node("task") { task });
        task.Run(task.Watch());
        Run(Play());
    }

    async Routine Play()
    {
        if (!BattleInfo.Ins.Exists()) World.Root.Add(new Node("PvPBase") { new BattleInfo() });
        (GameData.PVPServerHost, GameData.PVPServerPort) = ReadAddress();

        var client = PVPClient.Ins!;
        await client.Connect();
        if (!client.Connected)
        {
            End($"no battle server at {GameData.PVPServerHost}:{GameData.PVPServerPort}");
            return;
        }
        client.OnDisconnected += () => End("the battle server has gone");

        await client.AIH();
        if (!await client.Ready())
        {
            End("the room is closed");
            return;
        }
        BattleInfo.Ins.ProcessingData();
        string scene = $"battle{GameData.Mode}_{GameData.MapID}";
        if (World.Scenes.LoadAsync(scene) == null) End($"there is no {scene}");
    }

    /// <summary>From the file beside which the program was started, such as "10.0.0.4:26722".</summary>
    static (string Host, int Port) ReadAddress()
    {
        const string home = "127.0.0.1";
        // The program has named its own server, if it has one.
        if (!File.Exists(AddressFile)) return (home, GameData.PVPServerPort > 0 ? GameData.PVPServerPort : UsualPort);
        string[] parts = File.ReadAllText(AddressFile).Trim().Split(':');
        if (parts.Length == 2 && int.TryParse(parts[1], CultureInfo.InvariantCulture, out int port)) return (parts[0], port);
        Log.Warn($"\"{AddressFile}\" should hold an address such as {home}:{UsualPort}");
        return (parts[0], UsualPort);
    }

    static void End(string why)
    {
        Log.Info($"程序退出: {why}");
        App.Ins!.Quit();
    }

    sealed class Task : Component
    {
        public async Routine Watch()
        {
            await Wait.RealSeconds(LongestLife);
            End("it has taken too long");
        }
    }

    [Template("bot")]
    static Node Build() => new("bot") { new Loading2Mgr() };
}
