namespace Korvane;

/// <summary>Something that rings when it is struck, told by its partial tones: pitch (as a multiple), level and seconds until silence.</summary>
internal sealed record Resonator(params (float Ratio, float Level, float Seconds)[] Tones)
{
    public static readonly Resonator Plank = new(
        (1, 1, 0.16f), (1.58f, 0.7f, 0.13f), (2.31f, 0.6f, 0.1f), (3.4f, 0.4f, 0.07f), (5.2f, 0.3f, 0.05f),
        (7.7f, 0.15f, 0.04f));
    public static readonly Resonator Log = new((1, 1, 0.3f), (2.7f, 0.4f, 0.14f), (5.1f, 0.15f, 0.07f));
    public static readonly Resonator Iron = new(
        (1, 0.8f, 0.7f), (1.47f, 0.7f, 0.8f), (2.09f, 0.8f, 0.6f), (2.56f, 0.5f, 0.5f), (3.39f, 0.45f, 0.4f),
        (4.08f, 0.3f, 0.3f), (5.5f, 0.3f, 0.25f), (7.1f, 0.25f, 0.2f), (9.4f, 0.2f, 0.16f), (12.3f, 0.14f, 0.1f));
    public static readonly Resonator ShipBell = new(
        (0.5f, 0.35f, 3.2f), (1, 1, 2.6f), (1.19f, 0.5f, 2), (1.5f, 0.25f, 1.4f), (2, 0.55f, 1.5f),
        (2.74f, 0.25f, 0.8f), (3.76f, 0.12f, 0.5f));
    public static readonly Resonator Chime = new((1, 1, 1.3f), (2.76f, 0.28f, 0.5f), (5.4f, 0.1f, 0.18f));
    public static readonly Resonator Coin = new((1, 0.8f, 0.35f), (1.34f, 0.6f, 0.4f), (1.93f, 0.35f, 0.25f), (2.61f, 0.2f, 0.15f));
    public static readonly Resonator Ice = new((1, 1, 0.24f), (1.71f, 0.7f, 0.2f), (2.43f, 0.6f, 0.16f), (3.87f, 0.35f, 0.1f), (5.3f, 0.2f, 0.07f));
    public static readonly Resonator Skin = new((1, 1, 0.4f), (1.59f, 0.6f, 0.22f), (2.14f, 0.4f, 0.16f), (2.65f, 0.25f, 0.1f), (3.5f, 0.15f, 0.07f));

    /// <summary>A hard blow wakes the high tones. The seed moves the place of the blow, so no two are alike.</summary>
    public Wave Strike(float hertz, float hardness = 0.6f, int seed = 1, float ring = 1)
    {
        var dice = new Chance(seed);
        var longest = Tones.Max(tone => tone.Seconds) * ring;
        var sound = new float[(int)(longest * Recording.Rate)];
        foreach (var tone in Tones)
        {
            var pitch = hertz * tone.Ratio;
            var place = 1 + 0.3f * dice.Next();
            if (pitch > 0.4f * Recording.Rate) continue;
            var level = 0.4f * tone.Level * place * MathF.Pow(tone.Ratio, 2 * hardness - 2);

            // Two remembered samples are enough for a tone that dies away: far cheaper than asking for a sine.
            var (turn, shrink) = (Math.Tau * pitch / Recording.Rate, Math.Exp(-6.9 / (tone.Seconds * ring * Recording.Rate)));
            var (forward, back) = (2 * shrink * Math.Cos(turn), shrink * shrink);
            var (last, now) = (0.0, level * Math.Sin(turn) * shrink);
            var end = (int)(tone.Seconds * ring * Recording.Rate);
            for (var i = 1; i < end; i++)
            {
                sound[i] += (float)now;
                (last, now) = (now, forward * now - back * last);
            }
        }
        return new(sound);
    }
}
