using System.Text.Json;
using System.Text.RegularExpressions;

namespace Content;

/// <summary>What is wrong with the content, told as the build tells errors: file, line, and what to do.</summary>
sealed partial class ContentFaults
{
    readonly HashSet<string> _lines = [];

    public int Count => _lines.Count;

    public void Add(string file, int line, string what)
    {
        if (_lines.Add($"{file}({line}): error CONTENT: {what}")) Console.WriteLine($"{file}({line}): error CONTENT: {what}");
    }

    /// <summary>Tells why a file cannot be read. The reader's own words end with the line, counted from 0.</summary>
    public void Add(string file, Exception why) =>
        Add(file, why is JsonException { LineNumber: { } line } ? (int)line + 1 : 1, PlaceInFile().Replace(why.Message, ""));

    /// <summary>Reads a file as the game does.</summary>
    /// <returns>Null if it is missing, or something in it, or mistyped.</returns>
    public T? Read<T>(string file) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Handwriting.Form);
        }
        catch (Exception why) when (why is IOException or JsonException)
        {
            Add(file, why);
            return null;
        }
    }

    [GeneratedRegex(@"( \|)? LineNumber: \d+ \| BytePositionInLine: \d+\.$")]
    private static partial Regex PlaceInFile();
}
