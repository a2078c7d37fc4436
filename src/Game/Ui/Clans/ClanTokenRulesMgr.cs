using static Engine.Place;

namespace Korvane;

/// <summary>What the clan's tokens are for, and what one's own.</summary>
public sealed class ClanTokenRulesMgr : BaseDialog
{
    [Template("Scenes/ClanTokenRulesDialog")]
    static Node Build()
    {
        var rules = new ClanTokenRulesMgr();
        return Widgets.Board(rules, Area(408, 108, 1104, 930, Middle), new Image("Skin/Scroll"),
            new LanguageLabel { Value = "[[clan_tokens]]" }, () => rules.CloseAnim("ButtonOff"), "RibbonGold",
            Widgets.Rules(Spot(108, 120, 888, 696), "clan_token_rules", ["clan-token", "prestige", "anchor", "shop"]));
    }
}
