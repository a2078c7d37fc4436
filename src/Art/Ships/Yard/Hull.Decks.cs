using System.Numerics;

namespace Art;

partial class Hull
{
    const float Wall = 0.55f;

    /// <summary>A deck of broad planks at a height, with the inside of the hull above it.</summary>
    public Shape Deck(float from, float to, float height, Color colour)
    {
        const int steps = 4, planks = 4;
        var boards = Enumerable.Range(0, planks * 2 - 1).Select(i =>
        {
            bool seam = i % 2 == 1;
            float left = Edge(i), right = Edge(i + 1);
            return Shape.Grid(1, steps, (column, row) =>
            {
                float along = float.Lerp(from, to, row / (float)steps);
                return Inside(along, height) with { Y = height - (seam ? 0.05f : 0) } * new Vector3(column == 0 ? left : right, 1, 1);
            }).Paint(seam ? Palette.WoodDark : colour.Mix(Palette.Wood, i % 4 == 0 ? 0.12f : 0));
        });
        var wall = Shape.Grid(steps * 2, 1, (column, row) =>
        {
            float along = float.Lerp(from, to, 1 - column / (steps * 2f));
            return Inside(along, row == 0 ? height : Sheer[along]);
        }).Paint(Palette.WoodLight.Mix(Palette.Wood, 0.5f));
        return Shape.Join(boards) + wall.WithMirror();

        static float Edge(int i)
        {
            const float seam = 0.012f;
            int plank = (i + 1) / 2;
            float middle = plank * 2f / planks - 1;
            return plank is 0 or planks ? middle : middle + (i % 2 == 1 ? -seam : seam);
        }
    }

    /// <summary>The wall across the ship where a higher deck begins.</summary>
    public Shape Bulkhead(float along, float low, float high, Color colour, bool facesBow) => Shape.Grid(4, 2, (column, row) =>
    {
        var edge = Inside(along, float.Lerp(low, high, row / 2f));
        return edge with { X = edge.X * (column / 2f - 1) * (facesBow ? -1 : 1) };
    }).Paint(colour);

    /// <summary>The thick rail on top of the planks: what hands have polished for years.</summary>
    public Shape Rail(float from, float to, Color colour) =>
        Shape.Beam(Line(from, to, 1, -0.15f), 1.0f, 0.55f, 0.16f).Paint(colour).WithMirror();

    /// <summary>A heavy band along the side.</summary>
    public Shape Wale(float from, float to, float up, float size, Color colour) =>
        Shape.Tube(Line(from, to, up, 0.1f), size * 0.6f, 5).Paint(colour).WithMirror();

    /// <summary>A place on the inner side, to starboard.</summary>
    public Vector3 Inside(float along, float height)
    {
        var side = Side(along, Up(along, height));
        return side with { X = Math.Max(0.02f, side.X - Wall) };
    }
}
