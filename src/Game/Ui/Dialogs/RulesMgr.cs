using static Engine.Place;

namespace Korvane;

/// <summary>Explains something on a sheet as high as the words need. A press beside it closes it, too.</summary>
public sealed class RulesMgr : BaseDialog, IClick
{
    const float Margins = 204, Highest = 960;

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
        return Widgets.Dialog(rules, Box(1104, 0), new Image("Skin/Scroll") { TakesTouches = true },
            Widgets.Icon("Icon", Box(108, 108).On(TopLeft).At(84, -102), "information"),
            new Node("Scroll", Inset(222, 72, 102, 102))
            {
                new ScrollView(), new Node("Text", Row(0)) { new Text(Lettering.Body.At(34)) { Align = Align.TopLeft }, new LanguageRtl(), rules.Text, new TallText() },
            },
            Widgets.Cross(rules.Close));
    }
}
