using System.Text.RegularExpressions;

namespace Korvane.Tests;

public partial class ModelNameTests
{
    /// <summary>A misspelt path would throw only when a battle comes to it. One that ends in a sign or is added to is the beginning of several.</summary>
    [Fact]
    public void Every_model_material_and_template_in_the_code_is_there()
    {
        var templates = new Templates();
        templates.AddFrom(typeof(App).Assembly);
        var named = Repository.Code("Game").SelectMany(file => Names().Matches(File.ReadAllText(file)).Select(name => name.Groups[1].Value)).Distinct();
        Assert.Empty(named.Where(path => !Pack.HasModel(path) && !templates.Has(path) && Material.Find(path) == null));
    }

    [GeneratedRegex("""(?<!\$)"((?:Captains|Cannons|Items|Marks|Materials|Particles|RewardItem|Scenery|Ships|Skills|Torpedo)/[\w/]*[A-Za-z0-9])"(?! \+|, \d)""")]
    private static partial Regex Names();
}
