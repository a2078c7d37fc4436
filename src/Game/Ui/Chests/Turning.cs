namespace Korvane;

/// <summary>Turns slowly, without end.</summary>
sealed class Turning : Component
{
    const float DegreesPerSecond = 7;

    protected override void OnFrame() => Node.Roll = -(float)(Time.Now * DegreesPerSecond % 360);
}
