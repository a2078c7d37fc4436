namespace Desktop;

/// <summary>Cuts pictures to what is filled and to what their surroundings let see, and lays them out as triangles.</summary>
sealed class Cutter(LiveGeometry<FlatCorner> geometry)
{
    public void Add(in Item item)
    {
        if (item.FillKind == FillKind.Horizontal || item.Fill >= 1) AddPart(item, default, default);
        else
            for (float from = 0, to = Math.Clamp(item.Fill, 0, 1); from < to; from += 0.25f) AddPart(item, Clockwise(from), -Clockwise(Math.Min(from + 0.25f, to)));
    }

    /// <param name="from">For a slice: the direction that its first edge looks to, from there to where the slice is; default for the whole.</param>
    void AddPart(in Item item, Vector2 from, Vector2 to)
    {
        var bounds = item.Picture.Bounds;
        var area = item.Picture.Area;
        if (item.Picture.Bounds == default) return;
        Span<Vector4> room = stackalloc Vector4[Facet.Room];
        var facet = new Facet(room);
        for (int i = 0; i < 4; i++)
        {
            Vector2 corner = new(i is 1 or 2 ? 1 : 0, i >= 2 ? 1 : 0);
            facet.Add(new(bounds.X + corner.X * bounds.Z, bounds.Y + corner.Y * bounds.W, area.X + corner.X * area.Z, area.Y + corner.Y * area.W));
        }
        if (from != default)
        {
            facet.Cut(item.Size / 2, from);
            facet.Cut(item.Size / 2, to);
        }
        else if (item.Fill < 1) facet.Cut(new(item.Size.X * item.Fill, 0), -Vector2.UnitX);

        bool isInside = true;
        for (int i = 0; i < facet.Count; i++)
        {
            var corner = facet[i];
            var at = Vector2.Transform(new(corner.X, corner.Y), item.Place);
            facet[i] = corner with { X = at.X, Y = at.Y };
            isInside &= at.X >= item.Clip.X && at.Y >= item.Clip.Y && at.X <= item.Clip.Z && at.Y <= item.Clip.W;
        }
        if (!isInside) Clip(ref facet, item.Clip);
        if (facet.Count >= 3) Put(facet, Pack(item.Tint));
    }

    static void Clip(ref Facet facet, in Vector4 clip)
    {
        facet.Cut(new(clip.X, clip.Y), Vector2.UnitX);
        facet.Cut(new(clip.X, clip.Y), Vector2.UnitY);
        facet.Cut(new(clip.Z, clip.W), -Vector2.UnitX);
        facet.Cut(new(clip.Z, clip.W), -Vector2.UnitY);
    }

    void Put(in Facet facet, uint tint)
    {
        if (!geometry.Holds(facet.Count, facet.Count - 2)) return;
        int first = 0;
        for (int i = 0; i < facet.Count; i++)
        {
            var corner = facet[i];
            int number = geometry.Add(new(new(corner.X, corner.Y), new(corner.Z, corner.W), tint));
            if (i == 0) first = number;
            if (i >= 2) geometry.Triangle(first, number - 1, number);
        }
    }

    /// <summary>Across the line from the middle to this part of a turn, which begins at the top; y runs down.</summary>
    static Vector2 Clockwise(float part)
    {
        var (sin, cos) = MathF.SinCos(part * MathF.Tau);
        return new(cos, sin);
    }

    static uint Pack(Color color)
    {
        static uint Byte(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);
        return Byte(color.R * color.A) | Byte(color.G * color.A) << 8 | Byte(color.B * color.A) << 16 | Byte(color.A) << 24;
    }
}
