using System.Text.Json;

namespace Content;

/// <summary>What is wrong with the content, told as the build tells errors: file, line, and what to do.</summary>
sealed class ContentFaults
{
    readonly HashSet<string> _lines = [];

    public int Count => _lines.Count;

    public void Add(string file, int line, string what)
    {
        if (_lines.Add($"{file}({line}): error CONTENT: {what}")) Console.WriteLine($"{file}({line}): error CONTENT: {what}");
    }

    /// <summary>Reads a file as the game does.</summary>
    /// <returns>Null if something is missing in it, or mistyped.</returns>
    public T? Read<T>(string file) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(File.ReadAllBytes(file), Handwriting.Form);
        }
        catch (JsonException why)
        {
            Add(file, (int)(why.LineNumber ?? 0) + 1, why.Message);
            return null;
        }
    }
}
