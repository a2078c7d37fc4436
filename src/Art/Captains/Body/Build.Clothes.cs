using System.Numerics;

namespace Art;

partial record Build
{
    const float Thick = 0.026f;

    /// <summary>Cloth around the whole trunk between two heights (0 hips, 1 neck); below 0 it hangs free as a skirt.</summary>
    /// <param name="loose">How far it stands off, from 0 (lower hem) to 1 (upper hem).</param>
    public Shape Wear(float from, float to, Func<float, float> loose, int rows = 6, int sides = 14)
    {
        (rows, sides) = (Sides(rows), Sides(sides));
        return Shape.Grid(sides, rows + 2, (column, row) =>
        {
            float t = Math.Clamp((row - 1f) / rows, 0, 1);
            return On(float.Lerp(from, to, t), column % sides * 360f / sides, loose(t) - (row == 0 || row == rows + 2 ? Thick * 2 : 0));
        }, (_, row) => row == 1 || row == rows + 1 ? 0.5f : 0);
    }

    public Shape Wear(float from, float to, float loose = 0.012f, int rows = 6, int sides = 14) => Wear(from, to, _ => loose, rows, sides);

    /// <summary>Knitted in rings of two colours, the first one lowest.</summary>
    public Shape Stripes(float from, float to, int count, Color first, Color second, float loose = 0.014f)
    {
        float step = (to - from) / count;
        return Shape.Join(Enumerable.Range(0, count).Select(i => Wear(from + i * step, from + (i + 1) * step, loose, 1).Paint(i % 2 == 0 ? first : second)));
    }

    /// <summary>
    /// Cloth that covers only part of the way round, in degrees from the front: a coat is (25, 335), a bib (-50, 50).
    /// Its inside shows, so it runs round, turns at the edge and comes back.
    /// </summary>
    public Shape Drape(float from, float to, float start, float end, Func<float, float> loose, int rows = 6, int sides = 12)
    {
        (rows, sides) = (Sides(rows), Sides(sides));
        int round = sides * 2 + 2;
        return Shape.Grid(round, rows + 2, (column, row) =>
        {
            int at = column % round;
            bool inside = at > sides, hem = row == 0 || row == rows + 2;
            float t = Math.Clamp((row - 1f) / rows, 0, 1), around = (inside ? round - 1 - at : at) / (float)sides;
            return On(float.Lerp(from, to, t), float.Lerp(start, end, around), loose(t) - (hem ? Thick / 2 : inside ? Thick : 0));
        }, (column, row) => column % round == 0 || column == sides || row == 1 && column < sides ? 0.6f : 0);
    }

    /// <summary>A strap over the trunk, given by angles (0 ahead, 90 left, 180 behind) and heights.</summary>
    public Shape Strap(float width, float loose, params (float Angle, float Up)[] way)
    {
        var path = Curve.Smooth(Sides(way.Length * 2), way.Select(w => new Vector3(w.Angle, w.Up, 0)).ToArray()).Select(w => On(w.Y, w.X, loose)).ToArray();
        var core = new Vector3(0, Legs + Torso * 0.7f, 0);
        float h = width / 2;
        Vector2[] section = [new(-h, 0), new(-h * 0.8f, Thick / 2), new(h * 0.8f, Thick / 2), new(h, 0), new(h * 0.8f, -Thick), new(-h * 0.8f, -Thick)];
        return Shape.Grid(6, path.Length - 1, (column, row) =>
        {
            var ahead = Curve.Direction(path, row);
            var away = path[row] - core with { Y = Math.Min(path[row].Y, core.Y) };
            away = Vector3.Normalize(away - ahead * Vector3.Dot(away, ahead));
            return path[row] + Vector3.Cross(away, ahead) * section[column % 6].X + away * section[column % 6].Y;
        }, (column, _) => column % 6 is 0 or 3 ? 0.5f : 0);
    }

    /// <summary>A place on the trunk or on what is worn over it: for buttons, badges and pockets.</summary>
    public Vector3 On(float up, float angle, float loose) => At(up).Looser(loose).Point(angle, Legs + up * Torso);
}
