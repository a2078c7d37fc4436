using static Engine.Place;

namespace Korvane;

/// <summary>At the foot of the screen: how much of the own ship is left, and what helps her without being pressed.</summary>
static class OwnShip
{
    /// <summary>The items that work for a while.</summary>
    static readonly (int Id, string Icon)[] _timedItems = [(BattleItems.Powder, "perk-1"), (BattleItems.Speed, "speed"), (BattleItems.Loading, "reload")];

    public static Node Bar()
    {
        var heart = new Node("HeartIcon", Box(96, 96).On(Left).Around(Middle).At(-42, 0)) { new Image("Skin/Heart") };
        var bar = new HPSlider { Front = new Image("Skin/BarHull"), ShieldProgress = new Image("Skin/BarShield"), HeartIcon = heart };
        return new Node("HP", Area(720, 996, 504, 36, Bottom))
        {
            new Image("Skin/Bar"),
            bar, new MyHPUI(),
            new Node("Front", Fill) { bar.Front },
            new Node("Shield", Inset(0, 20, 0, 4)) { bar.ShieldProgress },
            heart,
        };
    }

    public static Node Helps(ShipControl ship)
    {
        var row = new Node("ShipSkillBg", Area(720, 916, 504, 60, Bottom)) { new Stack { Sideways = true, Spacing = 10 } };
        if (GameData.BattleMode != BattleMode.Boss)
        {
            if (ship.SkillRd is { } skill) row.Add(ShipSkill(skill));
            if (ship.YokeSkillRd is { } bond && ship.Info.YokeSkillLv > 0) row.Add(Bond(bond, ship.Info.YokeSkillLv));
        }
        foreach (var (id, icon) in _timedItems) row.Add(Item(id, icon));
        return row;
    }

    static Node ShipSkill(Config.ship_skill.Types.Record skill) =>
        Sign("ShipSkill", ShipResources.GetShipSkillById(skill.Id), null, words => words.Describe(skill));

    static Node Bond(Config.yoke_skill.Types.Record bond, int lv) =>
        Sign("YokeSkill", ShipResources.GetYokeSkillById(bond.Id), new Text(Lettering.Number.At(24)) { Content = $"{lv}" }, words => words.Describe(bond, lv));

    static Node Item(int id, string icon)
    {
        var seconds = new Text(Lettering.Number.At(24));
        var sign = Sign($"Item{id}", "Icon/" + icon, seconds, words =>
        {
            words.Value = $"[[battle_item{id}_des]]";
            words.UpdateParams($"{Config.battle_item.Find(id)?.Param}");
        });
        sign.Active = false;
        return new Node($"BattleItem{id}", Box(56, 56)) { new BattleItemUI { Id = id, Sign = sign, Seconds = seconds }, sign };
    }

    /// <param name="describe">Writes what it does into the bubble that a finger opens.</param>
    static Node Sign(string name, string icon, Text? number, Action<LanguageLabel> describe)
    {
        var words = new LanguageLabel();
        describe(words);
        var bubble = new Node("TipsBg", Box(420, 110).On(Top).Around(Bottom).At(0, 30))
        {
            new Image("Skin/Tip"), new Node("Text", Inset(18, 8, 18, 8)) { new Text(Lettering.Small) { Color = Palette.Parchment }, words },
        };
        return new Node(name, Box(56, 56))
        {
            new Image("Skin/Quiet"),
            new HoldTip { TipsBg = bubble, TipsText = words },
            new Node("Icon", Box(40, 40)) { new Image(icon) },
            number == null ? [] : new[] { new Node("Num", Box(32, 30).On(BottomRight).At(8, -6)) { number } },
            bubble,
        };
    }
}
