namespace Korvane;

/// <summary>Where the winners' ships lie after the battle: on round stages out at sea, the best one in front and highest.</summary>
static class WinnersStage
{
    /// <summary>From the start of the battle away from its middle, where nothing is in the way.</summary>
    const float Away = 420;

    /// <summary>A ship lies behind the middle of her place by half her length, less 5 m: this brings her keel over the cradle.</summary>
    const float Shift = 15;

    /// <summary>Where water lines lie on the stages, and where the bows point.</summary>
    static readonly (Vector3 At, float Heading)[] _berths =
        [(new(0, 31.5f, 24), -36), (new(78, 20.5f, -48), 16), (new(-78, 20.5f, -48), -16), (new(146, 12.5f, -112), 29), (new(-146, 12.5f, -112), -29)];

    /// <param name="at">x, z and heading, as ships start there.</param>
    public static Node Build(Vector3 at)
    {
        Node places = new("Pos"), stages = new("Stages");
        foreach (var (i, (berth, heading)) in _berths.Index())
        {
            var place = new Node($"{i + 1}") { Heading = heading };
            place.LocalPosition = berth + place.Forward * Shift;
            places.Add(place);
            stages.Add(new Node(place.Name) { new Body($"Scenery/WinnersStage{(i + 1) / 2 + 1}") });
            stages.Children[i].LocalPosition = berth with { Y = 0 };
        }
        places.Add(new Node("Camera") { new PodiumCamera(), new Camera { FieldOfView = 44, KeepsWidth = true }, new SunBehind() });

        var podium = new Node("GameOverShips") { new OccupiedStages(stages, places), stages, new Node("Sun") { new Body("Scenery/WinnersSun") }, places };
        podium.Get("Sun").LocalPosition = new(0, 0, -156);
        podium.Get("Sun").Heading = 180;
        (podium.Position, podium.Heading) = (new(at.X, 0, at.Y), at.Z);
        podium.Position -= podium.Forward * Away;
        podium.Active = false;
        return podium;
    }
}
