namespace Korvane;

/// <summary>The menu that slides in from the left.</summary>
public sealed partial class LeftMenuMgr : Component, IClick
{
    /// <summary>The entries, by the numbers in their nodes' names.</summary>
    public const int Profile = 1, Mail = 2, Achievement = 3, Share = 4, Setting = 5, Rank = 6, Sign = 7, Vip = 8;

    const float Margin = 5, SlideTime = 0.3f;

    bool _isAnimationing, _isVip;

    public required Node Bg { get; init; }
    public required Image VipIcon { get; init; }

    public bool IsShow { get; private set; }

    public bool IsVip
    {
        get => _isVip;
        set
        {
            _isVip = value;
            VipIcon.Material = value ? null : "grey";
        }
    }

    /// <summary>How many entries have a red dot.</summary>
    public int Dots => Bg.Children.Count(item => item.Find("Dot") is { Active: true });

    public void SetDot(int item, bool isOn) => Bg.Get($"Item{item}/Dot").Active = isOn;

    public void Show()
    {
        if (_isAnimationing) return;
        Node.Active = true;
        Play(Slide(isIn: true));
    }

    public void Hide()
    {
        if (!_isAnimationing) Play(Slide(isIn: false));
    }

    void IClick.OnClick(Pointer pointer) => Hide();

    async Routine Slide(bool isIn)
    {
        _isAnimationing = true;
        Bg.AnchoredX = isIn ? -Bg.Width : Margin;
        await Bg.SlideXTo(isIn ? Margin : -Bg.Width, SlideTime);
        IsShow = Node.Active = isIn;
        _isAnimationing = false;
    }
}
