namespace Korvane;

/// <summary>Where the crew is looked at.</summary>
static class CrewScenery
{
    /// <summary>Nothing but sea and sky.</summary>
    public static Node Sea() => new("Sea") { new Surroundings(), Vista.Eye(new(new(0, 9, -9000), new(0, 9.5f, -8900), 42)) };

    /// <summary>Before the tavern.</summary>
    public static Node Quay() => new("Quay") { HarbourView.Town(isNight: false), Vista.Eye(new(new(-36, 24, -46), new(-36, 20, 46), 36)) };
}
