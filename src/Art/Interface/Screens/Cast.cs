namespace Art;

/// <summary>Puts toys on a screen's scene.</summary>
public static class Cast
{
    public static Actor At(Toy toy, float x, float y, float z, float heading) =>
        new(toy.Make()) { At = new(x, y, z), Heading = heading, Floats = false };

    public static Actor Ship(Toy ship, float x, float z, float heading, float speed = 11, float turning = 3) =>
        new(ship.Make()) { At = new(x, 0, z), Heading = heading, Speed = speed, Turning = turning };
}
