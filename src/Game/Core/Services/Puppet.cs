namespace Korvane;

/// <summary>
/// Moves a captain's model: he breathes, blinks and looks about, and acts when he is told to. Every action begins and ends at
/// rest and fits every captain, because arms are led by where they should point.
/// </summary>
public sealed class Puppet : Component
{
    public const float GreetingSeconds = 2.2f, SkillSeconds = 1.5f;

    /// <summary>Two captains beside each other do not breathe in step.</summary>
    readonly float _own = GameRandom.Range(0, 20f);

    readonly Dictionary<string, (Node? Node, Quaternion AtRest)> _parts = [];

    Body _body = null!;
    Limb? _right, _left;
    Action<float>? _action;
    double _since;

    /// <summary>Waves with the left hand, or with the only one.</summary>
    public void Greet() => Act(Greet);

    /// <summary>Draws back, then thrusts up what he holds. The blow falls at 0.45 seconds.</summary>
    public void UseSkill() => Act(UseSkill);

    protected override void OnCreated()
    {
        _body = Get<Body>();
        (_right, _left) = (Limb.Find(_body, "right"), Limb.Find(_body, "left"));
    }

    protected override void OnFrame()
    {
        Idle((float)Time.Now + _own);
        if (_action == null) return;
        float time = (float)(Time.Now - _since);
        if (time < GreetingSeconds) _action(time);
        else _action = null;
    }

    void Act(Action<float> action) => (_action, _since) = (action, Time.Now);

    void Idle(float time)
    {
        float breath = MathF.Sin(time * 2), look = Glance(time * 0.45f);
        Pose("body", look * 3, breath * 0.9f);
        Pose("head", look * 22, -breath * 1.4f);
        Pose("lids", Blinks(time) ? 180 : 0, 0);
        _right?.Breathe(breath);
        _left?.Breathe(breath);
    }

    void Greet(float time)
    {
        float share = Rise(time, 0, 0.35f) - Rise(time, GreetingSeconds - 0.45f, GreetingSeconds), wave = MathF.Sin(time * 11) * 0.4f;
        var (arm, side) = _left == null ? (_right, 1) : (_left, -1);
        Pose("head", side * 6 * share, -7 * share);
        Pose("body", 0, -3 * share);
        arm?.Reach(new(side, 0.35f, 0.25f), new(side * (0.35f + wave), 1, 0.15f), share);
    }

    void UseSkill(float time)
    {
        float back = Rise(time, 0, 0.3f) - Rise(time, 0.33f, 0.45f), strike = Rise(time, 0.33f, 0.45f) - Rise(time, 1, SkillSeconds);
        Pose("body", 14 * back - 8 * strike, -9 * back + 7 * strike);
        Pose("head", 0, 6 * back - 16 * strike);
        if (back > strike) _right?.Reach(new(0.8f, -0.7f, -0.6f), new(0.5f, 0.1f, -0.2f), back);
        else _right?.Reach(new(0.85f, 0.5f, 0.25f), new(0.3f, 1, 0.2f), strike);
        _left?.Reach(new(-0.9f, -0.2f, -0.3f), new(-0.5f, 0.3f, 0.6f), strike * 0.7f);
    }

    /// <summary>Turns a part away from how it rests.</summary>
    void Pose(string part, float heading, float pitch)
    {
        if (!_parts.TryGetValue(part, out var joint)) _parts.Add(part, joint = (_body.Part(part), _body.Part(part)?.LocalRotation ?? default));
        if (joint.Node != null)
            joint.Node.LocalRotation = joint.AtRest * Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(heading), float.DegreesToRadians(pitch), 0);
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
        return float.Lerp(Chance(at), Chance(at + 1), Rise(time - at, 0.82f, 1)) * 2 - 1;
    }

    /// <summary>The same for the same number: 0 to 1.</summary>
    static float Chance(int number) => (uint)(number * 2654435761u) / (float)uint.MaxValue;

    /// <summary>An arm that can be told where to point.</summary>
    sealed record Limb(Node Arm, Node Forearm, Node Hand, Vector3 Upper, Vector3 Fore)
    {
        /// <summary>None where the arm is lost.</summary>
        public static Limb? Find(Body body, string side) =>
            body.Part($"{side}.arm") is { } arm && body.Part($"{side}.forearm") is { } forearm && body.Part($"{side}.hand") is { } hand
                ? new(arm, forearm, hand, Vector3.Normalize(forearm.LocalPosition), Vector3.Normalize(hand.LocalPosition)) : null;

        public void Breathe(float breath) => Reach(Upper + new Vector3(0, 0.05f * breath, 0), Fore, 1);

        /// <summary>From rest (0) to where upper arm and forearm should point (1). What the hand holds keeps its direction.</summary>
        public void Reach(Vector3 upper, Vector3 fore, float share)
        {
            var shoulder = Quaternion.Slerp(Quaternion.Identity, Between(Upper, Vector3.Normalize(upper)), share);
            var aim = Vector3.Normalize(Vector3.Lerp(Fore, Vector3.Normalize(fore), share));
            var elbow = Between(Fore, Vector3.Transform(aim, Quaternion.Conjugate(shoulder)));
            Arm.LocalRotation = shoulder;
            Forearm.LocalRotation = elbow;
            if (Hand.Children.Length > 0) Hand.LocalRotation = Quaternion.Conjugate(shoulder * elbow);
        }

        static Quaternion Between(Vector3 from, Vector3 to) => Quaternion.Normalize(new(Vector3.Cross(from, to), 1.0001f + Vector3.Dot(from, to)));
    }
}
