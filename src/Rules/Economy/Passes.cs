namespace Korvane;

/// <summary>The battle pass as it is sold, by its rows in the shop's table.</summary>
public static class Passes
{
    public const int Plain = 83, Premium = 84;
}
