using SkiaSharp;

namespace Art;

/// <summary>First page after a battle: both fleets in line, bow to bow, and between them how it ended.</summary>
public class ScreenResultScores : IPicture
{
    /// <summary>Each ship lies a little closer to the enemy than the one ahead of her.</summary>
    const float Step = 5;

    static readonly (string Icon, float At)[] _columns = [("sunk", 520), ("respawn", 586), ("main-gun", 658), ("critical", 730), ("star", 822)];

    /// <summary>The player has asked to report somebody and now says whom.</summary>
    protected virtual bool Reporting => false;

    public Scene Compose() => Backdrops.Sea(6, Draw, 0.3f, 0.75f);

    void Draw(SKCanvas canvas)
    {
        ScreenHead.Rays(canvas, new(408, 96), 760);
        ResultFoot.Draw(canvas, !Reporting);
        canvas.Ribbon(Areas.At(36, 30, 744, 138), "Victory", Palette.OwnSail, 78);
        canvas.Ribbon(Areas.At(1212, 48, 600, 108), "Defeat", Palette.EnemySail.Mix(Palette.Ink, 0.35f), 50);
        DrawScore(canvas, Areas.At(816, 30, 288, 132), 3, 2);
        for (int i = 0; i < 5; i++)
        {
            DrawRow(canvas, new(Areas.At(36 + Step * i, 240 + 132 * i, 888, 120), BattleRecord.Team[i], Mirrored: false), best: i == 0);
            DrawRow(canvas, new(Areas.At(996 - Step * i, 240 + 132 * i, 888, 120), BattleRecord.Foes[i], Mirrored: true), best: i == 0);
        }
        var change = Areas.At(828, 948, 264, 96);
        canvas.Plate(change);
        Icons.Draw(canvas, "score-cup", Areas.At(change.Left + 24, change.Top + 6, 84, 84));
        canvas.Write("+28", change.Inset(24, 6).FromRight(120), Lettering.Heading.At(56).In(Palette.Gold), 0.5f);
    }

    static void DrawScore(SKCanvas canvas, SKRect area, int own, int foes)
    {
        canvas.Plate(area, 18);
        var inside = area.Inset(24, 12);
        canvas.Write($"{own}", inside.FromLeft(96), Lettering.Heading.At(92).In(Palette.Own.Lighter(0.35f)), 0.5f);
        canvas.Write(":", inside, Lettering.Heading.At(64), 0.5f);
        canvas.Write($"{foes}", inside.FromRight(96), Lettering.Heading.At(92).In(Palette.Warn.Lighter(0.35f)), 0.5f);
    }

    /// <summary>What he did is bright, what was done to him is dim, and what it comes to is large.</summary>
    void DrawRow(SKCanvas canvas, ResultRow row, bool best)
    {
        var (record, colour) = (row.Record, row.Mirrored ? Palette.EnemySail : Palette.OwnSail);
        row.DrawPlate(canvas, colour, best);
        row.DrawShip(canvas, 12, row.Mirrored ? Team.Enemy : Team.Own);
        row.DrawCaptain(canvas, 156, colour);
        row.DrawMate(canvas, 258, flag: true, Reporting);

        string[] figures = [$"{record.Sunk}", $"{record.Lost}", BattleRecord.Thousands(record.Dealt), BattleRecord.Thousands(record.Taken)];
        for (int i = 0; i < figures.Length; i++)
            canvas.Write(figures[i], row.Place(_columns[i].At - 33, 66), Lettering.Body.At(32).In(i % 2 == 0 ? Palette.Parchment : Palette.ParchmentShade.Mix(colour, 0.25f)), 0.5f);
        canvas.Write($"{record.Score:0.0}", row.Place(_columns[4].At - 54, 108), Lettering.Heading.At(46), 0.5f);
        if (!best) return;

        // The first row also tells what the columns mean.
        var above = row with { Area = Areas.At(row.Area.Left, row.Area.Top - 50, row.Area.Width, 44) };
        foreach (var (icon, at) in _columns) Icons.Draw(canvas, icon, above.Place(at - 21, 42));
        Icons.Draw(canvas, "crown", above.Place(168, 60).Move(0, 30));
    }
}
