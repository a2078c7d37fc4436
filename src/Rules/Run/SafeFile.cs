using System.Collections.Concurrent;
using System.Diagnostics;

namespace Korvane;

/// <summary>
/// A small file that must not get lost. It is replaced as a whole, so it is never half written, even when the machine stops; the
/// version before it stays beside it.
/// </summary>
public sealed class SafeFile(string path)
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(0.3);
    static readonly ConcurrentDictionary<string, bool> _unwritten = [];

    readonly string _draft = path + ".new", _older = path + ".old";

    /// <summary>Something that should outlive the program doesn't yet: the disk is full, or closed. Any thread may ask.</summary>
    public static bool IsAnyUnwritten => !_unwritten.IsEmpty;

    public string Path => path;

    /// <summary>The last reading came upon something that makes no sense. It lies beside the file now.</summary>
    public bool IsDamaged { get; private set; }

    /// <summary>Only its owner may read it: such files tell how a player signs in.</summary>
    /// <returns>False while the disk is full, or closed. Then all is as it was, and the next try may succeed.</returns>
    public bool Write(ReadOnlySpan<byte> content)
    {
        try
        {
            Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
            File.Delete(_draft);
            var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using (var stream = new FileStream(_draft, options))
            {
                stream.Write(content);
                stream.Flush(flushToDisk: true);
            }
            TakeDraft(_older);
            _unwritten.TryRemove(path, out _);
            return true;
        }
        catch (Exception e) when (IsClosed(e))
        {
            if (_unwritten.TryAdd(path, true)) Log.Warn($"{path} cannot be written: {e.Message}");
            Try(() => File.Delete(_draft));     // the little room that is left may do for another one
            return false;
        }
    }

    /// <summary>What the file says, or the version before it; null when there is nothing that makes sense.</summary>
    /// <param name="read">Throws when the content makes no sense.</param>
    /// <exception cref="UnauthorizedAccessException">It belongs to somebody else.</exception>
    public T? Read<T>(Func<byte[], T?> read) where T : class
    {
        IsDamaged = false;
        if (Read(path, read) is { } newest) return newest;
        if (Read(_older, read) is { } older)
        {
            // Whoever lists such files finds it by its name, whenever the program dies.
            Try(() =>
            {
                File.Copy(_older, _draft, overwrite: true);
                TakeDraft(Aside(path));
            });
            return older;
        }
        foreach (string version in new[] { path, _older }.Where(File.Exists)) Try(() => File.Move(version, Aside(version), overwrite: true));
        return null;
    }

    /// <returns>False while it can't be deleted.</returns>
    public bool Delete()
    {
        _unwritten.TryRemove(path, out _);
        return Try(() =>
        {
            File.Delete(_older);        // first: alone it would be read in the other's place
            File.Delete(path);
        });
    }

    T? Read<T>(string version, Func<byte[], T?> read) where T : class
    {
        if (!File.Exists(version)) return null;
        try
        {
            if (read(Insist(() => File.ReadAllBytes(version))) is { } value) return value;
            Log.Warn($"{version} says nothing.");
        }
        catch (Exception e) when (e is not UnauthorizedAccessException)
        {
            Log.Warn($"{version} cannot be read: {e.Message}");
        }
        IsDamaged = true;
        return null;
    }

    /// <param name="former">Where the version goes that was there.</param>
    void TakeDraft(string former) => Insist(() =>
    {
        if (File.Exists(path)) File.Replace(_draft, path, former);
        else File.Move(_draft, path);
        return true;
    });

    /// <summary>
    /// Windows may neither read nor move a file that another program is just looking through, as those do that search for viruses. They
    /// are quick: who holds it longer is not waited for again.
    /// </summary>
    T Insist<T>(Func<T> work)
    {
        for (var waited = Stopwatch.StartNew(); ; Thread.Sleep(20))
            try
            {
                return work();
            }
            catch (Exception e) when (IsClosed(e) && OperatingSystem.IsWindows() && !_unwritten.ContainsKey(path) && waited.Elapsed < _patience) { }
    }

    static string Aside(string version) => version + ".damaged";

    static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e) when (IsClosed(e))
        {
            Log.Warn(e.Message);
            return false;
        }
    }

    static bool IsClosed(Exception e) => e is IOException or UnauthorizedAccessException;
}
