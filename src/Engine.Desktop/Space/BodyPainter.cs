namespace Desktop;

/// <summary>Draws models and effects. Most wear their own paint and are drawn by a shader that knows no other.</summary>
sealed class BodyPainter(World world, Figures figures, Quality quality) : IDisposable
{
    /// <summary>Half the height of a fight's picture, one unit ahead. What is seen through a narrower lens looks nearer than it is.</summary>
    const float Wide = 0.6f;

    readonly GpuProgram _plain = new("model", quality), _dressed = new("model", quality, "DRESSED");
    readonly GpuProgram _thin = new("model", quality, "THIN"), _shape = new("model", "depth", quality, "SHAPE");
    readonly Wardrobe _wardrobe = new();
    readonly Clearing _clearing = new();
    bool _hasDressed, _hasGhosts, _hasRehearsed;

    /// <summary>Times as far away as it is, everything is drawn as simply.</summary>
    public float Coarseness { get; init; } = 1;

    enum Look { Own, Dressed, Ghost }

    /// <param name="solid">0 while glow is to come.</param>
    public void Draw(Lens lens, Light light, uint layers, float solid)
    {
        if (!_hasRehearsed && world.Seen.Bodies is [var any, ..]) Rehearse(any, lens, light, solid);
        (_hasDressed, _hasGhosts) = (false, false);
        Draw(Look.Own, Begin(_plain, lens, light, solid), lens, layers);
        if (_hasDressed) Draw(Look.Dressed, Begin(_dressed, lens, light, solid), lens, layers);
    }

    /// <summary>After all else, the farthest first.</summary>
    public void DrawGhosts(Lens lens, Light light, uint layers)
    {
        if (!_hasGhosts) return;
        Gl.EnableColorBlend();
        foreach (var program in (ReadOnlySpan<GpuProgram>)[_shape, _thin, _dressed]) Begin(program, lens, light, solid: 1);
        Draw(Look.Ghost, _dressed, lens, layers);
        EndGhosts();
    }

    public void Dispose()
    {
        _plain.Dispose();
        _dressed.Dispose();
        _thin.Dispose();
        _shape.Dispose();
    }

    static GpuProgram Begin(GpuProgram program, Lens lens, Light light, float solid)
    {
        program.Use();
        light.Set(program);
        lens.Set(program);
        program.Set("solid", solid);
        return program;
    }

    /// <summary>
    /// Draws a body too small to be seen in every look. A shader is made for each way in which it is used at its first use, and that
    /// takes longer than a frame: better now than in a fight.
    /// </summary>
    void Rehearse(Body body, Lens lens, Light light, float solid)
    {
        _hasRehearsed = true;
        var figure = figures.Of(body);
        Begin(_shape, lens, light, solid: 1);
        foreach (var (look, program) in (ReadOnlySpan<(Look, GpuProgram)>)[(Look.Own, _plain), (Look.Dressed, _dressed), (Look.Ghost, _thin), (Look.Ghost, _dressed)])
        {
            Begin(program, lens, light, look == Look.Ghost ? 1 : solid);
            if (look != Look.Own) _wardrobe.Dress(program, body);
            if (look == Look.Ghost)
            {
                Gl.EnableColorBlend();
                BeginShape();
                figure.Draw(_shape, body, default, 0, quality);
                EndShape(program);
            }
            figure.Draw(program, body, default, 0, quality);
        }
        EndGhosts();
    }

    void Draw(Look look, GpuProgram program, Lens lens, uint layers)
    {
        DrawBodies(look, program, lens, layers);
        DrawEffects(look, program, lens, layers);
    }

