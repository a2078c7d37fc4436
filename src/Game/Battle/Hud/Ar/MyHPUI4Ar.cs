namespace Korvane;

/// <summary>The own ship's bar, for show: whoever shows it fills the bar, which knows no shield.</summary>
public sealed class MyHPUI4Ar : Component
{
    protected override void OnFrame() => Get<HPSlider>().CurShieldHP = 0;
}
