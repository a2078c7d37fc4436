namespace Packer;

/// <summary>Sea and sky behind a photographed scene, worked out for single points as the game's shaders do it.</summary>
sealed class Seascape(Diorama scene)
{
    public const float Time = 20;

    const int CloudWidth = 1536;

    static readonly Lazy<Pixels> _ripples = new(Ripples.Paint);

    readonly Pixels _clouds = Clouds.Paint(scene.Weather, CloudWidth);
    readonly Hull[] _hulls = [.. scene.Actors.Where(actor => actor.Floats).Select(actor => new Hull(actor))];
    readonly Vector3 _eye = scene.View.Eye;

    static Vector3 Shallow => Light(Palette.SeaShallow);
    static Vector3 Bright => Light(Palette.SeaBright);
    static Vector3 Middle => Light(Palette.SeaMiddle);
    static Vector3 Deep => Light(Palette.SeaDeep);

    Weather Weather => scene.Weather;
    Vector3 Mood => Weather.Mood;

    /// <summary>How far along the look the water begins; without end for a look into the sky.</summary>
    public float Reach(Vector3 way)
    {
        if (way.Y > -0.0004f) return float.MaxValue;
        float reach = -_eye.Y / way.Y;
        for (int i = 0; i < 3; i++)
        {
            var at = _eye + way * reach;
            reach = (Height(at) - _eye.Y) / way.Y;
        }
        return reach;
    }

    public Vector3 Sky(Vector3 way)
    {
        way = Vector3.Normalize(way);
        var colour = Air(way);
        float turn = MathF.Atan2(way.X, way.Z) / MathF.Tau, up = MathF.Asin(Math.Clamp(way.Y, 0, 1)) / Clouds.Height;
        var cloud = Sample(_clouds, turn, Math.Min(up, 0.999f), wraps: false);
        return Vector3.Lerp(colour, Square(cloud) * 1.25f, cloud.W * Studio.Smooth(0, 0.05f, up));
    }

    /// <param name="sun">How much of the sun gets there.</param>
    /// <param name="across">The way on the water to what the next pixel shows, and to what the one below shows: a sparkle is as large near as far.</param>
    public Vector3 Water(Vector3 place, float sun, Vector3 across, Vector3 down)
    {
        float far = Vector2.Distance(Flat(place), Flat(_eye)), near = MathF.Exp(-far / 260);
        var towards = Vector3.Normalize(_eye - place);
        var large = Sample(_ripples.Value, Along(place).X + Time * 0.012f, Along(place).Y + Time * 0.003f);
        var small = Sample(_ripples.Value, place.Z * 0.061f - Time * 0.017f, place.X * 0.061f - Time * 0.023f);
        var fine = (new Vector2(large.Z - 0.5f, large.W - 0.5f) * 0.34f + new Vector2(small.Z - 0.5f, small.W - 0.5f) * 0.2f) * (0.15f + 0.85f * near);
        var (slope, height) = Swell(place);
        var normal = Vector3.Normalize(new(-slope.X - fine.X, 1, -slope.Y - fine.Y));
        float facing = Math.Max(Vector3.Dot(normal, towards), 0), sunny = Math.Clamp(0.82f + 1.5f * (Vector3.Dot(normal, Weather.Sun) - Weather.Sun.Y), 0.45f, 1.3f);
        var way = 2 * facing * normal - towards;
        var (foam, shade) = Marks(place);

        float crest = Studio.Smooth(-1.3f, 2.6f, height / Math.Max(Weather.Swell, 0.2f) + (large.Y - 0.5f) * 1.1f - 5 * (Vector3.Dot(normal, towards) - towards.Y));
        var lit = Mood * Vector3.Lerp(new(0.62f, 0.74f, 0.95f), new Vector3(1.42f, 1.36f, 1.25f) * sunny, 0.3f + 0.7f * sun);
        var colour = Mirrored(Depth(crest) * lit, way.Y, facing) * (1 - 0.4f * shade);

        float amount = Math.Max(foam, Studio.Smooth(0.8f, 1.05f, crest) * 0.8f);
        var white = new Vector3(0.92f, 1, 0.98f) * (Weather.SkyLight * 0.75f + Weather.SunLight * (0.45f + 0.3f * sunny));
        var froth = Vector3.Lerp(new(0.36f, 0.55f, 0.85f), white, 0.4f + 0.6f * sun) * (0.86f + 0.3f * small.X);
        float lace = float.Lerp(large.X, small.X, 0.35f);
        colour = Vector3.Lerp(colour, froth, Studio.Smooth(1 - amount, 1.07f - amount, lace) * Studio.Smooth(0.02f, 0.14f, amount) * (0.6f + 0.4f * Studio.Smooth(0.1f, 0.4f, amount)));

        float gleam = Vector3.Dot(way, Glitter());
        if (gleam > 0.8f)
        {
            gleam = MathF.Pow(gleam, 18);
            colour += new Vector3(0.03f, 0.075f, 0.08f) * gleam * sun + Weather.SunLight * Star(Flat(place), Flat(across), Flat(down)) * Math.Min(gleam * 3, 1) * sun * 1.6f;
        }
        var (haze, thick) = Haze(place);
        return Vector3.Lerp(colour, haze, thick);
    }

