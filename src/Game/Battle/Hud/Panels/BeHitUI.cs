namespace Korvane;

/// <summary>Darkens the screen's edges for a moment when the player's ship is hit.</summary>
public sealed class BeHitUI : Component
{
    protected override void OnShown()
    {
        var dark = Get<Image>();
        dark.Alpha = 0.55f;
        _ = dark.FadeTo(0, 0.5f);
        Run(HideSoon());
    }

    async Routine HideSoon()
    {
        await Wait.Seconds(2);
        Node.Active = false;
    }
}
