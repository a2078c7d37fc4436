namespace Korvane;

/// <summary>The guns' button, for show: it never fires, but one hears them loaded.</summary>
public sealed class CannonBtn4Ar : CannonBtn
{
    protected override string WhyNot => "[[not_locked]]";

    protected override void ShowReload() { }
}
