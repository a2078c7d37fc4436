namespace Desktop;

/// <summary>All that decides on how a flat thing looks on the screen: equal orders share one picture.</summary>
abstract record Order
{
    public abstract Drawing? Draw(IPainter painter);

    /// <summary>In pixels, about: the larger it is, the longer it takes.</summary>
    public abstract float Area { get; }
}

/// <param name="Scale">Pixels to a canvas unit.</param>
sealed record ImageOrder(string Path, string? Material, int Width, int Height, float Scale) : Order
{
    public override Drawing? Draw(IPainter painter) => painter.Draw(Path, Material, Width, Height, Scale);

    public override float Area => Width * Height;
}

sealed record TextOrder(TextLayout Layout, Lettering Style, Color Color, Color Outline, float Scale) : Order
{
    public override Drawing Draw(IPainter painter) => painter.Write(Layout, Style, Color, Outline, Scale);

    public override float Area => Layout.Size.X * Layout.Size.Y * Scale * Scale;
}
