namespace Desktop;

/// <summary>Draws models and effects. Most wear their own paint and are drawn by a shader that knows no other.</summary>
sealed class BodyPainter(World world, Figures figures, Quality quality) : IDisposable
{
    readonly GpuProgram _plain = new("model", quality), _dressed = new("model", quality, "DRESSED");
    readonly Wardrobe _wardrobe = new();
    bool _hasDressed, _hasGhosts;

    /// <summary>Times as far away as it is, everything is drawn as simply.</summary>
    public float Coarseness { get; init; } = 1;

    enum Look { Own, Dressed, Ghost }

    /// <param name="solid">0 while glow is to come.</param>
    public void Draw(Lens lens, Light light, uint layers, float solid)
    {
        (_hasDressed, _hasGhosts) = (false, false);
        Draw(Look.Own, Begin(_plain, lens, light, solid), lens, layers);
        if (_hasDressed) Draw(Look.Dressed, Begin(_dressed, lens, light, solid), lens, layers);
    }

    /// <summary>After all else: first only their depth, so that of each ghost one sees the nearest surface alone.</summary>
    public void DrawGhosts(Lens lens, Light light, uint layers)
    {
        if (!_hasGhosts) return;
        var program = Begin(_dressed, lens, light, 0);
        Gl.ColorMask(false, false, false, false);
        Draw(Look.Ghost, program, lens, layers);
        Gl.ColorMask(true, true, true, false);
        Gl.EnableColorBlend();
        Gl.DisableDepthMask();
        Draw(Look.Ghost, program, lens, layers);
        Gl.EnableDepthMask();
        Gl.DisableColorBlend();
        Gl.ColorMask(true, true, true, true);
    }

    public void Dispose()
    {
        _plain.Dispose();
        _dressed.Dispose();
    }

    static GpuProgram Begin(GpuProgram program, Lens lens, Light light, float solid)
    {
        program.Use();
        light.Set(program);
        lens.Set(program);
        program.Set("solid", solid);
        return program;
    }

    void Draw(Look look, GpuProgram program, Lens lens, uint layers)
    {
        foreach (var body in world.Seen.Bodies)
        {
            if ((body.Layer & layers) == 0 || !Wears(LookOf(body), look)) continue;
            var figure = figures.Of(body);
            var place = body.Node.Matrix;
            if (!Sees(lens, figure, place, out float far)) continue;
            if (look != Look.Own) _wardrobe.Dress(program, body);
            figure.Draw(program, body, place, far, quality);
        }
        foreach (var effect in world.Seen.Effects)
        {
            if ((effect.Layer & layers) == 0 || effect.Page < 0 || effect.Size == 0 || !Wears(effect.Color == null ? Look.Own : Look.Dressed, look)) continue;
            var figure = figures.Of(effect);
            var place = Matrix4x4.CreateScale(effect.FullSize) * effect.Node.Matrix;
            if (!Sees(lens, figure, place, out float far)) continue;
            if (effect.Color is { } color) _wardrobe.Tint(program, color);
            figure.DrawPage(program, effect.Page, place, far, quality);
        }
    }

    /// <summary>Notes what there is for the later rounds.</summary>
    bool Wears(Look worn, Look asked)
    {
        _hasDressed |= worn == Look.Dressed;
        _hasGhosts |= worn == Look.Ghost;
        return worn == asked;
    }

    /// <param name="far">How far away it is, in its own measure; 0 where time does not count.</param>
    bool Sees(Lens lens, Figure figure, in Matrix4x4 place, out float far)
    {
        float scale = new Vector3(place.M11, place.M12, place.M13).Length();
        far = quality == Quality.Photo ? 0 : Vector3.Distance(place.Translation, lens.Eye) / scale * Coarseness;
        return lens.Sees(place.Translation, figure.Reach * scale);
    }

    static Look LookOf(Body body)
    {
        if (body.Presence < 1) return Look.Ghost;
        if (body.Covering != null) return body.Covering.Opacity < 1 ? Look.Ghost : Look.Dressed;
        if (body.Coating != null) return Look.Dressed;
        foreach (var skin in body.Skins)
            if (skin is { Cover: > 0 }) return Look.Dressed;
        return Look.Own;
    }
}
