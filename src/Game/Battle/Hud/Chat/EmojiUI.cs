using static Engine.Place;

namespace Korvane;

/// <summary>A face over a ship.</summary>
public sealed class EmojiUI : Component
{
    public const int Count = 11;

    Job? _showing;

    public required Image Icon { get; init; }
    public required Group Look { get; init; }
    public required Node Bubble { get; init; }

    /// <summary>Whether it is in use. Behind the camera it is not seen, but still is.</summary>
    public bool IsShow => Node.Active;

    public static string Sprite(int index) => $"Icon/face-{index}";

    public static EmojiUI Build()
    {
        var emoji = new EmojiUI { Icon = new Image(), Look = new Group { TakesTouches = false }, Bubble = new Node("Bubble", Box(130, 100).At(60, 88)) };
        emoji.Bubble.Add(new Image("Skin/Speech"));
        emoji.Bubble.Add(new Node("Icon", Box(82, 82)) { emoji.Icon });
        var node = new Node("Emoji") { emoji, emoji.Look, emoji.Bubble };
        node.Active = false;
        return emoji;
    }

    /// <param name="index">From 1.</param>
    public void Show(int index, float durTime)
    {
        Icon.Sprite = Sprite(index);
        Node.Active = true;
        _showing?.Stop();
        _showing = Run(Appear(durTime));
    }

    public void Hide()
    {
        _showing?.Stop();
        Node.Active = false;
    }

    async Routine Appear(float durTime)
    {
        (Bubble.Scale, Look.Alpha) = (0.8f, 0);
        await Wait.All(Bubble.ScaleTo(1.1f, 0.15f), Look.FadeTo(1, 0.15f));
        await Bubble.ScaleTo(1, 0.08f);
        await Wait.Seconds(durTime);
        await Wait.All(Bubble.ScaleTo(0.5f, 0.08f), Look.FadeTo(0, 0.08f));
        Hide();
    }
}
