using System.Text.RegularExpressions;

namespace Content;

/// <summary>
/// The keys that the game names, and the values that it fills in. One row may stand for a family: <c>captain{1..16}</c>,
/// <c>sailor_effect_des{1,3..22}</c>; how far <c>tips{n}</c> goes, the tables say.
/// </summary>
sealed partial class TextNeeds(string file, ContentFaults faults)
{
    public IEnumerable<(string Key, string Places, int Line)> All => File.ReadLines(file).Skip(1)
        .SelectMany((row, at) => row.Split('\t') is [var key, var places, ..] ? Members(key).Select(member => (member, places, at + 2)) : []);

    public void Fault(int line, string what) => faults.Add(file, line, what);

    static IEnumerable<string> Members(string pattern)
    {
        var family = Family().Match(pattern);
        if (!family.Success) return [pattern];
        string before = pattern[..family.Index], after = pattern[(family.Index + family.Length)..];
        return family.Groups[1].Value.Split(',').SelectMany(Numbers).SelectMany(number => Members(before + number + after));
    }

    static IEnumerable<int> Numbers(string range)
    {
        string[] ends = range.Split("..");
        return int.TryParse(ends[0], out int first) ? Enumerable.Range(first, int.Parse(ends[^1]) - first + 1) : [];
    }

    [GeneratedRegex(@"\{(.+?)\}")]
    private static partial Regex Family();
}
