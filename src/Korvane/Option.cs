namespace Korvane;

/// <summary>Something that can stand on the command line, with the word that follows it, if any.</summary>
sealed record Option(string Name, string Value, string About, Func<CommandLine, string, bool> Take);
