using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>The keys for which one written row stands: 5, "1..4" or "0..200 by 100"; any other text is itself.</summary>
static partial class KeyRange
{
    public static IEnumerable<object> Of(JsonElement key)
    {
        if (key.ValueKind == JsonValueKind.Number) return [key.GetInt32()];
        string text = key.GetString()!;
        var range = Range().Match(text);
        if (!range.Success) return [text];

        int first = Number(range.Groups[1]), last = Number(range.Groups[2]), by = range.Groups[3].Success ? Number(range.Groups[3]) : 1;
        return Enumerable.Range(0, (last - first) / by + 1).Select(step => (object)(first + step * by));
    }

    static int Number(Group digits) => int.Parse(digits.ValueSpan, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^(\d+)\.\.(\d+)(?: by (\d+))?$")]
    private static partial Regex Range();
}
