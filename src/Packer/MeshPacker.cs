namespace Packer;

static class MeshPacker
{
    /// <summary>Numbers of corners have 16 bits, so a very large shape comes in several pieces.</summary>
    public static Mesh[] Pack(Shape shape) => [.. shape.Triangles.Chunk(ushort.MaxValue / 3 * 3).Select(corners => Pack(shape, corners))];

    /// <summary>Corners that look alike are one here, whatever shapes they came from: corners are what costs time.</summary>
    static Mesh Pack(Shape shape, int[] corners)
    {
        var known = new Dictionary<Corner, int>(corners.Length);
        var triangles = new ushort[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            var corner = Pack(shape.Vertices[corners[i]]);
            if (!known.TryGetValue(corner, out int index)) known[corner] = index = known.Count;
            triangles[i] = (ushort)index;
        }
        return new([.. known.Keys], triangles);
    }

    static Corner Pack(in Vertex v) => new(v.Position,
        Signed(v.Normal.X) | Signed(v.Normal.Y) << 8 | Signed(v.Normal.Z) << 16,
        Unsigned(v.Color.R) | Unsigned(v.Color.G) << 8 | Unsigned(v.Color.B) << 16 | Unsigned(v.Open) << 24,
        Unsigned(v.Finish.Gloss) | Unsigned(v.Finish.Glow) << 8 | Unsigned(v.Finish.Flutter) << 16 | Unsigned(v.Finish.Sheer) << 24);

    static uint Unsigned(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
    static uint Signed(float part) => (byte)(sbyte)MathF.Round(Math.Clamp(part, -1, 1) * 127);
}
