namespace Korvane;

/// <summary>The five kinds of things that float on the water.</summary>
static class ItemModels
{
    [Template("Items/Item_", 1, BattleItems.Gems)]
    static Node Build(int kind)
    {
        var thing = new Node("Thing") { new Body($"Items/Item_{kind}") };
        var item = new Item
        {
            LightFx = new Node("Glow"), Thing = thing, FlyFx = new Node("Trail") { new Trail { Color = Palette.Gold, Width = 2 } },
            CatchFx = new Node("Catch") { new Effect("Skills/SkillBlessing") },
        };
        return new Node($"Item_{kind}") { item, item.LightFx, thing, item.FlyFx, item.CatchFx };
    }
}
