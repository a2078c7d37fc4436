namespace Korvane;

/// <summary>The sailors whom a player takes on.</summary>
public static class Recruits
{
    /// <summary>So many come together. Of those who come one by one, the last of so many has the same chances.</summary>
    public const int Round = 5;

    /// <summary>The guide of the first crew knows no better cards.</summary>
    public const int GuidedLevel = 4;

    extension(RecruitKind kind)
    {
        public bool IsForGold => kind is RecruitKind.GoldOne or RecruitKind.GoldFive or RecruitKind.GoldFree;
        public int Count => kind is RecruitKind.GoldFive or RecruitKind.GemFive ? Round : 1;
    }
}
