namespace Engine;

/// <summary>What is seen of a model, from near to far.</summary>
public sealed class Form
{
    /// <summary>By part, all details.</summary>
    public required Mesh[][] Near { get; init; }

    /// <summary>By part, simpler.</summary>
    public required Mesh[][] Middle { get; init; }

    /// <summary>All of it as one, at rest: a turned gun would be a pixel wide.</summary>
    public required Mesh[] Far { get; init; }

    /// <summary>Once more simpler: most of a map's islands are seen like that.</summary>
    public required Mesh[] Hint { get; init; }

    internal static Form Read(BinaryReader reader) => new()
    {
        Near = ReadParts(reader), Middle = ReadParts(reader), Far = ReadMeshes(reader), Hint = ReadMeshes(reader),
    };

    internal void Write(BinaryWriter writer)
    {
        foreach (var parts in (Mesh[][][])[Near, Middle])
        {
            writer.Write(parts.Length);
            foreach (var part in parts) Write(writer, part);
        }
        Write(writer, Far);
        Write(writer, Hint);
    }

    static void Write(BinaryWriter writer, Mesh[] meshes)
    {
        writer.Write(meshes.Length);
        foreach (var mesh in meshes)
        {
            writer.WriteArray(mesh.Corners);
            writer.WriteArray(mesh.Triangles);
        }
    }

    static Mesh[][] ReadParts(BinaryReader reader)
    {
        var parts = new Mesh[reader.ReadInt32()][];
        for (int i = 0; i < parts.Length; i++) parts[i] = ReadMeshes(reader);
        return parts;
    }

    static Mesh[] ReadMeshes(BinaryReader reader)
    {
        var meshes = new Mesh[reader.ReadInt32()];
        for (int i = 0; i < meshes.Length; i++) meshes[i] = new(reader.ReadArray<Corner>(), reader.ReadArray<ushort>());
        return meshes;
    }
}
