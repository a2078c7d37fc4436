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

    readonly Shape _shape;
    readonly Studio _light;
    readonly Vector3[] _seen, _lit;
    readonly Film _film, _shadow = new(ShadowSide, ShadowSide);
    readonly Vector3 _eye;

    Photographer(Shape shape, Photo photo, Vector3[] about)
    {
        _shape = shape;
        var (low, high) = shape.Bounds();
        float size = (high - low).Length();
        var view = View.Around((low + high) / 2, photo.Heading, photo.Pitch, size * 2.8f, Angle);
        _eye = view.Eye;
        _light = new(Weather.Behind(view), view.Eye);

        _seen = Array.ConvertAll(shape.Vertices, corner => Look(corner.Position, view));
        var (from, to) = Frame(_seen);
        if (photo.Close is var (_, room, lower))
        {
            var (least, most) = Frame(Array.ConvertAll(about, point => Look(point, view)));
            float side = Math.Max(most.X - least.X, most.Y - least.Y) * room;
            var centre = (least + most) / 2 + new Vector2(0, side * lower);
            (from, to) = (centre - new Vector2(side / 2), centre + new Vector2(side / 2));
        }
        float scale = photo.Side * Fine / Math.Max(to.X - from.X, to.Y - from.Y);
        for (int i = 0; i < _seen.Length; i++) _seen[i] = new((_seen[i].X - from.X) * scale, (_seen[i].Y - from.Y) * scale, _seen[i].Z);
        _film = new((int)MathF.Ceiling((to.X - from.X) * scale / Fine) * Fine, (int)MathF.Ceiling((to.Y - from.Y) * scale / Fine) * Fine);

        var middle = (low + high) / 2;
        _lit = Array.ConvertAll(shape.Vertices, corner => FromSun(corner.Position - middle, _light.Sun, ShadowSide / size));
    }

    /// <param name="about">For a close picture: what it is to show.</param>
    public static SKBitmap Take(Shape shape, Photo photo, Vector3[] about) => new Photographer(shape, photo, about).Take();

    SKBitmap Take()
    {
        _film.Expose(_seen, _shape.Triangles, onlyFronts: true);
        _shadow.Expose(_lit, _shape.Triangles, onlyFronts: false);
        int width = _film.Width / Fine, height = _film.Height / Fine;
        var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        var pixels = picture.GetPixelSpan();
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
            {
                Vector4 sum = default;
                for (int part = 0; part < Fine * Fine; part++)
                    if (ColourAt(x * Fine + part % Fine, y * Fine + part / Fine) is { } colour) sum += new Vector4(colour, 1);
                sum *= 255f / (Fine * Fine);
                for (int part = 0; part < 4; part++) pixels[(y * width + x) * 4 + part] = (byte)(sum[part] + 0.5f);
            }
        return picture;
    }

    static (Vector2 From, Vector2 To) Frame(Vector3[] points) =>
        (new(points.Min(p => p.X), points.Min(p => p.Y)), new(points.Max(p => p.X), points.Max(p => p.Y)));

    Vector3? ColourAt(int x, int y)
    {
        if (_film[x, y] is not (>= 0 and var first)) return null;
        int a = _shape.Triangles[first], b = _shape.Triangles[first + 1], c = _shape.Triangles[first + 2];
        var shares = Film.Shares(_seen[a], _seen[b], _seen[c], x + 0.5f, y + 0.5f);
        ref readonly Vertex va = ref _shape.Vertices[a], vb = ref _shape.Vertices[b], vc = ref _shape.Vertices[c];
        var place = va.Position * shares.X + vb.Position * shares.Y + vc.Position * shares.Z;
        var normal = Vector3.Normalize(va.Normal * shares.X + vb.Normal * shares.Y + vc.Normal * shares.Z);
        var paint = Paint(va) * shares.X + Paint(vb) * shares.Y + Paint(vc) * shares.Z;
        var finish = Surface(va) * shares.X + Surface(vb) * shares.Y + Surface(vc) * shares.Z;
        var sunSeen = _lit[a] * shares.X + _lit[b] * shares.Y + _lit[c] * shares.Z;
        return _light.Shine(new(paint.X, paint.Y, paint.Z), normal, place, finish, paint.W, InSun(sunSeen));
    }

    static Vector4 Paint(in Vertex corner) => new(corner.Color.R, corner.Color.G, corner.Color.B, corner.Open);

    static Vector4 Surface(in Vertex corner) => new(corner.Finish.Gloss, corner.Finish.Glow, corner.Finish.Flutter, corner.Finish.Sheer);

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

    /// <summary>Right, down and away, as the camera has it.</summary>
    static Vector3 Look(Vector3 point, View view)
    {
        var ahead = Vector3.Normalize(view.Target - view.Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var from = point - view.Eye;
        float away = Vector3.Dot(from, ahead);
        return new(Vector3.Dot(from, right) / away, -Vector3.Dot(from, Vector3.Cross(ahead, right)) / away, away);
    }

    static Vector3 FromSun(Vector3 point, Vector3 sun, float scale)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, sun));
        return new(Vector3.Dot(point, right) * scale + ShadowSide / 2f, Vector3.Dot(point, Vector3.Cross(sun, right)) * scale + ShadowSide / 2f, -Vector3.Dot(point, sun) * scale);
    }
}
