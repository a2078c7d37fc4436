using System.Collections.Concurrent;
using System.Text.Json;

namespace Engine;

/// <summary>
/// The packed art: what the build has made of the art library, one file a thing, named as the game names it.
/// It lies beside the program or, in the repository, with the build's other results.
/// </summary>
public static class Pack
{
    public const string Materials = "materials.json", Weathers = "weathers.json";

    /// <summary>How records are written down: vectors have fields.</summary>
    public static readonly JsonSerializerOptions Readable = new() { IncludeFields = true };

    static readonly ConcurrentDictionary<string, Skeleton?> _skeletons = [];

    public static string Folder { get; set; } = Find();

    public static bool HasModel(string path) => GetSkeleton(path) != null;

    /// <summary>The parts of a model, for a process without a window too. Nothing for an unknown path.</summary>
    public static Skeleton? GetSkeleton(string path) => _skeletons.GetOrAdd(path, static path => ReadModel(path, Skeleton.Read));

    /// <summary>What is to be seen of a model. Kept by who asks.</summary>
    public static ModelForm? LoadForm(string path) => ReadModel(path, static reader =>
    {
        Skeleton.Read(reader);
        return ModelForm.Read(reader);
    });

    public static void SaveModel(string path, Skeleton skeleton, ModelForm form)
    {
        using var writer = new BinaryWriter(Create(path + ".model"));
        skeleton.Write(writer);
        form.Write(writer);
    }

    /// <summary>A picture that was painted at build; nothing for an unknown path.</summary>
    public static Pixels? LoadPicture(string path)
    {
        if (Open(path + ".picture") is not { } stream) return null;
        using var reader = new BinaryReader(stream);
        return new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadArray<byte>());
    }

    public static void SavePicture(string path, Pixels pixels)
    {
        using var writer = new BinaryWriter(Create(path + ".picture"));
        writer.Write(pixels.Width);
        writer.Write(pixels.Height);
        writer.WriteArray(pixels.Data);
    }

    /// <summary>Any packed file, to be closed by who asks.</summary>
    public static Stream? Open(string file)
    {
        var full = Path.Combine(Folder, file);
        return File.Exists(full) ? new FileStream(full, FileMode.Open, FileAccess.Read, FileShare.Read, 1 << 16) : null;
    }

    public static Stream Create(string file)
    {
        var full = Path.Combine(Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return File.Create(full);
    }

    static T? ReadModel<T>(string path, Func<BinaryReader, T> read) where T : class
    {
        if (Open(path + ".model") is not { } stream) return null;
        using var reader = new BinaryReader(stream);
        return read(reader);
    }

    static string Find()
    {
        const string beside = "art", inRepository = "artifacts/art";
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, inRepository))) return Path.Combine(folder.FullName, inRepository);
        return Path.Combine(AppContext.BaseDirectory, beside);
    }
}
