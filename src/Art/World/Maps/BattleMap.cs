namespace Art;

/// <summary>
/// A battlefield of 900 x 900 m around its middle: its islands, and the day above them. The own fleet comes from -z
/// and has the landmark before it; what stands beyond the edge is a backdrop. A ship of 50 m needs 60 m of open water to turn.
/// </summary>
public abstract class BattleMap
{
    public abstract Weather Weather { get; }

    /// <summary>Islands, wrecks and buoys. Some float.</summary>
    public abstract IReadOnlyList<Actor> Land { get; }

    protected static Actor At(Model model, float x, float z, float heading = 0) => new(model) { At = new(x, 0, z), Heading = heading, Floats = false };

    protected static Actor Afloat(Model model, float x, float z, float heading = 0) => new(model) { At = new(x, 0, z), Heading = heading };
}
