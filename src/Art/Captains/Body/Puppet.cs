using System.Numerics;

namespace Art;

/// <summary>
/// Moves a captain. Each movement is told by its time in seconds, begins and ends at rest, and fits every captain:
/// arms are led by where they should point, whatever they do at rest.
/// </summary>
/// <param name="number">Another number breathes and looks at other times.</param>
public sealed class Puppet(Actor captain, int number = 0)
{
    public const float GreetingSeconds = 2.2f, SkillSeconds = 1.5f;

    readonly Limb? _right = Limb.Find(captain.Model, "right"), _left = Limb.Find(captain.Model, "left");

    /// <summary>Breathes, blinks, and looks here and there.</summary>
    public void Idle(float time)
    {
        float breath = MathF.Sin(time * 2 + number * 1.7f), look = Glance(time * 0.45f + number * 5.3f);
        captain.Pose("body", look * 3, breath * 0.9f).Pose("head", look * 22, -breath * 1.4f);
        captain.Pose("lids", Blinks(time + number * 0.83f) ? 180 : 0);
        _right?.Breathe(captain, breath);
        _left?.Breathe(captain, breath);
    }

    /// <summary>Waves with the left hand, or with the only one.</summary>
    public void Greet(float time)
    {
        float share = Rise(time, 0, 0.35f) - Rise(time, GreetingSeconds - 0.45f, GreetingSeconds), wave = MathF.Sin(time * 11) * 0.4f;
        var (arm, side) = _left is null ? (_right, 1) : (_left, -1);
        captain.Pose("head", side * 6 * share, -7 * share).Pose("body", 0, -3 * share);
        arm?.Reach(captain, new(side, 0.35f, 0.25f), new(side * (0.35f + wave), 1, 0.15f), share);
    }

    /// <summary>Draws back, then thrusts up what the right hand holds. The blow falls at 0.45 seconds: effects start there.</summary>
    public void UseSkill(float time)
    {
        float back = Rise(time, 0, 0.3f) - Rise(time, 0.33f, 0.45f), strike = Rise(time, 0.33f, 0.45f) - Rise(time, 1, SkillSeconds);
        captain.Pose("body", 14 * back - 8 * strike, -9 * back + 7 * strike).Pose("head", 0, 6 * back - 16 * strike);
        if (back > strike) _right?.Reach(captain, new(0.8f, -0.7f, -0.6f), new(0.5f, 0.1f, -0.2f), back);
        else _right?.Reach(captain, new(0.85f, 0.5f, 0.25f), new(0.3f, 1, 0.2f), strike);
        _left?.Reach(captain, new(-0.9f, -0.2f, -0.3f), new(-0.5f, 0.3f, 0.6f), strike * 0.7f);
    }

    /// <summary>Every few seconds, now and then twice.</summary>
    static bool Blinks(float time) => time % 3.7f < 0.13f || time % 11.1f is > 0.27f and < 0.38f;

    static float Rise(float time, float from, float to)
    {
        float t = Math.Clamp((time - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>Stays with one thing, then goes quickly to the next: -1 to 1.</summary>
    static float Glance(float time)
    {
        int at = (int)MathF.Floor(time);
        return float.Lerp(Noise.At(at, 7), Noise.At(at + 1, 7), Rise(time - at, 0.82f, 1)) * 2 - 1;
    }
}
