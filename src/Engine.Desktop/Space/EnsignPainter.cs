namespace Desktop;

/// <summary>Draws flags in the wind. The flat painter draws their pictures, once each.</summary>
sealed class EnsignPainter(World world, Quality quality) : IDisposable
{
    const int Width = 96, Height = 64;

    /// <summary>Between flag and line of sight, wherever one looks from: nobody sees only its edge.</summary>
    const float Aside = 62 * MathF.PI / 180;

    /// <summary>How far to the left a ship points before her flag swings over: from straight astern it must not waver.</summary>
    const float Over = 0.6f, Swing = 0.03f;

    readonly GpuProgram _program = new("cloth", "model", quality, "CLOTH");
    readonly Geometry _cloth = ScreenGrid.Whole(12, 2);
    readonly Clearing _clearing = new();
    readonly Dictionary<string, Texture> _pictures = [];
    bool _hasGhosts;

    /// <param name="solid">As in <see cref="BodyPainter.Draw"/>.</param>
    public void Draw(Lens lens, Light light, uint layers, float solid) => _hasGhosts = Draw(lens, light, layers, solid, areGhosts: false);

    /// <summary>Those that stand in the way, as the ships that fly them do.</summary>
    public void DrawGhosts(Lens lens, Light light, uint layers)
    {
        if (!_hasGhosts) return;
        Gl.EnableColorBlend();
        Gl.ColorMask(true, true, true, false);
        Draw(lens, light, layers, solid: 1, areGhosts: true);
        Gl.ColorMask(true, true, true, true);
        Gl.DisableColorBlend();
    }

    /// <returns>Whether others are left.</returns>
    bool Draw(Lens lens, Light light, uint layers, float solid, bool areGhosts)
    {
        bool hasOthers = false;
        Gl.DisableBackfaceCulling();
        foreach (var ensign in world.Seen.Ensigns)
        {
            if ((ensign.Layer & layers) == 0 || !lens.Sees(ensign.Node.Position, ensign.Length * 1.3f)) continue;
            if (_clearing.Hides(lens, ensign.Node, new(new(-ensign.Length), new(ensign.Length)), ensign.Node.Matrix, isSolid: true) != areGhosts)
            {
                hasOthers = true;
                continue;
            }
            _program.Use();
            light.Set(_program);
            lens.Set(_program);
            _program.Set("solid", solid);
            _clearing.Set(_program);
            _program.SetTexture("picture", Picture(ensign.Picture).Id);
            _program.Set("size", new Vector2(ensign.Length, ensign.Length * Height / Width));
            _program.Set("model", Matrix4x4.CreateRotationY(Heading(ensign.Node.ToLocal(lens.Eye))) * ensign.Node.Matrix);
            _cloth.Draw();
        }
        Gl.EnableBackfaceCulling();
        return hasOthers;
    }

    /// <summary>With the wind, which fills the sails from astern, as nearly as it can be seen well.</summary>
    static float Heading(Vector3 eye)
    {
        float right = eye.X / MathF.Max(1, new Vector2(eye.X, eye.Z).Length());
        return MathF.Atan2(-eye.X, -eye.Z) + Aside * Math.Clamp((right + Over) / Swing, -1, 1);
    }

    public void Dispose()
    {
        _program.Dispose();
        _cloth.Dispose();
        foreach (var picture in _pictures.Values) picture.Dispose();
    }

    Texture Picture(string path)
    {
        if (_pictures.TryGetValue(path, out var known)) return known;
        var size = world.Painter?.SizeOf(path);
        var drawing = size == null ? null : world.Painter!.Draw(path, null, Width, Height, Width / size.Value.X);
        return _pictures[path] = Texture.Painted(drawing == null ? new(1, 1, [255, 255, 255, 255]) : Cut(drawing));
    }

    /// <summary>Without the edge and shadow that the picture has on a screen.</summary>
    static Pixels Cut(Drawing drawing)
    {
        var data = new byte[Width * Height * 4];
        for (int y = 0; y < Height; y++)
            drawing.Data.AsSpan(((y - drawing.Top) * drawing.Width - drawing.Left) * 4, Width * 4).CopyTo(data.AsSpan(y * Width * 4));
        return new(Width, Height, data);
    }
}
