using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>Draws a scene again and again, at one quality level, onto a picture or the window.</summary>
public sealed class SceneRenderer
{
    readonly Scene _scene;
    readonly Quality _quality;
    readonly Target _to;
    readonly Target _stage;     // where the scene itself is drawn: with glow to come, not yet the final place
    readonly GpuProgram _models;
    readonly ShadowMap? _shadows;
    readonly SeaChart? _chart;
    readonly Sea? _sea;
    readonly Sky? _sky;
    readonly Afterglow? _glow;

    public SceneRenderer(Scene scene, Quality quality, Target to)
    {
        (_scene, _quality, _to, _stage) = (scene, quality, to, to);
        _models = new("model", quality);
        if (quality >= Quality.High) _shadows = new(quality);
        if (scene.Studio is not null) return;
        _chart = new(scene, quality);
        _sea = new(quality);
        _sky = new(scene.Weather, quality);
        if (quality < Quality.High) return;
        _stage = new(to.Width, to.Height);
        _glow = new(to.Width, to.Height);
    }

    public void Draw(Vector2 shift = default)
    {
        var lens = new Lens(_scene.View, _to.Width / (float)_to.Height, shift);
        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.DisableColorBlend();
        _shadows?.Draw(_scene, _scene.View.Target, _scene.ShadowReach);
        _chart?.Draw(lens);

        _stage.Begin();
        var back = _scene.Studio ?? _scene.Weather.Horizon;
        Rlgl.ClearColor((byte)(back.R * 255), (byte)(back.G * 255), (byte)(back.B * 255), 0);
        Rlgl.ClearScreenBuffers();
        DrawActors(lens);
        _sea?.Draw(_scene, lens, _chart!, _to.Height, Light);
        _sky?.Draw(lens, Light);

        Rlgl.DisableDepthTest();
        _glow?.Add(_stage, _to);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableColorBlend();
    }

    void DrawActors(Lens lens)
    {
        _models.Use();
        Light(_models);
        lens.Set(_models);
        foreach (var actor in _scene.Actors)
        {
            if (!lens.Sees(actor.At, ModelGeometry.Of(actor.Model).Reach)) continue;
            float far = _quality == Quality.Photo ? 0 : Vector3.Distance(actor.At, lens.Eye);
            ModelGeometry.Of(actor.Model).Draw(_models, actor, actor.Place(_scene.Time, _scene.Weather.Swell), far, _quality);
        }
    }

    void Light(GpuProgram program)
    {
        var weather = _scene.Weather;
        program.Set("sun", weather.Sun);
        program.Set("sunLight", weather.SunLight);
        program.Set("skyLight", weather.SkyLight);
        program.Set("bounce", weather.Bounce);
        program.Set("top", weather.Top);
        program.Set("horizon", weather.Horizon);
        program.Set("mood", weather.Mood);
        program.Set("sight", _scene.Studio is null ? weather.Sight : 1e9f);
        program.Set("time", _scene.Time);
        _shadows?.Set(program);
    }
}
