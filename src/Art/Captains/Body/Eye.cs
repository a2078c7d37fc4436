using System.Numerics;

namespace Art;

/// <summary>
/// One eye, painted in layers on a slight bulge of the face. Heights run along u, from the inner corner (-1) to the outer (1).
/// </summary>
/// <param name="side">1 the right eye, -1 the left.</param>
sealed class Eye(Eyes eyes, Skin skin, Build build, int side)
{
    static readonly Color _white = Palette.Foam.Mix(Palette.Parchment, 0.4f), _lash = Palette.DeepInk.Mix(Palette.WoodDark, 0.4f);

    readonly Vector2 _middle = new(side * eyes.Apart, eyes.Height);

    Color LidColour => build.Skin.Mix(Palette.Warn, 0.12f).Darker(0.1f);

    public Shape Open()
    {
        float iris = eyes.Wide * 0.74f;
        var look = _middle + new Vector2(eyes.Gaze.X * eyes.Wide * 0.35f, eyes.Gaze.Y * eyes.Tall * 0.3f - eyes.Tall * 0.04f);
        Color Shaded(Vector2 p) => _white.Mix(Palette.Sky.Mix(Palette.Ink, 0.3f), Math.Clamp((p.Y - _middle.Y) / eyes.Tall, 0, 1) * 0.4f);
        Color Lit(Vector2 p) => eyes.Iris.Darker(0.25f).Mix(eyes.Iris.Lighter(0.35f), Math.Clamp(0.5f - (p.Y - look.Y) / iris * 0.8f, 0, 1));
        return Shape.Join(
            Layer([.. Edge(Upper), .. Edge(Lower).Reverse()], Shaded, 0.002f),
            Disc(look, iris, 14, _ => eyes.Iris.Darker(0.5f), 0.0045f),
            Disc(look, iris * 0.84f, 13, Lit, 0.006f),
            Disc(look, iris * 0.5f, 10, _ => Palette.DeepInk, 0.0075f),
            // The sun stands at the viewer's upper left, whichever eye it is.
            Disc(look + new Vector2(0.36f, 0.44f) * iris, iris * 0.3f, 7, _ => Palette.Foam, 0.009f, Finish.Lamp),
            Disc(look - new Vector2(0.4f, 0.46f) * iris, iris * 0.14f, 5, _ => Palette.Foam, 0.009f, Finish.Lamp),
            eyes.Lid > 0.04f ? Layer([.. Edge(Brim), .. Edge(Upper).Reverse()], _ => LidColour, 0.008f) : Shape.Empty,
            Lashes(Upper, 0.008f));
    }

    /// <summary>Stands out far enough to cover the lashes of the open eye.</summary>
    public Shape Closed()
    {
        float Shut(float u) => -eyes.Tall * 0.42f * (1 - u * u);
        return Layer([.. Edge(Brim), .. Edge(u => -Brim(u)).Reverse()], _ => LidColour, 0.02f) + Lashes(Shut, 0.024f);
    }

    float Brim(float u) => eyes.Tall * MathF.Pow(Math.Max(0, 1 - MathF.Pow(MathF.Abs(u), 2.1f)), 1 / 2.1f);
    float Lower(float u) => Math.Max(-Brim(u), -eyes.Tall * (1 - 1.1f * eyes.Cheer * (1 - 0.45f * u * u)));
    float Upper(float u) => Math.Max(Lower(u), Math.Min(Brim(u), eyes.Tall * (1 - 2 * eyes.Lid - 0.18f * u * u) + eyes.Anger * eyes.Wide * u));

    /// <summary>Closer together near the corners, where the line bends most.</summary>
    IEnumerable<Vector2> Edge(Func<float, float> line)
    {
        int half = build.Sides(5);
        return Enumerable.Range(-half, 2 * half + 1).Select(i => MathF.Sin(i * MathF.PI / 2 / half)).Select(u => _middle + new Vector2(side * u * eyes.Wide, line(u)));
    }

    float Bulge(Vector2 p) => eyes.Lift + eyes.Wide * 0.26f * Math.Max(0, 1 - ((p - _middle) / new Vector2(eyes.Wide, eyes.Tall) / 1.05f).LengthSquared());

    /// <summary>A disc as far as the lids let it be seen.</summary>
    Shape Disc(Vector2 at, float radius, int corners, Func<Vector2, Color> brush, float lift, Finish? finish = null)
    {
        return Layer(Outline.Disc(radius, build.Sides(corners)).Select(p => Within(at + p)).ToArray(), brush, lift, finish);

        Vector2 Within(Vector2 p)
        {
            float u = Math.Clamp((p.X - _middle.X) * side / eyes.Wide, -1, 1);
            return new(_middle.X + side * u * eyes.Wide, _middle.Y + Math.Clamp(p.Y - _middle.Y, Lower(u), Upper(u)));
        }
    }

    Shape Layer(Vector2[] figure, Func<Vector2, Color> brush, float lift, Finish? finish = null) =>
        skin.Lay(Tidy(figure), brush, p => lift + Bulge(p), finish ?? new Finish(0.25f));

    Shape Lashes(Func<float, float> along, float lift)
    {
        var line = Edge(along).ToList();
        if (eyes.Wing > 0) line.AddRange([line[^1] + new Vector2(side * 0.5f, 0.2f) * eyes.Wing, line[^1] + new Vector2(side, 0.75f) * eyes.Wing]);
        var path = line.Select(p => skin.At(p, lift + Bulge(p))).ToArray();
        return Shape.Tube(path, t => eyes.Lash * Math.Min(1.1f, 0.35f + 2 * t) * Math.Min(1, (1.03f - t) * 4.5f), 4).Paint(_lash);
    }

    /// <summary>Without corners that fell together, and counter-clockwise.</summary>
    static Vector2[] Tidy(Vector2[] figure)
    {
        var kept = figure.Where((p, i) => Vector2.Distance(p, figure[(i + 1) % figure.Length]) > 0.0008f).ToArray();
        float area = kept.Select((p, i) => Outline.Cross(Vector2.Zero, p, kept[(i + 1) % kept.Length])).Sum();
        return area < 0 ? kept.Reverse().ToArray() : kept;
    }
}
