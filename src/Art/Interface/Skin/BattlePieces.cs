using SkiaSharp;

namespace Art;

/// <summary>The pieces that only a fight needs: what lies over the sea must be found without being looked at.</summary>
static class BattlePieces
{
    const int IceCorners = 26, BurstCorners = 24;

    static readonly SKPath _heart = SKPath.ParseSvgPathData("M0 40 C-52 6 -46 -36 -20 -36 C-8 -36 -2 -28 0 -20 C2 -28 8 -36 20 -36 C46 -36 52 6 0 40 Z");

    static readonly SKPath _cloth = SKPath.ParseSvgPathData("M-25 -42 C-8 -52 12 -30 42 -42 L33 -19 L42 6 C12 18 -8 -6 -25 4 Z");

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Quiet"] = new("behind what is used between shots, and behind words over the sea", (canvas, area) => canvas.Fill(Contour.Round(area, area.Height / 2), Palette.DeepInk, 0.45f)) { Size = new(72, 72) },
        ["Cancel"] = new("where a held weapon is let go without a shot", (canvas, area) => Cancel(canvas, area, 0.6f)) { Size = new(114, 114) },
        ["CancelOver"] = new("the same with the finger over it", (canvas, area) => Cancel(canvas, area, 0.9f, Palette.Warn.Darker(0.4f))) { Size = new(114, 114) },
        ["KeyCap"] = new("a key of the keyboard, with its sign on it", KeyCap) { Size = new(36, 36) },
        ["KeyArrow"] = new("the sign of an arrow key, pointing right", (canvas, area) => canvas.Fill(Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.MidY), new(area.Left, area.Bottom)), Palette.Ink)) { Size = new(14, 16) },
        ["Frost"] = new("ice over a round control", (canvas, area) => Frost(canvas, area.Middle(), area.Height / 2)),
        ["Seal"] = new("an enemy's seal over a round control", (canvas, area) => canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Violet.Darker(0.55f), 0.86f)),
        ["Heat"] = new("the track of a crossbow's heat, a ring open below", (canvas, area) => Gauge(canvas, area, Palette.DeepInk, 19, 0.8f)),
        ["HeatFull"] = new("its filling, with FillKind.Radial", (canvas, area) => Gauge(canvas, area, Palette.Action, 10, 1)),

        ["AimRing"] = new("around a held weapon", AimRing),
        ["AimArrow"] = new("turns around it and tells where the shot will go", (canvas, area) => Head(canvas, Contour.Polygon(new(area.MidX, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom)), Palette.Foam, 11)) { Size = new(44, 28) },

        ["TillerTrack"] = new("the way of the tiller, on the screen's lower edge", TillerTrack) { Size = new(456, 300) },
        ["Tiller"] = new("the tiller, turning about its foot", Tiller) { Size = new(108, 270) },
        ["TurnArrow"] = new("which way she turns", (canvas, area) => Head(canvas, Arrow(area), Palette.Own, 12)) { Size = new(56, 60) },
        ["Wheel"] = new("the ship's wheel", (canvas, area) => Wheel(canvas, area.Middle(), area.Height / 2)),
        ["WheelRing"] = new("lies around it", (canvas, area) =>
        {
            canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2 - 14), Palette.DeepInk, 0.35f);
            canvas.Line(Contour.Disc(area.Middle(), area.Height / 2 - 9), Palette.DeepInk, 18, 0.42f);
        }),

        ["MarkCorner"] = new("the upper left corner of the mark on a target; the colour comes from the image", (canvas, area) =>
        {
            var hook = Contour.Built(b => { b.MoveTo(area.Left, area.Bottom); b.LineTo(area.Left, area.Top); b.LineTo(area.Right, area.Top); });
            canvas.Line(hook, Palette.DeepInk, 17, 0.85f);
            canvas.Line(hook, Palette.Parchment, 9);
        }) { Size = new(30, 30) },
        ["MarkRing"] = new("the track of the guns' reload around it", (canvas, area) => canvas.Line(Contour.Disc(area.Middle(), area.Height / 2 - 7), Palette.DeepInk, 14, 0.55f)),
        ["MarkRingFull"] = new("its filling, with FillKind.Radial", (canvas, area) => canvas.Line(Contour.Disc(area.Middle(), area.Height / 2 - 7), Palette.Parchment, 7, 0.95f)),
        ["MarkArrow"] = new("points down at a target that is near enough", (canvas, area) => Head(canvas, Contour.Polygon(new(area.Left, area.Top), new(area.Right, area.Top), new(area.MidX, area.Bottom)), Palette.Parchment, 9)) { Size = new(24, 18) },
        ["MarkBarb"] = new("closes in from the left where a crossbow aims", (canvas, area) => Head(canvas, Contour.Polygon(new(area.Right, area.MidY), new(area.Left, area.Top), new(area.Left + 12, area.MidY), new(area.Left, area.Bottom)), Palette.Parchment, 10)) { Size = new(44, 40) },
        ["MarkDot"] = new("the middle of a crossbow's aim", (canvas, area) => Head(canvas, Contour.Disc(area.Middle(), area.Height / 2), Palette.Parchment, 7)) { Size = new(14, 14) },

        ["Burst"] = new("behind the number of a critical hit", Burst) { Size = new(196, 116) },
        ["Heart"] = new("how much of the own ship is left", Heart) { Size = new(96, 96) },
        ["BarHull"] = new("green: the own ship's hit points", (canvas, area) => canvas.Filling(area, Palette.Confirm.Lighter(0.05f))),
        ["BarShield"] = new("a shield over hit points", (canvas, area) => canvas.Fill(Contour.Round(area, area.Height / 2), Palette.Foam, 0.95f)),
        ["BarSplit"] = new("parts a bar into equal pieces", (canvas, area) => canvas.Fill(Contour.Box(area), Palette.DeepInk, 0.75f)) { Size = new(3, 30) },
        ["Buoy"] = new("a life-buoy that holds the seconds until the return", (canvas, area) => Buoy(canvas, area.Middle(), area.Height / 2)),
        ["Medal"] = new("in the middle of a score plate: what the battle is about, with the track of a ring around it", Medal) { Size = new(124, 124) },
        ["MedalFull"] = new("the ring's filling, with FillKind.Radial; the colour comes from the image", (canvas, area) => canvas.Line(Contour.Disc(area.Middle(), area.Height * 0.38f), Palette.Parchment, area.Height * 0.08f)) { Size = new(124, 124) },
        ["GoalFlag"] = new("a flag to be won; the colour comes from the image", GoalFlag) { Size = new(72, 72) },
        ["Cell"] = new("one of several that fill as a team collects", (canvas, area) => canvas.Fill(Contour.Round(area, 7), Palette.Gold)) { Size = new(27, 29) },
        ["CellFree"] = new("the hollow for it", (canvas, area) => canvas.Fill(Contour.Round(area, 7), Palette.DeepInk, 0.5f)) { Size = new(27, 29) },
        ["SideOwn"] = new("the own half of a score plate", (canvas, area) => Side(canvas, area, Palette.OwnSail)),
        ["SideEnemy"] = new("the enemy's half", (canvas, area) => Side(canvas, area, Palette.EnemySail)),
    };

    static Color Violet => Palette.Quality[2].Mix(Palette.OwnSail, 0.45f);

    static void Head(SKCanvas canvas, SKPath figure, Color colour, float edge)
    {
        canvas.Fill(figure, Palette.DeepInk, 0.85f, grown: edge);
        canvas.Fill(figure, colour, grown: 2);
    }

    static void Cancel(SKCanvas canvas, SKRect area, float dark, Color? colour = null)
    {
        canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), colour ?? Palette.DeepInk, dark);
        canvas.Line(Contour.Disc(area.Middle(), area.Height / 2 - 4), Palette.Warn, 7);
        Icons.Draw(canvas, "close", Areas.Around(area.Middle(), area.Height * 0.27f));
    }

    static void KeyCap(SKCanvas canvas, SKRect area)
    {
        const float rim = 9;
        canvas.Fill(Contour.Round(area, rim), Palette.DeepInk, grown: 6);
        canvas.Fill(Contour.Round(area, rim), Palette.ParchmentShade);
        canvas.Fill(Contour.Round(Areas.At(area.Left, area.Top, area.Width, area.Height - 4), rim), Palette.Parchment);
    }

    /// <summary>Ice grows from the rim inwards, so that one still sees what is under it.</summary>
    static void Frost(SKCanvas canvas, SKPoint at, float radius)
    {
        var hole = Contour.Polygon([.. Enumerable.Range(0, IceCorners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + 0.7f * Noise.At(i, 2)) * MathF.Tau / IceCorners);
            float reach = radius * (1 - 0.4f * (i % 2 == 0 ? 0.25f + 0.3f * Noise.At(i, 5) : 0.7f + 0.5f * Noise.At(i, 3)));
            return new SKPoint(at.X + sin * reach, at.Y - cos * reach);
        })]);
        var rim = Contour.Disc(at, radius);
        canvas.Fill(rim, Palette.Own.Mix(Palette.Foam, 0.4f), 0.42f);
        canvas.Within(rim, () =>
        {
            canvas.Fade(rim.Op(hole, SKPathOp.Difference), Palette.Foam, Palette.Sky.Mix(Palette.Foam, 0.45f), 0.97f, 0.97f);
            canvas.Line(hole, Palette.SeaMiddle, 3, 0.3f);
            canvas.Line(Contour.Arc(at, radius * 0.92f, -60, 70), Palette.Foam, radius * 0.07f);
        });
    }

    static void Gauge(SKCanvas canvas, SKRect area, Color colour, float width, float opacity) =>
        canvas.Line(Contour.Arc(area.Middle(), area.Height / 2 - 10, -125, 250), colour, width, opacity);

    static void AimRing(SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Disc(area.Middle(), area.Height / 2), Palette.Own, 0.2f);
        canvas.Line(Contour.Disc(area.Middle(), area.Height / 2), Palette.Foam, 4, 0.75f);
    }

    /// <summary>Around the tiller's foot, in the middle of the lower edge.</summary>
    static void TillerTrack(SKCanvas canvas, SKRect area)
    {
        SKPoint pivot = new(area.MidX, area.Bottom);
        float size = area.Height / 300, reach = 216 * size;
        const float full = 50;
        canvas.Line(Contour.Arc(pivot, reach, -full, 2 * full), Palette.DeepInk, 66 * size, 0.42f);
        for (int mark = -2; mark <= 2; mark++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(mark * full / 2));
            canvas.Fill(Contour.Disc(new(pivot.X + sin * reach, pivot.Y - cos * reach), (mark == 0 ? 7 : 5) * size), Palette.Parchment, 0.7f);
        }
    }

    static void Tiller(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Bottom);
        var arm = Contour.Polygon(new(-23, 0), new(-15, -178), new(15, -178), new(23, 0));
        canvas.Shadow(arm, 6, 8);
        canvas.Fill(arm, Palette.DeepInk, grown: 10);
        canvas.Fill(arm, Palette.Wood);
        canvas.Fill(Contour.Polygon(new(-17, 0), new(-10, -176), new(0, -176), new(-2, 0)), Palette.WoodLight);
        var band = Contour.Round(Areas.At(-22, -186, 44, 22), 8);
        canvas.Fill(band, Palette.DeepInk, grown: 8);
        canvas.Fill(band, Palette.Brass);
        canvas.Pin(new(0, -216), 40, Palette.WoodLight);
        canvas.Fill(Contour.Disc(new(-12, -229), 10), Palette.Foam, 0.6f);
        canvas.Pin(default, 54, Palette.Brass);
        canvas.Restore();
    }

    static SKPath Arrow(SKRect area) => Contour.Polygon(
        new(area.MidX, area.Top), new(area.Right, area.MidY + 4), new(area.MidX + 11, area.MidY + 4), new(area.MidX + 11, area.Bottom),
        new(area.MidX - 11, area.Bottom), new(area.MidX - 11, area.MidY + 4), new(area.Left, area.MidY + 4));

    static void Wheel(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Save();
        canvas.Translate(middle);
        var spokes = Contour.Built(b =>
        {
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                b.MoveTo(0, 0);
                b.LineTo(sin * radius * 0.94f, -cos * radius * 0.94f);
            }
        });
        var rim = Contour.Disc(default, radius * 0.66f);
        canvas.Line(spokes, Palette.DeepInk, radius * 0.17f + 9);
        canvas.Line(rim, Palette.DeepInk, radius * 0.2f + 9);
        canvas.Line(spokes, Palette.Wood, radius * 0.17f);
        canvas.Line(spokes, Palette.WoodLight, radius * 0.07f, 0.8f);
        canvas.Line(rim, Palette.Wood, radius * 0.2f);
        canvas.Line(Contour.Disc(default, radius * 0.69f), Palette.WoodLight, radius * 0.1f);
        canvas.Line(rim, Palette.Brass, radius * 0.035f);
        canvas.Pin(default, radius * 0.2f, Palette.Brass);
        canvas.Fill(Contour.Disc(new(0, -radius * 0.9f), radius * 0.085f), Palette.Warn);
        canvas.Restore();
    }

    static void Burst(SKCanvas canvas, SKRect area)
    {
        var burst = Contour.Polygon([.. Enumerable.Range(0, BurstCorners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / BurstCorners + 0.1f);
            float reach = i % 2 == 0 ? 0.5f : 0.37f;
            return new SKPoint(area.MidX + sin * reach * area.Width, area.MidY - cos * reach * area.Height);
        })]);
        canvas.Fill(burst, Palette.DeepInk, grown: 9);
        canvas.Fade(burst, Palette.Warn, Palette.EnemySail);
    }

    static void Heart(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Height / 96);
        canvas.Fill(_heart, Palette.DeepInk, grown: 12);
        canvas.Fade(_heart, Palette.Warn.Lighter(0.2f), Palette.EnemySail);
        canvas.Fill(Contour.Disc(new(-16, -16), 7), Palette.Foam, 0.75f);
        canvas.Restore();
    }

    static void Buoy(SKCanvas canvas, SKPoint middle, float radius)
    {
        float width = radius * 0.36f, ring = radius - width / 2;
        canvas.Shadow(Contour.Disc(middle, radius), 14, 22);
        canvas.Fill(Contour.Disc(middle, radius), Palette.DeepInk, 0.5f);
        canvas.Line(Contour.Disc(middle, ring), Palette.DeepInk, width + 14);
        canvas.Line(Contour.Disc(middle, ring), Palette.Parchment.Mix(Palette.ParchmentShade, 0.4f), width);
        for (int band = 0; band < 4; band++) canvas.Line(Contour.Arc(middle, ring, band * 90 + 27, 36), Palette.EnemySail, width, blunt: true);
        canvas.Line(Contour.Disc(middle, ring + width * 0.18f), Palette.Foam, width * 0.2f, 0.28f);
        canvas.Line(Contour.Disc(middle, ring - width * 0.4f), Palette.DeepInk, width * 0.2f, 0.18f);
    }

    static void Medal(SKCanvas canvas, SKRect area)
    {
        var disc = Contour.Disc(area.Middle(), area.Height / 2);
        canvas.Shadow(disc);
        canvas.Fill(disc, Palette.DeepInk, grown: 8);
        canvas.Fade(disc, Palette.Ink.Mix(Palette.SeaMiddle, 0.4f), Palette.Ink);
        canvas.Line(Contour.Disc(area.Middle(), area.Height * 0.47f), Palette.Brass, area.Height * 0.03f);
        canvas.Line(Contour.Disc(area.Middle(), area.Height * 0.38f), Palette.DeepInk, area.Height * 0.11f, 0.8f);
    }

    static void GoalFlag(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        canvas.Scale(area.Height / 100);
        var pole = Contour.Round(Areas.At(-34, -46, 9, 92), 4);
        canvas.Fill(pole, Palette.DeepInk, grown: 14);
        canvas.Fill(_cloth, Palette.DeepInk, grown: 14);
        canvas.Fill(pole, Palette.Parchment);
        canvas.Fill(_cloth, Palette.Parchment);
        canvas.Restore();
    }

    static void Side(SKCanvas canvas, SKRect area, Color colour)
    {
        var plate = Contour.Round(area, 16);
        canvas.Shadow(plate);
        canvas.Fill(plate, Palette.DeepInk, grown: 8);
        canvas.Fade(plate, colour.Lighter(0.12f), colour.Darker(0.18f));
    }
}
