using System.Numerics;

namespace Art;

/// <summary>An arm that can be told where to point. Its names are kept, so that a steady frame makes none.</summary>
sealed record Limb(string Arm, string Forearm, string Hand, Vector3 Upper, Vector3 Fore, bool Holds)
{
    /// <summary>None where the arm is lost.</summary>
    public static Limb? Find(Model captain, string side)
    {
        Model? Part(string name) => captain.All().Select(p => p.Part).FirstOrDefault(p => p.Name == $"{side}.{name}");
        return Part("forearm") is { } forearm && Part("hand") is { } hand
            ? new($"{side}.arm", $"{side}.forearm", $"{side}.hand", Vector3.Normalize(forearm.At), Vector3.Normalize(hand.At), hand.Parts.Count > 0) : null;
    }

    public void Breathe(Actor captain, float breath) => Reach(captain, Upper + new Vector3(0, 0.05f * breath, 0), Fore, 1);

    /// <summary>From rest (0) to where upper arm and forearm should point (1). What the hand holds keeps its direction.</summary>
    public void Reach(Actor captain, Vector3 upper, Vector3 fore, float share)
    {
        var shoulder = Quaternion.Slerp(Quaternion.Identity, Between(Upper, Vector3.Normalize(upper)), share);
        var aim = Vector3.Normalize(Vector3.Lerp(Fore, Vector3.Normalize(fore), share));
        var elbow = Between(Fore, Vector3.Transform(aim, Quaternion.Conjugate(shoulder)));
        captain.Pose(Arm, shoulder).Pose(Forearm, elbow);
        if (Holds) captain.Pose(Hand, Quaternion.Conjugate(shoulder * elbow));
    }

    static Quaternion Between(Vector3 from, Vector3 to) => Quaternion.Normalize(new(Vector3.Cross(from, to), 1.0001f + Vector3.Dot(from, to)));
}
