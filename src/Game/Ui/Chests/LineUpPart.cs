namespace Korvane;

/// <summary>How a chest comes to wait for the one that unlocks: the battle pass lets it.</summary>
public sealed class LineUpPart : Component
{
    public required Node LineUpBtn { get; init; }
    public required LanguageLabel LineUpBtnText { get; init; }
    public required LanguageLabel LineUpDes { get; init; }

    /// <summary>It waits already.</summary>
    public required Node LineUpTips { get; init; }

    /// <param name="mayQueue">It is locked, and no other waits.</param>
    public void Draw(bool isVip, bool mayQueue, bool isQueued)
    {
        LineUpBtn.Get<Image>().Sprite = isVip ? "Skin/ButtonPlain" : "Skin/ButtonConfirm";
        LineUpBtnText.Value = isVip ? "[[to_line_up]]" : "[[bp_get_vip]]";
        LineUpDes.Value = isVip ? "[[line_up_des2]]" : "[[line_up_des1]]";
        LineUpBtn.Active = !isVip || mayQueue;
        LineUpTips.Active = isVip && isQueued;
        LineUpDes.Node.Active = LineUpBtn.Active || LineUpTips.Active;
    }
}
