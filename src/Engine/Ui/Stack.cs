namespace Engine;

/// <summary>
/// Lines up the children that are shown, from the top down or from the left, and grows its node to hold them.
/// Whatever changes, they stand right when the frame is drawn; <see cref="Arrange"/> does it at once.
/// </summary>
public sealed class Stack : Component
{
    /// <summary>Runs from left to right.</summary>
    public bool Sideways { get; init; }

    public float Spacing { get; set; }

    /// <summary>Free room before the first child, and after the last.</summary>
    public float Before { get; set; }
    public float After { get; set; }

    /// <summary>More than one makes a grid: so many children stand beside each other before the next line begins.</summary>
    public int Lanes { get; init; } = 1;

    /// <summary>Off, the node keeps its length.</summary>
    public bool Grows { get; init; } = true;

    public void Arrange()
    {
        float at = Before, across = 0, thickness = 0;
        int lane = 0;
        foreach (var child in Node.Children)
        {
            if (!child.Active) continue;
            if (lane++ == Lanes)
            {
                at += thickness + Spacing;
                (lane, across, thickness) = (1, 0, 0);
            }
            child.Place = Sideways ? FromLeft(child, at) : FromTop(child, at);
            if (Lanes > 1) child.Place = Sideways ? FromTop(child, across) : FromLeft(child, across);
            across += (Sideways ? child.Height : child.Width) + Spacing;
            thickness = Math.Max(thickness, Sideways ? child.Width : child.Height);
        }
        if (Grows) Grow(at + thickness + After);
    }

    protected override void OnShown() => Arrange();

    protected override void OnLateFrame() => Arrange();

    static Place FromLeft(Node child, float x) => child.Place with
    {
        AnchorMin = child.Place.AnchorMin with { X = 0 }, AnchorMax = child.Place.AnchorMax with { X = 0 },
        Offset = child.Place.Offset with { X = x + child.Place.Pivot.X * child.Width },
    };

    static Place FromTop(Node child, float y) => child.Place with
    {
        AnchorMin = child.Place.AnchorMin with { Y = 1 }, AnchorMax = child.Place.AnchorMax with { Y = 1 },
        Offset = child.Place.Offset with { Y = -y - (1 - child.Place.Pivot.Y) * child.Height },
    };

    void Grow(float length)
    {
        if (Sideways) Node.Width = length;
        else Node.Height = length;
    }
}
