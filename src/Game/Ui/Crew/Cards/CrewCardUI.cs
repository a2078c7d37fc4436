using static Engine.Place;

namespace Korvane;

/// <summary>The face of a crew card: who he is, where he serves, and his level. It fills whatever it lies on.</summary>
public sealed class CrewCardUI : Component
{
    const int GlowLevel = 5, GoldLevel = 6, Gold = 4;

    public required Image Bg { get; init; }
    public required Image Icon { get; init; }
    public required Image LvBg { get; init; }
    public required Text Lv { get; init; }

    /// <param name="type">1 the deck, 2 the guns, 3 the special weapon.</param>
    /// <param name="need">Whether he is on duty: the better ones then glow.</param>
    public void Init(string iconName, int lv, int type, bool need)
    {
        Icon.Sprite = "CrewCards/" + iconName;
        Icon.Material = need && lv >= GlowLevel ? "glow" : null;
        Bg.Sprite = $"Skin/CrewCard{(lv < GoldLevel ? type : Gold)}";
        LvBg.Sprite = $"Skin/CrewLevel{type}";
        Lv.Content = $"{lv}";
        Lv.FontSize = Node.Height * 0.24f;
    }

    /// <summary>The same by a row of the table, off duty.</summary>
    public void Show(Config.sailor.Types.Record sailor, bool need = false) => Init(sailor.IconName, sailor.Level, sailor.Color, need);

    public static Node Build() => Make().Node;

    public static CrewCardUI Make()
    {
        var card = new CrewCardUI
        {
            Bg = new Image(), Icon = new Image(),
            LvBg = new Image(), Lv = new Text(Lettering.Number),
        };
        _ = new Node("CrewCard", Fill)
        {
            card, card.Bg,
            new Node("Icon", Fill) { card.Icon },
            new Node("Lv", new Place(new(0.07f, 0.06f), new(0.41f, 0.34f), Middle, default, default)) { card.LvBg, card.Lv },
        };
        return card;
    }
}
