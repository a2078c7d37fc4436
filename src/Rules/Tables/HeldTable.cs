namespace Korvane;

/// <summary>One table's place in the store.</summary>
public sealed class HeldTable(string name, Func<byte[]?> packaged, Config.TableCipher cipher)
{
    readonly Lock _opening = new();
    volatile Copy? _copy;

    public string Name => name;

    /// <summary>Null when no copy could be read.</summary>
    public IMessage? Table => (_copy ?? Open()).Table;

    public long Version => (_copy ?? Open()).Version;

    /// <summary>Whether this copy is now the one held.</summary>
    internal bool Offer(byte[] blob, bool evenIfEqual)
    {
        var offered = Read((byte[])blob.Clone());
        if (offered.Table == null || Table != null && (offered.Version < Version || offered.Version == Version && !evenIfEqual)) return false;
        _copy = offered;
        return true;
    }

    Copy Open()
    {
        lock (_opening) return _copy ??= packaged() is { } blob ? Read(blob) : new Copy(null, 0);
    }

    Copy Read(byte[] blob)
    {
        var table = (IMessage)Activator.CreateInstance(typeof(Config.ITable).Assembly.GetType("Config." + name, throwOnError: true)!)!;
        if (!cipher.TryDecipher(blob, out var plain)) return new Copy(null, 0);
        try
        {
            table.MergeFrom(plain);
            return new Copy(table, (long)table.GetType().GetProperty("Version")!.GetValue(table)!);
        }
        catch (InvalidProtocolBufferException)
        {
            return new Copy(null, 0);
        }
    }

    sealed record Copy(IMessage? Table, long Version);
}
