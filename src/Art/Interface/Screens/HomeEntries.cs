using SkiaSharp;

namespace Art;

/// <summary>Where one can go from home. Weight tells the order: battle, the houses of the harbour, then quiet medallions along the edges.</summary>
static class HomeEntries
{
    static readonly Lettering _name = Lettering.Title.At(25);

    /// <summary>Only its badge calls.</summary>
    /// <param name="time">It is here for so long only, and glows a little.</param>
    public static void Entry(this SKCanvas canvas, SKRect area, string icon, string name, bool waits = false, string time = "", bool locked = false)
    {
        const float radius = 45;
        var middle = new SKPoint(area.MidX, area.Top + radius);
        canvas.Fill(Contour.Disc(middle, radius), time.Length > 0 ? Palette.EnemySail.Darker(0.45f) : Palette.DeepInk, time.Length > 0 ? 0.8f : 0.5f);
        var place = Areas.Around(middle, 37);
        if (locked) canvas.OutOfReach(place, () => Icons.Draw(canvas, icon, place));
        else Icons.Draw(canvas, icon, place);
        canvas.Write(name, Areas.At(area.Left, middle.Y + 36, area.Width, 32), locked ? _name.In(Palette.ParchmentShade.Darker(0.2f)) : _name, 0.5f);
        if (time.Length > 0) canvas.Write(time, Areas.At(area.Left, middle.Y + 64, area.Width, 28), Lettering.Number.At(22).In(Palette.Gold), 0.5f);
        if (locked) Icons.Draw(canvas, "lock", Areas.Around(new(middle.X + 31, middle.Y + 18), 19));
        if (waits) canvas.Badge(new(middle.X + 35, middle.Y - 33));
    }

    /// <summary>Gems for watching: how often today, green while there is something left.</summary>
    public static void FilmsForGems(this SKCanvas canvas, SKRect area, string left, string all)
    {
        canvas.Entry(area, "gems", "");
        Icons.Draw(canvas, "advert", Areas.Around(new(area.MidX + 30, area.Top + 64), 22));
        float width = 0.5f * area.Width;
        canvas.Write(left, new(area.Left, area.Top + 81, area.Left + width - 5, area.Top + 113), _name.In(left == "0" ? Palette.Warn : Palette.Confirm.Lighter(0.35f)), 1);
        canvas.Write($"/{all}", new(area.Left + width - 4, area.Top + 81, area.Right, area.Top + 113), _name);
    }

    /// <param name="show">Draws what the house is known by.</param>
    public static void House(this SKCanvas canvas, SKRect area, string name, Action<SKRect> show, bool locked = false)
    {
        canvas.Button(area, locked ? ButtonLook.Disabled : ButtonLook.Plain);
        var place = new SKRect(area.Left + 24, area.Top + 14, area.Right - 24, area.Bottom - 52);
        if (locked) canvas.OutOfReach(place, () => show(place));
        else show(place);
        canvas.Write(name, new(area.Left + 10, area.Bottom - 52, area.Right - 10, area.Bottom - 10), Lettering.Title.At(27).In(locked ? Palette.ParchmentShade.Darker(0.25f) : Palette.Parchment), 0.5f);
        if (locked) Icons.Draw(canvas, "lock", Areas.Around(new(area.MidX + 36, area.Top + 78), 22));
    }

    /// <summary>The one thing to press.</summary>
    /// <param name="closed">While the harbour is closed for repairs: how long that lasts.</param>
    public static void Battle(this SKCanvas canvas, SKRect area, string closed = "")
    {
        if (closed.Length == 0)
        {
            canvas.Glow(area.Middle(), 360, Palette.Action, 0.45f);
            canvas.Button(area, ButtonLook.Action, "Battle", "battle", size: 84);
            return;
        }
        canvas.Button(area, ButtonLook.Disabled);
        var guns = Areas.At(area.MidX - 168, area.Top + 18, 90, 90);
        canvas.OutOfReach(guns, () => Icons.Draw(canvas, "battle", guns));
        canvas.Write("Battle", Areas.At(area.MidX - 60, area.Top + 18, 240, 90), Lettering.Button.At(66).In(Palette.ParchmentShade.Darker(0.25f)));
        canvas.Timer(Areas.At(area.MidX - 132, area.Bottom - 78, 264, 54), closed);
    }

    /// <summary>Nothing else is to be done, so why not sail?</summary>
    public static void Calling(this SKCanvas canvas, SKPoint corner)
    {
        var middle = new SKPoint(corner.X - 6, corner.Y - 30);
        var whole = Contour.Disc(middle, 34).Op(Contour.Polygon(new(middle.X - 22, middle.Y + 20), new(middle.X - 16, middle.Y + 54), new(middle.X + 6, middle.Y + 28)), SKPathOp.Union);
        canvas.Shadow(whole, 4, 6, 0.35f);
        canvas.Fill(whole, Palette.DeepInk, grown: 8);
        canvas.Fade(whole, Palette.Foam, Palette.Parchment);
        canvas.Write("!", Areas.Around(middle, 30), Lettering.Chapter.At(50).In(Palette.Enemy), 0.5f);
    }

    /// <summary>Something here was not there before.</summary>
    public static void NewTag(this SKCanvas canvas, SKPoint middle, float height = 34)
    {
        var area = Areas.At(middle.X - height, middle.Y - height / 2, height * 2, height);
        var whole = Contour.Round(area, height * 0.3f);
        canvas.Shadow(whole, 3, 4);
        canvas.Fill(whole, Palette.DeepInk, grown: 7);
        canvas.Fade(whole, Palette.Confirm.Lighter(0.3f), Palette.Confirm);
        canvas.Write("New", area.Inset(6, 2), Lettering.Title.At(height * 0.66f) with { Outline = 0.07f, Ink = Palette.Confirm.Mix(Palette.DeepInk, 0.75f) }, 0.5f);
    }

    /// <summary>The colours go, the shape stays.</summary>
    public static void OutOfReach(this SKCanvas canvas, SKRect area, Action draw)
    {
        using var filter = SKColorFilter.CreateColorMatrix([0.19f, 0.38f, 0.09f, 0, 0.05f, 0.21f, 0.42f, 0.1f, 0, 0.09f, 0.24f, 0.46f, 0.12f, 0, 0.14f, 0, 0, 0, 0.9f, 0]);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(area.Inset(-24), paint);
        draw();
        canvas.Restore();
    }
}