    /// <summary>Distance fades into the haze over the horizon: its light, and how much of it lies before a place.</summary>
    public (Vector3 Light, float Thick) Haze(Vector3 place)
    {
        var way = place - _eye;
        float far = way.Length();
        return (Air(new Vector3(way.X, 0.02f * far, way.Z) / far), 1 - MathF.Exp(-MathF.Pow(far / Weather.Sight, 1.5f)));
    }

    Vector3 Air(Vector3 way)
    {
        float up = Math.Max(way.Y, 0), warm = 0.5f + 0.5f * Vector2.Dot(Vector2.Normalize(Flat(way) + new Vector2(0.0001f)), Vector2.Normalize(Flat(Weather.Sun)));
        Vector3 top = Light(Weather.Top), low = Light(Weather.Horizon) * Vector3.Lerp(new(0.92f, 0.96f, 1), new(1.1f, 0.98f, 0.8f), warm);
        var colour = Vector3.Lerp(low, Vector3.Lerp(top, new Vector3(0.72f, 0.95f, 0.96f) * Mood, 0.58f), Studio.Smooth(0, 0.13f, up));
        colour = Vector3.Lerp(colour, top, Studio.Smooth(0.08f, 0.36f, up));
        return 1.2f * Vector3.Lerp(colour, top * new Vector3(0.42f, 0.62f, 0.9f), Studio.Smooth(0.3f, 0.95f, up));
    }

    static Vector3 Depth(float crest)
    {
        var water = Vector3.Lerp(Deep, Middle, Studio.Smooth(0.1f, 0.62f, crest));
        return Vector3.Lerp(Vector3.Lerp(water, Bright, Studio.Smooth(0.5f, 1, crest) * 0.9f), Shallow, Studio.Smooth(0.86f, 1.1f, crest) * 0.6f);
    }

    Vector3 Mirrored(Vector3 water, float up, float facing)
    {
        float level = 1 - facing;
        var sky = Vector3.Lerp(new Vector3(0.42f, 0.85f, 1) * Mood, Light(Weather.Top) * new Vector3(0.8f, 1.05f, 1.15f), Studio.Smooth(0, 0.5f, up));
        return Vector3.Lerp(water, sky, 0.02f + 0.4f * level * level * level * level);
    }

    Vector3 Glitter()
    {
        var level = Vector3.Normalize((scene.View.Target - _eye) with { Y = 0 });
        float behind = Math.Min(0, Vector3.Dot(Weather.Sun, level) - 0.45f);
        return Vector3.Normalize((Weather.Sun - level * behind * 1.6f) with { Y = Weather.Sun.Y * 0.6f });
    }

    /// <summary>A four-pointed star in most cells of the sea.</summary>
    static float Star(Vector2 at, Vector2 across, Vector2 down)
    {
        const float cell = 4.5f;
        int x = (int)MathF.Floor(at.X / cell), y = (int)MathF.Floor(at.Y / cell);
        float chance = Noise.At(x, y, 31), twinkle = chance < 0.35f ? 0 : Noise.At(x, y, 32);
        var away = at - (new Vector2(x, y) + new Vector2(0.3f) + 0.4f * new Vector2(chance, Noise.At(x, y, 33))) * cell;
        float area = across.X * down.Y - across.Y * down.X;
        if (MathF.Abs(area) < 1e-9f) return 0;
        float right = MathF.Abs((away.X * down.Y - away.Y * down.X) / area), below = MathF.Abs((away.X * across.Y - away.Y * across.X) / area);
        return twinkle * Math.Clamp(1.6f - (right + below + 3 * MathF.Sqrt(right * below)) / (1.5f + 6 * twinkle * chance), 0, 1);
    }

