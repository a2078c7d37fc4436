namespace Korvane;

/// <summary>A beam sweeps the sea around; whoever it meets begins to shine.</summary>
sealed class SearchBeam : Component
{
    const float Round = 4, Dimmest = 0.15f;

    public required Node Beam { get; init; }
    public required IReadOnlyList<Image> Others { get; init; }

    protected override void OnFrame()
    {
        float heading = (float)(Time.Now % Round / Round * 360);
        Beam.Roll = -heading;
        foreach (var other in Others)
        {
            float bearing = float.RadiansToDegrees(MathF.Atan2(other.Node.AnchoredX, other.Node.AnchoredY));
            float passed = (heading - bearing + 720) % 360 / 360;
            other.Alpha = Math.Max(Dimmest, 1 - passed);
        }
    }
}
