namespace Korvane;

/// <summary>A lantern that rises, grows, and is lost in the sky; then comes the next.</summary>
sealed class Rising : Component
{
    const float Seconds = 5, Height = 52, Rest = 1;

    public required Vector3 From { get; init; }

    /// <summary>Seconds until the first.</summary>
    public required float After { get; init; }

    protected override void OnShown() => Run(Rise());

    async Routine Rise()
    {
        Node.Scale = 0;
        await Wait.Seconds(After);
        while (true)
        {
            await Node.Animate(Seconds, () => t =>
            {
                Node.LocalPosition = From + new Vector3(3 * MathF.Sin(4 * t), Height * t, 0);
                Node.Scale = Math.Min(0.5f + t, 8 * (1 - t));
            }).Eased(Ease.Linear);
            await Wait.Seconds(Rest);
        }
    }
}
