using System.Numerics;

namespace Art;

/// <summary>
/// Puts a captain together. Parts that turn: "body" (breathes and leans at the hips), "head", "lids", and for each side "right.arm",
/// "right.forearm", "right.hand", "right.prop". The game moves them. Legs and body are drawn where they stand, the head on its neck.
/// </summary>
sealed record CaptainFigure(Build Build)
{
    public required Shape Legs { get; init; }
    public required Shape Body { get; init; }
    public required Head Head { get; init; }

    /// <summary>Hair, hats and beards.</summary>
    public Shape OnHead { get; init; } = Shape.Empty;

    public Arm? Right { get; init; }
    public Arm? Left { get; init; }

    /// <summary>Nobody stands quite straight. In degrees: the head looks up, to its right, and tilts to its right shoulder.</summary>
    public Vector3 HeadTurn { get; init; }

    /// <summary>The body leans back, turns to its right and leans to its right.</summary>
    public Vector3 BodyTurn { get; init; }

    public Model Stand(string name)
    {
        var hips = new Vector3(0, Build.Legs, 0);
        var body = new Model("body", Body.Move(-hips)) { At = hips, Turn = Turned(BodyTurn) };
        var head = new Model("head", Head.Make() + OnHead) { At = Build.Neck - hips, Turn = Turned(HeadTurn) };
        body.Add(head);
        body.Add((Right ?? new(Build)).Make(1, hips));
        body.Add((Left ?? new(Build)).Make(-1, hips));
        var whole = new Model(name, Legs) { body }.Shaded();
        head.Add(Head.Lids());      // after the shading: it would make them as dark as the inside of the skull
        return whole;
    }

    static Quaternion Turned(Vector3 turn) => Shape.Turned(-turn.X, turn.Y, -turn.Z);
}
