/*
 * Shows twenty ships in four rows of five. The first fifteen are all different and wear their own
 * hull, cannons and sails; the last five are ship 5 again, under coatings or covers.
 */
namespace Korvane;

/// <summary>All ships in their skin sets; the last row shows coatings and covers.</summary>
static class Skins
{
    [Template("Stages/Skins")]
    static Node Build()
    {
        var stage = new Node("Skins") { new Node("Camera") { new Camera { FlatHeight = 210, Backdrop = Backdrop.Plain, Color = Palette.Sky } } };
        stage.Get("Camera").Position = new(0, 150, -400);
        stage.Get("Camera").LookAt(new(0, 0, 0));
        for (int i = 0; i < 20; i++)
        {
            int id = i < 15 ? i + 1 : 5;
            var body = new Body($"Ships/uShip_{id}") { Floats = false };
            if (i < 15)
            {
                body.Dress(Zone.Hull, $"Ships/Skins/Body_{id}_1");
                body.Dress(Zone.Cannons, $"Ships/Skins/Cannon_{id}_1");
                body.Dress(Zone.Sails, $"Ships/Skins/Fan_{id}_1");
            }
            // Indices 15 to 17 give Coating_1 to Coating_3; 18 gets the outline and 19 the grey.
            if (i is >= 15 and < 18) body.Coat($"Ships/Skins/Coating_{i - 14}");
            if (i >= 18) body.Cover = i == 18 ? "Materials/Outline" : "Materials/Grey";
            // Index 13 is column 3 of row 2 and stands at (66, -50).
            var ship = new Node($"Ship{i}") { body };
            (ship.Position, ship.Heading) = (new((i % 5 - 2) * 66, (1 - i / 5) * 50, 0), 60);
            stage.Add(ship);
        }
        return stage;
    }
}
