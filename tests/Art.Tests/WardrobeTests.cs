namespace Art.Tests;

public class WardrobeTests
{
    const int Ram = 4;

    [Fact]
    public void Everything_that_a_ship_can_wear_is_there()
    {
        var worn = Repository.Table("ship_skin").Select(skin => (skin.GetProperty("type").GetInt32() == Ram ? "Cannons/Horns_" : "Ships/Skins/") + skin.GetProperty("skin_material").GetString())
            .Concat(Repository.Table("coating").Select(coating => $"Ships/Skins/Coating_{coating.GetProperty("id").GetInt32()}"));
        Assert.All(worn, path => Assert.True(Library.Materials.ContainsKey(path) || Library.Models.ContainsKey(path), path));
    }
}
