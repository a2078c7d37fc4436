using System.Numerics;

namespace Art;

partial class Emblems
{
    public static readonly Vector2[][] Thunderhead = [Outline.Of("M 58 0 L 16 54 L 44 54 L 30 100 L 84 38 L 54 38 L 76 0 Z")];
}
