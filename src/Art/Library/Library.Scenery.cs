namespace Art;

partial class Library
{
    /// <summary>What stands and flies behind the menu's ships.</summary>
    static KeyValuePair<string, Recipe>[] Scenery() =>
    [
        Entry("Scenery/Lighthouse", () => new Lighthouse().Make()),
        Entry("Scenery/Gull", () => new Gull().Make()),
    ];
}
