namespace Desktop;

/// <summary>Cuts pictures to what is filled and to what their surroundings let see, and lays them out as triangles.</summary>
sealed class Cutter(LiveGeometry<FlatCorner> geometry)
{
    public void Add(in PlacedPicture item)
    {
        if (item.Hole is { } hole)
        {
            AddAround(hole, item);
            return;
        }
        if (item.FillKind == FillKind.Horizontal || item.Fill >= 1) AddPart(item, default, default);
        else
            for (float from = 0, to = Math.Clamp(item.Fill, 0, 1); from < to; from += 0.25f) AddPart(item, Clockwise(from), -Clockwise(Math.Min(from + 0.25f, to)));
    }

    /// <summary>A plain area in five columns and rows: those next to the hole grow clearer towards it.</summary>
    void AddAround(Vector4 hole, in PlacedPicture item)
    {
        const int lines = 6;
        Vector4 area = item.Clip, inside = item.Picture.Area;
        ReadOnlySpan<float> x = [area.X, hole.X - item.Soft, hole.X, hole.Z, hole.Z + item.Soft, area.Z], y = [area.Y, hole.Y - item.Soft, hole.Y, hole.W, hole.W + item.Soft, area.W];
        if (!geometry.Holds(lines * lines, lines * lines * 2)) return;
        int first = 0;
        for (int i = 0; i < lines * lines; i++)
        {
            int column = i % lines, row = i / lines;
            bool isClear = column is 2 or 3 && row is 2 or 3;
            int corner = geometry.Add(new(new(Math.Clamp(x[column], area.X, area.Z), Math.Clamp(y[row], area.Y, area.W)), new(inside.X, inside.Y), Pack(isClear ? item.Tint with { A = 0 } : item.Tint)));
            if (i == 0) first = corner;
        }
        for (int row = 0; row < lines - 1; row++)
            for (int column = 0; column < lines - 1; column++)
            {
                int at = first + row * lines + column;
                if (row == 2 && column == 2) continue;
                // The edge between clear and dark runs along the cell, so that corners are round on both sides.
                if (row < 2 == column < 2) geometry.Face(at + 1, at + lines + 1, at + lines, at);
                else geometry.Face(at, at + 1, at + lines + 1, at + lines);
            }
    }

    /// <param name="from">For a slice: the direction that its first edge looks to, from there to where the slice is; default for the whole.</param>
    void AddPart(in PlacedPicture item, Vector2 from, Vector2 to)
    {
        var bounds = item.Picture.Bounds;
        var area = item.Texture != 0 ? new Vector4(0, 1, 1, -1) : item.Picture.Area;      // what a camera filmed has its lowest row first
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
