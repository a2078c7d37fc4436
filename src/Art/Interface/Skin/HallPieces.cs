using SkiaSharp;

namespace Art;

/// <summary>What a clan's hall is furnished with: boards to pin things to, cupboards, and the press for tokens.</summary>
static class HallPieces
{
    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["SayingOther"] = new("what somebody says; its tail points left, to who it is", (canvas, area) => Saying(canvas, area, isOwn: false)) { Size = new(480, 69), Ground = Ground.Paper },
        ["SayingOwn"] = new("what one says oneself; its tail points right", (canvas, area) => Saying(canvas, area, isOwn: true)) { Size = new(480, 69), Ground = Ground.Paper },

        ["CorkBoard"] = new("notes are pinned to it; its frame is 27 wide", CorkBoard) { Size = new(1368, 900) },
        ["Note"] = new("paper to be pinned somewhere", (canvas, area) => canvas.Card(area, 5)) { Size = new(400, 390), Ground = Ground.Paper },
        ["PinRed"] = new("pins it", (canvas, area) => canvas.Pin(area.Middle(), area.Height / 2, Palette.EnemySail)) { Size = new(26, 26) },
        ["PinBlue"] = new("the same in blue", (canvas, area) => canvas.Pin(area.Middle(), area.Height / 2, Palette.OwnSail)) { Size = new(26, 26) },

        ["Abacus"] = new("a wooden frame around a dark ground that begins 42 from its sides and 54 from its top", Abacus) { Size = new(1440, 900) },
        ["AbacusCoin"] = new("a coin pushed onto a rod, half from the side", AbacusCoin) { Size = new(40, 60) },
        ["Cupboard"] = new("its inside begins 33 from its sides and 60 from its top", Cupboard) { Size = new(1584, 888) },
        ["Shelf"] = new("a board that things stand on; some 12 high", (canvas, area) => canvas.Fade(Contour.Box(area), Palette.WoodLight, Palette.Wood)),
        ["Drawer"] = new("its handle is in the lowest 66", Drawer) { Size = new(288, 231) },

        ["TokenPress"] = new("a screw press; what it stamps lies a third up from its foot", TokenPress) { Size = new(380, 402), Margin = 40 },
        ["Workbench"] = new("the edge of a table; some 30 high", Workbench),
        ["NameBoard"] = new("a painted board with a name, on two ropes", NameBoard) { Size = new(1080, 234), Margin = 540 },
        ["NameBrush"] = new("wet with paint; its tip is at the lower left corner", NameBrush) { Size = new(200, 300), Margin = 60 },

