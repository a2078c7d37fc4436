using Msg;
using static Korvane.ChestDialogs;

namespace Korvane;

/// <summary>A chest that came beside the slots: open it now for gems, or do without it.</summary>
public sealed class ExtraBoxDialogMgr : WonChestDialog
{
    public required LanguageLabel BoxName { get; init; }
    public required LanguageLabel League { get; init; }
    public required ChestInside Contents { get; init; }

    public void Btn1Onclick()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOff");
        Run(IOpenBox(pick: false));
    }

    public void Btn2Onclick()
    {
        if (Animationing) return;
        SoundMgr.Play("ButtonOn");
        if (Menu.CheckDiamondEnough(Price)) Run(IOpenBox(pick: true));
    }

    protected override void OnCreated()
    {
        Menu.PCam.Active = true;
        CanClose = false;
        var chest = GameData.ExtraChest!;
        Portrait.Fill(chest);
        Contents.Fill(ChestContents.Of(chest.BoxId, chest.Arena), chest.Mvp);
        Name(BoxName, chest);
        League.Value = $"[[league_lv{chest.Arena}]]";
        SetPrice(chest.OpenNeed);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (MenuMgr.Ins is { } menu) menu.CheckIndex++;
    }

    async Routine IOpenBox(bool pick)
    {
        var chest = GameData.ExtraChest!;
        CardResourceMgr.Ins!.ClearCards();
        var result = await Menu.Busy(MainClient.Ins!.PickExtraChest(pick));
        if (GameData.ExtraChest != null) return;
        if (result == PickExtraChestA.Types.Rlt.Success)
        {
            CardResourceMgr.Ins.LoadChest(chest);
            Menu.ShowOpenBoxPanel();
        }
        CloseWithoutSound();
    }

    [Template("Scenes/ExtraBoxPanel")]
    static Node Build()
    {
        var dialog = new ExtraBoxDialogMgr
        {
            Portrait = ChestDialogs.Portrait(), Contents = ChestDialogs.Contents(height: 366), NeedDiamond = new Text(Lettering.Number), BoxName = new LanguageLabel(), League = new LanguageLabel(),
        };
        return Widgets.WithPurses(Window("ExtraBoxPanel", dialog, dialog.BoxName, close: null,
            dialog.Portrait.Node, Head(dialog.League), dialog.Contents.Node, dialog.Contents.Tips, Help(dialog.Contents),
            Read(Widgets.Words("Reason", At(Left, 486, Width, 96), "[[chest_extra]]", Lettering.Body.At(28), Align.Left)),
            Widgets.TextButton("Btn1", At(Left, Foot, 246, 132), "[[chest_leave]]", Widgets.On(dialog.Btn1Onclick), size: 36),
            GemButton(BesideVideo, dialog.NeedDiamond, dialog.Btn2Onclick)), leadsToMore: false);
    }
}
