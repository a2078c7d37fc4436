using static Engine.Place;

namespace Korvane;

/// <summary>Explains something on a sheet as high as the words need. A press beside it closes it, too.</summary>
public sealed class RulesMgr : BaseDialog, IClick
{
    const float Margins = 132, Highest = 900;

    public required LanguageLabel Text { get; init; }

    /// <param name="rules">A key or plain text.</param>
    public void Init(string rules, params string[] param)
    {
        Text.Value = rules;
        Text.UpdateParams(param);
    }

    public void SetAlign(Align ta) => Text.Get<Text>().Align = ta;

    public void Close() => CloseAnim("ButtonOff");

    void IClick.OnClick(Pointer pointer)
    {
        if (World.Input.Pick(pointer.Position) == Node) Close();
    }

    protected override void OnShown() => Fit();

    protected override void OnLateFrame() => Fit();

    void Fit() => Bg.Height = Math.Min(Text.Get<Text>().PreferredHeight + Margins, Highest);

    [Template("Scenes/RulesPanel")]
    static Node Build()
    {
        var rules = new RulesMgr { Text = new LanguageLabel() };
        return Widgets.Dialog(rules, Box(1020, 0), new Image("Skin/DialogPlate") { TakesTouches = true },
            new Node("Paper", Inset(24, 24, 24, 24))
            {
                new Image("Skin/Card"),
                Widgets.Icon("Icon", Box(84, 84).On(TopLeft).At(30, -30), "information"),
                new Node("Scroll", Inset(138, 42, 60, 42))
                {
                    new ScrollView(), new Node("Text", Row(0)) { new Text(Lettering.Body.At(34)) { Align = Align.TopLeft }, new LanguageRtl(), rules.Text, new TallText() },
                },
            },
            Widgets.Cross(rules.Close));
    }
}
