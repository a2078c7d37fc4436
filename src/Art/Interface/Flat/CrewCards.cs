using SkiaSharp;

namespace Art;

/// <summary>The portraits of the crew, by the names in their table: a face and what he makes better; and the cards that they stand on.</summary>
static class CrewCards
{
    static readonly Dictionary<string, (int Face, string Icon)> _crew = new()
    {
        ["carpenter"] = (1, "armour"), ["cook"] = (7, "repair"), ["topman"] = (2, "speed"),
        ["boarder"] = (5, "ram"), ["boatswain"] = (9, "boost"), ["drummer"] = (4, "clock"),
        ["lookout"] = (6, "range"), ["gunner"] = (5, "critical"), ["powderer"] = (3, "reload"),
        ["gun_captain"] = (2, "main-gun"), ["rammer"] = (1, "main-gun"),
        ["diver"] = (10, "torpedo"), ["winder"] = (8, "reload"), ["oiler"] = (3, "speed"),
        ["twin_diver"] = (6, "twin-torpedo"), ["twin_winder"] = (9, "reload"), ["twin_oiler"] = (1, "speed"),
        ["archer"] = (2, "crossbow"), ["cooler"] = (4, "reload"), ["greaser"] = (7, "clock"), ["fletcher"] = (3, "boost"),
        ["stoker"] = (5, "flame"), ["bellows_boy"] = (10, "reload"), ["thrower"] = (8, "range"),
    };

    /// <summary>Of the place where somebody serves, from 1.</summary>
    public static Color ColourOf(int place) => _colours[place - 1];

    public static FlatThing? Find(string name) =>
        _crew.TryGetValue(name, out var sailor) ? new("one of the crew", (canvas, area) => Draw(canvas, area, sailor.Face, sailor.Icon)) { Size = new(92, 110), Margin = 20 } : null;

    /// <param name="colour">By the place where he serves; 4 is the gold of the best, who may serve anywhere.</param>
    public static FlatThing Card(int colour) => new("a crew card without its sailor", (canvas, area) => DrawCard(canvas, area, _colours[colour - 1])) { Size = new(92, 110) };

    /// <inheritdoc cref="Card"/>
    public static FlatThing Level(int colour) => new("behind the level on a crew card", (canvas, area) =>
    {
        canvas.Fill(Contour.Round(area, area.Height * 0.3f), Palette.DeepInk, grown: area.Height * 0.08f);
        canvas.Fill(Contour.Round(area, area.Height * 0.3f), _colours[colour - 1].Darker(0.35f));
    }) { Size = new(34, 34), Margin = 8 };

    static readonly Color[] _colours = [Palette.OwnSail, Palette.Confirm.Mix(Palette.SeaBright, 0.25f), Palette.Quality[2].Mix(Palette.OwnSail, 0.3f), Palette.Gold];

    static void DrawCard(SKCanvas canvas, SKRect area, Color colour)
    {
        float size = area.Width;
        var whole = Contour.Round(area, size * 0.13f);
        canvas.Shadow(whole, 4, 5);
        canvas.Fill(whole, Palette.DeepInk, grown: 6);
        canvas.Fade(whole, colour.Lighter(0.5f), colour.Darker(0.15f));
        canvas.Fade(Contour.Round(area.Inset(size * 0.055f), size * 0.09f), colour.Lighter(0.2f), colour.Darker(0.45f));
    }

    static void Draw(SKCanvas canvas, SKRect area, int face, string icon)
    {
        float size = area.Width;
        Icons.Draw(canvas, $"face-{face}", Areas.At(area.Left + size * 0.13f, area.Top + size * 0.1f, size * 0.74f, size * 0.74f));
        Icons.Draw(canvas, icon, Areas.At(area.Right - size * 0.46f, area.Bottom - size * 0.44f, size * 0.4f, size * 0.4f));
    }
}
