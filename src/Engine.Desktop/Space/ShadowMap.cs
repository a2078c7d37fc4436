namespace Desktop;

/// <summary>What the sun sees of the models around the place that the camera looks at.</summary>
sealed class ShadowMap(Quality quality) : IDisposable
{
    /// <summary>Shadows reach so far in shares of the distance to what is looked at; wider means softer.</summary>
    const float Reach = 0.8f;

    /// <summary>Pixels of up to so many metres need no wider gap between a place and its shade.</summary>
    const float Fine = 0.16f;

    readonly Target _target = new(Side(quality), Side(quality), colour: false);
    readonly GpuProgram _program = new("depth", Quality.High);
    Matrix4x4 _view;
    float _pixel;

    public void Draw(World world, Figures figures, Lens lens, uint layers, Vector3 sun)
    {
        var (middle, radius) = Around(lens);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, sun));
        var up = Vector3.Cross(sun, right);
        // Moving by whole pixels keeps the edges from crawling while the camera sails along.
        float pixel = _pixel = 2 * radius / _target.Width;
        float x = MathF.Round(Vector3.Dot(middle, right) / pixel) * pixel, y = MathF.Round(Vector3.Dot(middle, up) / pixel) * pixel;
        float depth = 2 * radius, far = Vector3.Dot(middle, sun);
        _view = new Matrix4x4(
            right.X / radius, up.X / radius, -sun.X / depth, 0, right.Y / radius, up.Y / radius, -sun.Y / depth, 0,
            right.Z / radius, up.Z / radius, -sun.Z / depth, 0, -x / radius, -y / radius, far / depth, 1);

        _target.Begin();
        Gl.ClearScreenBuffers();
        Gl.Cull(front: true);       // the sun's view is mirrored: this keeps what faces it
        _program.Use();
        _program.Set("camera", _view);
        foreach (var body in world.Seen.Bodies)
        {
            if ((body.Layer & layers) == 0) continue;
            var figure = figures.Of(body);
            float away = Vector3.Distance(body.Node.Position, middle);
            if (away < radius + figure.Reach) figure.DrawShadow(_program, body, body.Node.Matrix, quality, isNear: Math.Min(away, Vector3.Distance(body.Node.Position, lens.Eye)) < figure.Reach);
        }
        Gl.Cull(front: false);
    }

    public void Set(GpuProgram program)
    {
        program.SetTexture("shadows", _target.Depth);
        program.Set("shadowPixel", 1f / _target.Width);
        program.Set("shadowGap", Math.Max(1, _pixel / Fine));
        program.Set("shadowView", _view * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f));
    }

    public void Dispose()
    {
        _target.Dispose();
        _program.Dispose();
    }

    static int Side(Quality quality) => quality == Quality.Photo ? 4096 : 1024;

    /// <summary>Where the view meets the water, or as far ahead as a ship that one follows. Grows by steps, for a growing map would shimmer.</summary>
    static (Vector3 Middle, float Radius) Around(Lens lens)
    {
        const float nearest = 12, farthest = 190, high = 12, step = 1.3f;
        float away = lens.Ahead.Y < -0.02f ? (lens.Eye.Y - high) / -lens.Ahead.Y : 110;
        away = Math.Clamp(away, nearest, farthest);
        float radius = Reach * nearest * MathF.Pow(step, MathF.Ceiling(MathF.Log(away / nearest, step)));
        return (lens.Eye + lens.Ahead * away, radius);
    }
}
