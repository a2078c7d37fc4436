using System.Numerics;

namespace Art;

/// <summary>A hit: a star of light, a ball of fire with dark knobs and hot seams, planks that fly, smoke that remains.</summary>
public sealed class Explosion : Effect
{
    const float Size = 15;

    public override Model Make()
    {
        float spread = 0.35f + 0.65f * Over(0, 0.5f), thick = (0.4f + 0.6f * Over(0, 0.25f)) * (1 - Over(0.62f, 1)),
        flash = Shown(0.06f, 0.1f) * (1 - Over(0.14f, 0.38f));
        var parts = new List<Shape>();
        if (thick > 0.05f) parts.Add(Cloud(spread, thick));
        if (flash > 0.05f)
            parts.AddRange(Enumerable.Range(0, 18).Select(i => Spark.Spike(Direction(i, 24), Size * flash * (i % 3 == 0 ? 2.3f : 1.7f), Size * 0.13f * flash)));
        parts.AddRange(Enumerable.Range(0, 11).Select(Plank));
        return new("explosion", Shape.Join(parts));
    }

    Shape Cloud(float spread, float thick)
    {
        const int balls = 22;
        var clay = new Clay { Soft = 0.7f }.Add(Lump.Ball(Size * 0.55f * thick * (1 - 0.5f * Phase)));
        for (int i = 0; i < balls; i++)
        {
            var at = Direction(i, balls + 5) * Size * spread * (0.5f + 0.3f * Noise.At(i, 2)) + new Vector3(0, Size * 0.7f * Over(0.2f, 1), 0);
            clay.Add(Lump.Ball(Size * thick * (0.2f + 0.2f * Noise.At(i, 1))).Move(at.X, at.Y, at.Z));
        }
        // Cools from the outside in: first all fire, at last only seams between grey clouds.
        float cold = Size * spread * (1.02f - 0.62f * Over(0.2f, 0.75f)), rise = Size * 0.7f * Over(0.2f, 1);
        float Heat(Vertex v) => cold - (v.Position - new Vector3(0, rise, 0)).Length()
            + Size * 0.12f * MathF.Sin(v.Position.X * 0.7f) * MathF.Cos(v.Position.Y * 0.6f);
        var smoke = Palette.WoodDark.Mix(Palette.Ink, 0.45f);
        return clay.Mold(Size * 0.07f).Paint(v => smoke.Lighter(0.16f + 0.2f * v.Normal.Y)).Finish(new Finish(Sheer: 0.3f))
            .Glowing(v => Heat(v) + Size * 0.22f, Palette.Warn.Mix(Palette.EnemySail, 0.4f), 0.7f)
                .Glowing(v => Heat(v) + Size * 0.06f, Palette.Action, 0.85f).Glowing(v => Heat(v) - Size * 0.1f, Palette.Gold.Lighter(0.5f), 1);
    }

    Shape Plank(int i)
    {
        var way = Direction(i, 15) + new Vector3(0, 0.4f, 0);
        var at = way * Size * 2.3f * MathF.Sqrt(Phase) - new Vector3(0, 26 * Phase * Phase, 0);
        return Shape.Box(0.9f, 0.45f, 3 + 2.4f * Noise.At(i, 8), 0.1f).Turn(x: 700 * Phase * (0.5f + Noise.At(i, 3)), y: i * 70, z: i * 40)
            .Move(at).Paint(i % 3 == 0 ? Palette.WoodLight : Palette.Wood);
    }
}
