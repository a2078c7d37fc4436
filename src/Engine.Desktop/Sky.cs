namespace Desktop;

/// <summary>The painted backdrop, drawn where nothing else stands.</summary>
public sealed class Sky(Weather weather, Quality quality)
{
    readonly GpuProgram _program = new("sky", quality);
    readonly uint _clouds = Textures.Load(Clouds.Paint(weather, quality == Quality.Photo ? 8192 : 2048), repeats: false);
    readonly Geometry _screen = ScreenGrid.Whole(32, 18);

    public void Draw(Lens lens, Action<GpuProgram> light)
    {
        _program.Use();
        light(_program);
        lens.Set(_program);
        _program.SetTexture("clouds", _clouds);
        _screen.Draw();
    }
}
