using System.Numerics;
using SkiaSharp;

namespace Art;

public sealed partial class ScreenShipDetail
{
    /// <param name="At">Where it sits on the ship.</param>
    /// <param name="Need">Pieces for the next grade.</param>
    sealed record Part(string Icon, string Name, string Value, string More, int Pieces, int Need, bool Done, Vector3 At);

    static readonly Part[] _parts =
    [
        new("armour", "Hull", "5,003", "", 5, 3, true, new(8, 6.4f, -14.6f)), new("torpedo", "Torpedo", "298", "+15", 1, 3, false, new(5, 6.4f, 1.5f)),
        new("main-gun", "Guns", "114", "+6", 4, 3, false, new(1, 9.8f, 13)), new("ram", "Ram", "667", "", 2, 3, true, new(0, 10.5f, 22)),
    ];

    static void DrawParts(SKCanvas canvas, SKRect area)
    {
        var tags = area.Columns(_parts.Length, 18);
        for (int i = 0; i < tags.Length; i++) DrawLine(canvas, new(tags[i].MidX, tags[i].Top), DockScene.On(_view, _parts[i].At.X, _parts[i].At.Y, _parts[i].At.Z));
        for (int i = 0; i < tags.Length; i++) DrawTag(canvas, tags[i], _parts[i]);
    }

    static void DrawLine(SKCanvas canvas, SKPoint tag, SKPoint part)
    {
        var line = Contour.Built(b => { b.MoveTo(tag); b.LineTo(tag.X, tag.Y - 36); b.LineTo(part); });
        canvas.Line(line, Palette.DeepInk, 12);
        canvas.Line(line, Palette.Gold.Lighter(0.3f), 5);
        canvas.Fill(Contour.Disc(part, 15), Palette.DeepInk);
        canvas.Fill(Contour.Disc(part, 11), Palette.Gold.Lighter(0.3f));
        canvas.Fill(Contour.Disc(part, 5), Palette.DeepInk);
    }

    static void DrawTag(SKCanvas canvas, SKRect area, Part part)
    {
        bool enough = part.Pieces >= part.Need;
        if (!part.Done && enough) canvas.Glow(area.Middle(), 260, Palette.Action, 0.6f);
        canvas.Plate(area);
        canvas.QualityCard(Areas.At(area.Left + 24, area.Top + 24, 102, 102), 2);
        Icons.Draw(canvas, part.Icon, Areas.At(area.Left + 37, area.Top + 35, 76, 76));
        var right = new SKRect(area.Left + 144, area.Top + 20, area.Right - 20, area.Top + 132);
        canvas.Write(part.Name, right.FromTop(36), Lettering.Small.At(24));
        float end = canvas.Write(part.Value, Areas.At(right.Left, right.Top + 34, 120, 42), Lettering.Number.At(38));
        canvas.Write(part.More, Areas.At(right.Left + end + 10, right.Top + 36, 70, 42), Lettering.Title.At(26).In(Palette.Confirm.Lighter(0.3f)));
        Icons.Draw(canvas, "ship-pieces", Areas.At(right.Left - 4, right.Top + 78, 34, 34));
        canvas.Write(part.Done ? $"× {part.Pieces}" : $"{part.Pieces} / {part.Need}", Areas.At(right.Left + 36, right.Top + 76, 130, 38),
            Lettering.Title.At(26).In(part.Done ? Palette.Parchment : enough ? Palette.Confirm.Lighter(0.3f) : Palette.Warn.Lighter(0.2f)));

        var foot = new SKRect(area.Left + 24, area.Bottom - 84, area.Right - 24, area.Bottom - 18);
        if (!part.Done) canvas.Button(foot, enough ? ButtonLook.Action : ButtonLook.Disabled, "80", "gold", size: 34);
        else
        {
            canvas.Well(foot, 14, 0.5f);
            Icons.Draw(canvas, "check", Areas.Around(foot.Middle(), 24));
        }
    }
}
