namespace Korvane;

/// <summary>Goes to and fro between two places, as the postman does.</summary>
sealed class Commuting : Component
{
    public required Vector3 From { get; init; }
    public required Vector3 To { get; init; }
    public required float Seconds { get; init; }

    protected override void OnShown() => Run(Commute());

    async Routine Commute()
    {
        while (true)
        {
            await Go(From, To);
            await Go(To, From);
        }
    }

    Tween Go(Vector3 from, Vector3 to)
    {
        Node.LocalRotation = Quaternion.CreateFromYawPitchRoll(MathF.Atan2(to.X - from.X, to.Z - from.Z), 0, 0);
        return Node.Animate(Seconds, () => t => Node.LocalPosition = Vector3.Lerp(from, to, t) - new Vector3(0, 20 * t * (1 - t), 0)).Eased(Ease.Linear);
    }
}
