using SkiaSharp;

namespace Packer;

/// <summary>
/// Takes a model before nothing, without a graphics card, so that a build needs no display. Light and view are those of
/// the game; each pixel is the mean of nine.
/// </summary>
sealed class Photographer
{
    const int Fine = 3, ShadowSide = 1400;
    const float Angle = 24;

    readonly Studio _light;
    readonly DepthFilm _film;
    readonly Exposure _shot;

    Photographer(Shape shape, PhotoPose photo, Vector3 about)
    {
        var (low, high) = shape.Bounds();
        float size = (high - low).Length();
        var view = View.Around((low + high) / 2, photo.Heading, photo.Pitch, size * 2.8f, Angle);
        _light = new(Weather.Behind(view), view.Eye);

        var seen = Array.ConvertAll(shape.Vertices, corner => Look(corner.Position, view));
        var (from, to) = Frame(seen);
        if (photo.Close is var (_, width, above, below))
        {
            var at = Look(about, view);
            (from, to) = (new(at.X - width / 2 / at.Z, at.Y - above / at.Z), new(at.X + width / 2 / at.Z, at.Y + below / at.Z));
        }
        float scale = photo.Side * Fine / Math.Max(to.X - from.X, to.Y - from.Y);
        for (int i = 0; i < seen.Length; i++) seen[i] = new((seen[i].X - from.X) * scale, (seen[i].Y - from.Y) * scale, seen[i].Z);
        _film = new((int)MathF.Ceiling((to.X - from.X) * scale / Fine) * Fine, (int)MathF.Ceiling((to.Y - from.Y) * scale / Fine) * Fine);

        var middle = (low + high) / 2;
        var lit = Array.ConvertAll(shape.Vertices, corner => _light.FromSun(corner.Position - middle, ShadowSide / size, ShadowSide));
        _shot = new(shape.Vertices, shape.Triangles, seen, _film, lit, new(ShadowSide, ShadowSide));
    }

    /// <param name="about">The middle of a close picture.</param>
    public static SKBitmap Take(Shape shape, PhotoPose photo, Vector3 about) => new Photographer(shape, photo, about).Take();

    SKBitmap Take()
    {
        int width = _film.Width / Fine, height = _film.Height / Fine;
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var pixels = picture.GetPixelSpan();
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                Vector4 sum = default;
                for (int part = 0; part < Fine * Fine; part++)
                    if (_shot.At(x * Fine + part % Fine, y * Fine + part / Fine) is { } spot) sum += new Vector4(_light.Shine(spot), 1);
                sum *= 255f / (Fine * Fine);
                for (int part = 0; part < 4; part++) pixels[(y * width + x) * 4 + part] = (byte)(sum[part] + 0.5f);
            }
        return picture;
    }

    static (Vector2 From, Vector2 To) Frame(Vector3[] points) =>
        (new(points.Min(p => p.X), points.Min(p => p.Y)), new(points.Max(p => p.X), points.Max(p => p.Y)));

    /// <summary>Right, down and away, as the camera has it.</summary>
    static Vector3 Look(Vector3 point, View view)
    {
        var ahead = Vector3.Normalize(view.Target - view.Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var from = point - view.Eye;
        float away = Vector3.Dot(from, ahead);
        return new(Vector3.Dot(from, right) / away, -Vector3.Dot(from, Vector3.Cross(ahead, right)) / away, away);
    }
}
