using SkiaSharp;

namespace Art;

/// <summary>The portraits of the crew, by the names in their table: a face on the colour of the place where he serves, and what he makes better.</summary>
static class CrewCards
{
    /// <summary>1 the deck, 2 the guns, 3 the special weapon; the number of the face; the icon.</summary>
    static readonly Dictionary<string, (int Place, int Face, string Icon)> _crew = new()
    {
        ["carpenter"] = (1, 1, "armour"), ["cook"] = (1, 7, "repair"), ["topman"] = (1, 2, "speed"),
        ["boarder"] = (1, 5, "ram"), ["boatswain"] = (1, 9, "boost"), ["drummer"] = (1, 4, "clock"),
        ["lookout"] = (2, 6, "range"), ["gunner"] = (2, 5, "critical"), ["powderer"] = (2, 8, "reload"),
        ["gun_captain"] = (2, 2, "main-gun"), ["rammer"] = (2, 1, "main-gun"),
        ["diver"] = (3, 10, "torpedo"), ["winder"] = (3, 8, "reload"), ["oiler"] = (3, 3, "speed"),
        ["twin_diver"] = (3, 6, "twin-torpedo"), ["twin_winder"] = (3, 9, "reload"), ["twin_oiler"] = (3, 1, "speed"),
        ["archer"] = (3, 2, "crossbow"), ["cooler"] = (3, 4, "reload"), ["greaser"] = (3, 7, "clock"), ["fletcher"] = (3, 3, "boost"),
        ["stoker"] = (3, 5, "flame"), ["bellows_boy"] = (3, 10, "reload"), ["thrower"] = (3, 8, "range"),
    };

    public static IEnumerable<string> Names => _crew.Keys;

    public static FlatThing? Find(string name) => _crew.TryGetValue(name, out var sailor) ? new("one of the crew", (canvas, area) => Draw(canvas, area, sailor)) { Size = new(92, 110) } : null;

    static void Draw(SKCanvas canvas, SKRect area, (int Place, int Face, string Icon) sailor)
    {
        float size = area.Width;
        var colour = Sailor.ColourOf(sailor.Place);
        var whole = Contour.Round(area, size * 0.13f);
        canvas.Shadow(whole, 4, 5);
        canvas.Fill(whole, Palette.DeepInk, grown: 6);
        canvas.Fade(whole, colour.Lighter(0.5f), colour.Darker(0.15f));
        canvas.Fade(Contour.Round(area.Inset(size * 0.055f), size * 0.09f), colour.Lighter(0.2f), colour.Darker(0.45f));
        Icons.Draw(canvas, $"face-{sailor.Face}", Areas.At(area.Left + size * 0.13f, area.Top + size * 0.1f, size * 0.74f, size * 0.74f));
        Icons.Draw(canvas, sailor.Icon, Areas.At(area.Right - size * 0.46f, area.Bottom - size * 0.44f, size * 0.4f, size * 0.4f));
    }
}
