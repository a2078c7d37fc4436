namespace Korvane;

/// <summary>A fish that leaps out of the water now here, now there.</summary>
sealed class Leaping : Component
{
    const float Seconds = 1, Rest = 3, Height = 11, Length = 15;

    public required Vector3[] Places { get; init; }

    protected override void OnShown() => Run(Leap());

    async Routine Leap()
    {
        while (true)
        {
            var place = GameRandom.Of(Places);
            await Node.Animate(Seconds, () => t =>
            {
                Node.LocalPosition = place + new Vector3(Length * t, Height * 4 * t * (1 - t) - 3, 0);
                Node.LocalRotation = Quaternion.CreateFromYawPitchRoll(MathF.PI / 2, 1.2f * (2 * t - 1), 0);
            }).Eased(Ease.Linear);
            Node.LocalPosition = place with { Y = -40 };
            await Wait.Seconds(Rest);
        }
    }
}
