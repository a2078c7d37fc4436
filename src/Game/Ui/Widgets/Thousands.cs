namespace Korvane;

/// <summary>Hit points and damage of whole fleets are told in thousands.</summary>
static class Thousands
{
    /// <summary>"25k". Whatever is left counts as one thousand.</summary>
    public static string Short(int points) => points <= 0 ? "0k" : $"{Math.Max(1, points / 1000)}k";
}
