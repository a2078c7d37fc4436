using static Engine.Place;

namespace Korvane;

/// <summary>The cards of a chest by what they show. They are made at the size in which all of them lie side by side.</summary>
static class RewardCards
{
    const int TopQuality = 4;

    /// <param name="index">1 to 4 ships by their quality, 5 to 8 captains.</param>
    [Template("RewardItem/Card", 1, 8)]
    static Node Pieces(int index) => Card((index - 1) % TopQuality + 1, "", "", isCaptain: index > TopQuality);

    [Template("RewardItem/Coin")]
    static Node Coin() => Card(1, "Icon/gold", "[[gold]]");

    [Template("RewardItem/Diamond")]
    static Node Diamond() => Card(3, "Icon/gems", "[[diamond]]");

    static Node Card(int quality, string icon, string name, bool isCaptain = false)
    {
        bool isMoney = name != "";
        var card = new CardMgr
        {
            Light1 = Widgets.Picture("Light1", Box(760, 760), "Skin/Rays"),
            Icon = new Image(isMoney ? icon : null),
            SkillIcon = new Image(),
            NameText1 = new LanguageLabel { Value = name },
            NameText2 = new LanguageLabel(),
            Num = new Text(Lettering.Number.At(42).In(Palette.Gold)),
            UpIcon = Widgets.Icon("UpIcon", Box(62, 62).On(TopRight).Around(Middle).At(-14, -14), "upgrade"),
        };
        card.Light1.Get<Image>().Color = Palette.Quality[quality - 1].Mix(Palette.Foam, 0.5f) with { A = 0.6f };
        return new Node("Card", Box(240, 320))
        {
            card,
            card.Light1,
            Widgets.Picture("Frame", Fill, $"Skin/Quality{quality}"),
            new Node("Icon", isMoney ? Inset(40, 116, 40, 40) : isCaptain ? Inset(10, 108, 10, 14) : Inset(16, 132, 16, 24)) { card.Icon },
            new Node("SkillIcon", Box(64, 64).On(TopLeft).At(14, -14)) { card.SkillIcon },
            Widgets.Label("NameText1", isMoney || isCaptain ? Inset(14, 64, 14, 212) : Inset(14, 96, 14, 188), card.NameText1, Lettering.Title.At(isMoney || isCaptain ? 34 : 30)),
            Widgets.Label("NameText2", Inset(14, 64, 14, 222), card.NameText2, Lettering.Title.At(26).In(Palette.ParchmentShade)),
            new Node("Num", Inset(12, 12, 12, 256)) { card.Num },
            card.UpIcon,
        };
    }
}
