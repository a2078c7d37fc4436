using System.Numerics;

namespace Engine;

/// <summary>What the game knows of a model without seeing it: its parts and points, how large it is, where it cuts the water.</summary>
public sealed class Skeleton
{
    /// <summary>Parents come before their parts.</summary>
    public required Bone[] Bones { get; init; }

    /// <summary>The part that rides the waves, with all that sits on it; -1 if it is none's business.</summary>
    public int Afloat { get; init; } = -1;

    /// <summary>Corners of the box around it at rest.</summary>
    public Vector3 Low { get; init; }
    public Vector3 High { get; init; }

    /// <summary>Pieces of the line where it cuts calm water: from x and z, to x and z.</summary>
    public Vector4[] Waterline { get; init; } = [];

    /// <summary>Of an effect.</summary>
    public Film? Film { get; init; }

    public float Size => Vector3.Distance(Low, High);

    internal static Skeleton Read(BinaryReader reader)
    {
        var bones = new Bone[reader.ReadInt32()];
        for (int i = 0; i < bones.Length; i++)
            bones[i] = new(reader.ReadString(), reader.ReadInt32(), reader.ReadStruct<Vector3>(), reader.ReadStruct<Quaternion>(), reader.ReadSingle(), (Zone)reader.ReadByte());
        return new()
        {
            Bones = bones, Afloat = reader.ReadInt32(), Low = reader.ReadStruct<Vector3>(), High = reader.ReadStruct<Vector3>(),
            Waterline = reader.ReadArray<Vector4>(), Film = reader.ReadBoolean() ? new(reader.ReadSingle(), reader.ReadBoolean(), reader.ReadBoolean(),
                reader.ReadString() is { Length: > 0 } pages ? pages : null, reader.ReadSingle()) : null,
        };
    }

    internal void Write(BinaryWriter writer)
    {
        writer.Write(Bones.Length);
        foreach (var bone in Bones)
        {
            writer.Write(bone.Name);
            writer.Write(bone.Parent);
            writer.WriteStruct(bone.At);
            writer.WriteStruct(bone.Turn);
            writer.Write(bone.Scale);
            writer.Write((byte)bone.Zone);
        }
        writer.Write(Afloat);
        writer.WriteStruct(Low);
        writer.WriteStruct(High);
        writer.WriteArray(Waterline);
        writer.Write(Film != null);
        if (Film == null) return;
        writer.Write(Film.Seconds);
        writer.Write(Film.Loops);
        writer.Write(Film.Holds);
        writer.Write(Film.Pages ?? "");
        writer.Write(Film.Size);
    }
}
