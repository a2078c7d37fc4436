using System.Numerics;

namespace Art;

/// <summary>Flames as a few fat tongues that flicker.</summary>
static class Fire
{
    static readonly Finish _burning = new(Glow: 0.85f, Flutter: 0.004f);

    /// <summary>Burns upwards from the origin.</summary>
    public static Shape Blaze(Build build, float tall)
    {
        Shape Tongue(float x, float z, float size, float lean, Color low, Color high) =>
            Hair.Lock(build, low, high, tall * 0.21f * size, new Vector3(x, -0.1f, z) * tall, new Vector3(x * 1.6f, 0.3f * size, z * 1.6f) * tall,
            new Vector3(x * 0.9f + lean * 0.4f, 0.68f * size, z) * tall,
                new Vector3(x + lean, size, z) * tall);
        Color red = Palette.Warn, orange = Palette.Action, yellow = Palette.Gold.Lighter(0.45f);
        return Shape.Join(
            Tongue(0, -0.06f, 1, 0.1f, orange, red), Tongue(0.2f, 0, 0.7f, 0.1f, orange, red), Tongue(-0.2f, 0, 0.62f, -0.12f, orange, red),
            Tongue(0.02f, 0.12f, 0.55f, -0.06f, yellow, orange), Tongue(0, -0.2f, 0.5f, 0.05f, yellow, orange)).Finish(_burning);
    }

    /// <summary>A lump of coal, glowing where it faces down into the heap.</summary>
    public static Shape Coal(float size, int number) =>
        Shape.Ball(size, 6).Turn(x: number * 47, y: number * 71).Flat().Paint(v => (v.Normal.Y < 0.1f ? Palette.Warn : Palette.DeepInk.Mix(Palette.WoodDark, 0.4f)))
        .Finish(v => v.Normal.Y < 0.1f ? new Finish(Glow: 0.8f) : Finish.Iron);

    /// <summary>The sputtering end of a fuse.</summary>
    public static Shape Spark(float size)
    {
        Vector3[] rays = [new(0, 1, 0.2f), new(1, 0.35f, 0.2f), new(-1, 0.35f, 0.2f), new(0.65f, -0.8f, 0.2f), new(-0.65f, -0.8f, 0.2f), new(0, 0, 1)];
        return Shape.Join(rays.Select(way => Shape.Lathe(4, new(size * 0.3f, 0), new(0, size)).Paint(Palette.Gold.Lighter(0.3f), Palette.Action)
            .Aim(way, new(0.3f, 0.2f, -1)))).Finish(new Finish(Glow: 1)) + Shape.Ball(size * 0.42f, 6).Paint(Palette.Gold.Lighter(0.75f)).Finish(Finish.Lamp);
    }
}
