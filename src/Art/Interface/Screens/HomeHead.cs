using SkiaSharp;

namespace Art;

/// <summary>The upper edge at home: who one is on the left, what one owns on the right, and below that what is offered.</summary>
static class HomeHead
{
    /// <param name="waiting">How many things wait in the menu.</param>
    public static void Player(this SKCanvas canvas, Mate player, string waiting)
    {
        canvas.RoundButton(new(78, 74), 42, ButtonLook.Plain, "menu");
        if (waiting.Length > 0) canvas.Badge(new(110, 42), waiting);
        var area = Areas.At(186, 33, 348, 82);
        canvas.Plate(area);
        Icons.Draw(canvas, $"league-{player.League}", Areas.Around(new(area.Left + 12, area.MidY), 58));
        canvas.Write(player.Name, new(area.Left + 84, area.Top + 9, area.Right - 96, area.Top + 49), Lettering.Title.At(34));
        Icons.Draw(canvas, "score-cup", Areas.At(area.Left + 82, area.Top + 45, 28, 28));
        canvas.Write($"{player.Score:N0}", new(area.Left + 116, area.Top + 44, area.Right - 96, area.Top + 74), Lettering.Number.At(26).In(Palette.Gold.Lighter(0.3f)));
        var flag = Areas.At(area.Right - 84, area.MidY - 20, 60, 40);
        canvas.Fill(Contour.Round(flag, 5), Palette.DeepInk, grown: 6);
        canvas.Within(Contour.Round(flag, 5), () => NationalFlags.Draw(canvas, player.Country, flag));
    }

    public static void Company(this SKCanvas canvas, bool news, bool shop, bool goods)
    {
        canvas.RoundButton(new(1746, 72), 36, ButtonLook.Plain, "friends");
        if (news) canvas.Badge(new(1772, 46));
        if (shop) canvas.RoundButton(new(1842, 72), 36, ButtonLook.Plain, "shop");
        else canvas.OutOfReach(Areas.Around(new(1842, 72), 48), () => canvas.RoundButton(new(1842, 72), 36, ButtonLook.Disabled, "shop"));
        if (!shop) Icons.Draw(canvas, "lock", Areas.Around(new(1868, 94), 19));
        if (goods) canvas.Badge(new(1868, 46));
    }

    /// <summary>One offer at a time, and how long it stands.</summary>
    public static void Offer(this SKCanvas canvas, SKRect area, int quality, string name, string time, Action<SKRect> show)
    {
        canvas.QualityCard(area, quality);
        show(new(area.Left + 12, area.Top + 12, area.Left + 126, area.Bottom - 14));
        var text = new SKRect(area.Left + 126, area.Top + 18, area.Right - 20, area.Bottom - 24);
        if (time.Length == 0)
        {
            bool two = name.Contains(' ');
            canvas.WriteLines(name, text.Move(0, two ? 4 : 22), Lettering.Title.At(two ? 28 : 36), 0.5f);
            return;
        }
        canvas.Write(name, text.FromTop(42), Lettering.Title.At(30), 0.5f);
        canvas.Timer(text.FromBottom(42), time);
    }

    /// <summary>For those who have just begun: three fights with a teacher earn a chest.</summary>
    public static void Training(this SKCanvas canvas, SKRect area, int done)
    {
        canvas.Plate(area);
        canvas.Within(Contour.Notched(area.Inset(12), 12), () => ScreenHead.Rays(canvas, new(area.MidX, area.Top + 108), 170));
        new Cutout(new TreasureChest { Quality = 2 }, heading: 22, pitch: 14).Draw(canvas, new(area.Left + 66, area.Top + 24, area.Right - 66, area.Top + 174));
        canvas.Write("Training chest", Areas.At(area.Left + 18, area.Top + 180, area.Width - 36, 42), Lettering.Title.At(30), 0.5f);
        var steps = new SKRect(area.Left + 42, area.Top + 240, area.Right - 42, area.Top + 288);
        canvas.Bar(new(steps.Left + 12, steps.MidY - 7, steps.Right - 12, steps.MidY + 7), done / 3f, Palette.Confirm);
        for (int i = 0; i < 3; i++)
        {
            var at = new SKPoint(steps.Left + 30 + i * (steps.Width - 60) / 2, steps.MidY);
            canvas.Fill(Contour.Disc(at, 24), Palette.DeepInk, grown: 7);
            canvas.Fade(Contour.Disc(at, 24), i < done ? Palette.Confirm.Lighter(0.25f) : Palette.SeaMiddle, i < done ? Palette.Confirm : Palette.Ink);
            if (i < done) Icons.Draw(canvas, "check", Areas.Around(at, 18));
            else canvas.Write($"{i + 1}", Areas.Around(at, 20), Lettering.Number.At(28), 0.5f);
        }
    }
}
