namespace Korvane;

/// <summary>What a reward's chest holds, before it is earned or bought. It only tells.</summary>
public sealed class BpBoxDialogMgr : ChestContentsDialog, ISingle<BpBoxDialogMgr>
{
    public static BpBoxDialogMgr? Ins => ISingle<BpBoxDialogMgr>.Ins;

    /// <param name="chest">Its row in the table of chests.</param>
    public void Init(int chest)
    {
        int league = GameData.MyArenaLv();
        Present(chest, league, ChestContents.Of(chest, league).IsCaptains ? "[[captain_chest]]" : "[[parts_chest]]");
    }

    [Template("Scenes/BpBoxPanel")]
    static Node Build()
    {
        var dialog = new BpBoxDialogMgr { Portrait = ChestDialogs.Portrait() };
        return ChestDialogs.Inside("BpBoxPanel", dialog, Widgets.TextButton("Ok", ChestDialogs.WholeRow, "[[ok]]", Widgets.On(dialog.Close), size: 48));
    }
}
