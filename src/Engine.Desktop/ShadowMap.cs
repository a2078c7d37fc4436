using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>What the sun sees of the actors around a place.</summary>
public sealed class ShadowMap(Quality quality)
{
    readonly Target _target = new(Side(quality), Side(quality), colour: false);
    readonly GpuProgram _program = new("depth", Quality.High);
    Matrix4x4 _view;

    public void Draw(Scene scene, Vector3 middle, float radius)
    {
        var sun = scene.Weather.Sun;
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, sun));
        var up = Vector3.Cross(sun, right);
        // Moving by whole pixels keeps the edges from crawling while the camera sails along.
        float pixel = 2 * radius / _target.Width;
        float x = MathF.Round(Vector3.Dot(middle, right) / pixel) * pixel, y = MathF.Round(Vector3.Dot(middle, up) / pixel) * pixel;
        float depth = 2 * radius, far = Vector3.Dot(middle, sun);
        _view = new Matrix4x4(
            right.X / radius, up.X / radius, -sun.X / depth, 0, right.Y / radius, up.Y / radius, -sun.Y / depth, 0,
            right.Z / radius, up.Z / radius, -sun.Z / depth, 0, -x / radius, -y / radius, far / depth, 1);

        _target.Begin();
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableBackfaceCulling();
        _program.Use();
        _program.Set("camera", _view);
        foreach (var actor in scene.Actors)
            if (Vector3.Distance(actor.At, middle) < radius + 60)
                ModelGeometry.Of(actor.Model).Draw(_program, actor, actor.Place(scene.Time, scene.Weather.Swell), far: quality == Quality.Photo ? 0 : 1e6f, quality);
        Rlgl.EnableBackfaceCulling();
    }

    static int Side(Quality quality) => quality == Quality.Photo ? 4096 : 1024;

    public void Set(GpuProgram program)
    {
        program.SetTexture("shadows", _target.Depth);
        program.Set("shadowPixel", 1f / _target.Width);
        program.Set("shadowView", _view * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f));
    }
}
