namespace Korvane;

/// <summary>A value that moves over time: a pitch that falls, a filter that opens, a level that dies away.</summary>
internal sealed class Envelope(Func<float, float> at, bool still = false)
{
    /// <summary>Never moves, so it needs to be asked only once.</summary>
    public bool Still { get; } = still;

    public float this[float seconds] => at(seconds);

    public static implicit operator Envelope(float value) => new(_ => value, still: true);

    public static Envelope operator *(Envelope a, Envelope b) => new(t => a[t] * b[t], a.Still && b.Still);

    /// <summary>Falls (or rises) quickly at first and then ever more slowly; after the given time it has all but arrived.</summary>
    public static Envelope Fall(float from, float to, float seconds) =>
        new(t => to + (from - to) * MathF.Exp(-4 * t / seconds));

    /// <summary>The level of something struck: up at once, then down by 60 dB.</summary>
    public static Envelope Strike(float attack, float decay) =>
        new(t => t < attack ? Smooth(t / attack) : MathF.Exp(-6.9f * (t - attack) / decay));

    /// <summary>The level of something that is held: comes, stays and goes.</summary>
    public static Envelope Hold(float attack, float seconds, float release) =>
        new(t => Smooth(t / attack) * Smooth((seconds - t) / release));

    /// <summary>From point to point.</summary>
    public static Envelope Path(params (float At, float Value)[] points) => new(t =>
    {
        var next = 0;
        while (next < points.Length && points[next].At <= t) next++;
        if (next == 0) return points[0].Value;
        if (next == points.Length) return points[^1].Value;
        var (from, to) = (points[next - 1], points[next]);
        return from.Value + (to.Value - from.Value) * Smooth((t - from.At) / (to.At - from.At));
    });

    public static Envelope Sway(float middle, float depth, float perSecond, float phase = 0) =>
        new(t => middle + depth * MathF.Sin(MathF.Tau * (perSecond * t + phase)));

    /// <summary>Wanders about without a plan, like wind.</summary>
    public static Envelope Wander(float middle, float depth, float perSecond, int seed) => new(t =>
    {
        var step = (int)(t * perSecond);
        var (from, to) = (Dice(step), Dice(step + 1));
        return middle + depth * (from + (to - from) * Smooth(t * perSecond - step));
        float Dice(int n) { var dice = new Chance(seed * 7919 + n); dice.Next(); return dice.Next(); }
    });

    static float Smooth(float x) => x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x);
}