    void DrawBodies(Look look, GpuProgram program, Lens lens, uint layers)
    {
        var bodies = world.Seen.Bodies;
        for (int i = 0; i < bodies.Count; i++)
        {
            var body = bodies[look == Look.Ghost ? bodies.Count - 1 - i : i];
            if ((body.Layer & layers) == 0) continue;
            var figure = figures.Of(body);
            var place = body.Node.Matrix;
            if (!Sees(lens, figure, place, out float far, out _)) continue;
            var own = LookOf(body);
            if (!Wears(_clearing.Hides(lens, body.Node, figure.Box, place, isSolid: true) ? Look.Ghost : own, look)) continue;
            var painted = program;
            if (look == Look.Ghost)
            {
                BeginShape(Clearing.IsWithin(figure.Box, place, lens.Eye));
                figure.Draw(_shape, body, place, far, quality);
                EndShape(painted = own == Look.Own ? _thin : _dressed);
            }
            if (look != Look.Own)
            {
                _wardrobe.Dress(painted, body);
                _clearing.Set(painted);
            }
            figure.Draw(painted, body, place, far, quality);
        }
    }

    void DrawEffects(Look look, GpuProgram program, Lens lens, uint layers)
    {
        foreach (var effect in world.Seen.Effects)
        {
            if ((effect.Layer & layers) == 0 || effect.Page < 0 || effect.Size == 0) continue;
            if (figures.Of(effect) is not { } figure) continue;
            var place = Matrix4x4.CreateScale(effect.FullSize) * effect.Node.Matrix;
            if (!Sees(lens, figure, place, out float far, out Vector2 bulk)) continue;
            float left = Clearing.Thinned(lens, place.Translation, bulk);
            bool isThin = _clearing.Hides(lens, effect.Node, figure.Pages[effect.Page], place, isSolid: false) || left < 1;
            if (!Wears(isThin ? Look.Ghost : effect.Color == null ? Look.Own : Look.Dressed, look)) continue;
            var painted = program;
            if (look == Look.Ghost)
            {
                BeginShape();
                figure.DrawPage(_shape, effect.Page, place, far, quality);
                EndShape(painted = effect.Color == null ? _thin : _dressed);
            }
            if (look != Look.Own)
            {
                _wardrobe.Tint(painted, effect.Color, left);
                _clearing.Set(painted);
            }
            figure.DrawPage(painted, effect.Page, place, far, quality);
        }
    }

    /// <summary>Of a ghost first only the depth is drawn, so that one sees its nearest surface alone.</summary>
    /// <param name="isWithin">The camera may be in the rock itself, whose walls then hide what is beyond them.</param>
    void BeginShape(bool isWithin = false)
    {
        _shape.Use();
        if (isWithin) Gl.DisableBackfaceCulling();
        Gl.ColorMask(false, false, false, false);
        Gl.EnableDepthMask();
    }

    static void EndShape(GpuProgram program)
    {
        program.Use();
        Gl.EnableBackfaceCulling();
        Gl.ColorMask(true, true, true, false);
        Gl.DisableDepthMask();
    }

    static void EndGhosts()
    {
        Gl.DisableColorBlend();
        Gl.EnableDepthMask();
        Gl.ColorMask(true, true, true, true);
    }

    /// <summary>Notes what there is for the later rounds.</summary>
    bool Wears(Look worn, Look asked)
    {
        _hasDressed |= worn == Look.Dressed;
        _hasGhosts |= worn == Look.Ghost;
        return worn == asked;
    }

    /// <summary>Not what has shrunk to nothing, for which nothing is near.</summary>
    /// <param name="far">How far away it looks, in its own measure; 0 where time does not count.</param>
    /// <param name="bulk">As <see cref="Figure.Bulk"/>, in metres.</param>
    bool Sees(Lens lens, Figure figure, in Matrix4x4 place, out float far, out Vector2 bulk)
    {
        float scale = new Vector3(place.M11, place.M12, place.M13).Length();
        far = quality == Quality.Photo ? 0 : Vector3.Distance(place.Translation, lens.Eye) / scale * Coarseness * MathF.Min(1, lens.Up.Length() / Wide);
        bulk = figure.Bulk * scale;
        return scale > 0 && lens.Sees(place.Translation, figure.Reach * scale);
    }

    static Look LookOf(Body body)
    {
        if (body.Covering != null) return body.Covering.Opacity < 1 ? Look.Ghost : Look.Dressed;
        if (body.Coating != null) return Look.Dressed;
        foreach (var skin in body.Skins)
            if (skin is { Cover: > 0 }) return Look.Dressed;
        return Look.Own;
    }
}
