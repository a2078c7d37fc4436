using System.Numerics;

namespace Art.Tests;

public class ModelTests
{
    const int Ships = 15;

    /// <summary>What the game finds by a number or a kind. Whole names are looked up in its code.</summary>
    [Fact]
    public void What_the_game_names_by_parts_is_packed()
    {
        (string Path, int From, int To)[] named =
        [
            ("Ships/uShip_#", 1, Ships), ("Ships/uShip_#@enemy", 1, Ships), ("Captains/captain_#", 1, 16), ("Skills/FrozenMesh/FrozenMesh#", 1, Ships), ("Items/Item_#", 1, 5),
            ("RewardItem/TreasureBox#", 1, 4), ("RewardItem/CaptainBox#", 1, 4), ("RewardItem/FreeBox#", 1, 4), ("RewardItem/Card#", 1, 8), ("RewardItem/HolidayChest", 1, 1), ("Ships/Skins/Light_#_1", 1, Ships),
        ];
        var all = named.SelectMany(name => Enumerable.Range(name.From, name.To - name.From + 1).Select(i => name.Path.Replace("#", $"{i}")));
        Assert.Empty(all.Where(path => !Pack.HasModel(path)));
    }

    /// <summary>Guns, points and what rides the waves, as ships in battle rely on them.</summary>
    [Fact]
    public void Every_ship_has_what_a_battle_asks_of_her()
    {
        for (int id = 1; id <= Ships; id++)
        {
            var body = new Body($"Ships/uShip_{id}");
            var ship = new Node { body };
            foreach (string point in (string[])["Bodys/Hull/WavePos", "Bodys/Hull/FireFx", "Bodys/Hull/Flag", "Bodys/Hull/HornsPoint", "Bodys/Hull/HornsPoint2", "ShipTopPoint", "shadow"])
                Assert.True(ship.Find(point) != null, $"{body.Path} {point}");
            Assert.NotNull(body.Part("CaptainPos"));
            Assert.True(body.Part("ShipTopPoint")!.Position.Y > body.Skeleton.High.Y);
        }
    }

    [Fact]
    public void A_muzzle_follows_its_gun()
    {
        var body = new Body("Ships/uShip_5");
        var ship = new Node { body };
        Node gun = body.Part("fore.gun")!, muzzle = body.Part("fore.gun.muzzle")!;
        var ahead = muzzle.Position - gun.Position;
        gun.LocalRotation = Angles.Turned(90);
        var aside = muzzle.Position - gun.Position;
        Assert.True(ahead.Z > 3 && MathF.Abs(ahead.X) < 0.1f);
        Assert.True(aside.X > 3 && MathF.Abs(aside.Z) < 0.1f);
    }

    /// <summary>The game steers the ship's own node: waves may move what is seen alone.</summary>
    [Fact]
    public void Only_the_hull_rides_the_waves()
    {
        var world = new World();
        var body = new Body("Ships/uShip_5");
        var ship = new Node { body };
        world.Root.Add(ship);
        var heights = new HashSet<float>();
        for (int i = 0; i < 60; i++)
        {
            world.Run(0.1f);
            heights.Add(MathF.Round(body.Part("Hull")!.Position.Y, 1));
            Assert.Equal(Vector3.Zero, ship.Position);
        }
        Assert.True(heights.Count > 3);
        body.Floats = false;
        world.Run(0.1f);
        Assert.Equal(0, body.Part("Hull")!.Position.Y);
    }

    [Fact]
    public void An_effect_that_stays_goes_when_it_is_told()
    {
        var world = new World();
        var shield = new Engine.Effect("Skills/ShieldCircle") { RemovesItself = true };
        var node = new Node { shield };
        world.Root.Add(node);
        for (int i = 0; i < 50; i++) world.Run(0.1f);
        Assert.True(shield.IsPlaying);
        shield.Finish();
        for (int i = 0; i < 10; i++) world.Run(0.1f);
        Assert.False(node.Exists());
    }
}
