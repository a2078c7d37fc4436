using Raylib_cs;

namespace Desktop;

/// <summary>
/// A map of the sea seen from above: foam where hulls and shores cut the water and where ships have sailed (red),
/// shallows (green), and the soft shade under a ship (blue). The sea's shader paints by it.
/// </summary>
sealed class SeaChart(Quality quality) : IDisposable
{
    /// <summary>Of the mapped sea, where the eye is not far above it.</summary>
    const float Width = 700;

    /// <summary>What hangs higher leaves no mark.</summary>
    const float Highest = 3;

    readonly Target _target = new(quality == Quality.Photo ? 2048 : 512, quality == Quality.Photo ? 2048 : 512);
    readonly GpuProgram _program = new("stamp", Quality.Low);
    readonly Wakes _wakes = new();
    Vector3 _area;

    public void Draw(World world, Figures figures, Lens lens, uint layers)
    {
        // Most of the map lies ahead of the eye.
        var ahead = new Vector2(lens.Ahead.X, lens.Ahead.Z);
        ahead = ahead.LengthSquared() < 1e-6f ? default : Vector2.Normalize(ahead);
        _area = new(lens.Eye.X + ahead.X * Width * 0.42f, lens.Eye.Z + ahead.Y * Width * 0.42f, 1 / Math.Max(Width, lens.Eye.Y * 2));

        _target.Begin();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.ClearScreenBuffers();
        Gl.Viewport(1, 1, _target.Width - 2, _target.Height - 2);     // an empty rim, for it goes on beyond the map
        Gl.DisableDepthTest();
        Gl.DisableBackfaceCulling();
        const int one = 1, largest = 0x8008;
        Gl.EnableColorBlend();
        Gl.SetBlendFactors(one, one, largest);
        Gl.SetBlendMode(BlendMode.Custom);
        _program.Use();
        _program.Set("chartArea", _area);
        _wakes.Clear();
        foreach (var body in world.Seen.Bodies)
        {
            if ((body.Layer & layers) == 0 || body.Node.Position.Y is > Highest or < -Highest * 3) continue;
            if (body.Covering is { Opacity: 0 }) continue;      // who is not seen leaves no trace
            var marks = figures.Of(body).Marks;
            if (marks.Foam == null) continue;
            var forward = body.Node.Forward;
            _program.Set("model", Matrix4x4.CreateScale(body.Node.Scale) * Matrix4x4.CreateRotationY(MathF.Atan2(forward.X, forward.Z)) * Matrix4x4.CreateTranslation(body.Node.Position));
            Press(marks.Foam, Vector3.UnitX);
            Press(marks.Shallow, Vector3.UnitY);
            Press(marks.Shade, Vector3.UnitZ);
            _wakes.Add(body, marks);
        }
        _program.Set("ink", Vector3.UnitX);
        _program.Set("model", Matrix4x4.Identity);
        _wakes.Draw();
        Gl.SetBlendMode(BlendMode.Alpha);
        Gl.DisableColorBlend();
        Gl.EnableBackfaceCulling();
        Gl.EnableDepthTest();
    }

    public void Set(GpuProgram program)
    {
        program.SetTexture("chart", _target.Color);
        program.Set("chartArea", _area);
    }

    public void Dispose()
    {
        _target.Dispose();
        _program.Dispose();
        _wakes.Dispose();
    }

    void Press(Geometry? stamp, Vector3 ink)
    {
        if (stamp == null) return;
        _program.Set("ink", ink);
        stamp.Draw();
    }
}
