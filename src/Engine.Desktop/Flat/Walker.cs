namespace Desktop;

/// <summary>Goes through the nodes of a canvas and notes the pictures that they show.</summary>
sealed class Walker(World world, Pictures pictures)
{
    static readonly Vector4 _everywhere = new(float.NegativeInfinity, float.NegativeInfinity, float.PositiveInfinity, float.PositiveInfinity);

    /// <summary>Fainter things are no ground for words.</summary>
    const float Solid = 0.4f;

    /// <summary>What words may stand on, from back to front: left, bottom, right, top.</summary>
    readonly List<(Vector4 Area, Ground Ground)> _grounds = [];

    Sheet _sheet = null!;
    float _unit;
    bool _isSnapped;

    /// <param name="density">Pixels of the picture to one of the screen.</param>
    public void Walk(Sheet sheet, float density)
    {
        var canvas = sheet.Canvas;
        var node = canvas.Node;
        _sheet = sheet;
        _grounds.Clear();
        _isSnapped = canvas.Kind != CanvasKind.World;
        _unit = _isSnapped ? canvas.Factor * density : UnitOf(node) * density;
        var origin = _isSnapped ? world.Screen.Size / 2 * density : default;
        sheet.ToWorld = ToWorld(node, origin);
        // On the screen itself nothing can be seen beyond its edges.
        var clip = _isSnapped ? new Vector4(0, 0, world.Screen.Size.X * density, world.Screen.Size.Y * density) : _everywhere;
        Walk(node, Matrix3x2.CreateScale(_unit) * Matrix3x2.CreateTranslation(origin), 1, clip);
    }

    /// <summary>Pixels to a unit of a board in the world, in steps, so that it is not drawn anew whenever the camera moves.</summary>
    float UnitOf(Node board)
    {
        float size = (board.ToWorld(Vector3.UnitX) - board.Position).Length();
        if (world.Seen.Camera is not { } camera) return size;
        float depth = Math.Max(1, camera.ToScreen(board.Position).Z), unit = Math.Clamp(size / camera.UnitsPerPixel(depth), 0.05f, 4);
        return MathF.Pow(2, MathF.Ceiling(MathF.Log2(unit) * 2) / 2);
    }

