using System.Buffers;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Art;

/// <summary>Paper with a margin for what leaves the area, which is cut off again where nothing was drawn.</summary>
sealed class DrawingSheet : IDisposable
{
    readonly int _width, _height, _margin;
    readonly int[] _pixels;
    readonly GCHandle _pin;
    readonly SKSurface _surface;

    public DrawingSheet(int width, int height, int margin)
    {
        margin += 2;
        (_width, _height, _margin) = (width + 2 * margin, height + 2 * margin, margin);
        _pixels = ArrayPool<int>.Shared.Rent(_width * _height);
        Array.Clear(_pixels, 0, _width * _height);
        _pin = GCHandle.Alloc(_pixels, GCHandleType.Pinned);
        _surface = SKSurface.Create(new SKImageInfo(_width, _height, SKColorType.Bgra8888, SKAlphaType.Premul), _pin.AddrOfPinnedObject(), _width * 4);
        Canvas.Translate(margin, margin);
    }

    /// <summary>In pixels, from the area's upper left.</summary>
    public SKCanvas Canvas => _surface.Canvas;

    public Drawing Take()
    {
        Canvas.RestoreToCount(1);
        _surface.Flush();
        int top = 1, bottom = _height - 1, left = _width - 1, right = 1;
        while (top < bottom && Row(top).IndexOfAnyExcept(0) < 0) top++;
        while (bottom > top && Row(bottom - 1).IndexOfAnyExcept(0) < 0) bottom--;
        for (int y = top; y < bottom; y++)
        {
            int first = Row(y)[..left].IndexOfAnyExcept(0), last = Row(y)[..^1].LastIndexOfAnyExcept(0);
            if (first >= 0) left = Math.Max(1, first);
            right = Math.Max(right, last + 1);
        }
        if (top == bottom) return Drawing.Empty;

        // One empty pixel all around keeps the edge smooth when it is turned or scaled.
        (left, top, right, bottom) = (left - 1, top - 1, right + 1, bottom + 1);
        int width = right - left, height = bottom - top;
        var data = new byte[width * height * 4];
        for (int y = 0; y < height; y++) Swap(MemoryMarshal.AsBytes(Row(top + y)[left..right]), data.AsSpan(y * width * 4, width * 4));
        return new(left - _margin, top - _margin, width, height, data);
    }

    public void Dispose()
    {
        _surface.Dispose();
        _pin.Free();
        ArrayPool<int>.Shared.Return(_pixels);
    }

    /// <summary>Blue and red change places: Skia is several times as fast in its own order, the graphics card has the other.</summary>
    static void Swap(ReadOnlySpan<byte> from, Span<byte> to)
    {
        var order = Vector128.Create((byte)2, 1, 0, 3, 6, 5, 4, 7, 10, 9, 8, 11, 14, 13, 12, 15);
        int i = 0;
        for (; i + 16 <= from.Length; i += 16) Vector128.Shuffle(Vector128.Create(from[i..]), order).CopyTo(to[i..]);
        for (; i < from.Length; i += 4) (to[i], to[i + 1], to[i + 2], to[i + 3]) = (from[i + 2], from[i + 1], from[i], from[i + 3]);
    }

    ReadOnlySpan<int> Row(int y) => _pixels.AsSpan(y * _width, _width);
}
