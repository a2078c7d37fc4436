using System.Diagnostics;
using System.Reflection;

namespace Korvane.Tests;

public sealed class ContentTests : IDisposable
{
    static readonly string _packer = typeof(ContentTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(data => data.Key == "Packer").Value!;

    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>One careless change in each file; the build tells all of them at once, where they stand.</summary>
    [Fact]
    public void What_is_wrong_is_told_with_file_line_and_field()
    {
        string content = Repository.PathOf("content");
        foreach (string file in Directory.GetFiles(content, "*.*", SearchOption.AllDirectories).Where(file => file.EndsWith(".json") || file.EndsWith(".tsv")))
        {
            string copy = Path.Combine(_folder, Path.GetRelativePath(content, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
        string[] expected =
        [
            Spoil("tables/ships.json", "\"skill_id\": 9,", "\"skill_id\": 99,", "ships 1 skill_id: 99 is no row of ship_skill"),
            Spoil("tables/captains.json", "\"unlock_arena\": 1,", "\"unlock_arena\": 77,", "captains 1 unlock_arena: 77 is no row of arena"),
            Spoil("tables/coating.json", "\"dur\": 86400", "\"dura\": 86400", "coating has no field dura"),
            Spoil("ships.json", "\"both_sides\"", "\"both_sdies\"", "The JSON property 'both_sdies' could not be mapped to any .NET member contained in type 'Korvane.ShipHull+Gun'."),
            Spoil("maps/kettle-bay.json", "\"middle\": [", "\"middle\": [0, ", "needs 2 numbers in brackets"),
            Spoil("reaches.json", "\"mine_blast\": 45", "\"mine_blast\": \"45\"", "The JSON value could not be converted to Korvane.Reaches. Path: $.mine_blast"),
            Spoil("texts/texts.de.tsv", "login_tips3\t", "login_tips3\t#{7}", "login_tips3: has other #{…} than the English text"),
            Spoil("texts/texts.th.tsv", "gold\t", "goldd\t", "goldd: is no key of the English texts"),
        ];

        var start = new ProcessStartInfo("dotnet", [_packer, _folder, Path.Combine(_folder, "out")]) { RedirectStandardOutput = true };
        start.Environment["TABLE_KEY"] = "test";
        using var packer = Process.Start(start)!;
        string[] told = packer.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        packer.WaitForExit();

        Assert.Equal(1, packer.ExitCode);
        Assert.All(expected, fault => Assert.Contains(fault, told));
        Assert.False(Directory.Exists(Path.Combine(_folder, "out")));
    }

    /// <summary>Changes the first place where this stands; gives the line that must be told.</summary>
    string Spoil(string file, string from, string to, string fault)
    {
        string path = Path.Combine(_folder, file), text = File.ReadAllText(path);
        int at = text.IndexOf("\n" + from) is > 0 and var lineStart ? lineStart + 1 : text.IndexOf(from);
        File.WriteAllText(path, text[..at] + to + text[(at + from.Length)..]);
        return $"{path}({text[..at].Count(letter => letter == '\n') + 1}): error CONTENT: {fault}";
    }
}
