using SkiaSharp;

namespace Art;

public sealed partial class ScreenCrew
{
    static void DrawComparison(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var sides = area.Inset(36, 36).FromTop(396).Columns(2, 72);
        DrawSide(canvas, sides[0], _topman, "On duty", "+0.09 m/s", Palette.ParchmentShade);
        DrawSide(canvas, sides[1], _topman with { Level = 4, Face = 9 }, "Instead", "+0.17 m/s", Palette.Confirm.Lighter(0.3f));
        Icons.Draw(canvas, "arrow-right", Areas.Around(new(area.MidX, sides[0].Top + 186), 30));

        canvas.Write("Waiting on the pier", Areas.At(area.Left + 36, area.Top + 444, 500, 36), Lettering.Small.At(24));
        Sailor[] free = [_topman with { Level = 4, Face = 9 }, _boatswain with { Level = 3 }, _cook with { Level = 2 }, _carpenter with { Level = 2, Face = 2 }, _topman with { Level = 1, Face = 8 }];
        var places = Areas.At(area.Left + 36, area.Top + 492, area.Width - 72, 204).Cells(5, 2, 12);
        for (int i = 0; i < places.Length; i++)
            (free[i % 5] with { Level = Math.Max(1, free[i % 5].Level - i / 5) }).Draw(canvas, places[i], chosen: i == 0);
    }

    static void DrawSide(SKCanvas canvas, SKRect area, Sailor sailor, string head, string value, Color colour)
    {
        canvas.Write(head, area.FromTop(36), Lettering.Small.At(24), 0.5f);
        sailor.Draw(canvas, Areas.At(area.Left, area.Top + 48, area.Width, 246));
        canvas.Write(sailor.Name, Areas.At(area.Left - 20, area.Top + 308, area.Width + 40, 42), Lettering.Title.At(34), 0.5f);
        canvas.Write(value, Areas.At(area.Left - 20, area.Top + 350, area.Width + 40, 42), Lettering.Number.At(34).In(colour), 0.5f);
    }
}
