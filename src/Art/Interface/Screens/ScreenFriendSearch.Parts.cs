using SkiaSharp;

namespace Art;

public sealed partial class ScreenFriendSearch
{
    /// <summary>Around the lens it is dark; brass holds it, and a scratch of light lies on it.</summary>
    static void DrawGlass(SKCanvas canvas)
    {
        var dark = Contour.Box(Areas.Screen).Op(Contour.Disc(_lens, Radius), SKPathOp.Difference);
        canvas.Fade(dark, Palette.SeaDeep.Mix(Palette.Ink, 0.5f), Palette.DeepInk);
        canvas.Within(Contour.Disc(_lens, Radius), () =>
        {
            canvas.Line(Contour.Disc(_lens, Radius), Palette.DeepInk, 60, 0.25f);
            canvas.Line(Contour.Arc(_lens, Radius - 45, 292, 46), Palette.Foam, 15, 0.5f);
            canvas.Line(Contour.Arc(_lens, Radius - 45, 346, 9), Palette.Foam, 15, 0.5f);
        });
        canvas.Line(Contour.Disc(_lens, Radius + 15), Palette.DeepInk, 51);
        canvas.Line(Contour.Disc(_lens, Radius + 15), Palette.Brass.Mix(Palette.ActionLip, 0.45f), 39);
        canvas.Line(Contour.Disc(_lens, Radius + 21), Palette.Brass.Lighter(0.3f), 15);
        canvas.Line(Contour.Disc(_lens, Radius - 4), Palette.DeepInk, 6);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            canvas.Pin(new(_lens.X + sin * (Radius + 15), _lens.Y + cos * (Radius + 15)), 8, Palette.Gold);
        }
    }

    static void DrawFound(SKCanvas canvas, SKRect area)
    {
        (Mate Mate, string Being, bool Asked)[] found =
        [
            (new("Marisol", "ES", 10, 4630, () => new Crown()), "In a team", false), (new("Marek", "PL", 7, 1822, () => new Lynx()), "Online", true),
            (new("Old Marlow", "GB", 6, 1410, () => new Ember()), "Here today", false), (new("Tamara", "RO", 5, 968, () => new Heron()), "Days away: 1", false), (new("Marguerite", "FR", 4, 731, () => new Pike()), "Online", false), (new("Omar", "TR", 3, 377, () => new Otter()), "Days away: 4", false),
        ];
        canvas.List(area, found.Length, 120, (row, i) =>
        {
            var (mate, being, asked) = found[i];
            bool here = being is "Online" or "In a team";
            MateLine.Draw(canvas, row, mate, name: 270, below: being, belowIn: here ? Palette.Confirm.Lighter(0.35f) : null);
            Icons.Draw(canvas, "score-cup", Areas.At(row.Left + 438, row.MidY - 27, 54, 54));
            canvas.Write($"{mate.Score:N0}", Areas.At(row.Left + 504, row.Top, 120, row.Height), Lettering.Number.At(36));
            if (asked) canvas.Write("Request sent", new(row.Right - 216, row.Top, row.Right - 27, row.Bottom), Lettering.Body.In(Palette.ParchmentShade), 0.5f);
            else canvas.Button(new(row.Right - 216, row.MidY - 36, row.Right - 24, row.MidY + 36), ButtonLook.Confirm, "Add", "plus", size: 34);
        });
    }
}
