namespace Korvane;

/// <summary>What still has to pass before a control works again: a shade that shrinks, the seconds, and a pulse at the end.</summary>
public sealed class Recharge : Component
{
    Number _shown;

    public required Image Shade { get; init; }
    public required Text Seconds { get; init; }
    public required Image AnimIcon { get; init; }
    public required ButtonIconAnimMgr Pulse { get; init; }

    /// <summary>Tells that there is one more to use.</summary>
    public void Ready() => Pulse.PlayAnim(AnimIcon);

    public void Show(float left, float full) => Show(left, full, isWaiting: left > 0);

    /// <param name="isWaiting">False where it works already, though more is to come.</param>
    public void Show(float left, float full, bool isWaiting)
    {
        if (Seconds.Node.Active != isWaiting)
        {
            Seconds.Node.Active = isWaiting;
            if (!isWaiting) Ready();
        }
        Shade.Fill = full > 0 ? Math.Clamp(left / full, 0, 1) : 0;
        if (isWaiting) _shown.WriteSeconds(Seconds, left, full);
    }
}
