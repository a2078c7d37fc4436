namespace Korvane;

/// <summary>
/// The island in the middle, by day and by night. It is cut into parts: each holds what is seen from its stretch of the way, so
/// only one is shown at a time. The light turns with the fleet, so that no coast lies in its own shade.
/// </summary>
public sealed class HomeIsland : Component
{
    const int Parts = 8, Dawn = 6, Dusk = 19;

    /// <summary>Degrees that the fleet sails until the light follows.</summary>
    const float Step = 0.5f;

    readonly Weather _day = Weather.Of("HarbourDay"), _night = Weather.Of("HarbourNight");

    Node? _shown;
    (int Number, bool IsNight) _part = (-1, false);
    float _litAt = float.NaN;

    public required Camera Camera { get; init; }
    public required Surroundings Light { get; init; }
    public required Node Sky { get; init; }

    /// <summary>For pictures; else the clock tells.</summary>
    public bool? AlwaysNight { get; set; }

    public static bool IsNight => GameData.Now.Hour is < Dawn or >= Dusk;

    public static Node Build(Camera camera)
    {
        var island = new HomeIsland { Camera = camera, Light = new Surroundings(), Sky = new Node("NightSky") { new Body("Scenery/NightSky") { Floats = false } } };
        island.Sky.Active = false;
        return new Node("HomeIsland") { island, island.Light, island.Sky };
    }

    protected override void OnShown() => _litAt = float.NaN;

    protected override void OnLateFrame()
    {
        var eye = Camera.Node.Position;
        float at = float.RadiansToDegrees(MathF.Atan2(eye.X, -eye.Z));
        bool isNight = AlwaysNight ?? IsNight;
        var part = (((int)MathF.Round(at * Parts / 360) + Parts) % Parts, isNight);
        if (_part != part) Show(_part = part);
        if (MathF.Abs(at - _litAt) < Step && Sky.Active == isNight) return;

        _litAt = at;
        var weather = isNight ? _night : _day;
        Light.Weather = weather with { Sun = Vector3.Transform(weather.Sun, Angles.Turned(-at)) };
        Sky.Active = isNight;
        Sky.LocalPosition = HomeSea.On(at + 150, 200) with { Y = -64 };
        Sky.Heading = -at;
    }

    void Show((int Number, bool IsNight) part)
    {
        string name = (part.IsNight ? "HomeNight" : "Home") + part.Number;
        if (_shown != null) _shown.Active = false;
        _shown = Node.Find(name);
        if (_shown == null) Node.Add(_shown = new Node(name) { new Body("Scenery/" + name) { Floats = false }, new Vanes() });
        _shown.Active = true;
    }
}
