namespace Desktop;

/// <summary>Draws what a camera sees of the world, at one quality level and in one size.</summary>
sealed class SpacePainter : IDisposable
{
    readonly World _world;
    readonly Figures _figures;
    readonly Target? _stage;        // where the open world itself is drawn while glow is to come
    readonly GpuProgram _models;
    readonly ShadowMap? _shadows;
    readonly SeaChart _chart;
    readonly Sea _sea;
    readonly Sky _sky;
    readonly Light _light;
    readonly Wardrobe _wardrobe = new();
    readonly SeaBrush _brush;
    readonly Afterglow? _glow;

    public SpacePainter(World world, Figures figures, Quality quality, int width, int height)
    {
        (_world, _figures, Quality, Width, Height) = (world, figures, quality, width, height);
        _models = new("model", quality);
        _chart = new(quality);
        _sea = new(quality);
        _sky = new(quality);
        _brush = new(quality);
        if (quality >= Quality.High)
        {
            _shadows = new(quality);
            _stage = new(width, height);
            _glow = new(width, height);
        }
        _light = new(_shadows);
    }

    public Quality Quality { get; }
    public int Width { get; }
    public int Height { get; }

    /// <param name="shift">Moves the picture by a part of a pixel.</param>
    public void Draw(Camera camera, Target to, Vector2 shift)
    {
        if (camera.Layers == 0 && camera.Backdrop == Backdrop.None) return;
        var lens = new Lens(camera, Width / (float)Height, shift);
        bool isOutdoors = camera.Backdrop == Backdrop.Sea;
        Gl.EnableDepthTest();
        Gl.DisableColorBlend();
        _light.Take(_world, camera);
        _shadows?.Draw(_world, _figures, lens, camera.Layers);
        if (isOutdoors) _chart.Draw(_world, _figures, lens, camera.Layers);

        var stage = isOutdoors && _stage != null ? _stage : to;
        stage.Begin();
        Clear(camera);
        bool hasGhosts = DrawBodies(camera, lens, ghosts: false);
        if (isOutdoors)
        {
            var weather = _world.Sea.Weather;
            _sea.Draw(weather, lens, _chart, Height, _light);
            _sky.Draw(weather, lens, _light);
        }
        _brush.Draw(_world, lens, _light, camera.Layers);
        if (hasGhosts) DrawGhosts(camera, lens);
        Gl.DisableDepthTest();
        if (isOutdoors) _glow?.Add(stage, to);
        Gl.DisableVertexArray();
        Gl.DisableShader();
        Gl.ActiveTextureSlot(0);
        Gl.EnableColorBlend();
    }

    public void Dispose()
    {
        foreach (IDisposable? part in (IDisposable?[])[_stage, _models, _shadows, _chart, _sea, _sky, _brush, _glow]) part?.Dispose();
    }

    /// <summary>Draws either what one cannot see through or the rest, and answers whether there is any of the rest.</summary>
    bool DrawBodies(Camera camera, Lens lens, bool ghosts)
    {
        bool hasGhosts = false;
        _models.Use();
        _light.Set(_models);
        lens.Set(_models);
        _models.Set("solid", camera.Backdrop == Backdrop.Sea && _glow != null ? 0 : 1f);
        _wardrobe.Open(_models);
        foreach (var body in _world.Seen.Bodies)
        {
            if ((body.Layer & camera.Layers) == 0) continue;
            var figure = _figures.Of(body);
            var place = body.Node.Matrix;
            float scale = new Vector3(place.M11, place.M12, place.M13).Length();
            if (!lens.Sees(place.Translation, figure.Reach * scale)) continue;
            bool isGhost = body.Covering is { Opacity: < 1 };
            hasGhosts |= isGhost;
            if (isGhost != ghosts) continue;
            _wardrobe.Dress(_models, body);
            figure.Draw(_models, body, place, Quality == Quality.Photo ? 0 : Vector3.Distance(place.Translation, lens.Eye) / scale, Quality);
        }
        if (!ghosts) DrawEffects(camera, lens);
        return hasGhosts;
    }

    void DrawEffects(Camera camera, Lens lens)
    {
        foreach (var effect in _world.Seen.Effects)
        {
            if ((effect.Layer & camera.Layers) == 0 || effect.Page < 0) continue;
            var figure = _figures.Of(effect);
            var place = Matrix4x4.CreateScale(effect.FullSize) * effect.Node.Matrix;
            float scale = new Vector3(place.M11, place.M12, place.M13).Length();
            if (!lens.Sees(place.Translation, figure.Reach * scale)) continue;
            _wardrobe.Tint(_models, effect.Color);
            figure.DrawPage(_models, effect.Page, place);
        }
    }

    /// <summary>First only their depth, so that of each ghost one sees the nearest surface alone.</summary>
    void DrawGhosts(Camera camera, Lens lens)
    {
        Gl.ColorMask(false, false, false, false);
        DrawBodies(camera, lens, ghosts: true);
        Gl.ColorMask(true, true, true, false);
        Gl.EnableColorBlend();
        Gl.DisableDepthMask();
        DrawBodies(camera, lens, ghosts: true);
        Gl.EnableDepthMask();
        Gl.DisableColorBlend();
        Gl.ColorMask(true, true, true, true);
    }

    /// <summary>A camera without a backdrop draws over what is there, but nothing of that hides what it shows.</summary>
    static void Clear(Camera camera)
    {
        if (camera.Backdrop == Backdrop.None) Gl.ColorMask(false, false, false, false);
        var color = camera.Color;
        Gl.ClearColor((byte)(color.R * 255), (byte)(color.G * 255), (byte)(color.B * 255), (byte)(color.A * 255));
        Gl.ClearScreenBuffers();
        Gl.ColorMask(true, true, true, true);
    }
}
