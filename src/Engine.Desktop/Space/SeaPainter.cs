namespace Desktop;

/// <summary>The water: a grid laid over the screen and cast onto the waves, so every triangle has about the same size in the picture.</summary>
sealed class SeaPainter : IDisposable
{
    const string Ripples = "Sea/Ripples";

    readonly GpuProgram _program;
    readonly Geometry[] _grid;
    readonly Texture _ripples;

    public SeaPainter(Quality quality)
    {
        // Along each edge between two triangles a processor draws most points twice: no more of them than waves need.
        var (columns, rows) = quality == Quality.Photo ? (480, 300) : (32, 20);
        _program = new("sea", quality);
        var ripples = Pack.LoadPicture(Ripples) ?? throw new FileNotFoundException($"{Ripples} is not among the packed art in {Pack.Folder}.");
        _ripples = quality == Quality.Low ? Texture.Grain(ripples) : Texture.Tile(ripples, upwards: true);
        _grid = ScreenGrid.Net(columns, rows, new(-1.12f, 0), new(1.12f, 1));
    }

    public void Draw(Weather weather, Lens lens, SeaChart chart, Mirror? mirror, int width, int height, Light light)
    {
        _program.Use();
        light.Set(_program);
        lens.Set(_program);
        chart.Set(_program);
        mirror?.Set(_program);
        _program.SetTexture("ripples", _ripples.Id);
        _program.Set("waves", Waves.Table);
        _program.Set("swell", weather.Swell);
        _program.Set("horizonLine", Math.Clamp(lens.Horizon + 0.02f, -1, 1.12f));
        _program.Set("pixelSize", 720f / height);
        _program.Set("screen", new Vector2(width, height));
        _program.Set("shallow", Palette.SeaShallow);
        _program.Set("bright", Palette.SeaBright);
        _program.Set("middle", Palette.SeaMiddle);
        _program.Set("deep", Palette.SeaDeep);
        _program.Set("glitter", Glitter(weather.Sun, lens.Ahead));
        Gl.DisableBackfaceCulling();
        foreach (var band in _grid) band.Draw();
        Gl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        _program.Dispose();
        _ripples.Dispose();
        foreach (var band in _grid) band.Dispose();
    }

    /// <summary>With the sun behind the camera there would be no sparkle; a painter puts it in all the same.</summary>
    static Vector3 Glitter(Vector3 sun, Vector3 ahead)
    {
        var level = Vector3.Normalize((ahead with { Y = 0 }) + new Vector3(0, 0, 1e-6f));
        float behind = Math.Min(0, Vector3.Dot(sun, level) - 0.45f);
        return Vector3.Normalize((sun - level * behind * 1.6f) with { Y = sun.Y * 0.6f });
    }
}
