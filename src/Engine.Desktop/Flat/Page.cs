using Raylib_cs;

namespace Desktop;

/// <summary>A large texture that many drawings share, so that they are drawn at one go. They stand on shelves of like height.</summary>
sealed unsafe class Page : IDisposable
{
    public const int Side = 2048;

    /// <summary>Nothing stands so close to a drawing: where one is turned or scaled, its edge would mix with the neighbour's.</summary>
    const int Gap = 1;

    static readonly byte[] _nothing = new byte[4 * Side];

    /// <summary>From top to bottom; no two empty ones follow each other.</summary>
    readonly List<Shelf> _shelves = [new(0, Side)];

    public uint Texture { get; } = Blank(Side, Side);

    /// <summary>Whether nothing stands on it.</summary>
    public bool IsEmpty => _shelves is [{ IsEmpty: true }];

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
        if (Find(width + Gap, height + Gap) is not var (x, shelf)) return null;
        Wipe(x + width, shelf.Y, Gap, shelf.Height);      // what comes beside it may be higher
        Wipe(x, shelf.Y + height, width, Gap);
        return (x, shelf.Y);
    }

    (int X, Shelf Shelf)? Find(int width, int height)
    {
        foreach (var shelf in _shelves)
            if (!shelf.IsEmpty && shelf.Height >= height && shelf.Height <= height * 1.3f + 8 && shelf.Take(width) is { } x) return (x, shelf);

        int rounded = (height + 7) / 8 * 8, i = _shelves.FindIndex(shelf => shelf.IsEmpty && shelf.Height >= rounded);
        if (i < 0) return null;
        var (y, rest) = (_shelves[i].Y, _shelves[i].Height - rounded);
        _shelves[i] = new(y, rounded);
        if (rest > 0) _shelves.Insert(i + 1, new(y + rounded, rest));
        Wipe(0, y + rounded - Gap, Side, Gap);
        return (_shelves[i].Take(width)!.Value, _shelves[i]);
    }

    public void Free(int x, int y, int width)
    {
        int i = _shelves.FindIndex(shelf => shelf.Y == y);
        _shelves[i].Give(x, width + Gap);
        if (i + 1 < _shelves.Count) JoinEmpty(i);
        if (i > 0) JoinEmpty(i - 1);
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    /// <summary>What stood there before must not mix with what is beside it now.</summary>
    void Wipe(int x, int y, int width, int height)
    {
        fixed (byte* nothing = _nothing) Rlgl.UpdateTexture(Texture, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, nothing);
    }

    void JoinEmpty(int i)
    {
        var (shelf, next) = (_shelves[i], _shelves[i + 1]);
        if (!shelf.IsEmpty || !next.IsEmpty) return;
        _shelves[i] = new(shelf.Y, shelf.Height + next.Height);
        _shelves.RemoveAt(i + 1);
    }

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
