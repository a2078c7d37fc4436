using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Korvane.Tests;

/// <summary>What the tests were built from, for those that hold code, tables and lists against each other.</summary>
static class Repository
{
    public static string PathOf(string name) => Path.GetFullPath(Path.Combine(Here(), "../../..", name));

    /// <summary>The files of a project.</summary>
    public static IEnumerable<string> Code(string project) =>
        Directory.GetFiles(PathOf("src/" + project), "*.cs", SearchOption.AllDirectories).Where(file => !file.Contains("/obj/"));

    /// <summary>A list such as content/pictures.tsv, by its columns.</summary>
    public static IEnumerable<string[]> List(string name) => File.ReadLines(PathOf($"content/{name}.tsv")).Skip(1).Select(line => line.Split('\t'));

    public static IEnumerable<JsonElement> Table(string name) =>
        JsonDocument.Parse(File.ReadAllText(PathOf($"content/tables/{name}.json"))).RootElement.GetProperty("rows").EnumerateArray();

    static string Here([CallerFilePath] string here = "") => here;
}