    (float Foam, float Shade) Marks(Vector3 place)
    {
        float foam = 0, shade = 0;
        foreach (var hull in _hulls)
        {
            var (froth, dark) = hull.Marks(Flat(place));
            (foam, shade) = (Math.Max(foam, froth), Math.Max(shade, dark));
        }
        return (foam, shade);
    }

    float Height(Vector3 at) => Waves.Height(at.X, at.Z, Time, Weather.Swell) * MathF.Exp(-Vector2.Distance(Flat(at), Flat(_eye)) / 1100);

    (Vector2 Slope, float Height) Swell(Vector3 at)
    {
        const float step = 0.6f;
        float height = Height(at);
        return (new Vector2(Height(at + Vector3.UnitX * step) - height, Height(at + Vector3.UnitZ * step) - height) / step, height);
    }

    static Vector2 Along(Vector3 place) => new((place.X * 0.41f + place.Z * 0.91f) * 0.021f, (place.X * 0.91f - place.Z * 0.41f) * 0.0105f);

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);

    static Vector3 Light(Color colour) => new(colour.R * colour.R, colour.G * colour.G, colour.B * colour.B);

    static Vector3 Square(Vector4 colour) => new(colour.X * colour.X, colour.Y * colour.Y, colour.Z * colour.Z);

    static Vector4 Sample(Pixels picture, float u, float v, bool wraps = true)
    {
        float x = (u - MathF.Floor(u)) * picture.Width, y = (wraps ? v - MathF.Floor(v) : v) * picture.Height;
        int left = (int)x, low = (int)y;
        Vector4 At(int dx, int dy)
        {
            int row = wraps ? (low + dy) % picture.Height : Math.Min(low + dy, picture.Height - 1), at = (row * picture.Width + (left + dx) % picture.Width) * 4;
            return new(picture.Data[at], picture.Data[at + 1], picture.Data[at + 2], picture.Data[at + 3]);
        }
        return Vector4.Lerp(Vector4.Lerp(At(0, 0), At(1, 0), x - left), Vector4.Lerp(At(0, 1), At(1, 1), x - left), y - low) / 255;
    }

    /// <summary>What a ship leaves on the water: froth along her sides, a wake behind her, and some dark below.</summary>
    sealed class Hull
    {
        readonly Vector2 _at, _ahead;
        readonly float _bow, _stern, _beam;

        public Hull(Actor ship)
        {
            var water = ship.Model.Whole().Vertices.Select(corner => corner.Position).Where(corner => MathF.Abs(corner.Y) < 2.5f).ToArray();
            (_bow, _stern, _beam) = (water.Max(corner => corner.Z), water.Min(corner => corner.Z), water.Max(corner => corner.X));
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(ship.Heading));
            (_at, _ahead) = (new(ship.At.X, ship.At.Z), new(sin, cos));
        }

        public (float Foam, float Shade) Marks(Vector2 place)
        {
            var from = place - _at;
            float along = Vector2.Dot(from, _ahead), aside = MathF.Abs(from.X * _ahead.Y - from.Y * _ahead.X);
            float length = _bow - _stern, astern = _stern - along;
            if (astern > 90 || along > _bow + 12 || aside > _beam + 40) return default;
            float part = Math.Clamp((along - _stern) / length, 0, 1), side = _beam * MathF.Sqrt(Math.Max(0, 1 - MathF.Pow(part, 3.2f)));
            float away = astern > 0 ? MathF.Max(astern, 0) : aside - side;
            float froth = (1 - Studio.Smooth(0.2f, 3.2f, away)) * (astern > 0 && aside > _beam ? 0 : 0.85f);

            // The bow throws two lines aside, and between them the hull leaves a churned path.
            float behind = _bow - along, line = behind * 0.3f;
            float spread = 0.8f * (1 - Studio.Smooth(0, 1, MathF.Abs(aside - line) / (1.2f + behind * 0.05f))) * MathF.Exp(-behind / 42) * Studio.Smooth(0, 6, behind);
            float path = astern < 0 ? 0 : 0.75f * (1 - Studio.Smooth(_beam * 0.35f, _beam * 0.9f + astern * 0.06f, aside)) * MathF.Exp(-astern / 34);
            return (Math.Max(froth, Math.Max(spread, path)), 0.9f * MathF.Exp(-Math.Max(0, away) / 5));
        }
    }
}
