namespace Packer;

static class MeshPacker
{
    public static Mesh[] Pack((Shape Shape, Zone Zone) part) => Pack([part]);

    /// <summary>
    /// All of them as one mesh. Corners that look alike are one here, whatever shapes they came from: corners are what costs time.
    /// Their numbers have 16 bits, so a very large thing comes in several pieces.
    /// </summary>
    public static Mesh[] Pack(IEnumerable<(Shape Shape, Zone Zone)> parts)
    {
        var corners = parts.SelectMany(part => part.Shape.Triangles.Select(corner => Pack(part.Shape.Vertices[corner], part.Zone)));
        return [.. corners.Chunk(ushort.MaxValue / 3 * 3).Select(Pack)];
    }

    static Mesh Pack(Corner[] corners)
    {
        var known = new Dictionary<Corner, int>(corners.Length);
        var triangles = new ushort[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            if (!known.TryGetValue(corners[i], out int index)) known[corners[i]] = index = known.Count;
            triangles[i] = (ushort)index;
        }
        return new([.. known.Keys], triangles);
    }

    static Corner Pack(in Vertex v, Zone zone) => new(v.Position,
        Signed(v.Normal.X) | Signed(v.Normal.Y) << 8 | Signed(v.Normal.Z) << 16 | (uint)zone << 24,
        Unsigned(v.Color.R) | Unsigned(v.Color.G) << 8 | Unsigned(v.Color.B) << 16 | Unsigned(v.Open) << 24,
        Unsigned(v.Finish.Gloss) | Unsigned(v.Finish.Glow) << 8 | Unsigned(v.Finish.Flutter) << 16 | Unsigned(v.Finish.Sheer) << 24);

    static uint Unsigned(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    static uint Signed(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
}
