using Msg;
using static Engine.Place;

namespace Korvane;

/// <summary>A padlock that opens with a gift code.</summary>
public sealed class CdkeyDialogMgr : BaseDialog
{
    public required TextField Code { get; init; }

    static MenuMgr Menu => MenuMgr.Ins!;

    public void BtnOnclick()
    {
        if (Code.Content == "")
        {
            Menu.Refuse("[[cd_key_err]]");
            return;
        }
        SoundMgr.Play("ButtonOn");
        Run(ISendCdkey());
    }

    public void Close() => CloseAnim("ButtonOff");

    async Routine ISendCdkey()
    {
        switch (await Menu.Busy(MainClient.Ins!.ExchangeCdkey(Code.Content)))
        {
            case ExchangeCdkeyA.Types.Rlt.Success:
                Menu.ShowTips("[[cd_key_ok]]");
                CloseAnim();
                break;
            case ExchangeCdkeyA.Types.Rlt.ErrRepeated: Refuse("[[cd_key_repeated]]"); break;
            case ExchangeCdkeyA.Types.Rlt.ErrInvalid: Refuse("[[cd_key_err]]"); break;
        }
    }

    static void Refuse(string why)
    {
        SoundMgr.Play("ErrorSound");
        Menu.ShowTips(why);
    }

    [Template("Scenes/CdkeyDialog")]
    static Node Build()
    {
        CdkeyDialogMgr dialog = null!;
        dialog = new CdkeyDialogMgr { Code = new TextField { Limit = 40 } };
        dialog.Code.Submitted += _ => dialog.PressMain();
        var node = Widgets.Dialog(dialog, Box(834, 606).At(0, -186),
            Widgets.Ribbon("Title", Box(606, 120).On(Top).At(0, -42), new LanguageLabel { Value = "[[settings_gift_code]]" }),
            Widgets.Field("Input", Box(660, 132).At(0, 18), dialog.Code),
            Widgets.TextButton("Btn", Box(486, 144).On(Bottom).At(0, 66), "[[open]]", Widgets.On(() => dialog.BtnOnclick()), "Action", size: 68),
            Widgets.Cross(dialog.Close));
        var plate = node.Get("Bg");
        plate.Get<Image>().Sprite = "Skin/LockPlate";
        plate.Add(Widgets.Picture("Shackle", Box(564, 396).On(Top).Around(Bottom).At(0, 3), "Skin/Shackle"));
        plate.Get("Shackle").ToBack();
        return node;
    }
}
