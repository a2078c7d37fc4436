using System.IO.Compression;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Art.Tests;

public partial class PictureTests
{
    readonly Painter _painter = new();

    /// <summary>Every picture that the game can ask for by a path of its own.</summary>
    [Fact]
    public void Every_listed_picture_is_there() => Assert.All(Repository.List("pictures").SelectMany(row => Names(row[0], row[1])), path => Assert.True(IsDrawn(path), path));

    /// <summary>A misspelt name would leave a hole in the screen that nobody notices.</summary>
    [Fact]
    public void Every_name_in_the_code_is_drawn()
    {
        var names = Repository.Code("Game")
            .SelectMany(file => FlatName().Matches(File.ReadAllText(file)).Select(name => (File: Path.GetFileName(file), Name: name.Groups[1].Value)));
        Assert.All(names.Distinct(), use => Assert.True(IsDrawn(use.Name), $"{use.Name} in {use.File}"));
    }

    /// <summary>As the asset pack brings them.</summary>
    [Fact]
    public void A_picture_from_a_bundle_is_drawn_like_any_other()
    {
        string file = Path.GetTempFileName();
        using (var bundle = new ZipArchive(File.Create(file), ZipArchiveMode.Create))
        {
            using var picture = new SKBitmap(30, 20);
            picture.Erase(SKColors.Red);
            using var entry = bundle.CreateEntry("moon_festival.png").Open();
            picture.Encode(entry, SKEncodedImageFormat.Png, 100);
        }
        string path = Bundle.PathOf(file, "moon_festival")!;
        Assert.Equal(new(30, 20), _painter.SizeOf(path));
        Assert.True(IsDrawn(path));
        Assert.Null(Bundle.PathOf(file, "harvest"));
        File.Delete(file);
        Assert.Null(_painter.SizeOf(path));
    }

    [Fact]
    public void Every_piece_of_the_skin_can_be_drawn_at_any_size()
    {
        var faulty = from name in SkinPieces.All.Keys
                     from size in (int[])[3, 90, 400]
                     where size > 3 && _painter.Draw("Skin/" + name, null, size, size / 2, 0.667f) is not { Width: > 0 } || _painter.Draw("Skin/" + name, "grey", size, size, 1) == null
                     select $"{name} {size}";
        Assert.Empty(faulty);
    }

    bool IsDrawn(string path) => _painter.SizeOf(path) is { } size && _painter.Draw(path, null, (int)size.X, (int)size.Y, 1) is { Width: > 0 };

    static IEnumerable<string> Names(string path, string range)
    {
        if (Range().Match(range) is { Success: true } numbers)
            return Enumerable.Range(int.Parse(numbers.Groups[1].Value), int.Parse(numbers.Groups[2].Value) - int.Parse(numbers.Groups[1].Value) + 1).Select(n => path.Replace("{n}", $"{n}"));
        return path switch
        {
            "Skins/{name}" => Column("ship_skin", "icon").Select(name => "Skins/" + name),
            "CrewCards/{name}" => Column("sailor", "icon_name").Select(name => "CrewCards/" + name),
            "NationalFlag/{name}" => Column("country", "flag").Append("NAN").Select(name => "NationalFlag/" + name),
            "GuildIcon/clan_lv{n}" => Enumerable.Range(1, Repository.Table("clan_lvup").Count()).Select(level => $"GuildIcon/clan_lv{level}"),
            "{image}" => from column in (string[])["image_bg_name", "image_dialog_bg_name", "image_big_name", "image_content"] from name in Column("onsale", column) select name,
            _ => [path],
        };
    }

    static IEnumerable<string> Column(string table, string column) =>
        Repository.Table(table).Where(row => row.TryGetProperty(column, out _)).Select(row => row.GetProperty(column).GetString()!).Where(name => name != "").Distinct();

    [GeneratedRegex("""
        "((?:Skin|Icon)/[^"{}]+)"(?! \+)
        """)]
    private static partial Regex FlatName();

    [GeneratedRegex(@"^(\d+)\.\.(\d+)")]
    private static partial Regex Range();
}