    Matrix4x4 ToWorld(Node node, Vector2 origin)
    {
        Vector3 at = node.Position, x = (node.ToWorld(Vector3.UnitX) - at) / _unit, y = (node.ToWorld(Vector3.UnitY) - at) / _unit;
        at -= x * origin.X + y * origin.Y;
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, 0, 0, 0, 0, at.X, at.Y, at.Z, 1);
    }

    /// <param name="place">From the node's own units, around its pivot, to pixels.</param>
    void Walk(Node node, in Matrix3x2 place, float alpha, Vector4 clip)
    {
        bool clips = false;
        foreach (var component in node.Components)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case Group group: alpha *= group.Alpha * (1 - group.Cover); break;
                case Clip: clips = true; break;
            }
        }
        if (alpha <= 0.002f) return;
        foreach (var component in node.Components)
        {
            if (!component.Enabled) continue;
            switch (component)
            {
                case Image image: Add(image, place, alpha, clip); break;
                case Text text: Add(text, place, alpha, clip); break;
            }
        }
        if (clips) clip = Cut(clip, node, place);
        if (clip.X >= clip.Z || clip.Y >= clip.W) return;
        foreach (var child in node.Children)
            if (child.IsShown) Walk(child, Place(child) * place, alpha, clip);
    }

    void Add(Image image, in Matrix3x2 place, float alpha, in Vector4 clip)
    {
        var node = image.Node;
        var size = node.Size;
        float scale = ScaleOf(place);
        if (image.Alpha * alpha <= 0.002f || image.Fill <= 0 || scale < 1e-3f || size.X <= 0 || size.Y <= 0 || IsOutside(place, node.Place.Pivot, size, clip)) return;

        var shown = (Shown)(image.Shown ??= new Shown());
        shown.Follow(image, pictures, size, scale, _unit);
        if (shown.Ground != Ground.Clear && image.Alpha >= Solid) _grounds.Add((Box(place, node.Place.Pivot, size), shown.Ground));
        var pivot = node.Place.Pivot * size;
        var within = new Matrix3x2(size.X / shown.Size.X, 0, 0, -size.Y / shown.Size.Y, -pivot.X, size.Y - pivot.Y) * place;
        uint texture = image.Texture is { Drawn: Target drawn } ? drawn.Color : 0;
        Note(shown, within, shown.Size, image.Color with { A = image.Alpha * alpha }, image.Fill, image.FillKind, clip, texture);
        if (image.Hole is { } hole) Pierce(hole, place, scale, Cut(clip, node, place));
    }

    void Pierce(in Hole hole, in Matrix3x2 place, float scale, Vector4 area)
    {
        Vector2 low = Vector2.Transform(hole.Middle - hole.Half, place), high = Vector2.Transform(hole.Middle + hole.Half, place);
        _sheet.Items[^1] = _sheet.Items[^1] with { Hole = new(low.X, low.Y, high.X, high.Y), Soft = hole.Soft * scale, Clip = area };
    }

    void Add(Text text, in Matrix3x2 place, float alpha, in Vector4 clip)
    {
        float scale = ScaleOf(place);
        if (text.Alpha * alpha <= 0.002f || scale < 1e-3f || string.IsNullOrEmpty(text.Content)) return;

        var shown = (Shown)(text.Shown ??= new Shown());
        var node = text.Node;
        Vector2 size = node.Size, block = text.Layout.Size, at = Part(text.Align);
        var corner = new Vector2((size.X - block.X) * at.X, size.Y - (size.Y - block.Y) * at.Y) - node.Place.Pivot * size;
        shown.Follow(text, GroundAt(Vector2.Transform(corner + new Vector2(block.X, -block.Y) / 2, place)) == Ground.Paper, pictures, scale, _unit);
        var within = new Matrix3x2(1 / shown.Scale, 0, 0, -1 / shown.Scale, corner.X, corner.Y) * place;
        Note(shown, within, block * shown.Scale, Color.White with { A = text.Alpha * alpha }, 1, default, clip, 0);
    }

    void Note(Shown shown, Matrix3x2 place, Vector2 size, Color tint, float fill, FillKind fillKind, in Vector4 clip, uint texture)
    {
        if (shown.Picture is not { } picture) return;
        picture.LastShown = world.Time.Real;
        shown.StandAt(place.Translation / _unit);
        bool isExact = _isSnapped && shown.StandsStill && IsExact(place, size);
        if (isExact) place = new(1, 0, 0, -1, MathF.Round(place.M31), MathF.Round(place.M32));
        _sheet.Items.Add(new(picture, texture, place, size, tint, fill, fillKind, clip, isExact || picture == pictures.White));
    }

    Ground GroundAt(Vector2 point)
    {
        for (int i = _grounds.Count - 1; i >= 0; i--)
        {
            var (area, ground) = _grounds[i];
            if (point.X >= area.X && point.Y >= area.Y && point.X <= area.Z && point.Y <= area.W) return ground;
        }
        return Ground.Clear;
    }

    /// <summary>Whether the picture is shown in its own size and upright: then it can stand on whole pixels.</summary>
    static bool IsExact(in Matrix3x2 place, Vector2 size) =>
        MathF.Abs(place.M12) + MathF.Abs(place.M21) < 1e-4f && MathF.Abs(place.M11 - 1) * size.X < 0.8f && MathF.Abs(place.M22 + 1) * size.Y < 0.8f;

    static Matrix3x2 Place(Node node)
    {
        Vector3 at = node.LocalPosition, scale = node.LocalScale;
        if (node.LocalRotation.IsIdentity) return new(scale.X, 0, 0, scale.Y, at.X, at.Y);
        Vector3 x = Vector3.Transform(Vector3.UnitX, node.LocalRotation) * scale.X, y = Vector3.Transform(Vector3.UnitY, node.LocalRotation) * scale.Y;
        return new(x.X, x.Y, y.X, y.Y, at.X, at.Y);
    }

    static float ScaleOf(in Matrix3x2 place) => MathF.Sqrt(MathF.Max(place.M11 * place.M11 + place.M12 * place.M12, place.M21 * place.M21 + place.M22 * place.M22));

    static Vector4 Cut(in Vector4 clip, Node node, in Matrix3x2 place)
    {
        var box = Box(place, node.Place.Pivot, node.Size);
        return new(MathF.Max(clip.X, box.X), MathF.Max(clip.Y, box.Y), MathF.Min(clip.Z, box.Z), MathF.Min(clip.W, box.W));
    }

    /// <summary>With room for its shadow.</summary>
    bool IsOutside(in Matrix3x2 place, Vector2 pivot, Vector2 size, in Vector4 clip)
    {
        var box = Box(place, pivot, size);
        float margin = 60 * _unit;
        return box.X - margin > clip.Z || box.Z + margin < clip.X || box.Y - margin > clip.W || box.W + margin < clip.Y;
    }

    /// <summary>The upright rectangle around a node: left, bottom, right, top.</summary>
    static Vector4 Box(in Matrix3x2 place, Vector2 pivot, Vector2 size)
    {
        Vector2 low = -pivot * size, high = low + size;
        Vector2 a = Vector2.Transform(low, place), b = Vector2.Transform(high, place), c = Vector2.Transform(new(low.X, high.Y), place), d = Vector2.Transform(new(high.X, low.Y), place);
        Vector2 min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(min.X, min.Y, max.X, max.Y);
    }

    /// <summary>How much of the free room lies left of the text, and above it.</summary>
    static Vector2 Part(Align align) => new((int)align % 3 / 2f, (int)align / 3 / 2f);
}
