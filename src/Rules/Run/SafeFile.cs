using System.Collections.Concurrent;

namespace Korvane;

/// <summary>
/// A small file that must not get lost. It is replaced as a whole, so it is never half written, even when the machine stops; the
/// version before it stays beside it.
/// </summary>
public sealed class SafeFile(string path)
{
    static readonly ConcurrentDictionary<string, bool> _unwritten = [];

    readonly string _older = path + ".old";

    /// <summary>Something that should outlive the program doesn't yet: the disk is full, or closed. Any thread may ask.</summary>
    public static bool IsAnyUnwritten => !_unwritten.IsEmpty;

    public string Path => path;

    /// <summary>The last reading came upon something that makes no sense. It lies beside the file now.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>Only its owner may read it: such files tell how a player signs in.</summary>
    /// <exception cref="IOException">The disk is full, or gone.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder belongs to somebody else.</exception>
    public void Write(ReadOnlySpan<byte> content)
    {
        try
        {
            Replace(content);
            _unwritten.TryRemove(path, out _);
        }
        catch
        {
            _unwritten[path] = true;
            throw;
        }
    }

    void Replace(ReadOnlySpan<byte> content)
    {
        string draft = path + ".new";
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.Delete(draft);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var stream = new FileStream(draft, options))
        {
            stream.Write(content);
            stream.Flush(flushToDisk: true);
        }
        if (File.Exists(path)) File.Replace(draft, path, _older);
        else File.Move(draft, path);
    }

    /// <summary>What the file says, or the version before it; null when there is nothing that can be read.</summary>
    /// <param name="read">Throws when the content makes no sense.</param>
    public T? Read<T>(Func<byte[], T?> read) where T : class
    {
        IsDamaged = false;
        foreach (string version in new[] { path, _older })
        {
            try
            {
                if (!File.Exists(version)) continue;
                if (read(File.ReadAllBytes(version)) is { } value)
                {
                    // Whoever lists such files finds it by its name the next time too, even if the program dies before it writes again.
                    if (version == _older) Try(() => File.Copy(_older, path));
                    return value;
                }
            }
            catch (Exception e)
            {
                Log.Warn($"{version} cannot be read: {e.Message}");
            }
            IsDamaged = true;
            PutAside(version);
        }
        return null;
    }

    public void Delete()
    {
        _unwritten.TryRemove(path, out _);
        File.Delete(_older);        // first: alone it would be read in the other's place
        File.Delete(path);
    }

    static void PutAside(string file) => Try(() => File.Move(file, file + ".damaged", overwrite: true));

    static void Try(Action work)
    {
        try
        {
            work();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn(e.Message);
        }
    }
}
