using static Engine.Place;

namespace Korvane;

/// <summary>Tokens for sold pieces fall out of a crate, or out of a captain's hat, while their number runs up. They are credited already.</summary>
public sealed class GetPartsTokenMgr : BaseDialog
{
    public required Text NumText { get; init; }
    public required TokenRain Rain { get; init; }

    public required Node Crate { get; init; }
    public required Node Hat { get; init; }

    public int Num { get; private set; }

    public void Init(int num, bool isCaptain)
    {
        Num = num;
        Rain.Token = isCaptain ? "Icon/captain-token" : "Icon/parts-token";
        (Crate.Active, Hat.Active) = (!isCaptain, isCaptain);
        AnimationEndCallBack = Count;
    }

    public void Close() => CloseAnim("ButtonOff");

    void Count() => Node.Animate(0.3f, () => part => NumText.Content = $"×{(int)MathF.Round(Num * part)}").Eased(Ease.Linear);

    [Template("Scenes/GetPartsTokenDialog")]
    static Node Build()
    {
        var dialog = new GetPartsTokenMgr
        {
            NumText = new Text(Lettering.Heading.At(190).In(Palette.Gold)) { Content = "×0" }, Rain = new TokenRain(),
            Crate = new Node("Crate", Box(306, 234))
            {
                Widgets.Picture("Back", Box(270, 96).On(Top).At(0, 36), "Skin/CrateBack"), Widgets.Picture("Front", Fill, "Skin/CrateFront"),
            },
            Hat = Widgets.Icon("Hat", Box(336, 336), "captain-hat"),
        };
        (dialog.Crate.Roll, dialog.Hat.Roll) = (188, 11);
        return TokenRain.Build(dialog, dialog.Rain, dialog.NumText, dialog.Close, new Node("Vessel", Fill) { dialog.Crate, dialog.Hat });
    }
}
