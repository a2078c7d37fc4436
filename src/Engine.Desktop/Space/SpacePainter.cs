namespace Desktop;

/// <summary>Draws what a camera sees of the world, at one quality level.</summary>
sealed class SpacePainter : IDisposable
{
    readonly World _world;
    readonly Figures _figures;
    readonly BodyPainter _bodies;
    readonly EnsignPainter _ensigns;
    readonly ShadowMap? _shadows;
    readonly SeaChart _chart;
    readonly SeaPainter _sea;
    readonly Sky _sky;
    readonly Light _light;
    readonly SeaBrush _brush;
    readonly Afterglow? _glow;
    readonly Mirror? _mirror;
    Camera? _charted;
    int _chartAge;

    public SpacePainter(World world, Figures figures, Quality quality)
    {
        (_world, _figures, Quality) = (world, figures, quality);
        _bodies = new(world, figures, quality);
        _ensigns = new(world, quality);
        _chart = new(quality);
        _sea = new(quality);
        _sky = new(quality);
        _brush = new(quality);
        if (quality >= Quality.High)
        {
            _shadows = new(quality);
            _glow = new(quality);
            _mirror = new(world, figures, quality);
        }
        _light = new(_shadows);
    }

    public Quality Quality { get; }

    /// <param name="shift">Moves the picture by a part of a pixel.</param>
    public void Draw(Camera camera, Target to, Vector2 shift)
    {
        if (camera.Layers == 0 && camera.Backdrop == Backdrop.None) return;
        var lens = new Lens(camera, to.Width / (float)to.Height, shift);
        bool isOutdoors = camera.Backdrop == Backdrop.Sea;
        Gl.EnableDepthTest();
        Gl.DisableColorBlend();
        NearestFirst(_world.Seen.Bodies, lens.Eye);
        _light.Take(_world, camera);
        var weather = camera.Weather ?? _world.Sea.Weather;
        _shadows?.Draw(_world, _figures, lens, camera.Layers, weather.Sun);
        if (isOutdoors)
        {
            // Foam drifts slowly: a map serves several pictures.
            int lasts = Quality switch { Quality.Low => 3, Quality.High => 2, _ => 1 };
            if (camera != _charted || ++_chartAge >= lasts)
            {
                _chart.Draw(_world, _figures, lens, camera.Layers);
                (_charted, _chartAge) = (camera, 0);
            }
            _mirror?.Draw(lens, _light, camera.Layers);
            _sky.Prepare(weather);
        }

        var stage = isOutdoors && _glow != null ? _glow.Stage(to) : to;
        stage.Begin();
        Clear(camera);
        float solid = isOutdoors && _glow != null ? 0 : 1;
        _bodies.Draw(lens, _light, camera.Layers, solid);
        _ensigns.Draw(lens, _light, camera.Layers, solid);
        if (isOutdoors)
        {
            _sea.Draw(weather, lens, _chart, _mirror, to.Width, to.Height, _light);
            _sky.Draw(lens, _light);
        }
        _brush.Draw(_world, lens, _light, camera.Layers);
        _bodies.DrawGhosts(lens, _light, camera.Layers);
        _ensigns.DrawGhosts(lens, _light, camera.Layers);
        Gl.DisableDepthTest();
        if (isOutdoors) _glow?.Add(to);
        Gl.DisableVertexArray();
        Gl.DisableShader();
        Gl.ActiveTextureSlot(0);
        Gl.EnableColorBlend();
    }

    /// <summary>Once a frame, when all is drawn.</summary>
    public void Tidy() => _glow?.Tidy();

    public void Dispose()
    {
        foreach (IDisposable? part in (IDisposable?[])[_bodies, _ensigns, _shadows, _chart, _sea, _sky, _brush, _glow, _mirror]) part?.Dispose();
    }

    /// <summary>What others hide is then not painted at all. From frame to frame the order hardly changes.</summary>
    static void NearestFirst(List<Body> bodies, Vector3 eye)
    {
        for (int i = 1; i < bodies.Count; i++)
            for (int j = i; j > 0 && Away(bodies[j - 1]) > Away(bodies[j]); j--)
                (bodies[j - 1], bodies[j]) = (bodies[j], bodies[j - 1]);

        float Away(Body body) => Vector3.DistanceSquared(body.Node.Position, eye);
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
