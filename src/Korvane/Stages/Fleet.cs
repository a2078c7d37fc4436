/*
 * Lines up fifteen ships in three rows of five before a flat camera, each with a flag and her own
 * captain aboard. Build places them by index alone and nothing moves them afterwards.
 */
namespace Korvane;

/// <summary>All ships with their captains aboard.</summary>
static class Fleet
{
    const int Ships = 15, Columns = 5;

    static readonly string[] _flags = ["SE", "JP", "BR", "NAN", "CA"];

    [Template("Stages/Fleet")]
    static Node Build()
    {
        var fleet = new Node("Fleet") { new Node("Camera") { new Camera { FlatHeight = 156, Backdrop = Backdrop.Plain, Color = Palette.Sky } } };
        fleet.Get("Camera").Position = new(0, 200, -400);
        fleet.Get("Camera").LookAt(new(0, 22, 0));
        for (int i = 0; i < Ships; i++)
        {
            var body = new Body($"Ships/uShip_{i + 1}") { Floats = false };
            // Row and column come from the index: i = 7 is column 2 of row 1 and lands at (0, 0,
            // 0), the middle.
            var ship = new Node($"Ship{i + 1}") { body };
            (ship.Position, ship.Heading) = (new((i % Columns - 2) * 54, (1 - i / Columns) * 56, 0), 0);
            fleet.Add(ship);
            body.Part("Flag")!.Add(new Ensign("NationalFlag/" + _flags[i % _flags.Length]));
            body.Part("CaptainPos")!.Add(new Node("Captain") { new Body($"Captains/captain_{i + 1}") });
        }
        return fleet;
    }
}
