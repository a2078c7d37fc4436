namespace Desktop;

/// <summary>The painted backdrop, drawn where nothing else stands.</summary>
sealed class Sky(Quality quality) : IDisposable
{
    readonly GpuProgram _program = new("sky", quality);
    readonly Geometry _screen = ScreenGrid.Whole(32, 18);
    Texture? _clouds;
    string? _painted;

    public void Draw(Weather weather, Lens lens, Light light)
    {
        if (_clouds == null || weather.Sky != _painted) Paint(weather.Sky);
        _program.Use();
        light.Set(_program);
        lens.Set(_program);
        _program.SetTexture("clouds", _clouds!.Id);
        _screen.Draw();
    }

    public void Dispose()
    {
        _program.Dispose();
        _screen.Dispose();
        _clouds?.Dispose();
    }

    void Paint(string? sky)
    {
        _clouds?.Dispose();
        _clouds = Texture.Around((sky == null ? null : Pack.LoadPicture(sky)) ?? new(1, 1, new byte[4]));
        _painted = sky;
    }
}
