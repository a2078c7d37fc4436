namespace Desktop;

/// <summary>Day and haze as every shader of the open world needs them.</summary>
sealed class Light(ShadowMap? shadows)
{
    const float Clear = 1e9f;

    Weather _weather = Weather.Fair;
    float _sight, _time, _greyness, _brightness;

    public void Take(World world, Camera camera)
    {
        _weather = camera.Weather ?? world.Sea.Weather;
        _time = world.Sea.Time;
        _sight = camera.Backdrop == Backdrop.Sea ? _weather.Sight : Clear;
        (_greyness, _brightness) = (camera.Greyness, 1 - camera.Darkness);
    }

    public void Set(GpuProgram program)
    {
        program.Set("sun", _weather.Sun);
        program.Set("sunLight", _weather.SunLight);
        program.Set("skyLight", _weather.SkyLight);
        program.Set("bounce", _weather.Bounce);
        program.Set("top", _weather.Top);
        program.Set("horizon", _weather.Horizon);
        program.Set("mood", _weather.Mood);
        program.Set("sight", _sight);
        program.Set("time", _time);
        program.Set("greyness", _greyness);
        program.Set("brightness", _brightness);
        shadows?.Set(program);
    }
}
