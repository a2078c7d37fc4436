namespace Korvane;

/// <summary>The folder where preferences, packs and the player's progress are kept, and whether the game may write there.</summary>
public sealed class DataFolder(string path)
{
    /// <summary>Bytes: as much as a player's progress needs.</summary>
    const int TrialSize = 1 << 18;

    const int NoSpaceOnUnix = 28, NoSpaceOnWindows = 112;

    public enum Access
    {
        Granted,

        /// <summary>Something is in the way that may pass: a disk that is not there, a file of that name.</summary>
        Denied,

        /// <summary>There is no room left on the disk.</summary>
        Full,

        /// <summary>The system forbids it and won't change its mind by being asked again.</summary>
        Forbidden,
    }

    /// <summary>The nearest folder above that is there: where the player can change its rights.</summary>
    public string Nearest
    {
        get
        {
            var folder = new DirectoryInfo(path);
            while (!folder.Exists && folder.Parent != null) folder = folder.Parent;
            return folder.FullName;
        }
    }

    public Access Check() => Try(() => { });

    /// <summary>The same after the player's leave: a folder of his own that is locked is opened.</summary>
    public Access Request() => Try(() =>
    {
        if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, File.GetUnixFileMode(path) | UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    });

    static FileStream Write(string folder) =>
        new(Path.Combine(folder, $"trial{Environment.ProcessId}"), FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose);

    Access Try(Action open)
    {
        try
        {
            Directory.CreateDirectory(path);
            open();
            using var trial = Write(path);
            trial.Write(new byte[TrialSize]);
            trial.Flush(flushToDisk: true);     // only now a full disk shows
            // After a start as another user the folders in it may be his.
            foreach (string folder in Directory.GetDirectories(path)) Write(folder).Dispose();
            // So may the files: who could not read them would begin anew.
            foreach (string file in Directory.GetFiles(path, "*.json", SearchOption.AllDirectories)) File.OpenRead(file).Dispose();
            return Access.Granted;
        }
        catch (UnauthorizedAccessException)
        {
            return Access.Forbidden;
        }
        catch (IOException e)
        {
            return (e.HResult & 0xffff) is NoSpaceOnUnix or NoSpaceOnWindows ? Access.Full : Access.Denied;
        }
    }
}
