using static Engine.Place;

namespace Korvane;

/// <summary>What is different beyond the last chapter.</summary>
public sealed class PveRulesMgr : BaseDialog
{
    [Template("Scenes/PveRulesPanel")]
    static Node Build()
    {
        var rules = new PveRulesMgr();
        var text = new LanguageLabel { Value = "[[pve_endless_rules]]", Params = [$"{Config.pve_config.Row.FModeTimes}"] };
        return Widgets.Window(rules, Box(1020, 620), new LanguageLabel { Value = "[[pve_name]]" }, () => rules.CloseAnim("ButtonOff"),
            new Node("Scroll", Inset(48, 30, 48, 54))
            {
                new ScrollView(), new Node("Text", Row(0)) { new Text(Lettering.Body.At(30)) { Align = Align.TopLeft }, new LanguageRtl(), text, new TallText() },
            });
    }
}
