using SkiaSharp;

namespace Art;

/// <summary>All small pictures of the interface, by name.</summary>
public static class Icons
{
    static readonly Dictionary<string, Action<Pen>> _drawings = new[]
    {
        GoodsIcons.All, PileIcons.All, ArmsIcons.All, CourseIcons.All, SignalIcons.All, CaptainSkillIcons.All, ShipSkillIcons.All, BondSkillIcons.All,
        RoomIcons.All, OccasionIcons.All, SignIcons.All, LeagueIcons.All, FaceIcons.All, MessageIcons.All, PerkIcons.All,
    }.SelectMany(group => group).ToDictionary();

    static readonly Album<string> _album = new(name => _drawings.TryGetValue(name, out var drawing) ? drawing : throw new ArgumentException($"There is no icon {name}."));

    public static IReadOnlyCollection<string> Names => _drawings.Keys;

    /// <summary>Fills the largest square in the middle of the place.</summary>
    public static void Draw(SKCanvas canvas, string name, SKRect place) => _album.Draw(canvas, name, place);

    /// <summary>Names a row of drawings "name-1", "name-2" and so on.</summary>
    internal static Dictionary<string, Action<Pen>> Numbered(string name, IEnumerable<Action<Pen>> drawings) =>
        drawings.Select((drawing, i) => (drawing, i)).ToDictionary(d => $"{name}-{d.i + 1}", d => d.drawing);
}
