using static Engine.Place;

namespace Korvane;

/// <summary>A chapter as it lies on the water: ten buoys away into the haze. As far as one came, their lamps burn.</summary>
static class StageCourse
{
    const int Buoys = 10;

    /// <summary>How high their lamps hang.</summary>
    const float Lamp = 12, LampSize = 3.3f;

    /// <summary>So that no lamp hides another.</summary>
    static readonly Vector2[] _places =
    [
        new(-41.9f, -53.1f), new(-31.2f, -42.6f), new(-18.2f, -31.9f), new(-3.5f, -20.9f), new(12.9f, -9.4f),
        new(30.6f, 2.8f), new(49.4f, 15.4f), new(68.8f, 27.8f), new(88.9f, 40.5f), new(109.5f, 52.8f),
    ];

    static Weather Haze => new()
    {
        Sight = 520, Top = Palette.SeaMiddle.Mix(Palette.Quality[0], 0.5f), Horizon = Palette.Horizon.Mix(Palette.Quality[0], 0.35f), Mood = new(0.86f, 0.8f, 0.84f),
        SunLight = new(1.5f, 1.1f, 0.74f), Clouds = 8, Swell = 0.45f,
    };

    /// <param name="won">Stages.</param>
    /// <param name="isSunk">The ship burns instead of sailing on.</param>
    public static (Vista Vista, Node Marks) Build(int chapter, int won, int shipId, bool isSunk)
    {
        // The last chapter has no end: the buoys around the ship are shown.
        int first = chapter < Campaign.EndlessChapter ? 0 : Math.Max(0, won - 1) / Buoys * Buoys;
        var ship = ShipSkin.OwnShip(shipId);
        (ship.Position, ship.Heading) = isSunk ? (new Vector3(77, 0, 146), 66) : (new Vector3(-8, 0, 116), 74);
        if (isSunk) ship.Add(new Node("Fire") { new Effect("Particles/BurningShip") });
        var buoys = _places.Select((at, i) => Buoy(at, i, isLit: first + i < won)).ToArray();
        var vista = new Vista(new Node("Course") { new Surroundings { Weather = Haze }, Vista.Eye(new(new(0, 40, -128), new(4, 8, 62), Angle: 42)), ship, buoys });
        return (vista, new Node("Marks", Fill) { buoys.Select((buoy, i) => Mark(vista.Camera, buoy, chapter, first + i + 1, isLit: first + i < won)).Reverse() });
    }

    static Node Buoy(Vector2 at, int place, bool isLit)
    {
        // Posed, it keeps its thin legs afar.
        var buoy = new Node($"Buoy{place + 1}") { new Body(isLit ? "Scenery/StageBuoyLit" : "Scenery/StageBuoy") { Floats = false, IsPosed = true } };
        (buoy.Position, buoy.Heading) = (new(at.X, 0, at.Y), place * 40);
        return buoy;
    }

    /// <summary>A number in the lamp, and over it the gems that the stage pays.</summary>
    static Node Mark(Camera camera, Node buoy, int chapter, int stage, bool isLit)
    {
        var mark = new Node($"Stage{stage}", Box(100, 100))
        {
            new LampMark(camera, buoy),
            isLit ? new[] { Widgets.Picture("Glow", Box(260, 260), "Skin/Glow") } : [],
            Widgets.Picture("Disc", Fill, isLit ? "Skin/StoneNow" : "Skin/StoneLater"),
            new Node("Number", Inset(8, 8, 8, 8)) { new Text(Lettering.Number.At(62)) { Content = $"{stage}" } },
        };
        if (PveReward.Gems(chapter, stage) is > 0 and var gems)
            mark.Add(new Node("Gems", Box(132, 54).On(Top).Around(Bottom).At(0, 22))
            {
                new Group { Alpha = isLit ? 1 : 0.6f }, new Image("Skin/Quiet"),
                Widgets.Icon("Icon", Box(46, 46).On(Left).At(8, 0), "gems"), new Node("Num", Inset(56, 2, 8, 2)) { new Text(Lettering.Number.At(38)) { Content = $"{gems}" } },
            });
        return mark;
    }

    /// <summary>Keeps a flat thing on a lamp, and as large.</summary>
    sealed class LampMark(Camera camera, Node buoy) : Component
    {
        protected override void OnLateFrame()
        {
            var at = camera.ToScreen(buoy.Position + new Vector3(0, Lamp, 0));
            Node.Position = at with { Z = 0 };
            Node.Scale = 2 * LampSize / camera.UnitsPerPixel(at.Z) / Node.Width / Node.FindAbove<Canvas>()!.Factor;
        }
    }
}
