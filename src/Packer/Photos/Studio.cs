namespace Packer;

/// <summary>The light of the game's shaders, worked out for a single point.</summary>
sealed class Studio(Weather weather, Vector3 eye)
{
    public Vector3 Sun => weather.Sun;

    /// <summary>Where the sun sees a point, on a square film.</summary>
    /// <param name="scale">Pixels to a metre.</param>
    public Vector3 FromSun(Vector3 point, float scale, int side)
    {
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Sun));
        return new(Vector3.Dot(point, right) * scale + side / 2f, Vector3.Dot(point, Vector3.Cross(Sun, right)) * scale + side / 2f, -Vector3.Dot(point, Sun) * scale);
    }

    public Vector3 Shine(in Spot spot)
    {
        var (place, normal, paint, finish, shade) = spot;
        float open = paint.W;
        var ground = new Vector3(paint.X * paint.X, paint.Y * paint.Y, paint.Z * paint.Z);
        var towards = Vector3.Normalize(eye - place);
        float facing = Vector3.Dot(normal, Sun), direct = Smooth(-0.08f, 1, facing) * shade;

        var light = weather.SunLight * direct * float.Lerp(0.45f, 1, open)
            + weather.SkyLight * (0.62f + 0.38f * normal.Y) * open * open
            + weather.Bounce * (0.5f - 0.5f * normal.Y) * open * Smooth(26, -2, place.Y)
            + weather.SunLight * new Vector3(1, 0.82f, 0.6f) * finish.W * 0.42f * Math.Max(-facing, 0) * shade;
        var colour = ground * light + weather.SkyLight * weather.SkyLight * (0.03f + 0.053f * (ground.X + ground.Y + ground.Z)) * (1 - direct) * open;

        float rim = 1 - Math.Max(Vector3.Dot(normal, towards), 0);
        colour += weather.SunLight * new Vector3(1, 0.8f, 0.55f) * rim * rim * rim * rim * 0.34f * open * Smooth(-0.5f, 0.6f, normal.Y + facing);
        if (finish.X > 0) colour = Polish(colour, ground, normal, towards, finish.X, open, shade);
        return Develop(Vector3.Lerp(colour, ground * 1.7f, finish.Y));
    }

    Vector3 Polish(Vector3 colour, Vector3 ground, Vector3 normal, Vector3 towards, float gloss, float open, float shade)
    {
        var mirrored = Vector3.Reflect(-towards, normal);
        Vector3 horizon = new(weather.Horizon.R * weather.Horizon.R, weather.Horizon.G * weather.Horizon.G, weather.Horizon.B * weather.Horizon.B);
        var around = Vector3.Lerp(new(0.10f, 0.12f, 0.14f), horizon * 1.25f, Smooth(-0.25f, 0.12f, mirrored.Y)) * float.Lerp(1, 0.62f, Smooth(0.2f, 0.9f, mirrored.Y));
        colour = Vector3.Lerp(colour, colour * 0.35f + ground * around * 1.5f * open, gloss * 0.62f);
        float spark = MathF.Pow(Math.Max(Vector3.Dot(mirrored, Sun), 0), float.Lerp(6, 48, gloss));
        return colour + weather.SunLight * Vector3.Lerp(Vector3.One, ground, 0.5f) * gloss * shade * spark * 1.7f;
    }

    /// <summary>From light to screen: what is too bright rolls off without changing its hue.</summary>
    public static Vector3 Develop(Vector3 light)
    {
        float most = Math.Max(light.X, Math.Max(light.Y, light.Z)), soft = most < 0.7f ? most : 0.7f + 0.31f * (1 - MathF.Exp((0.7f - most) * 2));
        var shown = Vector3.Lerp(light * (soft / Math.Max(most, 0.001f)), new(soft), Smooth(1, 5, most) * 0.5f);
        shown = Vector3.SquareRoot(Vector3.Max(shown, Vector3.Zero));
        return Vector3.Clamp(Vector3.Lerp(shown, shown * shown * (new Vector3(3) - 2 * shown), 0.35f), Vector3.Zero, Vector3.One);
    }

    public static float Smooth(float from, float to, float value)
    {
        float t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
