using System.Numerics;

namespace Art;

/// <summary>A toy shop's shelves in front of the camera at -z: what is put on them is made as large as its place allows.</summary>
public sealed class Showcase(int columns, int rows)
{
    const float Width = 10.4f, Height = 10.2f, Board = 0.8f, Deep = 7;

    readonly List<Actor> _things = [];

    public IEnumerable<Actor> Actors => [new Actor(Shelves()) { Floats = false }, .. _things];

    public View View
    {
        get
        {
            var middle = new Vector3(0, rows * Height / 2 - 1.3f, 0);
            return new(middle + new Vector3(0, 9, -190), middle, Angle: 2 * float.RadiansToDegrees(MathF.Atan(rows * Height / 2 / 186)));
        }
    }

    /// <param name="column">From the left; half columns are fine.</param>
    /// <param name="row">From the top.</param>
    /// <param name="turn">Shows a little of its side.</param>
    /// <param name="tip">Leans it towards the camera, for flat things.</param>
    public void Put(Model thing, float column, int row, float size = 1, float turn = 24, float tip = 0)
    {
        var whole = thing.Whole().Turn(x: -tip).Turn(y: turn);
        // Rays of light may reach beyond the place.
        var solid = Shape.Join(thing.All().Where(p => p.Part.Name != "light").Select(p => p.Part.Shape.Place(p.Place))).Turn(x: -tip).Turn(y: turn);
        var (low, high) = solid.Bounds();
        float scale = size * Math.Min((Width - 1.3f) / (high.X - low.X), (Height - 2) / (high.Y - low.Y));
        var foot = new Vector3((low.X + high.X) / 2, low.Y, (low.Z + high.Z) / 2) * scale;
        var place = new Vector3((column + 0.5f - columns / 2f) * Width, (rows - 1 - row) * Height, 0);
        _things.Add(new Actor(new Model(thing.Name, whole.Scale(scale).Move(-foot))) { At = place, Floats = false });
    }

    Model Shelves()
    {
        float wide = columns * Width + 24;
        var boards = Enumerable.Range(0, rows + 1).Select(i => Shape.Box(wide, Board, Deep + 5, 0.15f)
            .Move(0, i * Height - Board / 2, 2.5f).Paint(Palette.WoodLight));
        var back = Enumerable.Range(0, (int)(wide / 5) + 1)
            .Select(i => Shape.Box(5, rows * Height + 8, 0.6f, 0).Move(i * 5 - wide / 2, rows * Height / 2, 8 + 0.3f * Noise.At(i, 2))
            .Paint(Palette.SeaMiddle.Mix(Palette.Sky, 0.3f + 0.1f * Noise.At(i, 1))));
        return new Model("shelves", Shape.Join([.. boards, .. back])).Shaded();
    }
}
