namespace Korvane;

/// <summary>One side's half of the star plate: how many stars it has, and how many it still needs.</summary>
public sealed class StarHold : Component
{
    Number _count;

    public required Text HoldTxt { get; init; }

    /// <summary>Fill one after the other.</summary>
    public required IReadOnlyList<Image> HoldPList { get; init; }

    /// <summary>In their place when there are enough.</summary>
    public required Node HoldFullP { get; init; }

    /// <summary>Around the side that only has to hold out.</summary>
    public required Node Light { get; init; }

    public void CheckProgress(int num, int full)
    {
        _count.Write(HoldTxt, num);
        HoldFullP.Active = num >= full;
        for (int i = 0; i < HoldPList.Count; i++)
        {
            float filled = Math.Clamp((float)num * HoldPList.Count / full - i, 0, 1);
            HoldPList[i].Node.Active = num < full && filled > 0;
            HoldPList[i].Fill = filled;
        }
    }
}
