using SkiaSharp;

namespace Art;

public sealed partial class ScreenShipDetail
{
    static void DrawFigures(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        var inside = area.Inset(30, 30);
        canvas.LevelShield(Areas.At(inside.Left, inside.Top, 84, 98), 12);
        canvas.Write("/ 20", Areas.At(inside.Left + 102, inside.Top, 80, 40), Lettering.Title.At(30).In(Palette.Own.Lighter(0.5f)));
        for (int i = 0; i < 5; i++) Icons.Draw(canvas, i < 2 ? "star" : "star-empty", Areas.At(inside.Right - 210 + i * 42, inside.Top - 4, 42, 42));
        canvas.Count(Areas.At(inside.Left + 108, inside.Top + 50, inside.Width - 112, 34), 52, 80, Palette.Gold);

        (string Gain, int Held)[] books = [("+100", 6), ("+500", 2), ("+2,500", 0)];
        var buttons = Areas.At(inside.Left, inside.Top + 126, inside.Width, 84).Columns(3, 15);
        for (int i = 0; i < 3; i++)
        {
            canvas.Button(buttons[i], books[i].Held > 0 ? ButtonLook.Plain : ButtonLook.Disabled);
            Icons.Draw(canvas, "experience", Areas.At(buttons[i].Left + 8, buttons[i].Top + 18, 42, 42));
            canvas.Write(books[i].Gain, new(buttons[i].Left + 52, buttons[i].Top + 8, buttons[i].Right - 8, buttons[i].Top + 44), Lettering.Title.At(26), 0.5f);
            canvas.Write($"× {books[i].Held}", new(buttons[i].Left + 52, buttons[i].Top + 40, buttons[i].Right - 8, buttons[i].Top + 74), Lettering.Small.In(Palette.Parchment), 0.5f);
        }
        DrawPolygon(canvas, new(area.MidX, inside.Top + 424), 132);
        DrawSkill(canvas, Areas.At(inside.Left, inside.Bottom - 222, inside.Width, 96), "ship-skill-5", "When her guns sink a ship, they are reloaded 4 s sooner.");
        DrawSkill(canvas, Areas.At(inside.Left, inside.Bottom - 108, inside.Width, 108), "bond-skill-1", "Critical damage +10%. Critical hits repair her hull by 3% of the damage.", 1);
    }

    /// <summary>What may become of her, compared with the whole fleet.</summary>
    static void DrawPolygon(SKCanvas canvas, SKPoint middle, float radius)
    {
        (string Icon, float Part)[] corners = [("torpedo", 0.51f), ("ram", 0.63f), ("speed", 0.67f), ("main-gun", 0.37f), ("armour", 0.48f)];
        SKPoint Corner(int i, float part)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
            return new(middle.X + sin * radius * part, middle.Y - cos * radius * part);
        }
        SKPath Web(Func<int, float> part) => Contour.Polygon([.. Enumerable.Range(0, corners.Length).Select(i => Corner(i, part(i)))]);

        canvas.Fill(Web(_ => 1), Palette.DeepInk, 0.6f, grown: 8);
        for (int ring = 1; ring <= 4; ring++) canvas.Line(Web(_ => ring / 4f), Palette.Own, 2, 0.3f);
        for (int i = 0; i < corners.Length; i++) canvas.Line(Contour.Polygon(middle, Corner(i, 1)), Palette.Own, 2, 0.3f);
        var ship = Web(i => corners[i].Part);
        canvas.Fade(ship, Palette.Own, Palette.OwnSail, 0.9f, 0.9f);
        canvas.Line(ship, Palette.Foam, 4);
        for (int i = 0; i < corners.Length; i++) Icons.Draw(canvas, corners[i].Icon, Areas.Around(Corner(i, 1.27f), 27));
    }

    static void DrawSkill(SKCanvas canvas, SKRect area, string icon, string text, int level = 0)
    {
        Icons.Draw(canvas, icon, Areas.At(area.Left - 4, area.Top, 84, 84));
        if (level > 0) canvas.LevelShield(Areas.At(area.Left + 50, area.Top + 46, 38, 44), level);
        canvas.WriteLines(text, new(area.Left + 96, area.Top, area.Right + 10, area.Bottom), Lettering.Small.In(Palette.Parchment));
    }
}
