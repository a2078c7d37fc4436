namespace Art;

/// <summary>Rocks between the coast and the fleet's way. Three of them carry a lamp.</summary>
static class Reefs
{
    public static Model Build()
    {
        var teeth = new Island(Soil.Meadow, seed: 21) { Grain = 2.6f }.Stack(13, width: 7).Stack(8, x: 12, z: 3, width: 6).Stack(5, x: -9, z: -3, width: 6).Make("teeth");
        var beacon = new Model("beacon", Lamp.Post(10).Scale(1.4f).Move(0, -1, 0));
        var reefs = new Model("reefs");
        foreach (var (at, radius) in new[] { (69f, 228f), (113f, 224f), (158f, 222f), (203f, 224f), (249f, 226f), (293f, 228f) }) Put(teeth, at, radius);
        foreach (float at in (float[])[69, 203, 293]) Put(beacon, at + 3, 227);
        return reefs;

        void Put(Model rock, float at, float radius) => reefs.Add(new Model(rock.Name, rock.Shape) { At = HomeIsland.On(at, radius), Turn = Shape.Turned(0, at * 3, 0) });
    }
}
