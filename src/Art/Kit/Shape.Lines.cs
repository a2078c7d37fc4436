using System.Numerics;

namespace Art;

partial class Shape
{
    public static Shape Tube(Vector3[] path, float radius, int sides = 6) => Tube(path, _ => radius, sides);

    /// <summary>A round rod along a path; the radius may change from 0 (start) to 1 (end). Its ends are closed.</summary>
    public static Shape Tube(Vector3[] path, Func<float, float> radius, int sides = 8)
    {
        var across = new Vector3[path.Length];
        var side = MathF.Abs(Curve.Direction(path, 0).Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY;
        for (int i = 0; i < path.Length; i++)
        {
            var ahead = Curve.Direction(path, i);
            across[i] = side = Vector3.Normalize(side - ahead * Vector3.Dot(side, ahead));
        }
        return Grid(sides, path.Length + 1, (column, row) =>
        {
            int i = Math.Clamp(row - 1, 0, path.Length - 1);
            float r = row == 0 || row == path.Length + 1 ? 0 : radius(i / (path.Length - 1f));
            var (sin, cos) = MathF.SinCos(column % sides * MathF.Tau / sides);
            return path[i] + r * (sin * across[i] + cos * Vector3.Cross(Curve.Direction(path, i), across[i]));
        }, crease: Round(sides));
    }

    /// <summary>A bevelled beam that keeps upright along a path: rails, wales, keels.</summary>
    public static Shape Beam(Vector3[] path, float width, float height, float bevel = 0.1f)
    {
        float w = width / 2, h = height / 2, b = Math.Min(bevel, Math.Min(w, h) * 0.7f);
        Vector2[] section = [new(b - w, h), new(w - b, h), new(w, h - b), new(w, b - h), new(w - b, -h), new(b - w, -h), new(-w, b - h), new(-w, h - b)];
        return Grid(8, path.Length + 1, (column, row) =>
        {
            int i = Math.Clamp(row - 1, 0, path.Length - 1);
            var ahead = Curve.Direction(path, i);
            var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
            var corner = row == 0 || row == path.Length + 1 ? Vector2.Zero : section[column % 8];
            return path[i] + right * corner.X + Vector3.Cross(ahead, right) * corner.Y;
        }, (column, _) => column % 8 is 0 or 1 or 2 or 7 ? 0.8f : 0);
    }

    /// <summary>A skin over cross sections that all have the same number of points. It turns its face outwards by itself.</summary>
    public static Shape Loft(params Vector3[][] sections)
    {
        var skin = Grid(sections[0].Length - 1, sections.Length - 1, (column, row) => sections[row][column]);
        var middle = sections.SelectMany(s => s).Aggregate(Vector3.Zero, (sum, p) => sum + p) / (sections.Length * sections[0].Length);
        return skin.Vertices.Sum(v => Vector3.Dot(v.Normal, v.Position - middle)) < 0 ? skin.Reversed().Smooth() : skin;
    }
}
