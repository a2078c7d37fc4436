using static Engine.Place;

namespace Korvane;

/// <summary>What somebody says, over his ship.</summary>
static class SpeechBubble
{
    public static BubbleUI Build()
    {
        var words = new LanguageLabel { Case = CharCase.None };
        var bubble = new BubbleUI { TipsText = words };
        _ = new Node("Bubble")
        {
            bubble,
            new Node("Bg", Box(300, 98).Around(new(0.2f, -0.36f)))
            {
                new Image("Skin/Speech") { TakesTouches = false },
                new Node("Text", Inset(18, 6, 18, 6)) { new Text(Lettering.Body.At(38)), words },
            },
        };
        return bubble;
    }
}
