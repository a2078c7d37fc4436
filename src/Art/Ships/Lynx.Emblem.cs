using System.Numerics;

namespace Art;

partial class Emblems
{
    /// <summary>Two slanted eyes with slits for pupils: at dusk they are all that one sees of her.</summary>
    public static readonly Vector2[][] Lynx = Eyes();

    static Vector2[][] Eyes()
    {
        var eye = Outline.Of("M 0 22 C 22 4 62 -8 100 2 C 96 40 60 62 34 54 C 18 49 6 38 0 22 Z", 4);
        var pupil = Outline.Of("M 10 0 C 24 30 24 70 10 100 C -4 70 -4 30 10 0 Z", 3);
        return [Right(eye, 0.4f, 0), Right(pupil, 0.235f, 0), Left(eye, 0.4f, 0), Left(pupil, 0.235f, 0)];

        static Vector2[] Right(Vector2[] figure, float size, float up) => figure.Select(p => new Vector2(p.X * size + 0.27f, p.Y * size + up)).ToArray();
        static Vector2[] Left(Vector2[] figure, float size, float up) => Right(figure, size, up).Select(p => p with { X = -p.X }).Reverse().ToArray();
    }
}
