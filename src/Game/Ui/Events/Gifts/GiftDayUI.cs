namespace Korvane;

/// <summary>A day and its gift.</summary>
public sealed class GiftDayUI : Component
{
    public required PrizeCard Gift { get; init; }
    public required LanguageLabel Day { get; init; }

    /// <summary>It can be taken now.</summary>
    public required Node Light { get; init; }

    /// <summary>What hides the gift until its day comes, if anything does.</summary>
    public Image[] Shutters { get; init; } = [];

    public void Show(Prize prize, int day, bool isTaken, bool isNext)
    {
        (Gift.Prize, Gift.IsTaken, Light.Active) = (isTaken ? prize : prize.ForMe, isTaken, isNext);
        if (Shutters.Length > 0) Day.Value = $"{day}";
        else Day.UpdateParams($"{day}");
        foreach (var shutter in Shutters)
        {
            shutter.Sprite = $"Skin/Shutter{prize.Quality}";
            shutter.Node.Active = !isTaken && !isNext;
        }
    }
}
