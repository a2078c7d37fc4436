using static Engine.Place;

namespace Korvane;

/// <summary>A jar for gems, and what stands on it.</summary>
public sealed class TopUpJarUI : Component
{
    const float Neck = 60;

    public required PrizeCard Gift { get; init; }
    public required Node Light { get; init; }

    /// <summary>Gems on top of the reward.</summary>
    public required Node Extra { get; init; }
    public required Text ExtraNum { get; init; }

    public required Node Level { get; init; }
    public required Amount Token { get; init; }
    public required Node Btn { get; init; }
    public required LanguageLabel BtnText { get; init; }

    /// <param name="before">What the jar before it holds.</param>
    public void Show(Config.top_up.Types.Record row, int before, bool isTaken)
    {
        int have = GameData.TopUpHasChargeToken;
        bool isReady = !isTaken && have >= row.Token;
        var gift = Prize.Of(row);
        (Gift.Prize, Gift.IsTaken, Light.Active) = (isTaken ? gift : gift.ForMe, isTaken, isReady);
        (Extra.Active, ExtraNum.Content, Token.Value) = (row.RewardGem > 0 && !isTaken, $"+{row.RewardGem}", row.Token);
        Level.Height = (Node.Height - Neck) * Math.Clamp((have - before) / (float)Math.Max(1, row.Token - before), 0, 1);
        Btn.Active = !isTaken;
        Btn.Get<Image>().Sprite = isReady ? "Skin/ButtonAction" : "Skin/ButtonPlain";
        BtnText.Value = isReady ? "[[receive]]" : "[[goto_shop]]";
    }

    public static Node Build(Place place, Button button, out TopUpJarUI jar)
    {
        var card = PrizeInfo.Card("Gift", Box(186, 204).On(Top).Around(Bottom).At(0, 15), out var gift);
        var text = new LanguageLabel();
        var extra = new Text(Lettering.Number);
        jar = new TopUpJarUI
        {
            Gift = gift, Light = Widgets.Picture("Light", Box(186, 204).On(Top).Around(Bottom).At(0, 15), "Skin/Chosen"),
            Extra = new Node("TopUpExtraGemItem", Box(132, 54).On(Top).Around(Left).At(33, 216))
            {
                new Image("Skin/ExtraGems"), Widgets.Price("Num", Inset(6, 2, 6, 2), extra, "gems", 28),
            },
            ExtraNum = extra,
            Level = new Node("Level", new(BottomLeft, BottomRight, Bottom, default, new(0, 0)))
            {
                new Clip(), Widgets.Picture("Gems", new(BottomLeft, BottomRight, Bottom, default, new(0, 960)), "Skin/JarGems"),
            },
            Token = new Amount(),
            Btn = Widgets.TextButton("Btn", Box(252, 87).On(Bottom).At(0, 18), text, button, size: 36), BtnText = text,
        };
        return new Node("Jar", place)
        {
            jar, Widgets.Picture("Glass", Fill, "Skin/Jar"), jar.Level, Widgets.Picture("Shine", Fill, "Skin/JarLight"), jar.Light, card, jar.Extra,
            new Node("TokenBg", Box(216, 66).On(Bottom).At(0, 120))
            {
                new Image("Skin/Card"), Widgets.Icon("Icon", Box(51, 51).On(Left).At(9, 2), "gems"),
                new Node("Num", Inset(63, 4, 12, 2)) { new Text(Lettering.Chapter.At(42)), jar.Token },
            },
            jar.Btn,
        };
    }
}
