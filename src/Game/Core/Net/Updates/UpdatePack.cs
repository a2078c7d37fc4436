using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using SharpCompress.Compressors.LZMA;

namespace Korvane;

/// <summary>
/// Files that the publisher sends after a release: his signature, the properties of the compression, then file after file,
/// each as name length (2 bytes), name, packed length (4), packed bytes and length (4).
/// </summary>
public sealed class UpdatePack
{
    const int SignatureSize = 64, PropertiesSize = 5;

    const uint SmallestWindow = 4096;

    static readonly UTF8Encoding _strictUtf8 = new(false, throwOnInvalidBytes: true);

    readonly byte[] _properties;
    readonly List<PackedFile> _files;

    UpdatePack(byte[] properties, List<PackedFile> files)
    {
        _properties = properties;
        _files = files;
    }

    /// <summary>Null unless the publisher has signed it and all of it can be placed inside a folder.</summary>
    /// <param name="publicKey">The publisher's, as the text of a PEM file without its frame. Without one no pack is his.</param>
    public static UpdatePack? Open(byte[] bytes, string publicKey) =>
        IsSigned(bytes, publicKey) ? Read(bytes.AsMemory(SignatureSize)) : null;

    static UpdatePack? Read(ReadOnlyMemory<byte> pack)
    {
        if (pack.Length < PropertiesSize) return null;
        var files = new List<PackedFile>();
        for (var rest = pack[PropertiesSize..]; rest.Length > 0;)
        {
            if (rest.Length < 2) return null;
            int nameLength = BinaryPrimitives.ReadUInt16LittleEndian(rest.Span);
            if (nameLength == 0) break;
            if (Take(ref rest, 2 + nameLength + 4) is not { } head) return null;
            uint packedLength = BinaryPrimitives.ReadUInt32LittleEndian(head.Span[^4..]);
            if (Take(ref rest, packedLength) is not { } packed || Take(ref rest, 4) is not { } length) return null;
            if (ReadName(head.Span[2..^4]) is not { } name) return null;
            files.Add(new(name, packed, BinaryPrimitives.ReadUInt32LittleEndian(length.Span)));
        }
        return new(pack[..PropertiesSize].ToArray(), files);
    }

    /// <summary>What it says of itself in its version file; nothing without one.</summary>
    /// <exception cref="IOException">That file is damaged.</exception>
    public string ReadVersion()
    {
        using var text = new MemoryStream();
        if (_files.Find(file => file.Name == StagingFolder.VersionFile) is { Name: not null } version) Unpack(version, text);
        return Encoding.UTF8.GetString(text.ToArray()).Trim();
    }

    /// <summary>
    /// Puts the files into a folder, over those of the same names. They are unpacked beside it first, and its version file
    /// comes last: whatever goes wrong, the folder never claims to be newer than it is.
    /// </summary>
    /// <param name="version">What the version file says, if the pack brings none.</param>
    /// <exception cref="IOException">It cannot be unpacked, or not all of it can be written.</exception>
    public void Install(string folder, string? version = null)
    {
        var staging = new StagingFolder(folder);
        try
        {
            foreach (var file in _files)
            {
                using var target = staging.Create(file.Name);
                Unpack(file, target);
            }
            if (version != null)
            {
                using var target = staging.Create(StagingFolder.VersionFile);
                target.Write(Encoding.UTF8.GetBytes(version));
            }
            staging.MoveIntoPlace();
        }
        catch (UnauthorizedAccessException e)
        {
            throw new IOException(e.Message, e);
        }
        finally
        {
            staging.Delete();
        }
    }

    void Unpack(PackedFile file, Stream target)
    {
        if (file.Length == 0) return;
        try
        {
            using var packed = new MemoryStream(file.Packed.ToArray());
            using var unpacked = new LzmaStream(PropertiesFor(file), packed, packed.Length, file.Length);
            unpacked.CopyTo(target);
        }
        catch (Exception e) when (e is not IOException)    // the compressor's way to say that the data is damaged
        {
            throw new IOException($"{file.Name} is damaged.", e);
        }
        if (target.Length != file.Length) throw new IOException($"{file.Name} is damaged.");
    }

    /// <summary>The pack's, with a window no larger than the file: it is memory.</summary>
    byte[] PropertiesFor(PackedFile file)
    {
        byte[] properties = [.. _properties];
        uint window = BinaryPrimitives.ReadUInt32LittleEndian(properties.AsSpan(1));
        BinaryPrimitives.WriteUInt32LittleEndian(properties.AsSpan(1), Math.Min(window, Math.Max(file.Length, SmallestWindow)));
        return properties;
    }

    static bool IsSigned(byte[] bytes, string publicKey)
    {
        if (bytes.Length < SignatureSize || publicKey == "") return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            return key.VerifyData(bytes.AsSpan(SignatureSize), bytes.AsSpan(0, SignatureSize), HashAlgorithmName.SHA256);
        }
        catch (Exception e) when (e is FormatException or CryptographicException)
        {
            Log.Warn("The publisher's key cannot be read: " + e.Message);
            return false;
        }
    }

    static ReadOnlyMemory<byte>? Take(ref ReadOnlyMemory<byte> rest, long length)
    {
        if (length > rest.Length) return null;
        var taken = rest[..(int)length];
        rest = rest[(int)length..];
        return taken;
    }

    static string? ReadName(ReadOnlySpan<byte> bytes)
    {
        try
        {
            string name = _strictUtf8.GetString(bytes);
            return StagingFolder.IsInside(name) ? name : null;
        }
        catch (DecoderFallbackException)
        {
            return null;
        }
    }

    readonly record struct PackedFile(string Name, ReadOnlyMemory<byte> Packed, uint Length);
}
