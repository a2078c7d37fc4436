using System.Diagnostics;

namespace Korvane;

/// <summary>
/// Two programs that write the same files erase each other's work, so the first one locks the folder. It is free again as soon as that
/// program ends, however that happens.
/// </summary>
public sealed class FolderLock : IDisposable
{
    /// <summary>Who has just ended a game and starts it again finds it not quite gone.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(2);

    readonly FileStream? _file;

    /// <param name="folder">Empty, nothing is kept and so nothing is locked.</param>
    /// <param name="by">What is written there: a game and the servers that it plays on may share a folder.</param>
    /// <exception cref="FolderInUse">Another program has it.</exception>
    public FolderLock(string folder, string by)
    {
        if (folder == "") return;
        string path = Path.Combine(Directory.CreateDirectory(folder).FullName, by + ".lock");
        try
        {
            _file = Open(path);
        }
        catch (UnauthorizedAccessException)     // left by a start as another user
        {
            File.Delete(path);
            _file = Open(path);
        }
        catch (IOException) when (File.Exists(path))
        {
            throw new FolderInUse(folder);
        }
    }

    static FileStream Open(string path)
    {
        for (var waited = Stopwatch.StartNew(); ; Thread.Sleep(50))
            try
            {
                return new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(path) && waited.Elapsed < _patience) { }
    }

    public void Dispose() => _file?.Dispose();
}
