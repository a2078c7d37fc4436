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
    readonly Film _film, _shadow = new(ShadowSide, ShadowSide);
    readonly Vertex[] _corners;
    readonly int[] _triangles;
    readonly Vector3[] _seen, _lit;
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
        _corners = all.Vertices;
        _seen = Array.ConvertAll(_corners, corner => Look(corner.Position));
        _lit = Array.ConvertAll(_corners, corner => FromSun(corner.Position));
        _triangles = [.. all.Triangles.Chunk(3).Where(corners => corners.All(corner => _seen[corner].Z > Nearest)).SelectMany(corners => corners)];
    }

    public static void Take(Diorama scene)
    {
        using var picture = new SceneCamera(scene).Take();
        using var file = Pack.Create($"Photos/{scene.Name}.webp");
        picture.Encode(file, SKEncodedImageFormat.Webp, 90);
    }

    SKBitmap Take()
    {
        _film.Expose(_seen, _triangles, onlyFronts: true);
        _shadow.Expose(_lit, _triangles, onlyFronts: false);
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
        if (_film.Depth(x, y) < reach) return ThingAt(x, y);
        if (reach == float.MaxValue) return Seascape.Develop(_sea.Sky(way));
        var place = _eye + way * reach;
        return Seascape.Develop(_sea.Water(place, InSun(FromSun(place)), Still(x + Fine, y) - Still(x, y), Still(x, y + Fine) - Still(x, y)));
    }

    Vector3 ThingAt(int x, int y)
    {
        int first = _film[x, y], a = _triangles[first], b = _triangles[first + 1], c = _triangles[first + 2];
        var shares = Film.Shares(_seen[a], _seen[b], _seen[c], x + 0.5f, y + 0.5f);
        Vertex va = _corners[a], vb = _corners[b], vc = _corners[c];
        var place = va.Position * shares.X + vb.Position * shares.Y + vc.Position * shares.Z;
        var normal = Vector3.Normalize(va.Normal * shares.X + vb.Normal * shares.Y + vc.Normal * shares.Z);
        var paint = Paint(va) * shares.X + Paint(vb) * shares.Y + Paint(vc) * shares.Z;
        var finish = Surface(va) * shares.X + Surface(vb) * shares.Y + Surface(vc) * shares.Z;
        var colour = _light.Shine(new(paint.X, paint.Y, paint.Z), normal, place, finish, paint.W, InSun(FromSun(place)));
        var (haze, thick) = _sea.Haze(place);
        return Vector3.Lerp(colour, Seascape.Develop(haze), thick);
    }

    static Vector4 Paint(in Vertex corner) => new(corner.Color.R, corner.Color.G, corner.Color.B, corner.Open);

    static Vector4 Surface(in Vertex corner) => new(corner.Finish.Gloss, corner.Finish.Glow, corner.Finish.Flutter, corner.Finish.Sheer);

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

    Vector3 FromSun(Vector3 point)
    {
        const float scale = ShadowSide / Shadowed;
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, _light.Sun));
        var from = point - _scene.View.Target with { Y = 0 };
        return new(Vector3.Dot(from, right) * scale + ShadowSide / 2f, Vector3.Dot(from, Vector3.Cross(_light.Sun, right)) * scale + ShadowSide / 2f, -Vector3.Dot(from, _light.Sun) * scale);
    }

    /// <summary>How much of the sun reaches a point: the mean of its surroundings makes a soft edge.</summary>
    float InSun(Vector3 at)
    {
        const float lift = 9;
        float sum = 0;
        for (int y = -1; y <= 1; y++)
            for (int x = -1; x <= 1; x++)
                if (_shadow.Depth((int)at.X + x * 2, (int)at.Y + y * 2) > at.Z - lift) sum++;
        return sum / 9;
    }
}
