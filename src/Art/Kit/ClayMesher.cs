using System.Numerics;
using System.Runtime.CompilerServices;

namespace Art;

/// <summary>
/// Lays a net over clay: one vertex in each cell that the surface crosses, pulled onto the surface.
/// Space is worked in blocks, so each place asks only the lumps near it.
/// </summary>
sealed class ClayMesher
{
    const int Block = 8;

    readonly Clay _clay;
    readonly float _cell;
    readonly Vector3 _low;
    readonly int _width, _height, _depth, _blocksX, _blocksY, _blocksZ;
    readonly float[] _distances;
    readonly int[]?[] _near;

    public ClayMesher(Clay clay, float cell)
    {
        (_clay, _cell) = (clay, cell);
        var (low, high) = clay.Bounds();
        _low = low - new Vector3(cell * 1.5f);
        var size = (high - low) / cell + new Vector3(4);
        (_blocksX, _blocksY, _blocksZ) = ((int)size.X / Block + 1, (int)size.Y / Block + 1, (int)size.Z / Block + 1);
        (_width, _height, _depth) = (_blocksX * Block, _blocksY * Block, _blocksZ * Block);
        _distances = new float[_width * _height * _depth];
        _near = new int[]?[_blocksX * _blocksY * _blocksZ];
    }

    public Shape Mesh()
    {
        Parallel.For(0, _near.Length, Measure);

        var numbers = new int[_distances.Length];
        var cells = new List<int>();
        for (int z = 0; z < _depth - 1; z++)
            for (int y = 0; y < _height - 1; y++)
                for (int x = 0, at = (z * _height + y) * _width; x < _width - 1; x++, at++)
                    if (Crossed(at)) { numbers[at] = cells.Count; cells.Add(at); }

        var vertices = new Vertex[cells.Count];
        Parallel.For(0, vertices.Length, i => vertices[i] = Vertex(cells[i]));
        return new(vertices, Faces(cells, numbers).ToArray());
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Measure(int block)
    {
        int bx = block % _blocksX * Block, by = block / _blocksX % _blocksY * Block, bz = block / (_blocksX * _blocksY) * Block;
        float radius = (Block + 1) * _cell * 0.87f;
        var middle = Place(bx, by, bz) + new Vector3(Block * _cell / 2);
        var near = _clay.StepsNear(middle, radius);
        bool empty = near.Length == 0;
        if (!empty) _near[block] = near;
        for (int z = bz; z < bz + Block; z++)
            for (int y = by; y < by + Block; y++)
                for (int x = bx, at = (z * _height + y) * _width + bx; x < bx + Block; x++, at++)
                    _distances[at] = empty ? 1 : _clay.Distance(Place(x, y, z), near);
    }

    bool Crossed(int at)
    {
        int row = _width, layer = _width * _height;
        bool inside = _distances[at] < 0;
        return _distances[at + 1] < 0 != inside || _distances[at + row] < 0 != inside || _distances[at + row + 1] < 0 != inside || _distances[at + layer] < 0 != inside
            || _distances[at + layer + 1] < 0 != inside || _distances[at + layer + row] < 0 != inside || _distances[at + layer + row + 1] < 0 != inside;
    }

    Vertex Vertex(int at)
    {
        int x = at % _width, y = at / _width % _height, z = at / (_width * _height);
        var near = _near[(z / Block * _blocksY + y / Block) * _blocksX + x / Block]!;
        Vector3 low = Place(x, y, z), place = low + new Vector3(_cell / 2), normal = Vector3.UnitY;
        for (int pull = 0; pull < 4; pull++)
        {
            float distance = _clay.Distance(place, near), step = _cell * 0.2f;
            float Rise(float x, float y, float z) => _clay.Distance(place + new Vector3(x, y, z), near) - distance;
            var slope = new Vector3(Rise(step, 0, 0), Rise(0, step, 0), Rise(0, 0, step));
            float steep = slope.Length();
            if (steep < 1e-7f) break;
            normal = slope / steep;
            place = Vector3.Clamp(place - normal * (distance * step / steep), low - new Vector3(_cell * 0.1f), low + new Vector3(_cell * 1.1f));
        }
        var (colour, finish) = _clay.Paint(place, near);
        return new(place) { Normal = normal, Color = colour, Finish = finish };
    }

    /// <summary>Around each edge of the grid that the surface crosses lie four cells: they make a face.</summary>
    List<int> Faces(List<int> cells, int[] numbers)
    {
        int row = _width, layer = _width * _height;
        var faces = new List<int>(cells.Count * 6);
        foreach (int at in cells)
        {
            bool inside = _distances[at] < 0;
            Face(_distances[at + 1] < 0, row, layer);
            Face(_distances[at + row] < 0, layer, 1);
            Face(_distances[at + layer] < 0, 1, row);

            void Face(bool next, int u, int v)
            {
                if (inside == next || at < u + v) return;
                int a = numbers[at - u - v], b = numbers[at - v], c = numbers[at], d = numbers[at - u];
                faces.AddRange(inside ? [a, c, b, a, d, c] : [a, b, c, a, c, d]);
            }
        }
        return faces;
    }

    Vector3 Place(int x, int y, int z) => _low + new Vector3(x, y, z) * _cell;
}
