namespace Korvane;

/// <summary>What an offer's or a subscription's chest holds. It only tells.</summary>
public sealed class PromotionBoxDialog : ChestContentsDialog, ISingle<PromotionBoxDialog>
{
    /// <summary>While it is open, offers behind it stay where they are.</summary>
    public static PromotionBoxDialog? Ins => ISingle<PromotionBoxDialog>.Ins;

    /// <inheritdoc cref="ChestContentsDialog.Present"/>
    public void Init(int chestId, int league, string name) => Present(chestId, league, name);

    [Template("Scenes/PromotionBoxPanel")]
    static Node Build()
    {
        var dialog = new PromotionBoxDialog { Portrait = ChestDialogs.Portrait() };
        return ChestDialogs.Inside("PromotionBoxPanel", dialog, Widgets.TextButton("Ok", ChestDialogs.WholeRow, "[[ok]]", Widgets.On(dialog.Close), size: 48));
    }
}
