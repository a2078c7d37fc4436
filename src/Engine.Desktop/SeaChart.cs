using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// A map of the sea seen from above: foam where hulls and shores cut the water and where ships have sailed (red),
/// shallows (green), and the soft shade under a ship (blue). The sea's shader paints by it.
/// </summary>
public sealed class SeaChart
{
    /// <summary>Of the mapped sea, where the eye is not far above it.</summary>
    const float Width = 700;

    readonly Target _target;
    readonly GpuProgram _program = new("stamp", Quality.Low);
    readonly List<(Actor Actor, Vector3 Ink, Geometry Stamp)> _stamps = [];
    Vector3 _area;

    public SeaChart(Scene scene, Quality quality)
    {
        int size = quality == Quality.Photo ? 2048 : 512;
        _target = new(size, size);
        foreach (var actor in scene.Actors)
        {
            if (actor.At.Y > 3) continue;       // in the air
            var line = Waterline.Of(actor.Model, actor.Floats ? 2 : 4);
            if (line.Count == 0) continue;
            float length = line.Max(l => l.From.Y) - line.Min(l => l.From.Y);
            Add(actor, Vector3.UnitX, Stamp.Along(line, Math.Clamp(length * 0.1f, 0.5f, 5)));
            if (!actor.Floats) Add(actor, Vector3.UnitY, Stamp.Along(line, 46));
            if (actor.Floats) Add(actor, Vector3.UnitZ, Stamp.Along(line, length * 0.22f));
            if (actor.Speed > 0) Add(actor, Vector3.UnitX, Stamp.Wake(line, actor.Speed, actor.Turning));
        }
    }

    public void Draw(Lens lens)
    {
        // Most of the map lies ahead of the eye.
        var ahead = Vector2.Normalize(new(lens.Ahead.X, lens.Ahead.Z));
        _area = new(lens.Eye.X + ahead.X * Width * 0.42f, lens.Eye.Z + ahead.Y * Width * 0.42f, 1 / Math.Max(Width, lens.Eye.Y * 2));

        _target.Begin();
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.Viewport(1, 1, _target.Width - 2, _target.Height - 2);     // an empty rim, for it goes on beyond the map
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        const int one = 1, largest = 0x8008;
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendFactors(one, one, largest);
        Rlgl.SetBlendMode(BlendMode.Custom);
        _program.Use();
        _program.Set("chartArea", _area);
        foreach (var (actor, ink, stamp) in _stamps)
        {
            _program.Set("ink", ink);
            _program.Set("model", Matrix4x4.CreateRotationY(float.DegreesToRadians(actor.Heading)) * Matrix4x4.CreateTranslation(actor.At));
            stamp.Draw();
        }
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        Rlgl.EnableDepthTest();
    }

    public void Set(GpuProgram program)
    {
        program.SetTexture("chart", _target.Color);
        program.Set("chartArea", _area);
    }

    void Add(Actor actor, Vector3 ink, Geometry stamp) => _stamps.Add((actor, ink, stamp));
}
