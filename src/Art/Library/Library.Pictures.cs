namespace Art;

partial class Library
{
    /// <summary>What is painted once and for all, by its path.</summary>
    public static IReadOnlyDictionary<string, Func<Pixels>> Pictures { get; } = new Dictionary<string, Func<Pixels>>
    {
        ["Sea/Ripples"] = Ripples.Paint,
        ["Skies/Fair"] = () => Clouds.Paint(Weather.Fair, 2048),
    };
}