        ["Clothesline"] = new("a rope from side to side; it sags as far as the area is high", Clothesline) { Size = new(1920, 54), Margin = 20 },
        ["Anchorage"] = new("quiet water under an evening sky, with a pier along its foot, 60 high", Anchorage) { Size = new(1512, 192), Margin = 6 },
        ["Mooring"] = new("two bollards and a rope: a free berth", Mooring) { Size = new(180, 60) },
        ["PageDot"] = new("another page of several", (canvas, area) => PageDot(canvas, area, Palette.SeaMiddle.Lighter(0.3f))) { Size = new(14, 14) },
        ["PageDotOn"] = new("the one that is open", (canvas, area) => PageDot(canvas, area, Palette.Gold)) { Size = new(20, 20) },
    };

    static void Saying(SKCanvas canvas, SKRect area, bool isOwn)
    {
        float edge = isOwn ? area.Right - 4 : area.Left + 4, tip = isOwn ? area.Right + 20 : area.Left - 20, foot = Math.Min(area.MidY, area.Top + 34);
        var whole = Contour.Round(area, 24).Op(Contour.Polygon(new(edge, foot - 14), new(tip, foot + 6), new(edge, foot + 16)), SKPathOp.Union);
        canvas.Shadow(whole, 5, 8, 0.6f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, isOwn ? Palette.Own.Lighter(0.55f) : Palette.Foam, isOwn ? Palette.Own.Lighter(0.2f) : Palette.Parchment);
    }

    static void CorkBoard(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area, 14);
        canvas.Shadow(frame, 14, 18, 0.6f);
        canvas.Fill(frame, Palette.DeepInk, grown: 9);
        canvas.Fade(frame, Palette.WoodLight.Lighter(0.1f), Palette.Wood);
        var cork = Contour.Round(area.Inset(27), 6);
        canvas.Fill(cork, Palette.DeepInk, grown: 7);
        canvas.Fade(cork, Palette.WoodLight.Mix(Palette.WoodDark, 0.35f), Palette.WoodLight.Mix(Palette.WoodDark, 0.55f));
        canvas.Within(cork, () =>
        {
            for (int i = 0; i < 260; i++)
                canvas.Fill(Contour.Disc(new(area.Left + Noise.At(i, 1) * area.Width, area.Top + Noise.At(i, 2) * area.Height), 3 + 5 * Noise.At(i, 3)), i % 2 == 0 ? Palette.WoodDark : Palette.WoodLight, 0.22f);
            canvas.Line(cork, Palette.DeepInk, 24, 0.2f);
        });
        foreach (var corner in area.Inset(14).Corners()) canvas.Pin(corner, 8, Palette.Brass);
    }

    static void Abacus(SKCanvas canvas, SKRect area)
    {
        var wood = Contour.Round(area, 30);
        canvas.Shadow(wood, 18, 24, 0.7f);
        canvas.Fill(wood, Palette.DeepInk, grown: 12);
        canvas.Fade(wood, Palette.WoodLight, Palette.Wood);
        canvas.Line(Contour.Round(area.Inset(9), 24), Palette.WoodLight.Lighter(0.3f), 4, 0.6f);
        var inside = Contour.Round(new(area.Left + 42, area.Top + 54, area.Right - 42, area.Bottom - 42), 12);
        canvas.Fill(inside, Palette.DeepInk, grown: 9);
        canvas.Fade(inside, Palette.Ink.Mix(Palette.SeaMiddle, 0.2f), Palette.Ink);
        foreach (var corner in area.Inset(24).Corners()) canvas.Pin(corner, 11, Palette.Brass);
    }

    static void AbacusCoin(SKCanvas canvas, SKRect area)
    {
        var at = area.Middle();
        float half = area.Height / 2;
        SKPath Disc(float x, float wide, float high) => Contour.Built(b => b.AddOval(new(at.X + x - wide * half, at.Y - high * half, at.X + x + wide * half, at.Y + high * half)));
        canvas.Fill(Disc(5, 0.57f, 1), Palette.DeepInk, grown: 8);
        canvas.Fill(Disc(0, 0.57f, 1), Palette.DeepInk, grown: 8);
        canvas.Fill(Disc(5, 0.57f, 1), Palette.ActionLip);
        canvas.Fade(Disc(0, 0.57f, 1), Palette.Gold.Lighter(0.45f), Palette.Gold.Mix(Palette.Action, 0.5f));
        canvas.Line(Disc(0, 0.33f, 0.67f), Palette.ActionLip, 3.5f, 0.7f);
    }

    static void Cupboard(SKCanvas canvas, SKRect area)
    {
        var frame = Contour.Round(area, 18);
        canvas.Shadow(frame, 18, 24, 0.7f);
        canvas.Fill(frame, Palette.DeepInk, grown: 12);
        canvas.Fade(frame, Palette.WoodLight.Lighter(0.05f), Palette.Wood);
        canvas.Within(frame, () =>
        {
            for (float y = area.Top + 60; y < area.Bottom; y += 132) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, 4)), Palette.WoodDark, 0.3f);
        });
        var inside = Contour.Round(new(area.Left + 33, area.Top + 60, area.Right - 33, area.Bottom - 33), 6);
        canvas.Fill(inside, Palette.DeepInk, grown: 9);
        canvas.Fade(inside, Palette.WoodDark.Mix(Palette.DeepInk, 0.6f), Palette.WoodDark.Mix(Palette.DeepInk, 0.45f));
    }

    static void Drawer(SKCanvas canvas, SKRect area)
    {
        var front = Contour.Round(area, 10);
        canvas.Fill(front, Palette.DeepInk, grown: 8);
        canvas.Fill(front, Palette.WoodDark);
        canvas.Fade(Contour.Round(new(area.Left, area.Top, area.Right, area.Bottom - 6), 10), Palette.WoodLight.Lighter(0.18f), Palette.Wood.Lighter(0.05f));
        float x = area.MidX, y = area.Bottom - 36;
        var handle = Contour.Built(b =>
        {
            b.MoveTo(x - 48, y + 12);
            b.CubicTo(x - 45, y - 27, x + 45, y - 27, x + 48, y + 12);
            b.QuadTo(x, y, x - 48, y + 12);
            b.Close();
        });
        canvas.Fill(handle, Palette.DeepInk, grown: 8);
        canvas.Fade(handle, Palette.Brass.Lighter(0.45f), Palette.Brass.Darker(0.1f));
    }

    static void TokenPress(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.Bottom);
        canvas.Scale(area.Height / 118);
        var iron = Palette.Iron.Mix(Palette.OwnSail, 0.25f);
        foreach (float x in (float[])[-31, 23]) Part(new(x, -82, x + 8, -8), 1.5f, Palette.Brass);
        var screw = new SKRect(-5.5f, -108, 5.5f, -54);
        Part(screw, 1.5f, Palette.Quality[0].Lighter(0.4f));
        canvas.Within(Contour.Box(screw), () =>
        {
            for (float y = -110; y < -50; y += 6) canvas.Line(Contour.Polygon(new(-7, y + 3), new SKPoint(7, y - 1)), Palette.Iron, 1.6f, 0.8f);
        });
        Part(new(-37, -90, 37, -78), 4, iron);
        Part(new(-46, -112, 46, -106), 3, iron.Lighter(0.2f));
        foreach (float x in (float[])[-46, 46])
        {
            canvas.Fill(Contour.Disc(new(x, -109), 8), Palette.DeepInk, grown: 3.4f);
            canvas.Fade(Contour.Disc(new(x, -109), 8), Palette.EnemySail.Lighter(0.3f), Palette.EnemySail.Darker(0.15f));
        }
        canvas.Glow(new(0, -28), 46, Palette.Parchment, 0.9f);
        Part(new(-19, -58, 19, -45), 3, Palette.Brass);
        Part(new(-13, -46, 13, -40), 2, iron);
        Part(new(-37, -13, 37, 0), 4, iron);
        Part(new(-17, -18, 17, -12), 2, iron.Lighter(0.2f));
        canvas.Restore();

        void Part(SKRect part, float radius, Color colour)
        {
            canvas.Fill(Contour.Round(part, radius), Palette.DeepInk, grown: 3.4f);
            canvas.Fade(Contour.Round(part, radius), colour.Lighter(0.35f), colour.Darker(0.15f));
        }
    }

    static void Workbench(SKCanvas canvas, SKRect area)
    {
        var board = Contour.Round(area, 8);
        canvas.Fill(board, Palette.DeepInk, grown: 9);
        canvas.Fade(board, Palette.WoodLight, Palette.Wood);
    }

    static void NameBoard(SKCanvas canvas, SKRect area)
    {
        foreach (float x in (float[])[area.Left + 108, area.Right - 108])
        {
            float top = area.Top - 530, bottom = area.Top + 30;
            var rope = Contour.Polygon(new(x, top), new SKPoint(x, bottom));
            canvas.Line(rope, Palette.DeepInk, 20);
            canvas.Line(rope, Palette.Rope, 11);
            for (float y = top; y < bottom; y += 18) canvas.Line(Contour.Polygon(new(x - 5, y + 8), new SKPoint(x + 5, y)), Palette.Wood, 3, 0.7f);
        }
        var board = Contour.Notched(area, 36);
        canvas.Shadow(board, 20, 22, 0.7f);
        canvas.Fill(board, Palette.DeepInk, grown: 14);
        canvas.Fade(board, Palette.Wood.Lighter(0.05f), Palette.WoodDark.Lighter(0.06f));
        canvas.Within(board, () =>
        {
            for (int i = 1; i < 3; i++) canvas.Fill(Contour.Box(Areas.At(area.Left, area.Top + area.Height * i / 3, area.Width, 5)), Palette.WoodDark, 0.7f);
        });
        canvas.Line(Contour.Notched(area.Inset(14), 33), Palette.Brass, 6);
        foreach (float x in (float[])[area.Left + 108, area.Right - 108]) canvas.Pin(new(x, area.Top + 36), 15, Palette.Brass);
    }

    static void NameBrush(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.Translate(area.Left, area.Bottom);
        canvas.Scale(area.Height / 300);
        var drop = Contour.Round(new(-5, -3, 6, 42), 6);
        canvas.Fill(drop, Palette.WoodDark.Darker(0.5f), grown: 7);
        canvas.Fill(drop, Palette.Gold.Lighter(0.25f));
        canvas.RotateDegrees(32);
        var handle = Contour.Built(b => { b.MoveTo(-13, -102); b.QuadTo(-24, -210, -7, -330); b.QuadTo(0, -342, 7, -330); b.QuadTo(24, -210, 13, -102); b.Close(); });
        var hair = Contour.Built(b => { b.MoveTo(-19, -66); b.QuadTo(-27, -24, 0, 9); b.QuadTo(27, -24, 19, -66); b.Close(); });
        canvas.Shadow(handle, 12, 9, 0.5f);
        canvas.Fill(handle, Palette.DeepInk, grown: 12);
        canvas.Fade(handle, Palette.EnemySail.Lighter(0.2f), Palette.EnemySail.Darker(0.1f));
        canvas.Fill(hair, Palette.DeepInk, grown: 12);
        canvas.Fade(hair, Palette.WoodDark, Palette.Gold.Lighter(0.3f));
        var ring = Contour.Round(new(-21, -111, 21, -60), 6);
        canvas.Fill(ring, Palette.DeepInk, grown: 12);
        canvas.Fade(ring, Palette.Foam, Palette.Quality[0]);
        canvas.Restore();
    }

    static void Clothesline(SKCanvas canvas, SKRect area)
    {
        var rope = Contour.Built(b => { b.MoveTo(area.Left - 20, area.Top); b.QuadTo(area.MidX, area.Top + area.Height * 2, area.Right + 20, area.Top); });
        canvas.Line(rope, Palette.DeepInk, 16);
        canvas.Line(rope, Palette.Rope, 8);
    }

    static void Anchorage(SKCanvas canvas, SKRect area)
    {
        const float pier = 60;
        float water = area.Top + (area.Height - pier) * 0.68f, shore = area.Bottom - pier;
        canvas.Within(Contour.Round(area, 6), () =>
        {
            canvas.Fade(Contour.Box(new(area.Left, area.Top, area.Right, water)), Palette.Sky.Mix(Palette.Foam, 0.45f), Palette.Horizon);
            canvas.Fade(Contour.Box(new(area.Left, water, area.Right, shore)), Palette.SeaShallow.Mix(Palette.Sky, 0.5f), Palette.SeaMiddle);
            for (int i = 0; i < 90; i++)
            {
                float depth = Noise.At(i, 1), y = water + 4 + depth * (shore - water), x = area.Left + Noise.At(i, 2) * area.Width;
                canvas.Fill(Contour.Round(Areas.At(x, y, 14 + 40 * depth, 2), 1), Palette.Foam, 0.25f + 0.2f * depth);
            }
            var planks = Contour.Box(new(area.Left, shore, area.Right, area.Bottom));
            canvas.Fill(planks, Palette.DeepInk, grown: 7);
            canvas.Fade(planks, Palette.WoodLight, Palette.Wood);
            for (float x = area.Left + 51; x < area.Right; x += 51) canvas.Fill(Contour.Box(Areas.At(x, shore, 4, pier)), Palette.WoodDark, 0.45f);
        });
    }

    static void Mooring(SKCanvas canvas, SKRect area)
    {
        var rope = Contour.Built(b => { b.MoveTo(area.Left + 13, area.Top + 24); b.QuadTo(area.MidX, area.Bottom, area.Right - 13, area.Top + 24); });
        canvas.Line(rope, Palette.DeepInk, 14);
        canvas.Line(rope, Palette.Rope, 7);
        foreach (float x in (float[])[area.Left, area.Right - 26])
        {
            var bollard = Contour.Round(Areas.At(x, area.Top, 26, 48), 8);
            canvas.Fill(bollard, Palette.DeepInk, grown: 8);
            canvas.Fade(bollard, Palette.Iron.Lighter(0.4f), Palette.Iron);
        }
    }

    static void PageDot(SKCanvas canvas, SKRect area, Color colour)
    {
        var dot = Contour.Disc(area.Middle(), area.Height / 2);
        canvas.Fill(dot, Palette.DeepInk, grown: 6);
        canvas.Fill(dot, colour);
    }
}
