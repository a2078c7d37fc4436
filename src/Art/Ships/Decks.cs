using System.Numerics;

namespace Art;

/// <summary>How high each place of a ship is, seen from above without her sails: tells where one can stand.</summary>
sealed class Decks
{
    const float Cell = 0.5f;

    readonly Dictionary<(int X, int Z), float> _heights = [];

    public Decks(Shape hull)
    {
        foreach (var face in hull.Triangles.Chunk(3))
        {
            Vector3 a = hull.Vertices[face[0]].Position, b = hull.Vertices[face[1]].Position, c = hull.Vertices[face[2]].Position;
            float area = (b.X - a.X) * (c.Z - a.Z) - (b.Z - a.Z) * (c.X - a.X);
            if (MathF.Abs(area) < 1e-4f) continue;
            for (int x = At(Math.Min(a.X, Math.Min(b.X, c.X))); x <= At(Math.Max(a.X, Math.Max(b.X, c.X))); x++)
                for (int z = At(Math.Min(a.Z, Math.Min(b.Z, c.Z))); z <= At(Math.Max(a.Z, Math.Max(b.Z, c.Z))); z++)
                {
                    float px = (x + 0.5f) * Cell - a.X, pz = (z + 0.5f) * Cell - a.Z;
                    float v = (px * (c.Z - a.Z) - pz * (c.X - a.X)) / area, w = (pz * (b.X - a.X) - px * (b.Z - a.Z)) / area;
                    if (v < 0 || w < 0 || v + w > 1) continue;
                    float height = a.Y + v * (b.Y - a.Y) + w * (c.Y - a.Y);
                    if (!_heights.TryGetValue((x, z), out float known) || height > known) _heights[(x, z)] = height;
                }
        }
    }

    /// <summary>A level place aft, beside the middle line, where whoever follows the ship sees the captain.</summary>
    public Vector3 Stand(Vector3 low, Vector3 high)
    {
        float length = high.Z - low.Z, aft = low.Z + length * 0.2f;
        var best = (Score: float.MinValue, Place: new Vector3(0, 6, aft));
        foreach (var ((x, z), height) in _heights)
        {
            var place = new Vector3((x + 0.5f) * Cell, height, (z + 0.5f) * Cell);
            if (height is < 3 or > 24 || !IsLevel(x, z, height)) continue;
            float score = height * 0.35f - MathF.Abs(place.Z - aft) * 0.5f - MathF.Abs(place.X) * 0.4f;
            if (score > best.Score) best = (score, place);
        }
        return best.Place;
    }

    /// <summary>The deck at a place of the ship.</summary>
    public Vector3 Under(float x, float z) => new(x, _heights.GetValueOrDefault((At(x + 3), At(z)), 6), z);

    bool IsLevel(int x, int z, float height)
    {
        for (int dx = -3; dx <= 3; dx++)
            for (int dz = -3; dz <= 3; dz++)
                if (!_heights.TryGetValue((x + dx, z + dz), out float near) || near - height is > 0.9f or < -0.5f) return false;
        return true;
    }

    static int At(float place) => (int)MathF.Floor(place / Cell);
}
