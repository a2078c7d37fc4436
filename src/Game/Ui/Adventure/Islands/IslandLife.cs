namespace Korvane;

/// <summary>What goes on at an island: some of it always, and something more while one looks at it from near by.</summary>
public sealed class IslandLife : Component
{
    public required Node Always { get; init; }

    /// <summary>Begins anew whenever it is shown.</summary>
    public required Node Near { get; init; }

    public static IslandLife Of(int island)
    {
        var (always, near) = Scenes(island);
        var life = new IslandLife { Always = new Node("Always") { always }, Near = new Node("Near") { near } };
        life.Near.Active = false;
        _ = new Node("Life") { life, life.Always, life.Near };
        return life;
    }

    static (Node[] Always, Node[] Near) Scenes(int island) => island switch
    {
        1 => ([Gull(new(4, 62, 0), 22)], [Gull(new(4, 70, 0), 14), Gull(new(4, 54, 0), 30), Gull(new(-16, 40, -4), 18)]),
        2 => ([], [Along("PostGull", new(-34, 41, 4), new(34, 46, 6), 5)]),
        3 => ([], [Rocking("Knocking", "RewardItem/FreeBox1", new(-34, 4, -26), scale: 5, degrees: 9, seconds: 0.16f, rest: 1.6f)]),
        4 => ([Still("Isles/Plume", new(0, 50, 0))], [Puffs("Particles/MuzzleSmoke", new(60, 14, -30), 1.6f, size: 3), Puffs("Particles/MuzzleSmoke", new(-8, 52, 2), 2.3f, size: 3)]),
        5 => ([], [Gull(new(-4, 34, 0), 26)]),
        6 => ([], [Sky(new(90, -70, 420), 8), .. Enumerable.Range(0, 9).Select(i => Wish(new(-62 + 16 * (i * 4 % 9), 34 + 7 * (i * 2 % 5), -44 + 14 * (i * 5 % 6)), i * 0.5f))]),
        7 => ([Puffs("Particles/MuzzleSmoke", new(82, 14, -14), 5, size: 2)], [Puffs("Particles/MuzzleSmoke", new(84, 18, -14), 2.2f, size: 3)]),
        8 => ([], [Along("PostGull", new(-44, 34, -10), new(44, 30, -10), 6), Gull(new(4, 42, 2), 18)]),
        9 => ([Gull(new(0, 58, 0), 26)], [Puffs("Particles/Splash", new(-52, 0, -12), 2.1f, size: 2), Puffs("Particles/Splash", new(50, 0, -28), 2.9f, size: 2)]),
        _ => ([Gull(new(14, 62, 8), 20)], [new Node("NoonGun") { new NoonGun { Muzzle = new(-28, 33, -14), Goal = new(-116, 0, -70) } }]),
    };

    static Node Still(string model, Vector3 at) => At(new("Still") { new Body(model) { Floats = false } }, at);

    /// <summary>Moon and stars hang behind it.</summary>
    static Node Sky(Vector3 at, float heading) => Still("Scenery/NightSky", at).Moored(at, heading);

    static Node Gull(Vector3 around, float radius) => new("Gull") { new Gliding { Around = around, Radius = radius, From = 7 * radius }, new Body("Scenery/Gull") };

    static Node Along(string bird, Vector3 from, Vector3 to, float seconds) => new(bird) { new Commuting { From = from, To = to, Seconds = seconds }, new Body("Scenery/" + bird) };

    static Node Puffs(string effect, Vector3 at, float every, float size) =>
        At(new("Puffs") { new Puffing { Every = every }, new Node("Puff") { new Effect(effect) { Size = size } } }, at);

    static Node Wish(Vector3 from, float after) => new("Wish") { new Rising { From = from, After = after }, new Body("Isles/Wish") };

    static Node Rocking(string name, string model, Vector3 at, float scale, float degrees, float seconds, float rest)
    {
        var body = new Body(model) { Floats = false };
        if (body.Part("Rays") is { } rays) rays.Active = false;
        var node = At(new(name) { new Rocking { Degrees = degrees, Seconds = seconds, Rest = rest }, body }, at);
        node.Scale = scale;
        return node;
    }

    static Node At(Node node, Vector3 at)
    {
        node.LocalPosition = at;
        return node;
    }
}
