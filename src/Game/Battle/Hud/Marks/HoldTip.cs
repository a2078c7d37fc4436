namespace Korvane;

/// <summary>Explains a small sign for as long as a finger lies on it.</summary>
public sealed class HoldTip : Component, IPress
{
    const float Length = 0.15f;

    Job? _moving;

    public required Node TipsBg { get; init; }
    public required LanguageLabel TipsText { get; init; }

    public void OnPress(Pointer pointer) => Grow(1);
    public void OnRelease(Pointer pointer) => Grow(0);
    public void OnPressLost(Pointer pointer) => Grow(0);

    protected override void OnShown() => TipsBg.Scale = 0;

    /// <summary>Turned back on its way, it needs less time.</summary>
    void Grow(float to)
    {
        _moving?.Stop();
        _moving = TipsBg.ScaleTo(to, Length * MathF.Abs(to - TipsBg.Scale)).Eased(Ease.Linear);
    }
}
