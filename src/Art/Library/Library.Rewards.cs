namespace Art;

partial class Library
{
    /// <summary>What floats about to be picked up, and what lies in chests.</summary>
    static IEnumerable<KeyValuePair<string, Recipe>> Rewards()
    {
        Func<Toy>[] items = [() => new RepairCrate(), () => new PowderCrate(), () => new SpeedCrate(), () => new ReloadCrate(), () => new GemCrate()];
        for (int i = 0; i < items.Length; i++)
        {
            var item = items[i];
            yield return Entry($"Items/Item_{i + 1}", () => item().Make());
        }
        for (int i = 1; i <= 4; i++)
        {
            int quality = i;
            yield return Entry($"RewardItem/TreasureBox{i}", () => Opening(open => new TreasureChest { Quality = quality, Open = open }));
            yield return Entry($"RewardItem/CaptainBox{i}", () => Opening(open => new CaptainChest { Quality = quality, Open = open }));
            yield return Entry($"RewardItem/FreeBox{i}", () => Opening(open => new FreeBarrel { Quality = quality, Open = open }));
            yield return Entry($"RewardItem/Card{i}", () => new RewardCard { Quality = quality }.Make());
            yield return Entry($"RewardItem/Card{i + 4}", () => new RewardCard { Quality = quality }.Make());
        }
        yield return Entry("RewardItem/HolidayChest", () => Opening(open => new TreasureChest { Quality = 4, Open = open }));
        yield return Entry("RewardItem/Coin", () => new Coin().Make());
        yield return Entry("RewardItem/Diamond", () => new Gem().Make());
    }

    /// <summary>Shut, with the rays that shine out of it when it opens as a part of their own.</summary>
    static Model Opening(Func<float, Chest> chest)
    {
        var shut = chest(0).Make();
        if (chest(1).Make().Parts.FirstOrDefault(part => part.Name == "light") is { } light) shut.Add(new Model("Rays", light.Shape) { At = light.At, Turn = light.Turn });
        return shut;
    }
}
