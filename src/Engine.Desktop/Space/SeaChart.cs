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
    readonly GpuProgram _stamp = new("stamp", Quality.Low), _print = new("print", Quality.Low);
    readonly Geometry _sheet = ScreenGrid.Whole(1, 1);
    readonly Wakes _wakes = new();
    Vector3 _area;

    public void Draw(World world, Figures figures, Lens lens, uint layers)
    {
        // Most of the map lies ahead of the eye.
        var ahead = new Vector2(lens.Ahead.X, lens.Ahead.Z);
        ahead = ahead.LengthSquared() < 1e-6f ? default : Vector2.Normalize(ahead);
        float width = Math.Max(Width, lens.Eye.Y * 3);
        _area = new(lens.Eye.X + ahead.X * width * 0.42f, lens.Eye.Z + ahead.Y * width * 0.42f, 1 / width);

        Gl.DisableDepthTest();
        Gl.DisableBackfaceCulling();
        const int one = 1, largest = 0x8008;
        Gl.EnableColorBlend();
        Gl.SetBlendFactors(one, one, largest);
        Gl.SetBlendMode(BlendMode.Custom);
        foreach (var body in world.Seen.Bodies)
            if (Marks(body, figures, layers) is { } marks) marks.Prepare(_stamp);

        _target.Begin();
        Gl.ClearColor(0, 0, 0, 0);
        Gl.ClearScreenBuffers();
        Gl.Viewport(1, 1, _target.Width - 2, _target.Height - 2);     // an empty rim, for it goes on beyond the map
        _wakes.Clear();
        _print.Use();
        _print.Set("chartArea", _area);
        foreach (var body in world.Seen.Bodies)
        {
            if (Marks(body, figures, layers) is not { } marks) continue;
            _wakes.Add(body, marks, world.Seen.Bodies);
            if (!lens.Sees(body.Node.Position, marks.Reach * body.Node.Scale)) continue;
            var forward = body.Node.Forward;
            _print.Use();
            _print.SetTexture("picture", marks.Print);
            _print.Set("model", marks.Place * Matrix4x4.CreateScale(body.Node.Scale) * Matrix4x4.CreateRotationY(MathF.Atan2(forward.X, forward.Z)) * Matrix4x4.CreateTranslation(body.Node.Position));
            _sheet.Draw();
        }
        _stamp.Use();
        _stamp.Set("chartArea", _area);
        _stamp.Set("ink", Vector3.UnitX);
        _stamp.Set("model", Matrix4x4.Identity);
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
        _stamp.Dispose();
        _print.Dispose();
        _sheet.Dispose();
        _wakes.Dispose();
    }

    /// <summary>None of what flies, and who is not seen leaves no trace.</summary>
    static SeaMarks? Marks(Body body, Figures figures, uint layers)
    {
        // What rides the waves goes down without the rest of her.
        var hull = body.Skeleton.Afloat < 0 ? body.Node : body.Parts[body.Skeleton.Afloat].Parent!;
        if ((body.Layer & layers) == 0 || hull.Position.Y is > Highest or < -Highest * 3 || body.Covering is { Opacity: 0 }) return null;
        var marks = figures.Of(body).Marks;
        return marks.IsEmpty ? null : marks;
    }
}
