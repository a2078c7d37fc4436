using SkiaSharp;

namespace Art;

/// <summary>A player in the lists after a battle. The right column is the left one in a mirror, so that the ships face each other.</summary>
readonly record struct ResultRow(SKRect Area, BattleRecord Record, bool Mirrored)
{
    bool Own => Record.Mate == Mate.Own;

    /// <summary>A place, counted from the row's outer end.</summary>
    public SKRect Place(float from, float width) => Place(Area, from, width);

    SKRect Place(SKRect part, float from, float width) => Areas.At(Mirrored ? part.Right - from - width : part.Left + from, part.Top, width, part.Height);

    /// <param name="lit">Whom the eye should find first.</param>
    public void DrawPlate(SKCanvas canvas, Color colour, bool lit)
    {
        var plate = Contour.Round(Area, 16);
        canvas.Shadow(plate, 4, 5);
        canvas.Fill(plate, lit ? Palette.Gold : Palette.DeepInk, grown: lit ? 8 : 5);
        canvas.Fade(plate, colour.Mix(Palette.Ink, lit ? 0.35f : 0.62f), colour.Mix(Palette.DeepInk, lit ? 0.55f : 0.78f));
    }

    public void DrawShip(SKCanvas canvas, float from, Team team)
    {
        var ship = Record.Mate.Ship();
        ship.Team = team;
        new Cutout(ship, heading: Mirrored ? 120 : 240).Draw(canvas, Place(from, Area.Height * 1.15f).Move(0, -6));
    }

    public void DrawCaptain(SKCanvas canvas, float from, Color colour)
    {
        var middle = Place(from, 84).Middle();
        var face = Contour.Disc(middle, 42);
        canvas.Fill(face, Palette.DeepInk, grown: 8);
        canvas.Fade(face, colour.Lighter(0.55f), colour.Lighter(0.1f));
        // The head alone: hats and hair tell captains apart.
        var head = Record.Captain().Make().All().First(p => p.Part.Name == "head").Part;
        new Cutout(new Actor(head) { Floats = false }, heading: 192, pitch: 4).Draw(canvas, Areas.At(middle.X - 46, middle.Y - 58, 92, 94));
    }

    /// <summary>Who it was: the name, and below what one may want to know about him or do.</summary>
    public void DrawMate(SKCanvas canvas, float from, bool flag, bool reporting)
    {
        var place = Place(from, 216);
        canvas.Write(Record.Mate.Name, Areas.At(place.Left, place.MidY - 60, place.Width, 62),
            Lettering.Title.At(32).In(Own ? Palette.Confirm.Mix(Palette.Gold, 0.35f).Lighter(0.25f) : Palette.Parchment), Mirrored ? 1 : 0);

        var below = Areas.At(place.Left, place.MidY - 7, place.Width, 62);
        Icons.Draw(canvas, $"league-{Record.Mate.League}", Place(below, 0, 44));
        float next = 58;
        if (flag)
        {
            var cloth = Place(below, next, 42).Inset(0, 17);
            canvas.Fill(Contour.Round(cloth, 3), Palette.DeepInk, grown: 4);
            NationalFlags.Draw(canvas, Record.Mate.Country, cloth);
            next += 55;
        }
        if (!Own && !Record.Friend) next = DrawPress(canvas, below, next, ButtonLook.Plain, "friends");
        if (!Own && reporting) DrawPress(canvas, below, next, ButtonLook.Warn, "report");
    }

    float DrawPress(SKCanvas canvas, SKRect below, float from, ButtonLook look, string icon)
    {
        canvas.RoundButton(Place(below, from, 54).Middle(), 27, look, icon);
        return from + 58;
    }
}
