namespace Art;

partial class Library
{
    /// <summary>Dark, middle and light paint of each ship's skin set, by her id.</summary>
    static readonly (string Dark, string Middle, string Light)[] _skins =
    [
        ("#2B4A66", "#8FB3C4", "#F2FBFB"),      // herring silver
        ("#5B6F8C", "#B9C6D6", "#FFF3EE"),      // morning mist
        ("#5A3415", "#DE9A30", "#FFE9A8"),      // polished brass
        ("#5A1E4B", "#F0603A", "#FFD79A"),      // sunset fin
        ("#0E6E8C", "#A5DCF2", "#FFFFFF"),      // snow falcon
        ("#10204D", "#2F7DE8", "#B5F4FF"),      // blue flame
        ("#4A2D1A", "#C9762A", "#F6DC8C"),      // autumn reeds
        ("#4D5870", "#C9CDD6", "#FFFFFF"),      // marble keep
        ("#5A3523", "#F29A35", "#FFF3DA"),      // tabby
        ("#7A1F3D", "#FF7F6E", "#FFE9DA"),      // coral shell
        ("#1D3F7A", "#F2C230", "#FFF3DA"),      // painted kite
        ("#0D4A40", "#2FB184", "#DFFFE0"),      // jade scales
        ("#1B1A4D", "#36B8A3", "#D8B8FF"),      // northern lights
        ("#4A0D12", "#D8261C", "#FFC27A"),      // chilli red
        ("#273A6B", "#9FC0EA", "#FFFFFF"),      // winter court
    ];

    public static IReadOnlyDictionary<string, Material> Materials { get; } = new Dictionary<string, Material>([.. Skins(), .. Coatings(), .. Covers()]);

    static IEnumerable<KeyValuePair<string, Material>> Skins()
    {
        yield return new("Ships/Skins/Horns_0", new Material());
        for (int ship = 1; ship <= _skins.Length; ship++)
        {
            var (dark, middle, light) = _skins[ship - 1];
            var paint = new Material { Dark = Color.Parse(dark), Middle = Color.Parse(middle), Light = Color.Parse(light), Cover = 0.92f };
            yield return new($"Ships/Skins/Body_{ship}_1", paint with { Gloss = 0.12f });
            yield return new($"Ships/Skins/Cannon_{ship}_1", paint with { Cover = 0.8f, Gloss = 0.4f });
            // Whose ship it is must still be seen.
            yield return new($"Ships/Skins/Fan_{ship}_1", paint with { Cover = 0.5f });
            foreach (string part in (string[])["Body", "Cannon", "Fan"]) yield return new($"Ships/Skins/{part}_{ship}_0", new Material());
        }
    }

    static IEnumerable<KeyValuePair<string, Material>> Coatings()
    {
        const float line = 2.6f;
        Color tar = Palette.DeepInk.Mix(Palette.WoodDark, 0.25f), wax = Palette.Gold.Mix(Palette.Action, 0.25f), copper = CoatingPot.Copper;
        Material Coat(Color colour, float gloss) => new()
        {
            Dark = colour.Darker(0.4f), Middle = colour, Light = colour.Lighter(0.35f), Cover = 0.9f, Gloss = gloss, Top = line, KeepsGold = false,
        };
        yield return new("Ships/Skins/Coating_1", Coat(tar, 0.5f));
        yield return new("Ships/Skins/Coating_2", Coat(wax, 0.35f));
        yield return new("Ships/Skins/Coating_3", Coat(copper, 0.9f));
        yield return new("Ships/Skins/Coating_pve_boss", new()
        {
            Dark = Palette.DeepInk, Middle = Palette.Quality[2].Darker(0.45f), Light = Palette.Warn, Cover = 0.6f, Gloss = 0.3f, Rim = 0.5f,
        });
    }

    static IEnumerable<KeyValuePair<string, Material>> Covers()
    {
        yield return new("Materials/Outline", new() { Dark = Palette.Own, Middle = Palette.Own, Light = Palette.Foam, Cover = 0.9f, Opacity = 0.12f, Rim = 1, KeepsGold = false });
        yield return new("Materials/Hidden", new() { Dark = Palette.SeaBright, Middle = Palette.SeaShallow, Light = Palette.Foam, Cover = 1, Opacity = 0, Rim = 0.1f, KeepsGold = false });
        yield return new("Materials/Grey", new() { Dark = Palette.Iron.Darker(0.3f), Middle = new(0.5f, 0.52f, 0.56f), Light = new(0.86f, 0.87f, 0.9f), Cover = 1, KeepsGold = false });
    }
}
