using System.Runtime.InteropServices;
namespace Desktop;

/// <summary>Draws all lines, trails and marks of a picture at one go.</summary>
sealed class SeaBrush(Quality quality) : ISeaBrush, IDisposable
{
    const int Corners = 30000;

    readonly GpuProgram _program = new("mark", quality);
    readonly LiveGeometry<Spot> _paint = new(Corners, Corners * 2, static () =>
    {
        Geometry.Attribute(0, 3, Geometry.Float, false, 28, 0);
        Geometry.Attribute(1, 2, Geometry.Float, false, 28, 12);
        Geometry.Attribute(2, 4, Geometry.Byte, true, 28, 20);
        Geometry.Attribute(3, 4, Geometry.Byte, true, 28, 24);
    });
    int _across, _count;
    bool _hasRehearsed;
    Pattern _pattern;

    public void Draw(World world, Lens lens, Light light, uint layers)
    {
        _paint.Clear();
        foreach (var paint in world.Seen.Paint)
            if ((paint.Layer & layers) != 0) paint.Paint(this, lens.Eye);
        if (!_hasRehearsed) Rehearse();
        if (_paint.IsEmpty) return;

        _program.Use();
        light.Set(_program);
        lens.Set(_program);
        Gl.EnableColorBlend();
        Gl.DisableDepthMask();
        Gl.DisableBackfaceCulling();
        Gl.ColorMask(true, true, true, false);
        _paint.Draw();
        Gl.ColorMask(true, true, true, true);
        Gl.EnableBackfaceCulling();
        Gl.EnableDepthMask();
        Gl.DisableColorBlend();
    }

    public void Begin(int across, Pattern pattern) => (_across, _pattern, _count) = (across, pattern, 0);

    public void Point(Vector3 at, Vector2 map, Color color)
    {
        if (!_paint.Holds(1, 2)) return;
        int point = _paint.Add(new(at, map, Pack(color), (uint)_pattern));
        if (_count >= _across && _count % _across > 0) _paint.Face(point - _across - 1, point - _across, point, point - 1);
        _count++;
    }

    public void Dispose()
    {
        _program.Dispose();
        _paint.Dispose();
    }

    /// <summary>Paints something too small to be seen, so that the shader is made now and not in a fight.</summary>
    void Rehearse()
    {
        _hasRehearsed = true;
        Begin(2, default);
        for (int i = 0; i < 4; i++) Point(default, default, default);
    }

    static uint Pack(Color color) => Part(color.R) | Part(color.G) << 8 | Part(color.B) << 16 | Part(color.A) << 24;

    static uint Part(float part) => (uint)(Math.Clamp(part, 0, 1) * 255 + 0.5f);

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Spot(Vector3 At, Vector2 Map, uint Color, uint Pattern);
}
