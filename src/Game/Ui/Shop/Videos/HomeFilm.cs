using static Engine.Place;

namespace Korvane;

/// <summary>The harbour's own film: on its toy theatre three ships sail by, each with some good advice. Who leaves early gets nothing for it.</summary>
public sealed class HomeFilm : Component
{
    const int Ships = 3;
    const float Scene = 3.2f, Way = 1500, Sway = 60;

    /// <summary>They go to and fro, and ships pass behind the second.</summary>
    public required Node[] Waves { get; init; }

    public required Node Ship { get; init; }
    public required Image Picture { get; init; }
    public required LanguageLabel Advice { get; init; }
    public required Text Left { get; init; }

    /// <summary>Hears whether it was watched to its end.</summary>
    public Action<bool>? Ended { get; set; }

    public void Leave() => End(isWatched: false);

    protected override void OnStarted() => Run(Play());

    protected override void OnFrame()
    {
        for (int i = 0; i < Waves.Length; i++) Waves[i].AnchoredX = Sway * MathF.Sin((float)Time.Real + 2 * i);
        if (Input.Back) Leave();
    }

    async Routine Play()
    {
        int ships = Config.ships.All.Count, advice = Config.game_config.Row.TipsNum;
        for (int i = Ships; i > 0; i--)
        {
            Picture.Sprite = ShipResources.GetBigShipSprById(GameRandom.Range(1, ships + 1));
            Advice.Value = $"[[tips{GameRandom.Range(1, advice + 1)}]]";
            Ship.X = -Way;
            var passing = Ship.SlideXTo(Way, Scene).Eased(Ease.Linear).InRealTime();
            for (float left = i * Scene; left > (i - 1) * Scene; left--)
            {
                Left.Content = $"{Math.Ceiling(left)}";
                await Wait.RealSeconds(Math.Min(1, left - (i - 1) * Scene));
            }
            await passing;
        }
        End(isWatched: true);
    }

    void End(bool isWatched)
    {
        Node.Destroy();
        Ended?.Invoke(isWatched);
        Ended = null;
    }

    [Template("Scenes/HomeFilm")]
    static Node Build()
    {
        var film = new HomeFilm
        {
            Waves = [Water("Far", 600), Water("Middle", 420), Water("Near", 270)],
            Ship = new Node("Ship", Box(780, 676).On(Bottom).At(0, 333)), Picture = new Image(), Advice = new LanguageLabel(), Left = new Text(Lettering.Number),
        };
        film.Ship.Add(film.Picture);
        return new Node("HomeFilm")
        {
            new Canvas { Order = 100 }, film,
            new Node("Film", Fill)
            {
                new Image { Color = Palette.Sky.Mix(Palette.Horizon, 0.25f) },
                new Node("Sun", Box(1800, 1800).On(Bottom).Around(Middle).At(0, 600)) { new Image("Skin/Rays") { Color = Palette.Parchment }, new Turning() },
                film.Waves[0], film.Ship, film.Waves[1..],
                Widgets.Picture("CurtainLeft", Column(270), "Skin/CurtainLeft"), Widgets.Picture("CurtainRight", Column(270).On(Right), "Skin/CurtainRight"),
                Widgets.Picture("Valance", Row(126), "Skin/Valance"),
                new Node("Foot", Row(300).On(Bottom)) { new Image("Skin/Depth") },
                Widgets.Label("Advice", Area(240, 900, 1440, 132, Bottom), film.Advice, Lettering.Title.At(44)),
                Widgets.Timer("Left", Area(36, 48, 180, 60, TopLeft), film.Left),
                Widgets.Cross(film.Leave, Area(1806, 42, 72, 72, TopRight)),
            },
        };
    }

    static Node Water(string name, float height) => Widgets.Picture(name, Row(height).On(Bottom), "Skin/Waves" + name);
}
