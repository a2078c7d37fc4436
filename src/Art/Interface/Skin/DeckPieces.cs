using SkiaSharp;

namespace Art;

/// <summary>Things of wood, brass and painted boards that screens are furnished with.</summary>
static class DeckPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["Pier"] = new("the edge of a pier: what stands on it stands firmly; some 42 high", Pier),
        ["PierPost"] = new("carries a pier; some 48 wide", (canvas, area) =>
        {
            canvas.Fill(Contour.Round(area, 8), Palette.DeepInk, grown: 8);
            canvas.Fade(Contour.Round(area, 8), Palette.Wood, Palette.WoodDark);
        }),
        ["CrateBack"] = new("the inside of an open crate; what lies in it stands between this and the front, 36 lower", (canvas, area) => Board(canvas, area, Palette.WoodDark, Palette.WoodDark.Mix(Palette.DeepInk, 0.5f))) { Size = new(270, 96) },
        ["CrateFront"] = new("three boards", CrateFront) { Size = new(300, 240) },
        ["Dinghy"] = new("a small boat from her side; who sits in her is drawn first", Dinghy) { Size = new(252, 108) },

        // As a toy theatre shows the sea: what swims stands between two of them.
        ["WavesFar"] = new("water sawn from a board, with foam along its upper edge", (canvas, area) => Waves(canvas, area, Palette.SeaShallow, 0.2f)),
        ["WavesMiddle"] = new("the same, nearer", (canvas, area) => Waves(canvas, area, Palette.SeaBright, 0.7f)),
        ["WavesNear"] = new("the same in front", (canvas, area) => Waves(canvas, area, Palette.SeaMiddle, 0.45f)),

        // One great wave: its crest is at the upper edge, in the middle
        ["SwellFar"] = Swell(270, 900, Palette.SeaShallow, 0.2f),
        ["SwellMiddle"] = Swell(312, 720, Palette.SeaBright, 0.6f),
        ["SwellNear"] = Swell(120, 760, Palette.SeaMiddle, 0.3f),

        // A merchant's balance: the beam turns about its middle, the pans hang from its ends
        ["BalancePillar"] = new("carries the beam at its top", BalancePillar) { Size = new(264, 450) },
        ["BalanceBeam"] = new("turns about its middle; the pans hang from its ends", BalanceBeam) { Size = new(792, 48) },
        ["BalancePan"] = new("hangs from the middle of its upper edge; what lies on it is drawn first", BalancePan) { Size = new(372, 378) },

        // A log that counts: figures roll behind its windows
        ["Drum"] = new("the window of one figure, which stands before it", Drum) { Size = new(60, 81) },
        ["DrumFrame"] = new("brass around several of them", (canvas, area) =>
        {
            canvas.Shadow(Contour.Round(area, 12), 4, 5);
            Brass(canvas, Contour.Round(area, 12), 7);
        }) { Size = new(270, 99) },

        ["Lamp1"] = Lamp(Palette.Gold.Lighter(0.25f)), ["Lamp2"] = Lamp(Palette.Action), ["Lamp3"] = Lamp(Palette.Warn.Lighter(0.15f)),
        ["LampOut"] = Lamp(null),
    };

    static void Pier(SKCanvas canvas, SKRect area)
    {
        Board(canvas, area, Palette.WoodLight, Palette.Wood);
        for (float x = area.Left + 108; x < area.Right; x += 108) canvas.Fill(Contour.Box(Areas.At(x, area.Top, 5, area.Height)), Palette.WoodDark, 0.5f);
    }

    static void Board(SKCanvas canvas, SKRect area, Color top, Color bottom)
    {
        canvas.Fill(Contour.Round(area, 8), Palette.DeepInk, grown: 9);
        canvas.Fade(Contour.Round(area, 8), top, bottom);
    }

    static void CrateFront(SKCanvas canvas, SKRect area)
    {
        var boards = area.Rows(3, 0);
        canvas.Shadow(Contour.Round(area, 8), 6, 10);
        for (int i = 0; i < boards.Length; i++) Board(canvas, boards[i].Inset(0, 2), Palette.WoodLight.Lighter(i == 0 ? 0.12f : 0), Palette.Wood);
        foreach (float x in (float[])[area.Left + 15, area.Right - 15])
            foreach (var board in boards) canvas.Pin(new(x, board.MidY), 6, Palette.Iron.Lighter(0.2f));
    }

    static void Dinghy(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Top + area.Height * 66 / 108);
        canvas.Scale(area.Width / 252, area.Height / 108);
        var hull = Contour.Built(b =>
        {
            b.MoveTo(-126, -54);
            b.QuadTo(0, -24, 126, -66);
            b.QuadTo(108, 30, 60, 42);
            b.LineTo(-72, 42);
            b.QuadTo(-114, 18, -126, -54);
            b.Close();
        });
        canvas.Fill(hull, Palette.DeepInk, grown: 9);
        canvas.Fade(hull, Palette.WoodLight, Palette.Wood);
        canvas.Within(hull, () => canvas.Line(Contour.Built(b => { b.MoveTo(-132, -46); b.QuadTo(0, -16, 132, -58); }), Palette.EnemySail, 18));
        canvas.Restore();
    }

    /// <param name="shift">Moves the waves sideways, so that boards behind each other differ.</param>
    static void Waves(SKCanvas canvas, SKRect area, Color colour, float shift)
    {
        const float wave = 108;
        float left = area.Left - wave * (1 + shift), crest = area.Top;
        var board = Contour.Built(b =>
        {
            float x = left;
            b.MoveTo(x, crest);
            for (; x < area.Right; x += wave) b.CubicTo(x + wave * 0.3f, crest + 25, x + wave * 0.66f, crest + 23, x + wave, crest);
            b.LineTo(x, area.Bottom + 30);
            b.LineTo(left, area.Bottom + 30);
            b.Close();
        });
        canvas.Save();
        canvas.ClipRect(new(area.Left, area.Top - 30, area.Right, area.Bottom));
        canvas.Shadow(board, -8, 10, 0.35f);
        canvas.Fill(board, Palette.DeepInk, grown: 12);
        canvas.Within(board, () =>
        {
            canvas.Fade(Contour.Box(area), colour, colour.Mix(Palette.SeaDeep, 0.55f));
            canvas.Line(board, Palette.Foam, 19);
        });
        canvas.Restore();
    }

    /// <param name="height">How far it falls to both sides.</param>
    static FlatThing Swell(float height, float width, Color colour, float shift) => new("a great wave from a board", (canvas, area) =>
    {
        const float wave = 108;
        float Crest(float x) => area.Top + height * (1 - MathF.Exp(-2 * MathF.Pow((x - area.MidX) / width, 2)));
        float left = area.Left - wave * (1 + shift);
        var board = Contour.Built(b =>
        {
            float x = left;
            b.MoveTo(x, Crest(x));
            for (; x < area.Right; x += wave) b.CubicTo(x + wave * 0.3f, Crest(x) + 25, x + wave * 0.66f, Crest(x + wave) + 23, x + wave, Crest(x + wave));
            b.LineTo(x, area.Bottom + 30);
            b.LineTo(left, area.Bottom + 30);
            b.Close();
        });
        canvas.Shadow(board, -8, 10, 0.35f);
        canvas.Fill(board, Palette.DeepInk, grown: 12);
        canvas.Within(board, () =>
        {
            canvas.Fade(Contour.Box(area.Inset(-30)), colour, colour.Mix(Palette.SeaDeep, 0.55f));
            canvas.Line(board, Palette.Foam, 19);
        });
    }) { Size = new(1920, 480) };

    static void BalancePillar(SKCanvas canvas, SKRect area)
    {
        Brass(canvas, Contour.Polygon(new(area.MidX - 12, area.Top), new(area.MidX + 12, area.Top), new(area.MidX + 24, area.Bottom - 30), new(area.MidX - 24, area.Bottom - 30)));
        Brass(canvas, Contour.Round(area.FromBottom(36), 12));
    }

    static void BalanceBeam(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        float half = area.Width / 2;
        var beam = Contour.Built(b =>
        {
            b.MoveTo(-half, 0);
            b.QuadTo(0, -54, half, 0);
            b.QuadTo(0, 18, -half, 0);
            b.Close();
        });
        canvas.Fill(beam, Palette.DeepInk, grown: 30);
        canvas.Fill(beam, Palette.Brass.Mix(Palette.ActionLip, 0.4f), grown: 18);
        canvas.Fade(beam, Palette.Brass.Lighter(0.4f), Palette.Brass.Mix(Palette.ActionLip, 0.5f));
        foreach (float end in (float[])[-half, half]) Brass(canvas, Contour.Disc(new(end, 0), 15));
        Brass(canvas, Contour.Disc(new(0, -12), 33));
        canvas.Fill(Contour.Disc(new(0, -12), 12), Palette.DeepInk);
        canvas.Restore();
    }

    static void BalancePan(SKCanvas canvas, SKRect area)
    {
        float edge = area.Bottom - 66;
        foreach (float x in (float[])[area.Left + 24, area.Right - 24])
        {
            var chain = Contour.Polygon(new(area.MidX, area.Top), new SKPoint(x, edge));
            canvas.Line(chain, Palette.DeepInk, 11);
            canvas.Line(chain, Palette.Brass.Lighter(0.2f), 4);
        }
        Brass(canvas, Contour.Built(b =>
        {
            b.MoveTo(area.Left, edge);
            b.LineTo(area.Right, edge);
            b.QuadTo(area.Right - 48, area.Bottom, area.MidX, area.Bottom);
            b.QuadTo(area.Left + 48, area.Bottom, area.Left, edge);
            b.Close();
        }));
    }

    static void Brass(SKCanvas canvas, SKPath part, float edge = 12)
    {
        canvas.Fill(part, Palette.DeepInk, grown: edge);
        canvas.Fade(part, Palette.Brass.Lighter(0.4f), Palette.Brass.Mix(Palette.ActionLip, 0.5f));
    }

    static void Drum(SKCanvas canvas, SKRect area)
    {
        var drum = Contour.Round(area, 6);
        var light = Palette.Ink.Mix(Palette.SeaMiddle, 0.45f);
        canvas.Fill(drum, Palette.DeepInk, grown: 5);
        canvas.Within(drum, () =>
        {
            canvas.Fade(Contour.Box(area.FromTop(area.Height / 2)), Palette.DeepInk, light);
            canvas.Fade(Contour.Box(area.FromBottom(area.Height / 2)), light, Palette.DeepInk);
        });
    }

    /// <param name="glass">Nothing for one that is out.</param>
    static FlatThing Lamp(Color? glass) => new(glass == null ? "a lamp that is out" : "a lamp that burns", (canvas, area) =>
    {
        if (glass is { } light) canvas.Glow(area.Middle(), area.Height * 1.4f, light, 0.7f);
        float cut = area.Width * 0.17f;
        var cap = Contour.Round(new(area.Left + cut * 0.7f, area.Top - 9, area.Right - cut * 0.7f, area.Top + 3), 4);
        var pane = Contour.Polygon(new(area.Left + cut, area.Top), new(area.Right - cut, area.Top), new(area.Right, area.MidY - 3),
            new(area.Right - cut, area.Bottom), new(area.Left + cut, area.Bottom), new(area.Left, area.MidY - 3));
        canvas.Fill(pane, Palette.DeepInk, grown: 8);
        canvas.Fill(cap, Palette.DeepInk, grown: 7);
        canvas.Fade(pane, glass ?? Palette.Iron, glass?.Lighter(0.6f) ?? Palette.Ink);
        canvas.Fill(cap, Palette.Wood);
    }) { Size = new(40, 48), Margin = 50 };
}
