namespace Korvane;

/// <summary>A label over a ship, for show: whoever shows it fills the bar, which knows no shield.</summary>
public sealed class ShipUIControl4Ar : Component
{
    public required HPSlider HPS { get; init; }
    public required Group CG { get; init; }

    protected override void OnFrame() => HPS.CurShieldHP = 0;
}
