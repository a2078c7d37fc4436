using static Engine.Place;

namespace Korvane;

/// <summary>What somebody says, over his ship.</summary>
static class SpeechBubble
{
    /// <param name="isOwn">The player's own stands beside his sails: above them he aims.</param>
    public static BubbleUI Build(bool isOwn)
    {
        var words = new LanguageLabel();
        var bubble = new BubbleUI { TipsText = words };
        _ = new Node("Bubble")
        {
            bubble,
            new Node("Bg", Box(300, 98).Around(isOwn ? new(-0.4f, 0.4f) : new(0.2f, -0.36f)))
            {
                new Image("Skin/Speech"),
                new Node("Text", Inset(18, 6, 18, 6)) { new Text(Lettering.Body.At(38)), words },
            },
        };
        return bubble;
    }
}
