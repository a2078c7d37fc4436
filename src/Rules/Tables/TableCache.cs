namespace Korvane;

/// <summary>
/// The folder of tables that the server sent, one file each. It belongs to one version of the program: a new
/// one begins with its own tables. Where the disk is full or closed, the game goes on without it.
/// </summary>
public sealed class TableCache
{
    const string VersionFile = "ver";

    readonly string _folder;

    public TableCache(string dataFolder, string appVersion)
    {
        _folder = Path.Combine(dataFolder, "cfgdata");
        string version = Path.Combine(_folder, VersionFile);
        Try(() =>
        {
            if (File.Exists(version) && File.ReadAllText(version) == appVersion) return;
            if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
            Directory.CreateDirectory(_folder);
            File.WriteAllText(version, appVersion);
        });
    }

    public byte[]? Read(string name)
    {
        string file = Path.Combine(_folder, name);
        byte[]? blob = null;
        if (File.Exists(file)) Try(() => blob = File.ReadAllBytes(file));
        return blob;
    }

    /// <summary>All or nothing: a write that breaks off leaves the old file.</summary>
    public void Write(string name, byte[] blob)
    {
        string file = Path.Combine(_folder, name), unfinished = file + ".part";
        Try(() =>
        {
            File.WriteAllBytes(unfinished, blob);
            File.Move(unfinished, file, overwrite: true);
        });
    }

    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The table cache does not answer: {e.Message}");
        }
    }
}
