namespace Korvane;

/// <summary>Flies in a high arc to something that moves on meanwhile, and is gone when it has landed.</summary>
sealed class FlyTo : Component
{
    const float Speed = 100, Shortest = 1, TurnsASecond = 1;

    Arc _arc;
    float _time;

    public required Vector3 From { get; init; }
    public required Node Goal { get; init; }
    public required Action Landed { get; init; }

    protected override void OnCreated() =>
        _arc = new Arc(From, Goal.Position.Y, Arc.Gravity * GameRandom.Range(0.95f, 1.05f), Math.Max(Shortest, Vector3.Distance(From, Goal.Position) / Speed));

    protected override void OnFrame()
    {
        _time += Time.Delta;
        Node.Position = _arc.At(_time, Goal.Position);
        Node.Heading = 360 * TurnsASecond * _time;
        if (_time < _arc.Duration) return;
        Landed();
        Node.Destroy();
    }
}
