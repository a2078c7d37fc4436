using static Engine.Place;

namespace Korvane;

/// <summary>The harbour's own film: three ships sail by, each with some good advice. Who leaves early gets nothing for it.</summary>
public sealed class HomeFilm : Component
{
    const int Ships = 3;
    const float Scene = 3.2f, Way = 1500;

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
        var film = new HomeFilm { Ship = new Node("Ship", Box(900, 780).At(0, 40)), Picture = new Image(), Advice = new LanguageLabel(), Left = new Text(Lettering.Number) };
        film.Ship.Add(film.Picture);
        return new Node("HomeFilm")
        {
            new Canvas { Order = 100 }, film,
            new Node("Film", Fill)
            {
                new Node("Sea", Inset(-600, -600, -600, -600)) { new Image("Skin/Backdrop") },
                Widgets.Picture("Far", Inset(-700, 0, -700, 560), "Skin/WavesFar"), film.Ship, Widgets.Picture("Near", Inset(-700, -60, -700, 800), "Skin/WavesNear"),
                new Node("Foot", Row(300).On(Bottom)) { new Image("Skin/Depth") },
                Widgets.Label("Advice", Area(240, 900, 1440, 132, Bottom), film.Advice, Lettering.Title.At(44)),
                Widgets.Timer("Left", Area(36, 48, 180, 60, TopLeft), film.Left),
                Widgets.Cross(film.Leave, Area(1806, 42, 72, 72, TopRight)),
            },
        };
    }
}
