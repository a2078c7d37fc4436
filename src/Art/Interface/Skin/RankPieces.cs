using SkiaSharp;

namespace Art;

/// <summary>How rankings are shown: steps for the best, the tower from the fair, cups of past seasons, the gate of a race.</summary>
static class RankPieces
{
    /// <summary>The second cup is of silver, the third of copper.</summary>
    static readonly Color[] _metals = [Palette.Quality[0].Lighter(0.8f), Palette.WoodLight.Mix(Palette.EnemySail, 0.28f)];

    public static readonly IReadOnlyDictionary<string, FlatThing> All = new Dictionary<string, FlatThing>
    {
        ["WinnerStep"] = new("one of the best stands on it; flags are hoisted behind", WinnerStep) { Size = new(272, 220) },
        ["Striker"] = new("the tower from the fair, on a raft, with its hammer; the scale begins 204 from its top and ends 198 from its foot", Striker) { Size = new(852, 876), Margin = 90 },
        ["StrikerPuck"] = new("how far a blow sent it up the scale", Puck) { Size = new(90, 30), Margin = 90 },
        ["StrikerSignLeft"] = new("who struck so high; its tip points right, to the scale", (canvas, area) => Sign(canvas, area, 1, isOwn: false)) { Size = new(324, 144), Margin = 60 },
        ["StrikerSignRight"] = new("the same from the other side", (canvas, area) => Sign(canvas, area, -1, isOwn: false)) { Size = new(324, 144), Margin = 60 },
        ["StrikerSignOwn"] = new("oneself, on the left", (canvas, area) => Sign(canvas, area, 1, isOwn: true)) { Size = new(324, 144), Margin = 60, Ground = Ground.Paper },
        ["QualityMark1"] = Mark(1), ["QualityMark2"] = Mark(2), ["QualityMark3"] = Mark(3), ["QualityMark4"] = Mark(4),
        ["QualityStar1"] = Star(1), ["QualityStar2"] = Star(2), ["QualityStar3"] = Star(3), ["QualityStar4"] = Star(4),
        ["Cup1"] = Cup(1), ["Cup2"] = Cup(2), ["Cup3"] = Cup(3),
        ["CupShelf"] = new("a deep board that cups stand on, with names along its edge; 60 high", CupShelf) { Size = new(1422, 60) },
        ["FinishGate"] = new("two masts and a chequered cloth; what hangs in the gate begins 60 inside and 108 below", FinishGate) { Size = new(1296, 960), Margin = 60 },
        ["LampBeams"] = new("a lighthouse turns: two long beams and short ones between them", LampBeams) { Size = new(3000, 3000), Margin = 0 },
        ["Sparkle"] = new("a star of light on something that glitters", (canvas, area) => canvas.Fill(Contour.Polygon([.. Enumerable.Range(0, 8).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            float reach = area.Height / 2 * (i % 2 == 0 ? 1 : 0.22f);
            return new SKPoint(area.MidX + sin * reach, area.MidY - cos * reach);
        })]), Palette.Foam)) { Size = new(120, 120), Margin = 2 },
    };

    static FlatThing Mark(int quality) => new("a plain card in the colour of a quality", (canvas, area) =>
    {
        var card = Contour.Round(area, 6);
        canvas.Fill(card, Palette.DeepInk, grown: 7);
        canvas.Fade(card, Palette.Quality[quality - 1].Lighter(0.4f), Palette.Quality[quality - 1]);
    }) { Size = new(30, 42) };

    static FlatThing Star(int quality) => new("only this quality takes part", (canvas, area) =>
    {
        var card = Areas.Around(area.Middle(), 0).Inset(-area.Width * 0.36f, -area.Height * 0.4f);
        canvas.QualityCard(card, quality);
        Icons.Draw(canvas, "star", card.Inset(card.Width * 0.08f));
    }) { Size = new(72, 72) };

    static void WinnerStep(SKCanvas canvas, SKRect area)
    {
        var step = Contour.Round(area, 12);
        canvas.Shadow(step, 8, 10);
        canvas.Fill(step, Palette.DeepInk, grown: 10);
        canvas.Fade(step, Palette.WoodLight, Palette.Wood);
        canvas.Within(step, () =>
        {
            for (float y = area.Top + 66; y < area.Bottom; y += 66) canvas.Fill(Contour.Box(Areas.At(area.Left, y, area.Width, 5)), Palette.WoodDark, 0.4f);
            canvas.Fill(Contour.Box(area.FromTop(12)), Palette.Brass);
        });
    }

    static void Striker(SKCanvas canvas, SKRect area)
    {
        var board = new SKRect(area.MidX - 66, area.Top + 96, area.MidX + 66, area.Bottom - 90);
        Raft(canvas, area.FromBottom(60));
        var foot = Contour.Polygon(new(area.MidX - 99, board.Bottom - 12), new(area.MidX + 99, board.Bottom - 12), new(area.MidX + 138, area.Bottom - 54), new(area.MidX - 138, area.Bottom - 54));
        canvas.Fill(foot, Palette.DeepInk, grown: 14);
        canvas.Fade(foot, Palette.OwnSail.Lighter(0.2f), Palette.OwnSail.Darker(0.2f));
        Scale(canvas, board);
        Bell(canvas, new(area.MidX, area.Top + 66), 69);
        Hammer(canvas, new(area.MidX + 228, area.Bottom - 54));
    }

    static void Scale(SKCanvas canvas, SKRect area)
    {
        const int fields = 10;
        Color[] colours = [Palette.EnemySail, Palette.Action, Palette.Gold, Palette.Confirm, Palette.OwnSail];
        var wood = Contour.Round(area, 18);
        canvas.Shadow(wood, 12, 14);
        canvas.Fill(wood, Palette.DeepInk, grown: 14);
        canvas.Within(wood, () =>
        {
            var rows = area.Rows(fields, 0);
            for (int i = 0; i < fields; i++)
            {
                canvas.Fade(Contour.Box(rows[i]), colours[i / 2].Lighter(i % 2 == 0 ? 0.3f : 0.1f), colours[i / 2].Lighter(i % 2 == 0 ? 0.2f : 0));
                canvas.Fill(Contour.Box(rows[i].FromBottom(5)), Palette.DeepInk, 0.5f);
            }
            // The groove in which the puck runs.
            canvas.Fill(Contour.Round(new(area.MidX - 15, area.Top - 20, area.MidX + 15, area.Bottom - 30), 14), Palette.DeepInk, 0.85f);
        });
        canvas.Line(wood, Palette.Parchment, 7);
    }

    static void Bell(SKCanvas canvas, SKPoint middle, float radius)
    {
        canvas.Glow(middle, radius * 3, Palette.Gold, 0.6f);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 4) * 0.36f);
            canvas.Line(Contour.Polygon(new(middle.X + sin * radius * 1.3f, middle.Y - cos * radius * 1.3f), new SKPoint(middle.X + sin * radius * 1.75f, middle.Y - cos * radius * 1.75f)), Palette.Parchment, 9, 0.9f);
        }
        var clapper = Contour.Disc(new(middle.X, middle.Y + radius * 0.74f), radius * 0.2f);
        canvas.Fill(clapper, Palette.DeepInk, grown: 12);
        canvas.Fill(clapper, Palette.Iron.Lighter(0.3f));
        var bell = Contour.Built(b =>
        {
            b.MoveTo(middle.X, middle.Y - radius);
            b.CubicTo(middle.X + radius * 0.9f, middle.Y - radius, middle.X + radius * 0.55f, middle.Y + radius * 0.2f, middle.X + radius * 1.1f, middle.Y + radius * 0.6f);
            b.LineTo(middle.X - radius * 1.1f, middle.Y + radius * 0.6f);
            b.CubicTo(middle.X - radius * 0.55f, middle.Y + radius * 0.2f, middle.X - radius * 0.9f, middle.Y - radius, middle.X, middle.Y - radius);
            b.Close();
        });
        canvas.Fill(bell, Palette.DeepInk, grown: 14);
        canvas.Fade(bell, Palette.Gold.Lighter(0.5f), Palette.Gold.Mix(Palette.ActionLip, 0.5f));
        canvas.Within(bell, () => canvas.Fill(Contour.Box(new(middle.X - 200, middle.Y + radius * 0.28f, middle.X + 200, middle.Y + radius * 0.4f)), Palette.ActionLip, 0.6f));
    }

    /// <summary>The fair comes by water.</summary>
    static void Raft(SKCanvas canvas, SKRect area)
    {
        var deck = Contour.Round(area, 14);
        canvas.Shadow(deck, 12, 12);
        canvas.Fill(deck, Palette.DeepInk, grown: 12);
        canvas.Fade(deck, Palette.WoodLight, Palette.Wood);
        canvas.Within(deck, () =>
        {
            for (int i = 1; i < 9; i++) canvas.Fill(Contour.Box(Areas.At(area.Left + area.Width * i / 9 - 2, area.Top, 4, area.Height)), Palette.WoodDark, 0.45f);
            canvas.Fill(Contour.Box(area.FromTop(6)), Palette.WoodLight.Lighter(0.4f));
        });
    }

    /// <summary>Stands on its head, waiting for the next blow.</summary>
    static void Hammer(SKCanvas canvas, SKPoint at)
    {
        canvas.Save();
        canvas.RotateDegrees(-9, at.X, at.Y);
        var handle = Contour.Round(new(at.X - 11, at.Y - 252, at.X + 11, at.Y - 60), 9);
        var head = Contour.Round(new(at.X - 81, at.Y - 99, at.X + 81, at.Y), 15);
        canvas.Fill(handle, Palette.DeepInk, grown: 11);
        canvas.Fade(handle, Palette.Parchment, Palette.WoodLight);
        canvas.Fill(head, Palette.DeepInk, grown: 12);
        canvas.Fade(head, Palette.Wood.Lighter(0.2f), Palette.WoodDark);
        foreach (float x in (float[])[at.X - 66, at.X + 48]) canvas.Fill(Contour.Box(new(x, at.Y - 99, x + 18, at.Y)), Palette.Brass);
        canvas.Restore();
    }

    static void Puck(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(area.Middle(), 84, Palette.Own, 0.7f);
        var puck = Contour.Round(area, 12);
        canvas.Fill(puck, Palette.DeepInk, grown: 12);
        canvas.Fade(puck, Palette.Foam, Palette.Own);
    }

    static void Sign(SKCanvas canvas, SKRect area, int points, bool isOwn)
    {
        float edge = points > 0 ? area.Right - 6 : area.Left + 6, tip = points > 0 ? area.Right + 39 : area.Left - 39;
        var whole = Contour.Round(area, 12).Op(Contour.Polygon(new(edge, area.MidY - 30), new(tip, area.MidY), new(edge, area.MidY + 30)), SKPathOp.Union);
        var sea = Palette.SeaMiddle;
        canvas.Shadow(whole, 8, 10);
        canvas.Fill(whole, isOwn ? Palette.Gold : Palette.DeepInk, grown: 10);
        canvas.Fade(whole, isOwn ? Palette.Parchment : sea.Mix(Palette.Ink, 0.3f), isOwn ? Palette.Parchment.Mix(Palette.Gold, 0.35f) : sea.Mix(Palette.Ink, 0.6f));
    }

    /// <summary>The icon's gold, cast in the metal of its place: its light stays, its colour goes.</summary>
    static FlatThing Cup(int place) => new("a cup for this place; an emblem has room on it", (canvas, area) =>
    {
        float[] Row(float part) => [0.5f * part, 0.6f * part, 0.25f * part, 0, 0];
        using var cast = place == 1 ? null : SKColorFilter.CreateColorMatrix([.. Row(_metals[place - 2].R), .. Row(_metals[place - 2].G), .. Row(_metals[place - 2].B), 0, 0, 0, 1, 0]);
        using var paint = new SKPaint { ColorFilter = cast };
        canvas.SaveLayer(paint);
        Icons.Draw(canvas, "trophy", area);
        canvas.Restore();
    }) { Size = new(189, 189), Margin = 2 };

    static void CupShelf(SKCanvas canvas, SKRect area)
    {
        canvas.Fill(Contour.Box(area), Palette.DeepInk, grown: 8);
        canvas.Fade(Contour.Box(area), Palette.WoodLight, Palette.Wood);
        canvas.Fill(Contour.Box(area.FromTop(6)), Palette.WoodLight.Lighter(0.35f));
    }

    static void FinishGate(SKCanvas canvas, SKRect area)
    {
        const float square = 36;
        foreach (float x in (float[])[area.Left + 18, area.Right - 18])
        {
            var mast = Contour.Round(new(x - 18, area.Top, x + 18, area.Bottom + 60), 12);
            canvas.Shadow(mast, 10, 12);
            canvas.Fill(mast, Palette.DeepInk, grown: 12);
            canvas.Within(mast, () =>
            {
                for (int i = 0; i < 13; i++) canvas.Fill(Contour.Box(Areas.At(x - 18, area.Top + i * 90, 36, 90)), i % 2 == 0 ? Palette.Foam : Palette.EnemySail);
                canvas.Fill(Contour.Box(new(x + 6, area.Top, x + 18, area.Bottom + 60)), Palette.DeepInk, 0.2f);
            });
            canvas.Pin(new(x, area.Top - 6), 27, Palette.Gold);
        }
        var cloth = new SKRect(area.Left + 36, area.Top + 24, area.Right - 36, area.Top + 24 + 4 * square);
        canvas.Fill(Contour.Box(cloth), Palette.DeepInk, grown: 10);
        canvas.Fill(Contour.Box(cloth), Palette.Foam);
        canvas.Within(Contour.Box(cloth), () =>
        {
            for (int i = 0; i * square < cloth.Width; i++)
                for (int j = i % 2; j < 4; j += 2) canvas.Fill(Contour.Box(Areas.At(cloth.Left + i * square, cloth.Top + j * square, square, square)), Palette.Ink);
        });
    }

    static void LampBeams(SKCanvas canvas, SKRect area)
    {
        for (int i = 0; i < 8; i++)
        {
            bool isLong = i % 4 == 0;
            float reach = area.Width / 2 * (isLong ? 1 : i % 2 == 0 ? 0.6f : 0.47f), width = isLong ? 26 : 12;
            using var fade = SKShader.CreateRadialGradient(area.Middle(), reach, [Palette.Foam.ToSkia(isLong ? 0.9f : 0.5f), Palette.Foam.ToSkia(0)], null, SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = fade };
            canvas.DrawPath(Contour.Slice(area.Middle(), reach, i * 45 - width / 2, width), paint);
        }
    }
}
