namespace Desktop;

/// <summary>
/// How an image or a text is shown now. While it grows or shrinks its picture is scaled; when it comes to rest
/// it is drawn anew in its exact size.
/// </summary>
sealed class Shown
{
    /// <summary>Frames without a change after which it has come to rest.</summary>
    const int Rest = 3;

    /// <summary>Frames after which it is drawn anew in motion too, if it stays well off its size, as a label does over a ship that sails away. A dialog pops up in fewer.</summary>
    const int Long = 15;

    Vector2 _at, _size;
    float _scale;
    int _still, _off;
    object? _what;
    string? _material;
    Color _color, _outline;

    public Picture? Picture { get; private set; }

    /// <summary>Pixels of the picture, or of the text's block, and pixels to a canvas unit in it.</summary>
    public Vector2 Size { get; private set; }
    public float Scale { get; private set; }

    /// <summary>Of an image, for the words on it.</summary>
    public Ground Ground { get; private set; }

    /// <summary>Whether it stands where it stood.</summary>
    public bool StandsStill { get; private set; } = true;

    /// <param name="size">In canvas units.</param>
    /// <param name="scale">Pixels to a canvas unit now.</param>
    /// <param name="ownScale">The same where nothing on the canvas is scaled.</param>
    public void Follow(Image image, Pictures pictures, Vector2 size, float scale, float ownScale)
    {
        bool isOther = Picture is { IsFreed: true } || image.Sprite as object != _what || image.Material != _material;
        if (!Settle(size, scale, ownScale) && !isOther) return;
        (_what, _material) = (image.Sprite, image.Material);
        Ground = image.Sprite == null ? Ground.Dark : pictures.GroundOf(image.Sprite);
        // A plain area is one white pixel, stretched.
        Size = image.Sprite == null ? Vector2.One : Vector2.Max(Vector2.One, new(MathF.Round(size.X * Scale), MathF.Round(size.Y * Scale)));
        Picture = image.Sprite == null ? pictures.White : pictures.Find(new ImageOrder(image.Sprite, image.Material, (int)Size.X, (int)Size.Y, Scale));
    }

    public void Follow(Text text, bool isOnPaper, Pictures pictures, float scale, float ownScale)
    {
        var layout = text.Layout;
        var (color, outline) = isOnPaper ? text.ColorsOnPaper : (text.Color, text.OutlineColor);
        color = color with { A = 1 };
        bool isOther = Picture is { IsFreed: true } || layout != _what || color != _color || outline != _outline;
        if (!Settle(default, scale, ownScale) && !isOther) return;
        (_what, _color, _outline) = (layout, color, outline);
        Picture = pictures.Find(new TextOrder(layout, text.Style, color, outline, Scale));
    }

    /// <summary>Notes where its upper left corner is.</summary>
    public void StandAt(Vector2 at)
    {
        StandsStill = _at == default || Vector2.DistanceSquared(at, _at) < 1e-4f;
        _at = at;
    }

    /// <summary>Whether it must be drawn anew because its size or scale has changed for good.</summary>
    bool Settle(Vector2 size, float scale, float ownScale)
    {
        bool changes = MathF.Abs(scale - _scale) > 0.001f * scale || size != _size;
        _still = changes ? 0 : _still + 1;
        (_scale, _size) = (scale, size);
        if (Picture == null)
        {
            // What pops up will soon have its own size.
            Scale = Round(scale > 0.4f * ownScale && scale < 1.3f * ownScale ? ownScale : scale);
            return true;
        }
        bool isFar = scale > 1.9f * Scale || scale < 0.4f * Scale;
        _off = scale > 1.3f * Scale || scale < 0.75f * Scale ? _off + 1 : 0;
        if (_still != Rest && !isFar && _off < Long) return false;
        _off = 0;
        Scale = Round(scale);
        return true;
    }

    /// <summary>Equal things in different places must not differ by a rounding.</summary>
    static float Round(float scale) => MathF.Round(scale * 1024) / 1024;
}
