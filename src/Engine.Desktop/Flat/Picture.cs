namespace Desktop;

/// <summary>A drawing on the graphics card.</summary>
sealed class Picture(Order order)
{
    public Order Order => order;

    /// <summary>When it was asked for, and when something last showed it, in seconds since the start.</summary>
    public double Since { get; init; }
    public double LastShown { get; set; }

    /// <summary>Its room on the page may be another's.</summary>
    public bool IsFreed { get; set; }

    /// <summary>0 while there is nothing to see.</summary>
    public uint Texture { get; private set; }

    /// <summary>Its upper left corner and its size in the texture, which goes from 0 to 1.</summary>
    public Vector4 Area { get; private set; }

    /// <summary>In pixels: its upper left corner, seen from that of what was asked for, and its size. Y runs down.</summary>
    public Vector4 Bounds { get; private set; }

    /// <summary>Where it stands on its page; none for one that has a texture to itself.</summary>
    public (Page Page, int X, int Y)? Place { get; private set; }

    public void Set(uint texture, int side, int sideHigh, Drawing drawing, (Page Page, int X, int Y)? place)
    {
        (Texture, Place) = (texture, place);
        Area = new Vector4(place?.X ?? 0, place?.Y ?? 0, drawing.Width, drawing.Height) / new Vector4(side, sideHigh, side, sideHigh);
        Bounds = new(drawing.Left, drawing.Top, drawing.Width, drawing.Height);
    }
}
