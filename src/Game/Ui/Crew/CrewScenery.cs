namespace Korvane;

/// <summary>Where the crew is looked at.</summary>
static class CrewScenery
{
    /// <summary>Nothing but sea and sky.</summary>
    public static Node Sea() => new("Sea") { new Surroundings(), Eye(new(0, 9, -9000), new(0, 9.5f, -8900), 42) };

    /// <summary>Before the tavern.</summary>
    public static Node Quay() => new("Quay") { HarbourView.Town(isNight: false), Eye(new(-36, 24, -46), new(-36, 20, 46), 36) };

    static Node Eye(Vector3 from, Vector3 to, float angle)
    {
        var eye = new Node("Camera") { new Camera { FieldOfView = angle, KeepsWidth = true } };
        eye.Position = from;
        eye.LookAt(to);
        return eye;
    }
}
