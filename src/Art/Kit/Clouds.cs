using System.Numerics;

namespace Art;

/// <summary>
/// Big soft clouds around the whole horizon, painted once. Each is a heap of balls with smaller balls on it, and so on;
/// their rounded sides take the light of the sun where it really stands.
/// </summary>
public sealed class Clouds
{
    /// <summary>The picture's height in radians above the horizon.</summary>
    public const float Height = 0.9f;

    const int Slices = 128;

    readonly List<(Vector2 At, float Depth, float Radius, float Ground)> _balls = [];
    readonly Random _chance;

    Clouds(int seed) => _chance = new Random(seed);

    public static Pixels Paint(Weather weather, int width)
    {
        var clouds = new Clouds(weather.Clouds);
        for (int i = 0; i < 13; i++)
            clouds.Heap((i + clouds.Between(-0.35f, 0.35f)) * MathF.Tau / 13, i % 3 == 0 ? clouds.Between(0.17f, 0.26f) : clouds.Between(0.05f, 0.12f));
        return clouds.Draw(weather, width, width / 4);
    }

    /// <summary>A flat foot and a tower that stands a little off its middle.</summary>
    void Heap(float azimuth, float size)
    {
        float ground = 0.045f + size * 0.28f, peak = Between(-0.4f, 0.4f);
        int count = _chance.Next(5, 8);
        for (int i = 0; i < count; i++)
        {
            float along = (i + 0.5f) / count * 2 - 1, off = MathF.Abs(along - peak) / (1 + MathF.Abs(peak));
            float radius = size * (1 - 0.72f * MathF.Sqrt(off)) * Between(0.7f, 0.9f);
            Ball(new(azimuth + along * size * 1.9f, ground + radius * 0.5f), 0, radius, ground, 2);
            if (off < 0.3f) Ball(new(azimuth + along * size * 1.6f, ground + radius * 1.25f), -0.02f, radius * 0.72f, ground, 2);
        }
    }

    /// <summary>Smaller balls sit all over the near side of larger ones, like the heads of a cauliflower.</summary>
    void Ball(Vector2 at, float depth, float radius, float ground, int smaller)
    {
        _balls.Add((at, depth, radius * (smaller > 0 ? 0.93f : 1), ground));
        if (smaller == 0) return;
        for (int i = 0; i < 8; i++)
        {
            var (up, along) = MathF.SinCos(Between(-0.35f, MathF.PI + 0.35f));
            float away = MathF.Sqrt(Between(0.3f, 1)) * 0.84f, front = MathF.Sqrt(1 - away * away);
            Ball(at + new Vector2(along, up) * radius * away, depth + radius * front * 0.62f, radius * Between(0.36f, 0.58f), ground, smaller - 1);
        }
    }

    Pixels Draw(Weather weather, int width, int rows)
    {
        float sunAzimuth = MathF.Atan2(weather.Sun.X, weather.Sun.Z);
        Color bright = Palette.Parchment.Mix(Palette.Foam, 0.45f), body = Palette.Horizon.Mix(Palette.Sky, 0.35f).Mix(Palette.Foam, 0.3f),
            dark = Palette.Sky.Mix(Palette.Quality[2], 0.12f).Mix(Palette.Foam, 0.34f);
        var mood = Vector3.SquareRoot(weather.Mood);
        Color Tinted(Color colour) => new(colour.R * mood.X, colour.G * mood.Y, colour.B * mood.Z);
        (bright, body, dark) = (Tinted(bright), Tinted(body), Tinted(dark));
        // Each place asks only the balls of its own slice of the horizon.
        var slices = Enumerable.Range(0, Slices).Select(i => _balls.Where(b =>
            MathF.Abs(MathF.IEEERemainder((i + 0.5f) / Slices * MathF.Tau - b.At.X, MathF.Tau)) < b.Radius + MathF.PI / Slices).ToArray()).ToArray();

        return Pixels.Paint(width, rows, (x, y) =>
        {
            float azimuth = (x + 0.5f) / width * MathF.Tau, elevation = (y + 0.5f) / rows * Height;
            Vector3 normal = default;
            float cover = 0, weights = 0;
            foreach (var ball in slices[x * Slices / width])
            {
                float across = MathF.IEEERemainder(azimuth - ball.At.X, MathF.Tau) / ball.Radius, up = (elevation - ball.At.Y) / ball.Radius;
                float inside = 1 - across * across - up * up;
                if (inside <= 0) continue;
                float front = MathF.Sqrt(inside), weight = MathF.Exp((ball.Depth + front * ball.Radius) * 70) * Math.Min(1, inside * 4);
                normal += weight * new Vector3(across, up, front);
                weights += weight;
                cover = 1 - (1 - cover) * (1 - Math.Clamp(inside * 4.5f, 0, 1) * Step(ball.Ground - 0.03f, ball.Ground + 0.035f, elevation));
            }
            // The clear sky has their colour too, unseen: a cloud's edge would else take on another one.
            var colour = body;
            if (weights > 0)
            {
                float from = sunAzimuth - azimuth;
                var light = Vector3.Normalize(new(MathF.Sin(from) * 0.9f, 0.85f, -MathF.Cos(from) * 0.25f));
                float lit = Vector3.Dot(Vector3.Normalize(normal), light) * 0.5f + 0.5f;
                colour = dark.Mix(body, Step(0.25f, 0.55f, lit)).Mix(bright, Step(0.5f, 0.82f, lit));
            }
            colour = colour.Mix(weather.Horizon, 0.75f * (1 - Step(0, 0.3f, elevation)));
            return (colour.R, colour.G, colour.B, cover * Step(0.01f, 0.12f, elevation));
        });
    }

    static float Step(float from, float to, float at)
    {
        float t = Math.Clamp((at - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    float Between(float low, float high) => low + (high - low) * _chance.NextSingle();
}
