using SkiaSharp;

namespace Art;

public sealed partial class ScreenClanSearch
{
    static void DrawLine(SKCanvas canvas, float y)
    {
        var rope = Contour.Built(b => { b.MoveTo(-20, y - 30); b.QuadTo(960, y + 24, 1940, y - 30); });
        canvas.Line(rope, Palette.DeepInk, 16);
        canvas.Line(rope, Palette.Rope, 8);
    }

    static void DrawBanner(SKCanvas canvas, SKRect area, KnownClan clan, int i)
    {
        canvas.Save();
        canvas.RotateDegrees(new[] { 0.9f, -0.6f, 0.4f, -1, 0.7f }[i * 3 % 5], area.MidX, area.Top);
        ClanCloth.Draw(canvas, area, clan.Emblem, 3);
        foreach (float x in (float[])[area.Left + 36, area.Right - 36]) DrawPeg(canvas, new(x, area.Top));

        ClanEmblems.Draw(canvas, clan.Emblem, Areas.At(area.Left + 18, area.Top + 24, 138, 138));
        canvas.Flag(Areas.At(area.Left + 180, area.Top + 45, 57, 38), clan.Country);
        canvas.Write($"{clan.Members} / 40", Areas.At(area.Left + 180, area.Top + 96, 150, 42), Lettering.Number.At(34));
        canvas.Write(clan.Name, Areas.At(area.Left + 24, area.Top + 168, area.Width - 48, 54), Lettering.Title.At(40), 0.5f);
        DrawEntry(canvas, new(area.Left + 24, area.Bottom - 120, area.Right - 24, area.Bottom - 48), clan);
        canvas.Restore();
    }

    static void DrawEntry(SKCanvas canvas, SKRect area, KnownClan clan)
    {
        Icons.Draw(canvas, "score-cup", area.FromLeft(60).Inset(0, 4));
        canvas.Write($"{clan.Score}+", Areas.At(area.Left + 66, area.Top, 84, area.Height), Lettering.Number.At(30));
        canvas.Button(area.FromRight(144), clan.Open ? ButtonLook.Confirm : ButtonLook.Plain, clan.Open ? "Join" : "Apply", size: 30);
    }

    static void DrawPeg(SKCanvas canvas, SKPoint at)
    {
        var peg = Contour.Round(Areas.At(at.X - 9, at.Y - 24, 18, 48), 6);
        canvas.Fill(peg, Palette.DeepInk, grown: 7);
        canvas.Fade(peg, Palette.WoodLight.Lighter(0.2f), Palette.Wood);
    }
}
