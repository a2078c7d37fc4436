using SkiaSharp;

namespace Art;

public sealed partial class ScreenAdventure
{
    const int Current = 2;

    /// <summary>The island's people tell how they live.</summary>
    static void DrawGuide(SKCanvas canvas)
    {
        new Cutout(new Fisher(), heading: 172, pitch: 4, upper: 0.6f).Draw(canvas, Areas.At(24, 816, 258, 264));
        canvas.Speech(Areas.At(276, 900, 864, 78), new(258, 1002), "Everything that floats ends up here one day. Most of it is barrels.");
    }

    static void DrawQuests(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.Ribbon(Areas.At(area.Left - 18, area.Top - 24, area.Width + 36, 102), "Barrel Point", size: 50);
        DrawStones(canvas, Areas.At(area.Left + 36, area.Top + 102, area.Width - 72, 84));

        var card = new SKRect(area.Left + 30, area.Top + 222, area.Right - 30, area.Bottom - 30);
        canvas.Card(card);
        canvas.Write("Quest 3", Areas.At(card.Left + 90, card.Top + 24, card.Width - 180, 48), Lettering.Chapter.At(38).In(Palette.Wood), 0.5f);
        canvas.RoundButton(new(card.Left + 48, card.Top + 50), 30, ButtonLook.Plain, "arrow-left");
        canvas.RoundButton(new(card.Right - 48, card.Top + 50), 30, ButtonLook.Plain, "arrow-right");
        canvas.WriteLines("Sink ships with the crossbow: 5", new(card.Left + 36, card.Top + 99, card.Right - 36, card.Bottom), Lettering.Chapter.At(42), 0.5f);
        canvas.Count(Areas.At(card.Left + 36, card.Top + 225, card.Width - 72, 42), 3, 5, Palette.Own);
        canvas.Prize(Areas.At(card.MidX - 84, card.Bottom - 162, 168, 138), 1, "gold", "450");
    }

    /// <summary>Six quests as stepping stones; some have more to offer, and show it.</summary>
    static void DrawStones(SKCanvas canvas, SKRect area)
    {
        string[] gifts = ["", "", "", "", "captain-pieces", "chest-3"];
        var places = area.Columns(gifts.Length, 0);
        canvas.Line(Contour.Polygon(places[0].Middle(), new SKPoint(places[^1].MidX, area.MidY)), Palette.DeepInk, 18);
        canvas.Line(Contour.Polygon(places[0].Middle(), new SKPoint(places[Current].MidX, area.MidY)), Palette.Gold, 8);
        for (int i = 0; i < places.Length; i++)
        {
            var middle = places[i].Middle();
            float radius = i == Current ? 42 : 31;
            if (i == Current) canvas.Glow(middle, 80, Palette.Gold, 0.9f);
            canvas.Fill(Contour.Disc(middle, radius + 5), Palette.DeepInk);
            var face = i < Current ? Palette.Confirm : i == Current ? Palette.Gold : Palette.Iron.Mix(Palette.SeaMiddle, 0.4f);
            canvas.Fade(Contour.Disc(middle, radius), face.Lighter(0.4f), face.Darker(0.08f));
            if (i < Current) Icons.Draw(canvas, "check", Areas.Around(middle, 20));
            else canvas.Write($"{i + 1}", Areas.Around(middle, radius * 0.8f), Lettering.Number.At(i == Current ? 48 : 34), 0.5f);
            if (gifts[i].Length > 0) Icons.Draw(canvas, gifts[i], Areas.Around(new(middle.X + 22, middle.Y - 28), 22));
        }
    }
}
