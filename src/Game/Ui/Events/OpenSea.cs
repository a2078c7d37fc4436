namespace Korvane;

/// <summary>The sea by day with nothing on it: behind screens that have enough of their own.</summary>
static class OpenSea
{
    static readonly Vector3 _offing = new(0, 0, -6000);

    /// <param name="things">What is to be seen there after all, from the middle of the picture.</param>
    public static ScreenFrame Frame(bool hasPurses = true, params (string Model, Vector3 At, float Heading)[] things) =>
        new() { HasPurses = hasPurses, Scenery = _ => Build(things) };

    /// <summary>Water and sky, for what is hung up before them.</summary>
    /// <param name="clouds">Another number, another sky.</param>
    public static Node Sky(int clouds) => new("OpenSea")
    {
        new Surroundings { Weather = Weather.Fair with { Clouds = clouds } }, Vista.Eye(new(new(0, 18, -100), new(0, 20, 60), Angle: 42)),
    };

    static Node Build((string Model, Vector3 At, float Heading)[] things)
    {
        var sea = new Node("OpenSea") { Vista.Eye(new(_offing + new Vector3(0, 22, -104), _offing + new Vector3(0, 27, 40), 38)) };
        foreach (var (model, at, heading) in things)
        {
            var thing = new Node("Thing") { new Body(model) };
            (thing.Position, thing.Heading) = (_offing + at, heading);
            sea.Add(thing);
        }
        return sea;
    }
}
