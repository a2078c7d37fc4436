using System.Reflection;
using System.Text.Json;

namespace Art.Tests;

public class WardrobeTests
{
    const int Ram = 4;

    static readonly string _repository = typeof(WardrobeTests).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>().First(data => data.Key == "Repository").Value!;

    [Fact]
    public void Everything_that_a_ship_can_wear_is_there()
    {
        var worn = Rows("ship_skin").Select(skin => (skin.GetProperty("type").GetInt32() == Ram ? "Cannons/Horns_" : "Ships/Skins/") + skin.GetProperty("skin_material").GetString())
            .Concat(Rows("coating").Select(coating => $"Ships/Skins/Coating_{coating.GetProperty("id").GetInt32()}"));
        Assert.All(worn, path => Assert.True(Library.Materials.ContainsKey(path) || Library.Models.ContainsKey(path), path));
    }

    static IEnumerable<JsonElement> Rows(string table) =>
        JsonDocument.Parse(File.ReadAllText(Path.Combine(_repository, $"content/tables/{table}.json"))).RootElement.GetProperty("rows").EnumerateArray();
}
