namespace Korvane;

/// <summary>The anchor's button, for show: whoever shows it says what it looks like.</summary>
public sealed class AnchorBtn4Ar : Component, IClick
{
    bool _moving;

    public required Image Icon { get; init; }

    public void SetMoving(bool m)
    {
        _moving = m;
        Icon.Sprite = m ? AnchorBtn.MovingSpr : AnchorBtn.StopSpr;
    }

    public void OnClick(Pointer pointer)
    {
        if (_moving) SoundMgr.Play("Anchorage");
    }
}
