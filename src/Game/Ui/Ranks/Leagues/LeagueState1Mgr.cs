using static Engine.Place;

namespace Korvane;

/// <summary>All waters on one chart, from the pond to the horizon, and the way that the player has come.</summary>
public sealed class LeagueState1Mgr : Component, IDraws
{
    const int DotsALeg = 9;

    /// <summary>Where each league's badge stands on the chart.</summary>
    static readonly Vector2[] _places = [new(150, 684), new(330, 510), new(186, 300), new(414, 162), new(654, 294), new(798, 540), new(1038, 618), new(1254, 438), new(1374, 204), new(1644, 150)];

    public required IReadOnlyList<Water> Waters { get; init; }
    public required IReadOnlyList<Image> Course { get; init; }

    public void Draw()
    {
        int own = GameData.MyArenaLv();
        for (int i = 0; i < Waters.Count; i++) Waters[i].Show(i + 1, isOwn: i + 1 == own);
        foreach (var (i, dot) in Course.Index())
        {
            dot.Sprite = i < (own - 1) * DotsALeg ? "Skin/CourseSailed" : "Skin/CourseAhead";
            dot.Node.Active = !Waters.Any(water => water.IsWritten(dot.Node.Anchored - water.Node.Anchored));
        }
    }

    public static Node Build()
    {
        var page = new LeagueState1Mgr { Waters = [.. _places.Select(Water.Make)], Course = [.. Enumerable.Range(0, (_places.Length - 1) * DotsALeg).Select(_ => new Image())] };
        return new Node("Chart", Fill)
        {
            page, new Follows(page.Draw),
            new Node("Paper", Area(36, 150, 1848, 894, Middle))
            {
                new Image("Skin/LeagueChart"),
                page.Course.Select((dot, i) => new Node("Dot", Box(17, 17).On(TopLeft).Around(Middle).At(At(i / (float)DotsALeg).X, -At(i / (float)DotsALeg).Y)) { dot }).ToArray(),
                page.Waters.Select(water => water.Node).ToArray(),
                Widgets.TextButton("SetSail", Box(450, 126).On(BottomRight).At(-42, 36), "[[fight]]", Widgets.On(LeagueSceneMgr.SetSail), "Action", "garage", 58),
            },
        };
    }

    /// <summary>A point of the course, which bends softly from league to league.</summary>
    static Vector2 At(float leg)
    {
        int i = Math.Min((int)leg, _places.Length - 2);
        Vector2 P(int at) => _places[Math.Clamp(at, 0, _places.Length - 1)];
        float t = leg - i;
        return 0.5f * (2 * P(i) + (P(i + 1) - P(i - 1)) * t + (2 * P(i - 1) - 5 * P(i) + 4 * P(i + 1) - P(i + 2)) * t * t + (3 * P(i) - P(i - 1) - 3 * P(i + 1) + P(i + 2)) * t * t * t);
    }

    /// <summary>A league on the chart: the player's own is larger, and shines.</summary>
    public sealed class Water : Component
    {
        /// <summary>Around what is written.</summary>
        const float Free = 10;

        public required Node Badge { get; init; }
        public required Node Glow { get; init; }
        public required LanguageLabel Name { get; init; }

        /// <summary>Where it begins.</summary>
        public required Text Score { get; init; }

        public void Show(int league, bool isOwn)
        {
            Badge.Size = new(isOwn ? 192 : 132);
            Badge.Get<Image>().Sprite = $"Icon/league-{league}";
            Glow.Active = isOwn;
            Name.Value = $"[[league_lv{league}]]";
            var text = Name.Get<Text>();
            text.FontSize = isOwn ? 44 : 30;
            Name.Node.AnchoredY = isOwn ? -111 : -78;
            Score.Node.Active = league > 1;
            Score.Node.AnchoredY = isOwn ? -150 : -114;
            Score.Content = LanguagesTool.Number(Config.arena.Find(league)?.Score ?? 0) + "+";
        }

        /// <summary>Whether its name or score stands there, and the course makes room.</summary>
        public bool IsWritten(Vector2 place) => new[] { Name.Get<Text>(), Score }.Any(text => text.Node.Active
            && MathF.Abs(place.X) < Math.Min(text.PreferredWidth, text.Node.Width) / 2 + Free && MathF.Abs(place.Y - text.Node.AnchoredY) < text.FontSize / 2 + Free);

        public static Water Make(Vector2 at)
        {
            var water = new Water
            {
                Badge = new Node("Badge", Box(132, 132)) { new Image() }, Glow = Widgets.Picture("Glow", Box(420, 420), "Skin/Glow"),
                Name = new LanguageLabel(), Score = new Text(Lettering.Body.In(Palette.Wood)),
            };
            _ = new Node("Water", Box(0, 0).On(TopLeft).At(at.X, -at.Y))
            {
                water, water.Glow, water.Badge, Widgets.Label("Name", Box(280, 54), water.Name, Lettering.Title), new Node("Score", Box(240, 36)) { water.Score },
            };
            return water;
        }
    }
}
