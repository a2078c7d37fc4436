using static Engine.Place;

namespace Korvane;

/// <summary>A reward that stands over the bar, where its points are.</summary>
public sealed class TaskReward : Component
{
    public required PrizeCard Prize { get; init; }

    /// <summary>The bar has come so far, and nobody has taken it.</summary>
    public required Node Light { get; init; }

    public required Image Pin { get; init; }
    public required Text ProgressText { get; init; }

    /// <param name="at">Where the bar has so many points, from 0 to 1.</param>
    public void Show(Prize prize, int need, float at, bool isReached, bool isTaken)
    {
        Node.AnchoredX = Node.Parent!.Width * at;
        (Prize.Prize, Prize.IsTaken, Light.Active) = (prize, isTaken, isReached && !isTaken);
        Pin.Sprite = isReached ? "Skin/StoneNow" : "Skin/StoneLater";
        ProgressText.Content = LanguagesTool.Number(need);
    }

    public static Node Build(Button button, out TaskReward reward)
    {
        var card = Widgets.Prize("Prize", Spot(0, 0, 132, 156), out var prize);
        card.Add(button);
        card.Add(new ButtonTouch { Img = prize.Frame, NormalColor = Color.White, DisabledColor = Color.White });
        reward = new TaskReward { Prize = prize, Light = Widgets.Picture("Light", Fill, "Skin/Chosen"), Pin = new Image(), ProgressText = new Text(Lettering.Number.At(22)) };
        return new Node("Reward", Box(132, 222).On(TopLeft).Around(Top).At(0, -30))
        {
            reward, new Node("Card", Spot(0, 0, 132, 156)) { reward.Light, card },
            new Node("Pin", Spot(39, 168, 54, 54)) { reward.Pin, new Node("Need", Inset(2, 2, 2, 2)) { reward.ProgressText } },
        };
    }
}
