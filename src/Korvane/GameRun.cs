namespace Korvane;

/// <summary>The whole game, on local servers or on those of a host.</summary>
static class GameRun
{
    public static int Run(CommandLine line)
    {
        if (!MayKeepData(line)) throw new StartFault(null, "", $"The game cannot write to {Settings.Run.Data}.");
        using var place = new FolderLock(Settings.Run.Data, "game");
        using var home = Home.Open();
        using var client = new Client(line, home: home);
        client.World.Scenes.Load("boot");
        client.Play();
        home.Check();
        return 0;
    }

    /// <summary>Where the data folder cannot be written, the player is asked in a window that itself keeps nothing.</summary>
    static bool MayKeepData(CommandLine line)
    {
        string path = Settings.Run.Data;
        if (path == "") return true;
        var folder = new DataFolder(path);
        if (folder.Check() == DataFolder.Access.Granted) return true;

        Settings.Run.Data = "";
        using (var client = new Client(line))
        {
            client.World.Root.Add(PermissionMgr.Make(folder));
            client.Play();
        }
        Settings.Run.Data = path;
        return folder.Check() == DataFolder.Access.Granted;
    }
}
