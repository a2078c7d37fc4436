using static Engine.Place;

namespace Korvane;

/// <summary>Explains something at length.</summary>
public sealed class RulesMgr : BaseDialog
{
    public required LanguageLabel Text { get; init; }

    /// <param name="rules">A key or plain text.</param>
    public void Init(string rules, params string[] param)
    {
        Text.Value = rules;
        Text.UpdateParams(param);
    }

    public void SetAlign(Align ta) => Text.Get<Text>().Align = ta;

    public void Close() => CloseAnim("ButtonOff");

    [Template("Scenes/RulesPanel")]
    static Node Build()
    {
        var rules = new RulesMgr { Text = new LanguageLabel() };
        return Widgets.Dialog(rules, Box(1020, 660),
            new Node("Paper", Inset(24, 24, 24, 24))
            {
                new Image("Skin/Card"),
                Widgets.Icon("Icon", Box(84, 84).On(TopLeft).At(30, -30), "information"),
                new Node("Scroll", Inset(138, 36, 60, 36))
                {
                    new ScrollView(), new Node("Text", Row(0)) { new Text(Lettering.Body.At(30)) { Align = Align.TopLeft }, new LanguageRtl(), rules.Text, new TallText() },
                },
            },
            Widgets.RoundButton("Close", Box(78, 78).On(TopRight).Around(Middle).At(-18, -18), "close", Widgets.On(rules.Close), "Warn"));
    }
}
