namespace Korvane.Tests;

/// <summary>What a player does with others, or to set out.</summary>
static class CompanyErrands
{
    public static Errand[] All => [];
}
