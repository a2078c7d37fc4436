using static Engine.Place;

namespace Korvane;

/// <summary>Gems for a place among the best of the last chapter.</summary>
public sealed class PveFeat : Component
{
    public required Text Place { get; init; }
    public required Text Num { get; init; }
    public required Node Btn { get; init; }
    public required LanguageLabel UnreachText { get; init; }

    /// <param name="isEarned">It can be taken once the week is over.</param>
    public void Show(string place, int gems, bool isDue, bool isEarned)
    {
        (Place.Content, Num.Content) = (place, LanguagesTool.Number(gems));
        Btn.Active = isDue;
        UnreachText.Node.Active = !isDue;
        UnreachText.Value = isEarned ? "[[pve_unreceive_notime]]" : "[[bp_unreach]]";
    }

    public static PveFeat Build(string name, Place place, string icon, Action take)
    {
        var feat = new PveFeat
        {
            Place = new Text(Lettering.Title.At(56)) { Align = Align.Left }, Num = new Text(Lettering.Number.At(54)) { Align = Align.Left },
            Btn = Widgets.TextButton("Btn", Spot(168, 108, 260, 78), "[[receive]]", Widgets.On(take), "Action", size: 42), UnreachText = new LanguageLabel(),
        };
        _ = new Node(name, place)
        {
            feat, new Image("Skin/Row"), Widgets.Icon("Icon", Box(120, 120).On(Left).At(24, 0), icon), new Node("Place", Spot(168, 24, 264, 72)) { feat.Place },
            Widgets.Label("UnreachText", Spot(168, 108, 264, 70), feat.UnreachText, Lettering.Body.In(Palette.ParchmentShade), Align.Left), feat.Btn,
            Widgets.Icon("Image", Box(78, 78).On(Right).At(-162, 0), "gems"), new Node("Num", Box(140, 90).On(Right).At(-14, 0)) { feat.Num },
        };
        return feat;
    }
}
