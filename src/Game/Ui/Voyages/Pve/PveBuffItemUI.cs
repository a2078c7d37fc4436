using static Engine.Place;

namespace Korvane;

/// <summary>A perk that the player holds, and how often.</summary>
public sealed class PveBuffItemUI : Component, ICell
{
    public required Image Icon { get; init; }
    public required LanguageLabel Name { get; init; }
    public required LanguageLabel Text { get; init; }
    public required Text Num { get; init; }

    public static Node Build()
    {
        var perk = new PveBuffItemUI
        {
            Icon = new Image(), Name = new LanguageLabel(), Text = new LanguageLabel(), Num = new Text(Lettering.Number.At(34)),
        };
        return new("Perk", Row(114).On(Top))
        {
            perk, new Image("Skin/Row"),
            new Node("Icon", Box(72, 72).On(Left).At(9, 0)) { perk.Icon },
            Widgets.Label("Name", Inset(96, 66, 96, 6), perk.Name, Lettering.Title.At(28), Align.Left),
            Widgets.Label("Text", Inset(96, 6, 96, 48), perk.Text, Lettering.Small, Align.Left),
            new Node("Num", Inset(380, 0, 9, 0)) { perk.Num },
        };
    }

    public void ScrollCellIndex(int index)
    {
        int id = BattleInfo.Ins.CurPveBuffList[index], taken = BattleInfo.Ins.CurPveBuffs[id];
        Icon.Sprite = $"Icon/perk-{id}";
        Name.Value = $"[[pve_buff{id}]]";
        Text.Value = $"[[pve_buff_des{id}]]";
        Text.UpdateParams($"{taken * Config.pve_buff.Of(id).Param}");
        Num.Content = $"×{taken}";
    }
}
