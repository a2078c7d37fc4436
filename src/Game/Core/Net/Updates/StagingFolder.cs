using System.Text.RegularExpressions;

namespace Korvane;

/// <summary>Holds a folder's new files beside it until all of them are there.</summary>
sealed partial class StagingFolder
{
    public const string VersionFile = "ver";

    readonly string _target, _path;
    readonly HashSet<string> _names = [];

    public StagingFolder(string target)
    {
        _target = Path.TrimEndingDirectorySeparator(Path.GetFullPath(target));
        _path = _target + ".new";
        Delete();    // of an installation that was cut off
        Directory.CreateDirectory(_path);
    }

    /// <summary>Whether a name leads to a file below the folder on every system.</summary>
    public static bool IsInside(string name) => name.Split('/').All(part => !Unsafe().IsMatch(part));

    public Stream Create(string name)
    {
        string path = Path.Combine(_path, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        _names.Add(name);
        return File.Create(path);
    }

    public void MoveIntoPlace()
    {
        Directory.CreateDirectory(_target);
        foreach (string name in _names) Check(name);
        foreach (string name in _names.OrderBy(name => name == VersionFile))
        {
            string path = Path.Combine(_target, name);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.Move(Path.Combine(_path, name), path, overwrite: true);
        }
    }

    public void Delete()
    {
        if (Directory.Exists(_path)) Directory.Delete(_path, recursive: true);
    }

    /// <summary>Nothing may be in a file's way, and no link may lead it out of the folder.</summary>
    void Check(string name)
    {
        string path = Path.Combine(_target, name);
        if (Directory.Exists(path)) throw new IOException($"{path} is a folder.");
        for (string above = Path.GetDirectoryName(path)!; above != _target; above = Path.GetDirectoryName(above)!)
            if (File.Exists(above) || new DirectoryInfo(above).LinkTarget != null) throw new IOException($"{above} is no folder.");
    }

    /// <summary>Empty, a way up, a drive, a device, or a character or ending that some system reads in its own way.</summary>
    [GeneratedRegex(@"^$|^\.\.?$|[\\:\x00-\x1f]|[. ]$|^(con|prn|aux|nul|com\d|lpt\d)(\.|$)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Unsafe();
}
