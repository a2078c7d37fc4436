using static Korvane.ChestDialogs;

namespace Korvane;

public sealed partial class BoxFullDialogMgr
{
    [Template("Scenes/BoxFullPrompt")]
    static Node Build()
    {
        var price = new Text(Lettering.Number);
        BoxFullDialogMgr dialog = null!;
        dialog = new BoxFullDialogMgr
        {
            Portrait = Portrait(), NeedDiamond = price,
            Btn1 = Widgets.TextButton("Btn1", At(Left, 300, Width, 132), "[[open]]", Widgets.On(() => dialog.Btn1Onclick()), "Confirm", size: 52),
            Btn2 = GemButton(At(Left, 300, Width, 132), price, () => dialog.Btn2Onclick()),
        };
        return Widgets.WithPurses(Window("BoxFullPrompt", dialog, new LanguageLabel { Value = "[[shop_chests]]" }, dialog.Close,
            dialog.Portrait.Node, Read(Widgets.Words("Text", At(Left, 36, Width, 230), "[[chest_slots_full]]", Lettering.Body.At(34), Align.Left)),
            dialog.Btn1, dialog.Btn2,
            Widgets.TextButton("Continue", At(Left, Foot, Width, 132), "[[fight]]", Widgets.On(dialog.Continue), "Plain", "battle", size: 48)));
    }
}
