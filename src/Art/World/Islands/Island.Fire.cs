using System.Numerics;

namespace Art;

partial class Island
{
    static readonly Color _ember = Palette.Warn.Mix(Palette.EnemySail, 0.4f), _melt = Palette.Gold.Lighter(0.25f);

    /// <summary>Streams of glowing rock that wind down from a crater, and the lake within it.</summary>
    public Island Lava(float height, float crater, float x = 0, float z = 0, params float[] headings)
    {
        // Cut sharply: streams are as narrow as the land's triangles, which would slide across them.
        _last.Add(shape => shape.Glowing(v => Stream(v.Position, 2.6f), _ember, 0.9f, slide: 0).Glowing(v => Stream(v.Position, 0), _melt, 0.9f, slide: 0));
        return this;

        // Above zero within the stream; wider where it slows down at the foot.
        float Stream(Vector3 p, float rim)
        {
            float away = MathF.Sqrt((p.X - x) * (p.X - x) + (p.Z - z) * (p.Z - z));
            if (away < crater * 0.9f) return height - crater * 0.9f - p.Y + rim;
            float heading = MathF.Atan2(p.X - x, p.Z - z) + 0.22f * MathF.Sin(away * 0.11f), nearest = 9;
            foreach (float stream in headings) nearest = Math.Min(nearest, MathF.Abs(MathF.IEEERemainder(heading - float.DegreesToRadians(stream), MathF.Tau)));
            return 2.2f + away * 0.028f + rim - nearest * away;
        }
    }
}
