using System.Buffers;

namespace Korvane;

/// <summary>A borrowed piece of memory to write a text in.</summary>
struct Scratch(int size)
{
    char[] _letters = ArrayPool<char>.Shared.Rent(size);
    int _length;

    public readonly ReadOnlySpan<char> Written => _letters.AsSpan(0, _length);

    public void Clear() => _length = 0;

    public void Add(ReadOnlySpan<char> text)
    {
        if (_length + text.Length > _letters.Length) Grow(_length + text.Length);
        text.CopyTo(_letters.AsSpan(_length));
        _length += text.Length;
    }

    public readonly void Free() => ArrayPool<char>.Shared.Return(_letters);

    void Grow(int least)
    {
        var larger = ArrayPool<char>.Shared.Rent(Math.Max(least, _letters.Length * 2));
        Written.CopyTo(larger);
        Free();
        _letters = larger;
    }
}
