using System.Globalization;

namespace Korvane;

/// <summary>Lists that messages carry as one text: "3,0,1".</summary>
public static class CommaList
{
    public static List<int> Ints(string text, params ReadOnlySpan<int> whenEmpty) =>
        text == "" ? [.. whenEmpty] : [.. text.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];

    /// <summary>"1" is true. There are always as many as wanted; what the text does not tell is false.</summary>
    public static List<bool> Flags(string text, int count)
    {
        string[] parts = text.Split(',');
        return [.. Enumerable.Range(0, count).Select(i => i < parts.Length && parts[i] == "1")];
    }
}
