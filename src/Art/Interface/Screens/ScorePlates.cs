using SkiaSharp;

namespace Art;

/// <summary>At the top of the fight: what it is about, and who is ahead. The own team stands left and in blue.</summary>
static partial class ScorePlates
{
    public static readonly SKRect Place = Areas.At(732, 24, 456, 96);

    /// <summary>Ships sunk, and the time that is left.</summary>
    public static void Kills(SKCanvas canvas, string time = "02:41", int own = 3, int foes = 2)
    {
        var (left, right) = Sides(canvas, Place);
        canvas.Write($"{own}", left.Inset(20, 4), Lettering.Heading.At(52));
        canvas.Write($"{foes}", right.Inset(20, 4), Lettering.Heading.At(52), 1);
        Icons.Draw(canvas, "sunk", Areas.At(left.Left + 62, left.MidY - 26, 52, 52));
        Icons.Draw(canvas, "sunk", Areas.At(right.Right - 114, left.MidY - 26, 52, 52));
        var clock = Areas.At(Place.MidX - 96, Place.Top, 192, Place.Height);
        canvas.Plate(clock);
        canvas.Write(time, clock.Inset(18, 6), Lettering.Heading.At(54), 0.5f);
    }

    /// <summary>Stars held by each team. A full row wins, if it can be kept; the middle counts down then.</summary>
    /// <param name="mine">Carried by the own ship.</param>
    public static void Stars(SKCanvas canvas, int own, int foes, int mine, int full = 25)
    {
        var place = Place.Inset(-108, 0);
        var (left, right) = Sides(canvas, place);
        Row(left, own, 0);
        Row(right, foes, 1);
        SKPoint middle = new(place.MidX, place.MidY);
        canvas.Pin(middle, 54, Palette.Ink.Mix(Palette.SeaMiddle, 0.3f));
        canvas.Line(Contour.Disc(middle, 47), Palette.Brass, 3);
        Icons.Draw(canvas, "star", Areas.Around(middle, 44).Move(0, -2));
        canvas.Write($"{mine}", Areas.Around(middle, 36), Lettering.Heading.At(44), 0.5f);

        void Row(SKRect side, int stars, float at)
        {
            var number = at == 0 ? side.FromRight(148).FromLeft(84) : side.FromLeft(148).FromRight(84);
            canvas.Write($"{stars}", number, Lettering.Heading.At(50), 0.5f);
            var cells = (at == 0 ? new SKRect(side.Left + 20, side.Top, number.Left - 8, side.Bottom) : new SKRect(number.Right + 8, side.Top, side.Right - 20, side.Bottom)).Inset(0, 26).Columns(5, 7);
            for (int i = 0; i < 5; i++)
            {
                var cell = cells[at == 0 ? i : 4 - i];
                float part = Math.Clamp(stars * 5f / full - i, 0, 1);
                canvas.Fill(Contour.Round(cell, 5), Palette.DeepInk, 0.6f);
                if (part > 0) canvas.Fill(Contour.Round(at == 0 ? cell.FromLeft(cell.Width * part) : cell.FromRight(cell.Width * part), 5), Palette.Gold);
            }
        }
    }

    /// <summary>How much of the stronghold's time each team has; the ring in the middle is the capture that goes on.</summary>
    /// <param name="holder">Who owns the place now.</param>
    public static void Stronghold(SKCanvas canvas, int own, int foes, float capture, Team by, Team? holder)
    {
        var (left, right) = Sides(canvas, Place.Inset(-24, 0));
        Share(left.FromLeft(174), own, holder == Team.Own, 0);
        Share(right.FromRight(174), foes, holder == Team.Enemy, 1);
        SKPoint middle = new(Place.MidX, Place.MidY + 6);
        canvas.Fill(Contour.Disc(middle, 62), Palette.DeepInk);
        canvas.Ring(middle, 54, 12, capture, by == Team.Own ? Palette.Own : Palette.Enemy);
        Icons.Draw(canvas, "flag", Areas.Around(middle, 33));

        void Share(SKRect area, int percent, bool holds, float at)
        {
            var text = Lettering.Heading.At(46).In(holds ? Palette.Parchment : Palette.Parchment.Mix(Palette.Ink, 0.4f));
            canvas.Write($"{percent}%", (at == 0 ? area.FromRight(130) : area.FromLeft(130)).Inset(2, 4), text, 0.5f);
            SKPoint lamp = new(at == 0 ? area.Left + 26 : area.Right - 26, area.MidY);
            if (holds) canvas.Glow(lamp, 40, Palette.Gold);
            canvas.Pin(lamp, 11, holds ? Palette.Gold : Palette.Ink);
        }
    }

    /// <summary>Stands over the place that is fought for. When one looks elsewhere, it waits at the screen's edge and points there.</summary>
    public static void Pointer(SKCanvas canvas, SKPoint to, float capture, Team by)
    {
        SKPoint at = new(to.X, to.Y - 125);
        var colour = by == Team.Own ? Palette.Own : Palette.Enemy;
        var tip = Contour.Polygon(new(at.X - 15, at.Y + 42), new(at.X + 15, at.Y + 42), new(at.X, at.Y + 66));
        canvas.Fill(tip, Palette.DeepInk, grown: 9);
        canvas.Fill(tip, colour, grown: 2);
        canvas.Fill(Contour.Disc(at, 36), Palette.DeepInk);
        canvas.Ring(at, 32, 8, capture, colour);
        Icons.Draw(canvas, "flag", Areas.Around(at, 19));
    }

    /// <summary>What just changed, or what to do now.</summary>
    public static void Advice(SKCanvas canvas, string text, float top = 132)
    {
        var style = Lettering.Title.At(28);
        float width = TextLine.Of(text, style.Face).Width * style.Size + 60;
        var area = Areas.At(960 - width / 2, top, width, 48);
        canvas.Fill(Contour.Round(area, 24), Palette.DeepInk, 0.45f);
        canvas.Write(text, area.Inset(20, 4), style, 0.5f);
    }

    static (SKRect Left, SKRect Right) Sides(SKCanvas canvas, SKRect place)
    {
        SKRect left = new(place.Left, place.Top + 8, place.MidX, place.Bottom - 8), right = left.Move(left.Width, 0);
        canvas.Shadow(Contour.Round(new(left.Left, left.Top, right.Right, left.Bottom), 16));
        foreach (var (side, colour) in ((SKRect, Color)[])[(left, Palette.OwnSail), (right, Palette.EnemySail)])
        {
            canvas.Fill(Contour.Round(side, 16), Palette.DeepInk, grown: 8);
            canvas.Fade(Contour.Round(side, 16), colour.Lighter(0.1f), colour.Darker(0.25f));
        }
        return (left, right);
    }
}
