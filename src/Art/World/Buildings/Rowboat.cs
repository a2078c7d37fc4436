using System.Numerics;

namespace Art;

/// <summary>Seven metres long, bow towards +z; floats by itself.</summary>
public static class Rowboat
{
    public static Shape Build(Color paint)
    {
        Vector3[] Ribs(float z, float inner)
        {
            float half = 1.6f * MathF.Sqrt(Math.Max(0.02f, 1 - MathF.Pow(z / 3.7f, 2))) * inner, rise = 0.09f * z * z * 0.6f;
            return [new(-half, 1.2f + rise, z), new(-half * 0.75f, 0.2f + rise * 0.7f, z),
                new(0, -0.25f + rise * 0.5f, z), new(half * 0.75f, 0.2f + rise * 0.7f, z), new(half, 1.2f + rise, z)];
        }
        float[] along = [-3.4f, -2.6f, -0.8f, 1.2f, 2.7f, 3.6f];
        var hull = Shape.Loft(along.Select(z => Ribs(z, 1)).ToArray()).TwoSided().Paint(paint.Darker(0.2f), paint);
        var rails = Shape.Tube(along.Select(z => Ribs(z, 1.02f)[4]).ToArray(), 0.16f, 5).WithMirror().Paint(Palette.Parchment);
        var seats = new[] { -1.6f, 0.9f }.Select(z => Shape.Box(2.9f, 0.18f, 0.7f, 0.05f).Move(0, 0.85f, z).Paint(Palette.WoodLight));
        return Shape.Join([hull, rails, .. seats]);
    }
}
