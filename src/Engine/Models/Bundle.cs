using System.IO.Compression;

namespace Engine;

/// <summary>Pictures that come after the program was built, in one zip file. An image takes them by path like all others.</summary>
public static class Bundle
{
    const char Border = '|';

    /// <summary>The path of a picture in a bundle; nothing when there is no such file, or no such picture in it.</summary>
    public static string? PathOf(string file, string name) => Read(file, name) == null ? null : file + Border + name;

    public static bool Has(string path) => path.Contains(Border);

    /// <summary>The picture as it was saved.</summary>
    public static byte[]? Read(string path) => path.Split(Border) is [var file, var name] ? Read(file, name) : null;

    static byte[]? Read(string file, string name)
    {
        if (!File.Exists(file)) return null;
        try
        {
            using var bundle = ZipFile.OpenRead(file);
            if (bundle.Entries.FirstOrDefault(entry => Path.GetFileNameWithoutExtension(entry.Name) == name) is not { } found) return null;
            using var stream = found.Open();
            using var whole = new MemoryStream();
            stream.CopyTo(whole);
            return whole.ToArray();
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
