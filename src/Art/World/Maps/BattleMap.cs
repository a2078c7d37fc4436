using System.Numerics;

namespace Art;

/// <summary>
/// A battlefield of 900 x 900 m around its middle: its islands, and the day above them. The own fleet comes from -z
/// and has the landmark before it; what stands beyond the edge is a backdrop.
/// As a picture it is seen from above, to judge cover and lanes: a ship of 50 m needs 60 m of open water to turn.
/// </summary>
public abstract class BattleMap : IPicture
{
    public const float Size = 900;

    public static readonly Vector3 Middle = new(0, 0, -110);

    public abstract Weather Weather { get; }

    /// <summary>Islands, wrecks and buoys. Some float.</summary>
    public abstract IReadOnlyList<Actor> Land { get; }

    public Scene Compose() => new()
    {
        View = new(Middle + new Vector3(0, 1180, -420), Middle + new Vector3(0, 0, -10), Angle: 42),
        Weather = Weather with { Sight = 9000 },
        Actors = [.. Land],
        ShadowReach = Size * 0.6f,
    };

    protected static Actor At(Model model, float x, float z, float heading = 0) => new(model) { At = new(x, 0, z), Heading = heading, Floats = false };

    protected static Actor Afloat(Model model, float x, float z, float heading = 0) => new(model) { At = new(x, 0, z), Heading = heading };
}
