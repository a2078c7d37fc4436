namespace Art;

partial class Library
{
    const int SkyWidth = 2048;

    /// <summary>What is painted once and for all, by its path.</summary>
    public static IReadOnlyDictionary<string, Func<Pixels>> Pictures => new Dictionary<string, Func<Pixels>>(
    [
        new("Sea/Ripples", Ripples.Paint), new("Skies/Fair", () => Clouds.Paint(Weather.Fair, SkyWidth)),
        .. Weathers.Values.Select(weather => new KeyValuePair<string, Func<Pixels>>(weather.Sky!, () => Clouds.Paint(weather, SkyWidth))),
    ]);
}
