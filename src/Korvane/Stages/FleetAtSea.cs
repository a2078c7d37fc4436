/*
 * Puts ten ships on open water, seen by a camera behind and above the one at the origin. Build
 * gives each a body, a bow wave and a Voyage, which turns and moves her at every step. The first
 * five are the own team and turn one way, the other five the enemy and turn the other.
 */
namespace Korvane;

/// <summary>Ten ships as a player sees them from behind his own: the measure for look and speed.</summary>
static class FleetAtSea
{
    [Template("Stages/OpenSea")]
    static Node Build()
    {
        var sea = new Node("OpenSea")
        {
            new Surroundings(),
            new Node("Camera") { new Camera { FieldOfView = 45 } },
        };
        var camera = sea.Get("Camera");
        camera.Position = new(-12, 43, -75);
        camera.LookAt(new(0, 16, 12));
        (int Ship, float X, float Z, float Heading)[] fleet =
        [
            (5, 0, 0, 12), (2, -75, 40, 30), (3, 70, 55, -15), (4, -150, 130, 70), (1, 140, 150, -50),
            (6, -40, 190, 160), (7, 35, 240, 205), (8, -120, 280, 120), (9, 120, 300, 230), (10, 5, 340, 180),
        ];
        for (int i = 0; i < fleet.Length; i++)
        {
            var (ship, x, z, heading) = fleet[i];
            var body = new Body($"Ships/uShip_{ship}") { Team = i < 5 ? Team.Own : Team.Enemy };
            body.Part("WavePos")!.Add(new BowWave(body));
            sea.Add(new Node($"Ship{i}") { body, new Voyage { Turning = i < 5 ? 3 : -3 } });
            // Nodes are named by index, not by model: Ship1 carries uShip_2.
            sea.Get($"Ship{i}").Position = new(x, 0, z);
            sea.Get($"Ship{i}").Heading = heading;
        }
        return sea;
    }

    /// <summary>Sails in a wide circle.</summary>
    sealed class Voyage : Component
    {
        public float Speed { get; init; } = 11;
        public float Turning { get; init; }

        protected override void OnStep()
        {
            // Both amounts are scaled by the step's length, so speed and turning hold per second,
            // however long a step is.
            Node.Turn(Turning * Time.StepLength);
            Node.MoveForward(Speed * Time.StepLength);
        }
    }
}
