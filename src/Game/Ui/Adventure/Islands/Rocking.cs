namespace Korvane;

/// <summary>Shakes as if somebody sat in it, then keeps still for a while.</summary>
sealed class Rocking : Component
{
    const int Knocks = 3;

    public required float Degrees { get; init; }
    public required float Seconds { get; init; }
    public required float Rest { get; init; }

    protected override void OnShown() => Run(Rock());

    async Routine Rock()
    {
        while (true)
        {
            await Node.Animate(Knocks * Seconds, () => t => Node.Roll = Degrees * MathF.Sin(t * Knocks * MathF.Tau)).Eased(Ease.Linear);
            await Wait.Seconds(Rest);
        }
    }
}
