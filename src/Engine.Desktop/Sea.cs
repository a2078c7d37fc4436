using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>The water: a grid laid over the screen and cast onto the waves, so every triangle has about the same size in the picture.</summary>
public sealed class Sea
{
    static readonly uint _ripples = Textures.Load(Ripples.Paint(), repeats: true);

    readonly GpuProgram _program;
    readonly Geometry[] _grid;

    public Sea(Quality quality)
    {
        var (columns, rows) = quality == Quality.Photo ? (480, 300) : (72, 40);
        _program = new("sea", quality);
        _grid = ScreenGrid.Net(columns, rows, new(-1.12f, 0), new(1.12f, 1));
    }

    public void Draw(Scene scene, Lens lens, SeaChart chart, int height, Action<GpuProgram> light)
    {
        _program.Use();
        light(_program);
        lens.Set(_program);
        chart.Set(_program);
        _program.SetTexture("ripples", _ripples);
        _program.Set("waves", Waves.Table);
        _program.Set("swell", scene.Weather.Swell);
        _program.Set("horizonLine", Math.Clamp(-lens.Ahead.Y / lens.Up.Y + 0.02f, -1, 1.12f));
        _program.Set("pixelSize", 720f / height);
        _program.Set("shallow", Palette.SeaShallow);
        _program.Set("bright", Palette.SeaBright);
        _program.Set("middle", Palette.SeaMiddle);
        _program.Set("deep", Palette.SeaDeep);
        _program.Set("glitter", Glitter(scene.Weather.Sun, lens.Ahead));
        Rlgl.DisableBackfaceCulling();
        foreach (var band in _grid) band.Draw();
        Rlgl.EnableBackfaceCulling();
    }

    /// <summary>With the sun behind the camera there would be no sparkle; a painter puts it in all the same.</summary>
    static Vector3 Glitter(Vector3 sun, Vector3 ahead)
    {
        var level = Vector3.Normalize(ahead with { Y = 0 });
        float behind = Math.Min(0, Vector3.Dot(sun, level) - 0.45f);
        return Vector3.Normalize((sun - level * behind * 1.6f) with { Y = sun.Y * 0.6f });
    }
}
