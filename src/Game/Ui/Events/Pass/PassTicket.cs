using static Engine.Place;

namespace Korvane;

/// <summary>One of the two tickets.</summary>
sealed class PassTicket
{
    public required string Paper { get; init; }
    public required string Name { get; init; }

    /// <summary>What it opens. One may name the levels that the better one reaches at once.</summary>
    public required string[] Gains { get; init; }
    public required string Product { get; init; }
    public required Action Buy { get; init; }

    /// <summary>Its button's.</summary>
    public required string Look { get; init; }

    public Node Build(Place place, params Node[] more)
    {
        var foot = Widgets.Buy("Btn", Spot(60, 672, 528, 120), out var buy, Buy, Look, 62);
        buy.Show(new Cost(Product: Product));
        return new Node(Paper, place)
        {
            new Image("Skin/" + Paper),
            new Node("Light", Spot(36, 36, 576, 312)) { new Clip(), new Node("Rays", Box(900, 900)) { new Image("Skin/Rays"), new Turning() } },
            new Node("Picture", Spot(more.Length == 0 ? 114 : 30, -24, 420, 366)) { new Image(PassLevel.Ladder.Count > 0 ? PassLevel.Finest.Sprite : null) },
            Widgets.Words("Name", Spot(48, 360, 552, 78), Name, Lettering.Chapter.At(62)),
            Gains.SelectMany((gain, i) => (Node[])
            [
                Widgets.Icon($"Check{i + 1}", Spot(66, 450 + i * 60, 48, 48), "check"),
                Widgets.Label($"Gain{i + 1}", Spot(132, 450 + i * 60, 462, 54), new LanguageLabel { Value = gain, Params = [$"{PassLevel.AtOnce}"] }, Lettering.Body.At(31), Align.Left),
            ]).ToArray(),
            foot, more,
        };
    }
}
