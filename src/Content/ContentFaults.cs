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
}
