using static Engine.Place;

namespace Korvane;

/// <summary>What the clan's tokens are for, and what one's own.</summary>
public sealed class ClanTokenRulesMgr : BaseDialog
{
    static readonly string[] _icons = ["clan-token", "prestige", "anchor", "shop"];

    [Template("Scenes/ClanTokenRulesDialog")]
    static Node Build()
    {
        var rules = new ClanTokenRulesMgr();
        return Widgets.Board(rules, Area(408, 108, 1104, 930, Middle), new Image("Skin/Scroll"),
            new LanguageLabel { Value = "[[clan_tokens]]" }, () => rules.CloseAnim("ButtonOff"), "RibbonGold",
            [.. _icons.Select((icon, i) => new Node($"Rule{i + 1}", Spot(108, 126 + i * 174, 888, 168))
            {
                Widgets.Icon("Icon", Box(108, 108).On(Left), icon), Widgets.Words("Text", Inset(138, 9, 12, 9), $"[[clan_token_rules{i + 1}]]", Lettering.Body.At(32), Align.Left),
            })]);
    }
}
