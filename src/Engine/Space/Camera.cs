using System.Numerics;

namespace Engine;

/// <summary>
/// Looks along its node's forward. Screen points are pixels from the bottom left.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Width by height.</summary>
    const float Composed = 16 / 9f;

    /// <summary>So many things a camera can keep in view.</summary>
    public const int MostKept = 2;

    /// <summary>Vertical opening in degrees.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>
    /// For a picture that is composed for 16:9: a narrower window shows more above and below, so that nothing is cut at the sides.
    /// </summary>
    public bool KeepsWidth { get; init; }

    /// <summary>Height of the view in world units. Set, it shows everything in true size whatever the distance.</summary>
    public float? FlatHeight { get; set; }

    /// <summary>Cameras draw in this order, each over the ones before it.</summary>
    public int Order { get; set; }

    public Backdrop Backdrop { get; set; } = Backdrop.Sea;

    /// <summary>Of a plain backdrop.</summary>
    public Color Color { get; set; } = Palette.DeepInk;

    /// <summary>The layers of models and effects that it shows; 0 draws nothing.</summary>
    public uint Layers { get; set; } = 1;

    /// <summary>1 takes all colour out of its picture, but not out of the controls over it.</summary>
    public float Greyness { get; set; }

    /// <summary>Dims its picture by this share, and again not the controls.</summary>
    public float Darkness { get; set; }

    /// <summary>What nothing may hide. The first counts most: solid things give way to it too, and what is much nearer than it wherever that stands.</summary>
    public Sight[] Kept { get; } = new Sight[MostKept];

    /// <summary>Of its picture alone; else it is that of the world.</summary>
    public Weather? Weather { get; set; }

    /// <summary>Draws there instead of on the screen.</summary>
    public RenderTexture? Target { get; init; }

    /// <summary>X and Y on the screen, Z the depth: at 0 or below the point is behind the camera.</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var seen = Node.ToLocal(world);
        var point = new Vector2(seen.X, seen.Y) / UnitsPerPixel(seen.Z) + Size / 2;
        return new Vector3(point, seen.Z);
    }

    public Vector3 ToWorld(Vector2 screenPoint, float depth)
    {
        var seen = (screenPoint - Size / 2) * UnitsPerPixel(depth);
        return Node.ToWorld(new Vector3(seen, depth));
    }

    /// <summary>World units that a pixel spans at a depth.</summary>
    public float UnitsPerPixel(float depth) => 2 * (FlatHeight == null ? depth : 1) * HalfHeight / Size.Y;

    /// <summary>World units from the middle to the upper edge of the picture, one unit ahead.</summary>
    public float HalfHeight =>
        FlatHeight / 2 ?? MathF.Tan(float.DegreesToRadians(FieldOfView / 2)) * (KeepsWidth ? Math.Max(1, Composed * Size.Y / Size.X) : 1);

    protected override void OnShown() => World.Seen.Cameras.Add(this);

    protected override void OnHidden() => World.Seen.Cameras.Remove(this);

    // A canvas may ask before the camera is created.
    Vector2 Size => Target?.Size ?? Node.World!.Screen.Size;
}
