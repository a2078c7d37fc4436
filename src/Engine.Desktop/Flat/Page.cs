using Raylib_cs;

namespace Desktop;

/// <summary>A large texture that many drawings share, so that they are drawn at one go. They stand on shelves of like height.</summary>
sealed unsafe class Page : IDisposable
{
    public const int Side = 2048;

    /// <summary>Nothing stands so close to a drawing: where one is turned or scaled, its edge would mix with the neighbour's.</summary>
    const int Gap = 1;

    static readonly byte[] _nothing = new byte[4 * Side];

    readonly List<Shelf> _shelves = [];

    public uint Texture { get; } = Blank(Side, Side);

    /// <summary>Whether nothing stands on it.</summary>
    public bool IsEmpty => _shelves.Count == 0;

    public static uint Blank(int width, int height)
    {
        uint texture = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        foreach (int edge in (ReadOnlySpan<int>)[0x2802, 0x2803]) Rlgl.TextureParameters(texture, edge, 0x812F);      // no repeat
        return texture;
    }

    /// <summary>Mixes neighbouring pixels. Without a graphics card that takes twice as long, so what fits the screen does without.</summary>
    public static void Smooth(uint texture, bool isSmooth)
    {
        const int magnified = 0x2800, reduced = 0x2801, nearest = 0x2600, linear = 0x2601;
        Gl.TextureParameters(texture, magnified, isSmooth ? linear : nearest);
        Gl.TextureParameters(texture, reduced, isSmooth ? linear : nearest);
    }

    /// <summary>Finds room; nothing when there is none.</summary>
    public (int X, int Y)? Place(int width, int height)
    {
        if (Find(width + Gap, height + Gap) is not var (x, y)) return null;
        // Something else may have stood there.
        fixed (byte* nothing = _nothing)
        {
            Rlgl.UpdateTexture(Texture, x + width, y, Gap, height + Gap, PixelFormat.UncompressedR8G8B8A8, nothing);
            Rlgl.UpdateTexture(Texture, x, y + height, width, Gap, PixelFormat.UncompressedR8G8B8A8, nothing);
        }
        return (x, y);
    }

    (int X, int Y)? Find(int width, int height)
    {
        foreach (var shelf in _shelves)
            if (shelf.Height >= height && shelf.Height <= height * 1.3f + 8 && shelf.Take(width) is { } x) return (x, shelf.Y);

        int y = _shelves.Count == 0 ? 0 : _shelves[^1].Y + _shelves[^1].Height, rounded = (height + 7) / 8 * 8;
        if (y + rounded > Side) return null;
        var last = new Shelf(y, rounded);
        _shelves.Add(last);
        return (last.Take(width)!.Value, y);
    }

    public void Free(int x, int y, int width)
    {
        _shelves.Find(shelf => shelf.Y == y)!.Give(x, width + Gap);
        while (_shelves.Count > 0 && _shelves[^1].IsEmpty) _shelves.RemoveAt(_shelves.Count - 1);
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    sealed class Shelf(int y, int height)
    {
        readonly List<(int From, int To)> _free = [(0, Side)];

        public int Y => y;
        public int Height => height;
        public bool IsEmpty => _free is [(0, Side)];

        public int? Take(int width)
        {
            int i = _free.FindIndex(gap => gap.To - gap.From >= width);
            if (i < 0) return null;
            var (from, to) = _free[i];
            if (to - from == width) _free.RemoveAt(i);
            else _free[i] = (from + width, to);
            return from;
        }

        public void Give(int x, int width)
        {
            int i = _free.FindIndex(gap => gap.From > x);
            if (i < 0) i = _free.Count;
            _free.Insert(i, (x, x + width));
            if (i + 1 < _free.Count && _free[i + 1].From == _free[i].To) Join(i);
            if (i > 0 && _free[i - 1].To == _free[i].From) Join(i - 1);
        }

        void Join(int i)
        {
            _free[i] = (_free[i].From, _free[i + 1].To);
            _free.RemoveAt(i + 1);
        }
    }
}
