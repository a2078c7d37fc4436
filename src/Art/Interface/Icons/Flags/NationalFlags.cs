using System.Collections.Concurrent;
using SkiaSharp;

namespace Art;

/// <summary>Flags by country code, drawn after their public designs; "NAN" belongs to no country.</summary>
public static class NationalFlags
{
    public const string Neutral = "NAN";

    static readonly Dictionary<string, Action<FlagCloth>> _flags = new[]
    {
        EuropeanFlags.All, AmericanFlags.All, EastAsianFlags.All, WestAsianFlags.All, AfricanFlags.All, OceanianFlags.All,
        new() { [Neutral] = f => f.Rows(Palette.SeaBright, Palette.SeaMiddle).Put(Form.Star(4, 16, 5) + Form.Ring(10, 2), Palette.Foam) },
    }.SelectMany(region => region).ToDictionary();

    static readonly ConcurrentDictionary<string, SKPicture> _drawn = [];

    /// <summary>Fills the place with cloth, three wide to two high if it shall look right. A country without a flag here sails under the neutral one.</summary>
    public static void Draw(SKCanvas canvas, string country, SKRect place)
    {
        var picture = _drawn.GetOrAdd(_flags.ContainsKey(country) ? country : Neutral, Record);
        canvas.Save();
        canvas.ClipRect(place);
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / 60, place.Height / 40);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    static SKPicture Record(string country)
    {
        using var recorder = new SKPictureRecorder();
        _flags[country](new(recorder.BeginRecording(new(0, 0, 60, 40))));
        return recorder.EndRecording();
    }
}
