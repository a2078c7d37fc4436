using SkiaSharp;

namespace Art;

/// <summary>
/// Any picture of the game, sawn into 2 × 2 pieces that hold each other. They count from the upper left, row after row; each is as large as the whole,
/// so that they fit when they lie on each other.
/// </summary>
static class SawnPicture
{
    public static FlatThing? Piece(int number, string path) => FlatThings.Find(path) is not { } picture ? null : new("a piece of a picture", (canvas, area) =>
    {
        var piece = Sawn(area, (number - 1) % 2, (number - 1) / 2);
        canvas.Shadow(piece, 5, 5);
        canvas.Within(piece, () =>
        {
            canvas.Fade(Contour.Box(area), Palette.Horizon, Palette.SeaBright);
            picture.Draw(canvas, area);
            canvas.Line(piece, Palette.DeepInk, 8, 0.85f);
            canvas.Save();
            canvas.Translate(4, 5);
            canvas.Line(piece, Palette.Foam, 3, 0.5f);
            canvas.Restore();
        });
    }) { Size = picture.Size };

    /// <summary>Where a piece is missing.</summary>
    public static FlatThing Gap(int number) => new("where a piece of a picture is missing", (canvas, area) =>
    {
        var piece = Sawn(area, (number - 1) % 2, (number - 1) / 2);
        canvas.Fill(piece, Palette.WoodDark, 0.7f);
        canvas.Line(piece, Palette.Gold, 7);
    });

    static SKPath Sawn(SKRect area, int column, int row)
    {
        float width = area.Width / 2, height = area.Height / 2, knob = Math.Min(width, height) * 0.15f;
        var body = Areas.At(area.Left + column * width, area.Top + row * height, width, height);
        // Every second piece reaches out to its side, the others upwards and downwards.
        int across = column == 0 ? 1 : -1, down = row == 0 ? 1 : -1;
        bool sideways = column == row;
        SKPath Knob(SKPoint seam, int x, int y) => Contour.Disc(new(seam.X + x * knob * 1.15f, seam.Y + y * knob * 1.15f), knob)
            .Op(Contour.Box(Areas.Around(new(seam.X + x * knob * 0.2f, seam.Y + y * knob * 0.2f), knob * 0.56f)), SKPathOp.Union);
        var beside = Knob(new(area.MidX, body.MidY), sideways ? across : -across, 0);
        var below = Knob(new(body.MidX, area.MidY), 0, sideways ? -down : down);
        return Contour.Box(body).Op(beside, sideways ? SKPathOp.Union : SKPathOp.Difference).Op(below, sideways ? SKPathOp.Difference : SKPathOp.Union);
    }
}
