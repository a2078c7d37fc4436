using System.Globalization;

namespace Korvane;

/// <summary>
/// Where packs are unpacked to. A folder belongs to one app version, named in its file "ver" that is written last;
/// a newer program throws the old folder away when it starts.
/// </summary>
public sealed partial class App
{
    /// <summary>Assets.</summary>
    public string AssetDir { get; private set; } = Folder("asset");

    /// <summary>Tables, texts and scripts.</summary>
    public string UpdatePath { get; private set; } = Folder("update");

    public string AssetVerPath => AssetDir + "ver";

    /// <summary>The data that is here, for the question whether there is newer; 0 is none.</summary>
    public int DataVersion => DataVersionIn(Read(UpdatePath + "ver"));

    /// <summary>The same for assets: the time when they came.</summary>
    public string AssetVersion => Read(AssetVerPath) == Version
        ? File.GetLastWriteTimeUtc(AssetVerPath).ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture)
        : "2018";

    /// <summary>As a version file tells it: that of the program and that of the data, as in "1.3.6:17". Data for another program is as good as none.</summary>
    internal static int DataVersionIn(string ver) =>
        ver.Split(':') is [var app, var data] && app == Version && int.TryParse(data, NumberStyles.None, CultureInfo.InvariantCulture, out int version) ? version : 0;

    void DropOutdated()
    {
        UpdatePath = Clear(UpdatePath, Read(UpdatePath + "ver").Split(':')[0]);
        AssetDir = Clear(AssetDir, Read(AssetVerPath));
    }

    /// <summary>The folder without what another version left there. Where the system doesn't let go of that, a new one beside it.</summary>
    static string Clear(string folder, string version)
    {
        if (version == "" || version == Version) return folder;
        string name = Path.TrimEndingDirectorySeparator(folder);
        try
        {
            Directory.Move(folder, name + "-old");      // what is half deleted would pass for new
            Directory.Delete(name + "-old", recursive: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"An old pack stays: {e.Message}");
        }
        return Directory.Exists(folder) ? $"{name}-{Version}{Path.DirectorySeparatorChar}" : folder;
    }

    static string Read(string file) => File.Exists(file) ? File.ReadAllText(file).Trim() : "";

    static string Folder(string name)
    {
        string data = Settings.Run.Data;
        if (data == "") data = Path.Combine(Path.GetTempPath(), $"korvane-{Environment.ProcessId}");
        return Path.Combine(data, name) + Path.DirectorySeparatorChar;
    }
}
