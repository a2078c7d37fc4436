using static Engine.Place;

namespace Korvane;

/// <summary>On the way home one meets another ship: she is shown with her name and her story.</summary>
static class ToMenuScene
{
    [Template("to_menu")]
    static Node Build()
    {
        var ship = GameRandom.Of(Config.ships.All);
        Node name = Widgets.Words("ShipName", Spot(48, 30, 588, 96), ship.Name, Lettering.Heading.At(84), Align.Left),
            about = Widgets.Words("ShipDes", Spot(50, 138, 586, 138), ship.Des, Lettering.Body.At(34).In(Palette.Parchment), Align.TopLeft);
        foreach (var text in (Node[])[name, about]) text.Add(new LanguageRtl());
        var way = Widgets.Voyage("Process", Area(84, 966, 1752, 36, Bottom), out var process);
        return new Node("to_menu")
        {
            Sea(ship.Id),
            new Node("Canvas")
            {
                new Canvas(), new ToMenuMgr { Process = process },
                new Node("Depth", Row(360).On(Bottom)) { new Image("Skin/Depth") },
                new Node("Sign", Area(84, 348, 684, 300, Left)) { new Image("Skin/Plate"), name, about },
                way,
                Widgets.Words("TipText", Area(84, 1016, 1752, 40, Bottom), "[[to_menu]]", Lettering.Title.At(30)),
            },
        };
    }

    static Node Sea(int id)
    {
        var view = new View(new(-26, 10, -78), new(-26, 19, 20), Angle: 40);
        var ship = new Node("Ship") { new Body(ShipResources.ShipPath(id)) };
        (ship.Position, ship.Heading) = (new(4, 0, 14), 232);
        var weather = Weather.Behind(view) with
        {
            Clouds = 6, Top = Palette.Sky.Mix(Palette.Quality[2], 0.2f), Horizon = Palette.Horizon.Mix(Palette.Action, 0.35f), Mood = new(1.08f, 0.98f, 0.92f),
        };
        return new Node("Sea") { new Surroundings { Weather = weather }, ship, Vista.Eye(view) };
    }
}
