namespace Korvane;

/// <summary>Where the winners' ships lie after the battle, their bows to the camera and the best one before the others.</summary>
static class Podium
{
    /// <summary>Side by side and further back from the second place on.</summary>
    static readonly Vector3[] Places = [new(0, 0, 0), new(-46, 0, -20), new(46, 0, -20), new(-88, 0, -52), new(88, 0, -52)];

    /// <param name="at">x, z and heading, as ships start there.</param>
    public static Node Build(Vector3 at)
    {
        var places = new Node("Pos");
        foreach (var (i, place) in Places.Index()) places.Add(new Node($"{i + 1}") { LocalPosition = place });
        places.Add(new Node("Camera") { new PodiumCamera(), new Camera { FieldOfView = 40 } });

        var podium = new Node("GameOverShips") { places };
        (podium.Position, podium.Heading, podium.Active) = (new(at.X, 0, at.Y), at.Z, false);
        return podium;
    }
}
