using System.Numerics;

namespace Art;

/// <summary>
/// An arm by the directions of its two halves: x away from the body, y up, z ahead. So a pose is the same for left and right
/// and for every body. What the hand holds turns around the grip.
/// </summary>
sealed partial record Arm(Build Build)
{
    public Vector3 Upper { get; init; } = new(0.35f, -1, 0);
    public Vector3 Fore { get; init; } = new(0.1f, -1, 0.35f);

    /// <summary>Colours of the two halves; without one the arm is bare.</summary>
    public Color? Sleeve { get; init; }
    public Color? Cuff { get; init; }

    /// <summary>How far the sleeve stands off at shoulder, elbow and wrist.</summary>
    public Vector3 Loose { get; init; } = new(0.012f, 0.004f, 0);

    /// <summary>A gauntlet of this colour with a wide collar.</summary>
    public Color? Glove { get; init; }
    public float GloveCollar { get; init; } = 0.03f;

    /// <summary>Where the palm looks.</summary>
    public Vector3 Palm { get; init; } = new(-1, 0, 0.3f);

    /// <summary>The direction of the bar in the fist. Without it the hand is open.</summary>
    public Vector3? Grip { get; init; }
    public float Curl { get; init; } = 0.5f;

    /// <summary>Where the fingers of an open hand point, if not along the forearm.</summary>
    public Vector3? Fingers { get; init; }

    /// <summary>Stands at the grip, upright and with its face to -z: it is aimed along the bar.</summary>
    public Shape? Prop { get; init; }

    /// <summary>Where the prop's face looks.</summary>
    public Vector3 Facing { get; init; } = Vector3.UnitZ;

    /// <summary>Sewn on the shoulder: pads, straps. Drawn around the right shoulder joint.</summary>
    public Shape? Shoulder { get; init; }

    /// <summary>Ends above the elbow, the sleeve tied in a knot.</summary>
    public bool Lost { get; init; }
}
