namespace Art;

partial class Library
{
    /// <summary>What floats on the water to be picked up, by its kind in the table.</summary>
    static IEnumerable<KeyValuePair<string, Func<Model>>> Items() =>
    [
        Entry("Items/Item_1", () => new RepairCrate().Make()),
        Entry("Items/Item_2", () => new MysteryCrate().Make()),
        Entry("Items/Item_3", () => new SpeedCrate().Make()),
        Entry("Items/Item_4", () => new ReloadCrate().Make()),
        Entry("Items/Item_5", () => new GemCrate().Make()),
    ];
}
