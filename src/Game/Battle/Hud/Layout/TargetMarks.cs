using static Engine.Place;

namespace Korvane;

/// <summary>The mark on the ship that the guns follow.</summary>
static class TargetMarks
{
    /// <summary>Half the frame's side at rest.</summary>
    const float Corner = 60;

    public static Node Target()
    {
        var parts = Enumerable.Range(0, 4).Select(_ => Sign("Skin/MarkCorner")).ToArray();
        var arrows = Enumerable.Range(0, 4).Select(_ => Sign("Skin/MarkArrow")).ToArray();
        var mark = new TargetUI
        {
            Parts = parts,
            Arrows = arrows,
            SubGunCenter = Sign("Skin/MarkDot"),
            SubGunLeftArrow = Sign("Skin/MarkBarb"),
            SubGunRightArrow = Sign("Skin/MarkBarb"),
            MainGunCd = new Image("Skin/MarkRingFull") { FillKind = FillKind.Radial },
            DistanceText = new Text(Lettering.Title.At(28)),
            Marked = new Node("LockedT"),
            Idle = new Node("UnLockT") { new Node("Dot", Box(14, 14)) { Sign("Skin/MarkDot") } },
        };
        mark.Marked.Active = false;
        mark.Marked.Add([
            Frame(parts, arrows),
            new Node("Distance", Box(160, 36).At(0, -108)) { mark.DistanceText },
        ]);
        return new Node("TargetUI")
        {
            mark,
            new Node("MainGunCd", Box(226, 226)) { new Image("Skin/MarkRing"), new Node("Fill", Fill) { mark.MainGunCd } },
            mark.Marked, mark.Idle,
            new Node("SubGunCenter", Box(14, 14)) { mark.SubGunCenter },
            new Node("SubGunLeftArrow", Box(44, 40)) { mark.SubGunLeftArrow },
            Turned(new Node("SubGunRightArrow", Box(44, 40)) { mark.SubGunRightArrow }, 180),
        };
    }

    /// <summary>One picture turned into all four corners, another to all four sides.</summary>
    static Node Frame(Image[] parts, Image[] arrows) => new("Frame")
    {
        parts.Select((part, i) => Turned(new Node($"Part{i + 1}", Box(30, 30).At(i % 2 == 0 ? -Corner : Corner, i < 2 ? Corner : -Corner)) { part }, i switch { 0 => 0, 1 => -90, 2 => 90, _ => 180 })),
        arrows.Select((arrow, i) => Turned(new Node($"PartArrow{i + 1}", Box(24, 18)) { arrow }, -90 * i)),
    };

    static Image Sign(string look) => new(look);

    static Node Turned(Node node, float degrees)
    {
        node.Roll = degrees;
        return node;
    }
}
