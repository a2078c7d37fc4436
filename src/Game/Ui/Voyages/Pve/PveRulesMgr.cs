using static Engine.Place;

namespace Korvane;

/// <summary>What is different beyond the last chapter.</summary>
public sealed class PveRulesMgr : BaseDialog
{
    [Template("Scenes/PveRulesPanel")]
    static Node Build()
    {
        var rules = new PveRulesMgr();
        return Widgets.Board(rules, Box(1104, 828), new Image("Skin/Scroll"), new LanguageLabel { Value = "[[pve_name]]" }, () => rules.CloseAnim("ButtonOff"), "Ribbon",
            Widgets.Rules(Spot(108, 120, 888, 612), "pve_endless_rules", ["battle", "calendar", "ranking"], $"{Config.pve_config.Row.FModeTimes}"));
    }
}
