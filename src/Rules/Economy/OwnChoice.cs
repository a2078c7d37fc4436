namespace Korvane;

/// <summary>The pack that a player puts together himself.</summary>
public static class OwnChoice
{
    /// <summary>Things to choose from on each of its levels.</summary>
    public const int Choices = 5;

    /// <summary>So many he may buy while the event runs.</summary>
    public const int MostPacks = 3;
}
