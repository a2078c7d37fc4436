namespace Korvane;

/// <summary>Shows what lies on a ship, as long as it does.</summary>
public sealed class StatusFx(ShipControl ship, float dur, Func<ShipControl, bool>? lasts) : Component
{
    float _left = dur;

    public event Action? Ended;

    protected override void OnLateFrame()
    {
        _left -= Time.Delta;
        if (_left > 0 && !ship.Die && lasts?.Invoke(ship) != false) return;
        Ended?.Invoke();
        Node.Destroy();
    }
}
