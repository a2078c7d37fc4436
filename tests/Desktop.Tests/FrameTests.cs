namespace Desktop.Tests;

/// <summary>One frame of the open world: is what should be seen there?</summary>
[Collection("Desk")]
public class FrameTests(Desk desk)
{
    const int Width = 320, Height = 180;

    [Fact]
    public void A_ship_stands_between_sea_and_sky() => desk.Do(() =>
    {
        var world = new World();
        var camera = new Camera { FieldOfView = 40 };
        var ship = new Node("Ship") { new Body("Ships/uShip_5") { Team = Team.Enemy } };
        world.Root.Add(new Node("Camera") { camera });
        camera.Node.Position = new(0, 24, -110);
        camera.Node.LookAt(new(0, 22, 0));
        world.Root.Add(ship);

        using var painter = new WorldPainter(world);
        world.Run(0.1f);
        foreach (int quality in (int[])[Screen.LowQuality, Screen.BestQuality])
        {
            world.Screen.Quality = quality;
            var seen = Draw(painter);
            Assert.True(Mean(seen, 40, 150, 60, 20).Blue > Mean(seen, 40, 150, 60, 20).Red + 20, "no sea");
            Assert.True(Mean(seen, 40, 5, 60, 20).Blue > 100, "no sky");
            Assert.True(RedPoints(seen) > 300, "no red sails");

            ship.Active = false;
            Assert.True(RedPoints(Draw(painter)) < 50, "she is still there");
            ship.Active = true;
            ship.Scale = 0;
            Assert.True(RedPoints(Draw(painter)) < 50, "she has shrunk to nothing, and is there");
            ship.Scale = 1;
            camera.Layers = 0;
            Assert.True(RedPoints(Draw(painter)) < 50, "a camera without layers shows her");
            camera.Layers = 1;

            // What a player sees whose ship has gone down: forms, but no colour.
            camera.Greyness = 1;
            var grey = Draw(painter);
            Assert.True(RedPoints(grey) == 0 && Colour(grey) < 0.04 && Contrast(grey) > 60, $"grey at level {quality}: colour {Colour(grey)}, contrast {Contrast(grey)}");
            camera.Greyness = 0;
            var seenAgain = Draw(painter);
            Assert.True(Colour(seenAgain) > 0.3, "colours do not return");

            camera.Darkness = 0.5f;
            Assert.InRange(Brightness(Draw(painter)) / Brightness(seenAgain), 0.4, 0.6);
            camera.Darkness = 0;
        }
    });

    /// <summary>A friend between the eye and a ship thins out.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_hides_what_a_camera_keeps_in_view(bool isFlag) => desk.Do(() =>
    {
        var world = new World();
        var camera = new Camera { FieldOfView = 40 };
        var ship = new Node("Ship") { new Body("Ships/uShip_5") { Team = Team.Enemy } };
        var friend = new Node("Friend") { isFlag ? new Ensign("white") { Length = 60 } : new Body("Ships/uShip_5") { Team = Team.Own } };
        world.Root.Add([new Node("Camera") { camera }, ship, friend]);
        camera.Node.Position = new(0, 24, -110);
        camera.Node.LookAt(new(0, 22, 0));
        friend.Position = new(0, 0, -45);

        using var painter = new WorldPainter(world);
        world.Run(0.1f);
        int hidden = RedPoints(Draw(painter));
        camera.Kept[0] = new(ship, new(0, 18, 0), 20);
        int seen = RedPoints(Draw(painter));
        Assert.True(seen > hidden + 100, $"{hidden} red points behind the friend, {seen} through her");
    });

    static Pixels Draw(WorldPainter painter)
    {
        using var target = new Target(Width, Height);
        painter.Draw(target);
        return target.Read();
    }

    /// <summary>0 for grey, 1 for pure colours: the mean of the picture's middle, for corners are always a little blue.</summary>
    static double Colour(Pixels picture) => Middle(picture).Average(point => (point.Max() - point.Min()) / Math.Max(1.0, point.Max()));

    static double Brightness(Pixels picture) => Middle(picture).Average(point => point.Max());

    static int Contrast(Pixels picture) => Middle(picture).Max(point => point.Max()) - Middle(picture).Min(point => point.Max());

    static IEnumerable<byte[]> Middle(Pixels picture) =>
        from y in Enumerable.Range(picture.Height / 4, picture.Height / 2) from x in Enumerable.Range(picture.Width / 4, picture.Width / 2) select picture.Data.AsSpan((y * picture.Width + x) * 4, 3).ToArray();

    static int RedPoints(Pixels picture)
    {
        int count = 0;
        for (int i = 0; i < picture.Data.Length; i += 4)
            if (picture.Data[i] > 150 && picture.Data[i + 1] < 100 && picture.Data[i + 2] < 100) count++;
        return count;
    }

    /// <param name="top">Counted from the upper edge.</param>
    static (double Red, double Blue) Mean(Pixels picture, int left, int top, int width, int height)
    {
        var points = from y in Enumerable.Range(picture.Height - top - height, height) from x in Enumerable.Range(left, width) select (y * picture.Width + x) * 4;
        return (points.Average(i => picture.Data[i]), points.Average(i => picture.Data[i + 2]));
    }
}
