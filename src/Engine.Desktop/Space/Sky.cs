namespace Desktop;

/// <summary>The painted backdrop, drawn where nothing else stands.</summary>
sealed class Sky(Quality quality) : IDisposable
{
    readonly GpuProgram _program = new("sky", quality);
    readonly Geometry _screen = ScreenGrid.Whole(16, 8);
    Target? _clouds;
    string? _painted;

    /// <summary>Before the picture that shows it is begun.</summary>
    public void Prepare(Weather weather)
    {
        if (_clouds == null || weather.Sky != _painted) Paint(weather.Sky);
    }

    public void Draw(Lens lens, Light light)
    {
        _program.Use();
        light.Set(_program);
        lens.Set(_program);
        _program.SetTexture("clouds", _clouds!.Color);
        _program.Set("horizonLine", Math.Clamp(lens.Horizon - 0.06f, -1, 1));      // below, waves hide it
        _screen.Draw();
    }

    public void Dispose()
    {
        _program.Dispose();
        _screen.Dispose();
        _clouds?.Dispose();
    }

    /// <summary>Develops the clouds once, not wherever they are seen in every picture.</summary>
    void Paint(string? sky)
    {
        _clouds?.Dispose();
        using var painted = Texture.Flat((sky == null ? null : Pack.LoadPicture(sky)) ?? new(1, 1, new byte[4]));
        using var program = new GpuProgram("glow", "clouds", Quality.Low);
        _clouds = new(painted.Width, painted.Height);
        _clouds.Around();
        _clouds.Begin();
        Gl.ClearScreenBuffers();
        program.Use();
        program.SetTexture("picture", painted.Id);
        _screen.Draw();
        _painted = sky;
    }
}
