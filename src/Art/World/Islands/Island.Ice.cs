using System.Numerics;

namespace Art;

partial class Island
{
    /// <summary>A flat field of ice, cut into corners and barely over the water.</summary>
    public Island Floe(float width, float depth, float x = 0, float z = 0, float turn = 0, float height = 2.6f)
    {
        for (int i = 0; i < 3; i++)
            Land.Add(Lump.Box(width * (1 - 0.16f * i), height + 5, depth * (0.72f + 0.14f * i), 0.8f).Turn(y: turn + i * 38).Move(x, height / 2 - 2.5f, z), 0.5f);
        return this;
    }

    /// <summary>A broken block that has turned over: slanting planes with sharp edges.</summary>
    public Island Berg(float width, float height, float x = 0, float z = 0, float turn = 0)
    {
        (float Share, float Tall, float Lean, float Out)[] blocks = [(1, 1, 9, 0), (0.75f, 0.66f, -16, 0.42f), (0.5f, 0.84f, 20, -0.4f), (0.45f, 0.34f, 26, 0.78f)];
        foreach (var (share, tall, lean, out_) in blocks)
        {
            float wide = width * 0.66f * share, high = height * tall;
            Lump Placed(Lump lump) => lump.Turn(y: turn + 90 * out_).Move(x, 0, z);
            var middle = new Vector3(width * out_, 0, width * out_ * 0.25f);
            Land.Add(Placed(Lump.Box(wide, high * 1.25f + 12, wide * 0.9f, 0.8f).Turn(x: lean * 0.5f, z: lean).Move(middle.X, high * 0.38f - 6, middle.Z)), 0.5f);
            // Slices off two upper corners, so that it looks split and not sawn.
            foreach (int side in (int[])[-1, 1])
                Land.Cut(Placed(Lump.Box(wide * 2, high, wide * 2, 0.2f).Turn(x: side * 24, z: side * (48 - lean))
                    .Move(middle.X + side * wide * 0.62f, high * (side < 0 ? 1.5f : 1.38f), middle.Z)), 0.3f);
        }
        return this;
    }
}
