namespace Desktop;

/// <summary>What one canvas shows in this frame: its pictures from back to front, and how they are grouped for drawing.</summary>
sealed class Sheet(Canvas canvas)
{
    public Canvas Canvas => canvas;
    public List<PlacedPicture> Items { get; } = [];

    /// <summary>Triangles that are drawn at one go, by where they begin and end.</summary>
    public List<(uint Texture, bool IsExact, int From, int To)> Parts { get; } = [];

    /// <summary>From pixels to the world.</summary>
    public Matrix4x4 ToWorld { get; set; }

    public void Clear()
    {
        Items.Clear();
        Parts.Clear();
    }

    public void LayOut(Cutter cutter, LiveGeometry<FlatCorner> geometry)
    {
        foreach (ref readonly var item in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(Items))
        {
            int from = geometry.Count;
            cutter.Add(item);
            if (geometry.Count == from) continue;
            uint texture = item.Texture != 0 ? item.Texture : item.Picture.Texture;
            if (Parts is [.., var last] && last.Texture == texture && last.IsExact == item.IsExact) Parts[^1] = last with { To = geometry.Count };
            else Parts.Add((texture, item.IsExact, from, geometry.Count));
        }
    }
}
