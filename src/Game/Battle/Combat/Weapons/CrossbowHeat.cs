namespace Korvane;

/// <summary>How hot a crossbow is. At its limit it is out of use until it has cooled down all the way.</summary>
public sealed class CrossbowHeat
{
    const float Rest = 1, Nearly = 0.001f;      // sums of heat miss round figures by a hair

    double _coolsFrom;

    /// <summary>Seconds of firing; overheated, seconds until it can fire again.</summary>
    public float Value { get; private set; }

    public bool IsTooHot { get; private set; }

    /// <param name="limit">How much it stands.</param>
    /// <param name="cooling">Seconds out of use when it does not.</param>
    public void Fire(float dt, float limit, float cooling, float delay, double now)
    {
        _coolsFrom = now + Rest;
        if (IsTooHot) return;
        Value += 2 * dt;
        if (Value > limit - Nearly) (Value, IsTooHot) = (cooling, true);
        Value = Math.Max(0, Value - delay);
    }

    public void Cool(float dt, double now)
    {
        if (now < _coolsFrom) return;
        Value = Math.Max(0, Value - dt);
        if (Value == 0) IsTooHot = false;
    }

    public void Reset() => (Value, IsTooHot) = (0, false);
}
