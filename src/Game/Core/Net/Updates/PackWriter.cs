using System.Security.Cryptography;
using System.Text;
using SharpCompress.Compressors.LZMA;

namespace Korvane;

/// <summary>Makes update packs: the publisher's side of <see cref="UpdatePack"/>.</summary>
public static class PackWriter
{
    /// <summary>Packs files and folders, each under its own name.</summary>
    public static byte[] Pack(ECDsa key, params string[] paths) =>
        Pack(key, paths.SelectMany(path => List(Path.GetFileName(path), path)).Select(file => (file.Name, File.ReadAllBytes(file.Path))));

    public static byte[] Pack(ECDsa key, IEnumerable<(string Name, byte[] Content)> files)
    {
        using var pack = new MemoryStream();
        using var writer = new BinaryWriter(pack);
        writer.Write(Compress([]).Properties);
        foreach (var (name, content) in files)
        {
            byte[] nameBytes = Encoding.UTF8.GetBytes(name), packed = Compress(content).Packed;
            writer.Write((ushort)nameBytes.Length);
            writer.Write(nameBytes);
            writer.Write(packed.Length);
            writer.Write(packed);
            writer.Write(content.Length);
        }
        return [.. key.SignData(pack.ToArray(), HashAlgorithmName.SHA256), .. pack.ToArray()];
    }

    static IEnumerable<(string Name, string Path)> List(string name, string path) => File.Exists(path)
        ? [(name, path)]
        : Directory.GetFiles(path).Concat(Directory.GetDirectories(path))
            .SelectMany(part => List($"{name}/{Path.GetFileName(part)}", part));

    static (byte[] Packed, byte[] Properties) Compress(byte[] content)
    {
        using var packed = new MemoryStream();
        using var stream = new LzmaStream(LzmaEncoderProperties.Default, false, packed);
        stream.Write(content);
        stream.Dispose();
        return (packed.ToArray(), stream.Properties);
    }
}
