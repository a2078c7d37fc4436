using SkiaSharp;

namespace Art;

/// <summary>At the foot of the fight: how much of the own ship is left, and what helps her without being pressed.</summary>
static class OwnBar
{
    static readonly SKPath _heart = SKPath.ParseSvgPathData("M0 40 C-52 6 -46 -36 -20 -36 C-8 -36 -2 -28 0 -20 C2 -28 8 -36 20 -36 C46 -36 52 6 0 40 Z");

    /// <param name="was">What she had a moment ago.</param>
    public static void Draw(SKCanvas canvas, float health, float was)
    {
        var bar = Areas.At(720, 996, 504, 36);
        canvas.Bar(bar, health, Palette.Confirm.Lighter(0.05f), 6, was);
        canvas.Save();
        canvas.Translate(bar.Left - 6, bar.MidY);
        canvas.Fill(_heart, Palette.DeepInk, grown: 12);
        canvas.Fade(_heart, Palette.Warn.Lighter(0.2f), Palette.EnemySail);
        canvas.Fill(Contour.Disc(new(-16, -16), 7), Palette.Foam, 0.75f);
        canvas.Restore();
    }

    /// <summary>The ship's own skill, the fleet bond with its level, and picked-up things with their seconds.</summary>
    public static void Helps(SKCanvas canvas, params (string Icon, string Text)[] helps)
    {
        const float step = 66;
        for (int i = 0; i < helps.Length; i++)
        {
            SKPoint at = new(972 + (i - (helps.Length - 1) / 2f) * step, 948);
            BattleButtons.Quiet(canvas, at, helps[i].Icon, 28);
            if (helps[i].Text.Length > 0) canvas.Write(helps[i].Text, Areas.At(at.X + 2, at.Y + 2, 32, 30), Lettering.Number.At(24), 0.5f);
        }
    }
}
