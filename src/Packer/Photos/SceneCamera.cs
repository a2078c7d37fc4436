using SkiaSharp;

namespace Packer;

/// <summary>Takes a whole scene at sea, as the <see cref="Photographer"/> takes single models.</summary>
sealed class SceneCamera
{
    const int Fine = 3, ShadowSide = 1600;

    /// <summary>Metres: so wide is the part of the sea on which things throw shadows, and nothing nearer than this is seen.</summary>
    const float Shadowed = 170, Nearest = 1;

    readonly Diorama _scene;
    readonly Seascape _sea;
    readonly Studio _light;
    readonly DepthFilm _film;
    readonly Exposure _shot;
    readonly Vector3 _eye, _ahead, _right, _up;
    readonly Vector2 _middle;
    readonly float _scale;

    SceneCamera(Diorama scene)
    {
        (_scene, _sea, _eye) = (scene, new(scene), scene.View.Eye);
        _light = new(scene.Weather, _eye);
        _ahead = Vector3.Normalize(scene.View.Target - _eye);
        _right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, _ahead));
        _up = Vector3.Cross(_ahead, _right);
        _film = new(scene.Width * Fine, scene.Height * Fine);
        _middle = new(_film.Width / 2f, _film.Height / 2f);
        _scale = _middle.Y / MathF.Tan(float.DegreesToRadians(scene.View.Angle / 2));

        var all = Shape.Join(scene.Actors.Select(actor => actor.Model.Whole().Place(actor.Place(Seascape.Time, scene.Weather.Swell))));
        var seen = Array.ConvertAll(all.Vertices, corner => Look(corner.Position));
        int[] triangles = [.. all.Triangles.Chunk(3).Where(corners => corners.All(corner => seen[corner].Z > Nearest)).SelectMany(corners => corners)];
        _shot = new(all.Vertices, triangles, seen, _film, Array.ConvertAll(all.Vertices, corner => FromSun(corner.Position)), new(ShadowSide, ShadowSide));
    }

    public static void Take(Diorama scene)
    {
        using var picture = new SceneCamera(scene).Take();
        using var file = Pack.Create($"Photos/{scene.Name}.webp");
        picture.Encode(file, SKEncodedImageFormat.Webp, 90);
    }

    SKBitmap Take()
    {
        var pixels = new byte[_scene.Width * _scene.Height * 4];
        Parallel.For(0, _scene.Height, y =>
        {
            for (int x = 0; x < _scene.Width; x++)
            {
                Vector3 sum = default;
                for (int part = 0; part < Fine * Fine; part++) sum += ColourAt(x * Fine + part % Fine, y * Fine + part / Fine);
                sum *= 255f / (Fine * Fine);
                int at = (y * _scene.Width + x) * 4;
                (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = ((byte)(sum.X + 0.5f), (byte)(sum.Y + 0.5f), (byte)(sum.Z + 0.5f), 255);
            }
        });
        var picture = new SKBitmap(new SKImageInfo(_scene.Width, _scene.Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        pixels.CopyTo(picture.GetPixelSpan());
        return picture;
    }

    Vector3 ColourAt(int x, int y)
    {
        var way = Way(x, y);
        float reach = _sea.Reach(way);
        if (_film.Depth(x, y) < reach)
        {
            var thing = _shot.At(x, y)!.Value;
            var (haze, thick) = _sea.Haze(thing.Place);
            return Vector3.Lerp(_light.Shine(thing), Studio.Develop(haze), thick);
        }
        if (reach == float.MaxValue) return Studio.Develop(_sea.Sky(way));
        var place = _eye + way * reach;
        return Studio.Develop(_sea.Water(place, _shot.InSun(FromSun(place)), Still(x + Fine, y) - Still(x, y), Still(x, y + Fine) - Still(x, y)));
    }

    /// <summary>Where a pixel looks; one metre ahead for each time it is gone.</summary>
    Vector3 Way(int x, int y) => _ahead + _right * ((x + 0.5f - _middle.X) / _scale) - _up * ((y + 0.5f - _middle.Y) / _scale);

    /// <summary>What it would show of calm water.</summary>
    Vector3 Still(int x, int y)
    {
        var way = Way(x, y);
        return _eye - way * (_eye.Y / Math.Min(way.Y, -0.0001f));
    }

    Vector3 Look(Vector3 point)
    {
        var from = point - _eye;
        float away = Vector3.Dot(from, _ahead);
        return new(_middle.X + Vector3.Dot(from, _right) / away * _scale, _middle.Y - Vector3.Dot(from, _up) / away * _scale, away);
    }

    Vector3 FromSun(Vector3 point) => _light.FromSun(point - _scene.View.Target with { Y = 0 }, ShadowSide / Shadowed, ShadowSide);
}
