using System.Numerics;

namespace Art;

/// <summary>What stands on the land. Everything asks for the ground, so nothing floats: finish the land first.</summary>
partial class Island
{
    readonly List<(Vector2 At, float Radius)> _taken = [];

    /// <summary>Stands on the ground, sunk a little so that no corner hangs in the air.</summary>
    public Island Put(Shape thing, float x = 0, float z = 0, float heading = 0, float sink = 0.4f)
    {
        var (low, high) = thing.Bounds();
        _taken.Add((new(x, z), Math.Max(high.X - low.X, high.Z - low.Z) * 0.55f));
        _things.Add(thing.Turn(y: heading).Move(x, Ground(x, z) - sink, z));
        return this;
    }

    /// <summary>Stands in the water: its origin lies on the water line.</summary>
    public Island Moor(Shape thing, float x, float z, float heading = 0)
    {
        _things.Add(thing.Turn(y: heading).Move(x, 0, z));
        return this;
    }

    /// <summary>A thing with parts that move.</summary>
    public Island Put(Model thing, float x, float y, float z, float heading = 0)
    {
        _parts.Add(thing.Placed(new(x, y, z), heading));
        return this;
    }

    /// <summary>Plants in loose groups wherever turf lies flat and nothing stands yet. The plant gets its own seed.</summary>
    public Island Grow(Func<int, Shape> plant, int count, float size = 1, float apart = 4.5f)
    {
        var (low, high) = Land.Bounds();
        var group = new Vector2(Any(low.X, high.X), Any(low.Z, high.Z));
        for (int tries = 0, grown = 0; grown < count && tries < count * 60; tries++)
        {
            var at = grown % 4 == 0 || tries % 9 == 0 ? new Vector2(Any(low.X, high.X), Any(low.Z, high.Z)) : group + new Vector2(Any(-11, 11), Any(-11, 11)) * size;
            if (!Fertile(at) || _taken.Any(t => Vector2.Distance(t.At, at) < t.Radius + apart * size * 0.5f)) continue;
            group = at;
            float scale = size * Any(0.7f, 1.25f);
            _taken.Add((at, apart * scale * 0.5f));
            _things.Add(plant(grown++).Scale(scale).Turn(y: Any(0, 360)).Move(at.X, Ground(at.X, at.Y) - 0.5f, at.Y));
        }
        return this;
    }

    /// <summary>The height of the land, found from above; below the water line where there is none.</summary>
    public float Ground(float x, float z)
    {
        float y = Land.Bounds().High.Y;
        var near = Land.StepsNear(new(x, y / 2, z), y / 2 + 4);
        for (int i = 0; i < 60 && y > -2; i++)
        {
            float left = Land.Distance(new(x, y, z), near);
            if (left < 0.05f) break;
            y -= left * 0.7f;
        }
        return y;
    }

    bool Fertile(Vector2 at)
    {
        float height = Ground(at.X, at.Y);
        return height > soil.Strand + 1 && MathF.Abs(Ground(at.X + 1.5f, at.Y) - height) < 1.2f && MathF.Abs(Ground(at.X, at.Y + 1.5f) - height) < 1.2f;
    }
}
