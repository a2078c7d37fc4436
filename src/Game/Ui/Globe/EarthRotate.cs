namespace Korvane;

/// <summary>Turns by itself, now this way and now that, with a rest between.</summary>
sealed class EarthRotate : Component
{
    const float Rest = 2, TurnTime = 20;

    protected override void OnShown() => Run(Turn());

    async Routine Turn()
    {
        while (true)
        {
            await By(180);
            await By(90);
        }
    }

    async Routine By(float degrees)
    {
        await Wait.Seconds(Rest);
        await Node.Animate(TurnTime, () =>
        {
            var from = Node.LocalRotation;
            return t =>
            {
                float angle = float.DegreesToRadians(degrees * t);
                Node.LocalRotation = from * Quaternion.CreateFromYawPitchRoll(angle, angle, angle);
            };
        });
    }
}
