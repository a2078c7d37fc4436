using Msg;

namespace Korvane;

/// <summary>One of the three free chests of a day. A video opens it, once it has come.</summary>
public sealed class GiftBoxDialog : ChestContentsDialog, IDraws
{
    int _step;

    public required Node TakeBtn { get; init; }

    /// <summary>When it can be taken, or that it has been.</summary>
    public required Node Waiting { get; init; }

    public required Countdown Remaining { get; init; }

    /// <summary>All that is left to say of one that was taken, or comes after the next.</summary>
    public required Node Ok { get; init; }

    bool CanReceive => _step == GameData.GiftStep && GameData.IsGiftDue;

    /// <param name="step">From 1.</param>
    public void Init(int step)
    {
        _step = step;
        Present(GameData.GiftChest(step), GameData.MyArenaLv(), $"[[free_chest{step}]]");
        var chest = ChestContents.Of(ChestId, GameData.MyArenaLv());
        Portrait.Icon.Sprite = ShipResources.GetGiftSpr(chest.Grade, chest.IsCaptains);
        Draw();
    }

    public void Draw()
    {
        TakeBtn.Active = CanReceive;
        Waiting.Active = !CanReceive && (_step == GameData.GiftStep || GameData.GiftStep > GameData.Gifts);
        Ok.Active = !TakeBtn.Active && !Waiting.Active;
        Remaining.End = GameData.GiftTime;
    }

    public void BtnOnclick()
    {
        if (!Animationing && CanReceive) Run(IOpen());
    }

    protected override void OnFrame()
    {
        if (TakeBtn.Active != CanReceive) Draw();
        base.OnFrame();
    }

    async Routine IOpen()
    {
        if (!await Menu.Busy(ADUtil.Watch(GetChestAdChannelR.Types.AdPos.ShopFreeChest))) return;
        CardResourceMgr.Ins!.ClearCards();
        if (await Menu.Busy(MainClient.Ins!.PickFreeChest()) != PickFreeChestA.Types.Rlt.Success)
        {
            Menu.ShowTips("[[taken_already]]");
            return;
        }
        bool isForCaptains = ChestContents.Of(ChestId, GameData.MyArenaLv()).IsCaptains;
        ChestOpening.Show(ChestId, look: isForCaptains ? null : ChestOpening.Free);
        CloseWithoutSound();
    }

    [Template("Scenes/GiftBoxPanel")]
    static Node Build()
    {
        GiftBoxDialog dialog = null!;
        var time = new Text(Lettering.Number);
        dialog = new GiftBoxDialog
        {
            Portrait = ChestDialogs.Portrait(), Remaining = new Countdown(),
            TakeBtn = Widgets.TextButton("Btn", ChestDialogs.WholeRow, "[[receive]]", Widgets.On(() => dialog.BtnOnclick()), "Action", "advert", 60),
            Waiting = Widgets.Timer("Waiting", ChestDialogs.WholeRow, time),
            Ok = Widgets.TextButton("Ok", ChestDialogs.WholeRow, "[[ok]]", Widgets.On(() => dialog.Close()), size: 48),
        };
        time.Node.Add(dialog.Remaining);
        return ChestDialogs.Inside("GiftBoxPanel", dialog, dialog.TakeBtn, dialog.Waiting, dialog.Ok);
    }
}
