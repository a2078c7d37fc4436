namespace Korvane;

/// <summary>The wheel: it spins while she turns, and the arrow around it points to the finger.</summary>
public sealed class Helm2UI : Helm
{
    const float Spin = 5, Full = 360, ResetTime = 0.3f;

    float _totalR;
    Job? _reset;

    public required Node Wheel { get; init; }
    public required Node ArrowBorder { get; init; }

    protected override float MaxAngle => 53.5f;
    protected override Vector2 Pivot => new(Wheel.Position.X, Wheel.Position.Y);

    protected override void ShowTurn(float angle) => ArrowBorder.Roll = -angle;

    protected override void OnLetGo()
    {
        ArrowBorder.Roll = 0;
        _reset?.Stop();
        _reset = Run(SwingBack());
    }

    protected override void OnShown() => _totalR = ArrowBorder.Roll = Wheel.Roll = 0;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!IsHeld || _reset is { IsRunning: true }) return;
        _totalR = Math.Clamp(_totalR - Ship.RotateSpeed * Spin * Time.Delta, -Full, Full);
        Wheel.Roll = _totalR;
    }

    async Routine SwingBack()
    {
        float start = _totalR;
        for (float t = 0; t < ResetTime; t += Time.Delta)
        {
            Wheel.Roll = _totalR = float.Lerp(start, 0, t / ResetTime);
            await Wait.Frame;
        }
        Wheel.Roll = _totalR = 0;
    }
}
