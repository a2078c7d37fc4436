namespace Korvane;

/// <summary>What a skin is got with, as its row says.</summary>
public static class SkinSources
{
    public const int Tokens = 0, Pass = 1, Gems = 2;
}
