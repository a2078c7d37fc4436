namespace Korvane;

/// <summary>Circles on the wind as a gull does.</summary>
sealed class Gliding : Component
{
    const float Speed = 7, Rise = 2.5f, Lean = 16;

    public required Vector3 Around { get; init; }
    public required float Radius { get; init; }

    /// <summary>Where on its circle it begins, in degrees.</summary>
    public float From { get; init; }

    protected override void OnFrame()
    {
        float angle = float.DegreesToRadians(From) + (float)(Time.Now * Speed / Radius % MathF.Tau);
        var (sin, cos) = MathF.SinCos(angle);
        Node.LocalPosition = Around + new Vector3(sin * Radius, MathF.Sin(angle * 2) * Rise, cos * Radius);
        Node.LocalRotation = Quaternion.CreateFromYawPitchRoll(angle + MathF.PI / 2, 0, float.DegreesToRadians(-Lean));
    }
}
