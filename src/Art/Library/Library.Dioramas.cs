namespace Art;

partial class Library
{
    /// <summary>What can be seen at sea, by the name of its picture.</summary>
    public static IReadOnlyDictionary<string, Func<Diorama>> Dioramas { get; } = new Dictionary<string, Func<Diorama>>(Chapters())
    {
        ["bill-battle"] = () => Seen("bill-battle", 1000, 756, 19, 128,
            Afloat(new Falcon(), -24, -24, 52), Afloat(new Kestrel(), -46, 66, 70), Foe(new Salamander(), 30, -8, 238), Foe(new Marlin(), 8, 64, 214), Foe(new Basilisk(), 66, 84, 222),
            Fixed(new Splash { Team = Team.Enemy }, 2, 0, -46), Fixed(new Explosion { Phase = 0.3f }, 16, 12, 44)),
        ["bill-events"] = () => Seen("bill-events", 1100, 364, 18, 104, Fixed(new CaptureFlag(), 62, 0, 12, 200), Fixed(new CaptureFlag(), -70, 0, 60, 200)),
        ["bill-team"] = () => Seen("bill-team", 380, 436, 19, 98, Afloat(new Otter(), -12, -10, 200), Afloat(new Heron(), 14, 8, 196), Afloat(new Falcon(), -4, 56, 196)),
        ["bill-training"] = () => Seen("bill-training", 380, 436, 14, 84, Afloat(new Pike(), -7, 24, 74), Fixed(new RaftGun { Team = Team.Enemy }, 11, 0, -30, 250)),
        ["bill-expedition"] = () =>
        {
            var bay = new KettleBay();
            return new("bill-expedition", 380, 436, new(new(2, 26, -196), new(22, 30, 100), Angle: 38), bay.Weather, [.. bay.Land, Afloat(new Ember(), 2, -84, 22)]);
        },
    };

    /// <param name="high">Of what matters, in metres.</param>
    static Diorama Seen(string name, int width, int height, float high, float distance, params Actor[] actors)
    {
        var view = View.Around(new(0, high, 0), heading: 0, pitch: 9, distance, angle: 36);
        return new(name, width, height, view, Weather.Behind(view) with { Clouds = 2 }, actors);
    }

    static Actor Afloat(Toy ship, float x, float z, float heading) => new(ship.Make()) { At = new(x, 0, z), Heading = heading };

    static Actor Foe(Toy ship, float x, float z, float heading)
    {
        ship.Team = Team.Enemy;
        return Afloat(ship, x, z, heading);
    }

    static Actor Fixed(Toy thing, float x, float y, float z, float heading = 0) => new(thing.Make()) { At = new(x, y, z), Heading = heading, Floats = false };
}
