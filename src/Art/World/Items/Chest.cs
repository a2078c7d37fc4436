using System.Numerics;

namespace Art;

/// <summary>
/// What all chests share: a quality from 1 to 4 that decides colours and ornaments, and a lid that opens. The part "lid"
/// can be posed, too: pitch 0 is shut, 105 wide open. The part "treasure" lies upside down within the chest until it opens
/// (pitch 180 to 0). The front looks to -z.
/// </summary>
public abstract class Chest : Toy
{
    public int Quality { get; init; } = 1;

    /// <summary>From 0, shut, to 1: then the light within throws its rays.</summary>
    public float Open { get; init; }

    protected Color Body => Quality switch
    {
        1 => Palette.Quality[0].Mix(Palette.OwnSail, 0.1f),
        4 => Palette.Quality[3].Mix(Palette.EnemySail, 0.45f),      // gold on orange would be lost
        _ => Palette.Quality[Quality - 1].Mix(Palette.WoodDark, 0.12f),
    };
    protected Color Trim => Quality == 1 ? Palette.Iron.Lighter(0.15f) : Palette.Gold.Lighter(Quality == 4 ? 0.4f : 0.1f);

    /// <summary>Width of the opening, where it lies, and the height of its rim.</summary>
    protected Model Opened(Model chest, Shape lid, Vector3 hinge, float width, float depth)
    {
        chest.Add(new Model("lid", lid) { At = hinge, Turn = Shape.Turned(105 * Open, 0, 0) });
        chest.Add(new Model("treasure", Treasure.Heap(width, depth, Quality)) { At = hinge - new Vector3(0, 0.1f, depth / 2),
            Turn = Shape.Turned(180 * (1 - Open), 0, 0) });
        if (Open > 0) chest.Add(new Model("light", Treasure.Rays((width + depth) * 0.72f * Open)) { At = hinge + new Vector3(0, 0, depth * 0.55f) });
        return chest.Shaded();
    }

    /// <summary>Velvet on the underside of a lid.</summary>
    protected static Shape Lining(float width, float depth) => Shape.Box(width * 0.88f, 0.2f, depth * 0.84f, 0.05f)
        .Move(0, -0.02f, -depth / 2).Paint(Palette.EnemySail.Darker(0.35f));

    /// <summary>Between two places on the front: the eye of the chest, larger with each quality.</summary>
    protected Shape Lock(float size)
    {
        var plate = Shape.Plate(Outline.Disc(size, 6 + Quality * 2), size * 0.4f, size * 0.1f).Paint(Trim).Finish(Finish.Metal);
        return Quality < 3
            ? plate + Shape.Box(size * 0.3f, size * 0.8f, size * 0.2f, 0.02f).Move(0, -size * 0.1f, -size * 0.25f).Paint(Palette.DeepInk)
            : plate + Gem.Cut(size * 0.72f, Quality == 3 ? Palette.Gold : Palette.Gem).Turn(x: -90).Move(0, 0, -size * 0.2f);
    }
}
