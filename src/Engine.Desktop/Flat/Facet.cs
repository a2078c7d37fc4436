namespace Desktop;

/// <summary>A piece of a picture with straight edges, from which more can be cut off.</summary>
ref struct Facet(Span<Vector4> room)
{
    readonly Span<Vector4> _spare = room[(room.Length / 2)..];
    Span<Vector4> _corners = room[..(room.Length / 2)];

    /// <summary>Room for a facet with so many cuts.</summary>
    public const int Room = 32;

    public int Count { get; private set; }

    /// <summary>Where it is, and then where that is in the texture.</summary>
    public readonly Vector4 this[int i]
    {
        get => _corners[i];
        set => _corners[i] = value;
    }

    public void Add(Vector4 corner) => _corners[Count++] = corner;

    /// <summary>Keeps what lies on the side of the line to which the normal points.</summary>
    public void Cut(Vector2 point, Vector2 normal)
    {
        Span<Vector4> kept = _spare;
        int count = 0;
        for (int i = 0; i < Count; i++)
        {
            Vector4 a = _corners[i], b = _corners[(i + 1) % Count];
            float atA = Height(a, point, normal), atB = Height(b, point, normal);
            if (atA >= 0) kept[count++] = a;
            if (atA >= 0 != atB >= 0) kept[count++] = Vector4.Lerp(a, b, atA / (atA - atB));
        }
        kept[..count].CopyTo(_corners);
        Count = count;
    }

    static float Height(Vector4 corner, Vector2 point, Vector2 normal) => Vector2.Dot(new Vector2(corner.X, corner.Y) - point, normal);
}
