namespace Engine;

/// <summary>What is seen of a model, from near to far: each step is for <see cref="Farther"/> times the distance.</summary>
public sealed class ModelForm
{
    public const float Farther = 1.85f;

    /// <summary>The first ones by part: all details, then fewer. An effect is over soon and its parts are pages, so it has no others.</summary>
    public required Mesh[][][] Parts { get; init; }

    /// <summary>Then all of it as one, at rest: a turned gun would be a pixel wide.</summary>
    public required Mesh[][] Whole { get; init; }

    internal static ModelForm Read(BinaryReader reader) => new()
    {
        Parts = ReadAll(reader, static reader => ReadAll(reader, ReadMeshes)), Whole = ReadAll(reader, ReadMeshes),
    };

    internal void Write(BinaryWriter writer)
    {
        WriteAll(writer, Parts, static (writer, parts) => WriteAll(writer, parts, Write));
        WriteAll(writer, Whole, Write);
    }

    static void Write(BinaryWriter writer, Mesh[] meshes) => WriteAll(writer, meshes, static (writer, mesh) =>
    {
        writer.WriteArray(mesh.Corners);
        writer.WriteArray(mesh.Triangles);
    });

    static Mesh[] ReadMeshes(BinaryReader reader) => ReadAll(reader, static reader => new Mesh(reader.ReadArray<Corner>(), reader.ReadArray<ushort>()));

    static void WriteAll<T>(BinaryWriter writer, T[] all, Action<BinaryWriter, T> write)
    {
        writer.Write(all.Length);
        foreach (var one in all) write(writer, one);
    }

    static T[] ReadAll<T>(BinaryReader reader, Func<BinaryReader, T> read)
    {
        var all = new T[reader.ReadInt32()];
        for (int i = 0; i < all.Length; i++) all[i] = read(reader);
        return all;
    }
}
