namespace Korvane;

/// <summary>Where a clan meets: a timbered room by lamplight, with some of its captains behind the long table, or its store.</summary>
static class ClanHall
{
    /// <summary>So high above the sea does the floor lie, that no wave comes in.</summary>
    const float Floor = 30;

    /// <summary>The hall is built as large as the harbour's houses.</summary>
    const float Size = 3.3f;

    static readonly Weather _lamps = new()
    {
        Sun = Vector3.Normalize(new(-0.3f, 0.42f, -1)), SunLight = new(0.78f, 0.56f, 0.36f), SkyLight = new(0.36f, 0.36f, 0.56f), Bounce = new(0.22f, 0.15f, 0.1f), Sky = null,
    };

    static readonly (int Captain, float X, float Heading)[] _members = [(6, -9.8f, 162), (11, -4.9f, 174), (15, 0, 182), (3, 5.1f, 188), (4, 10, 200)];

    /// <summary>On a bench, so that one sees them behind the table.</summary>
    public static Node Build() => Room("ClanHall", [.. _members.Select(member => Captain(member.Captain, Size, new(member.X, Floor + 1, 2), member.Heading))]);

    /// <summary>Goods stand on barrels and crates, and two captains keep the store.</summary>
    /// <param name="goods">Their models, from left to right.</param>
    public static Node Store(IReadOnlyList<(string Model, float Size, float Heading)> goods)
    {
        const float counter = Floor + 9.4f, step = 7.9f;
        var things = goods.Select((good, i) =>
        {
            var thing = Thing(good.Model, good.Size, new((i - (goods.Count - 1) / 2f) * step, counter, -6), good.Heading);
            if (good.Model.Contains("Box")) thing.Add(new WonChest { IsForSale = true });
            return thing;
        });
        return Room("ClanStore", [.. things, Captain(14, 4.4f, new(-12, counter - 1.2f, 3), 164), Captain(8, 4.4f, new(12, counter - 1.2f, 3), 196)]);
    }

    /// <summary>The ship's wheel stands before the table.</summary>
    public static Node Helm() => Room("ClanHall", Thing("Scenery/ShipsWheel", 0.78f, new(-12.5f, Floor + 11, -10), 0));

    static Node Room(string model, params Node[] inside) => new(model)
    {
        new Surroundings { Weather = _lamps }, Vista.Eye(new(new(0, Floor + 12.4f, -66), new(0, Floor + 11.4f, 0), Angle: 26)),
        HarbourView.Thing("Scenery/" + model, new(0, Floor, 0), 0), inside,
    };

    static Node Captain(int id, float size, Vector3 at, float heading)
    {
        var captain = Thing(ShipResources.CaptainPath(id), size, at, heading);
        captain.Add(new Puppet());
        return captain;
    }

    static Node Thing(string model, float size, Vector3 at, float heading)
    {
        var thing = HarbourView.Thing(model, at, heading);
        thing.Scale = size;
        return thing;
    }
}
