using static Engine.Place;

namespace Korvane;

/// <summary>What the sailors leave who went ashore: tokens fall out of a cap while their number runs up. They are credited already.</summary>
public sealed class GetCrewTokenMgr : BaseDialog
{
    public required Text NumText { get; init; }

    public int Num { get; private set; }

    public void Init(int num)
    {
        Num = num;
        AnimationEndCallBack = () => Node.Animate(0.3f, () => part => NumText.Content = $"×{(int)MathF.Round(Num * part)}").Eased(Ease.Linear);
    }

    [Template("Scenes/GetCrewTokenPanel")]
    static Node Build()
    {
        var dialog = new GetCrewTokenMgr { NumText = new Text(Lettering.Heading.At(190).In(Palette.Gold)) { Content = "×0" } };
        var cap = Widgets.Picture("Cap", Box(330, 185), "Skin/SailorCap");
        cap.Roll = 11;
        return TokenRain.Build(dialog, new TokenRain { Token = "Icon/crew-token" }, dialog.NumText, () => dialog.CloseAnim("ButtonOff"), cap);
    }
}
