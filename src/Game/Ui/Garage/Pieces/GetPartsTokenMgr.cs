using static Engine.Place;

namespace Korvane;

/// <summary>Tokens for sold pieces fall out of a crate while their number runs up. They are credited already.</summary>
public sealed class GetPartsTokenMgr : BaseDialog
{
    public required Text NumText { get; init; }
    public required TokenRain Rain { get; init; }

    public int Num { get; private set; }

    public void Init(int num, bool isCaptain)
    {
        Num = num;
        Rain.Token = isCaptain ? "Icon/captain-token" : "Icon/parts-token";
        AnimationEndCallBack = Count;
    }

    public void Close() => CloseAnim("ButtonOff");

    void Count() => Node.Animate(0.3f, () => part => NumText.Content = $"×{(int)MathF.Round(Num * part)}").Eased(Ease.Linear);

    [Template("Scenes/GetPartsTokenDialog")]
    static Node Build()
    {
        var dialog = new GetPartsTokenMgr { NumText = new Text(Lettering.Heading.At(190).In(Palette.Gold)) { Content = "×0" }, Rain = new TokenRain() };
        var crate = new Node("Crate", Box(306, 234)) { Widgets.Picture("Back", Box(270, 96).On(Top).At(0, 36), "Skin/CrateBack"), Widgets.Picture("Front", Fill, "Skin/CrateFront") };
        crate.Roll = 188;
        return TokenRain.Build(dialog, dialog.Rain, dialog.NumText, dialog.Close, crate);
    }
}
