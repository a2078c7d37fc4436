using SkiaSharp;

namespace Art;

/// <summary>What the next clan level costs, and three ways to help: the more one gives, the fuller the scales.</summary>
public sealed class ScreenClanLevel : IPicture
{
    public Scene Compose() => ScreenClan.Hall(Draw);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Dim(canvas, 0.55f, 0.75f);
        ScreenHead.Purses(canvas);
        var paper = canvas.Dialog(Areas.At(276, 174, 1368, 870), "Clan level");
        DrawStep(canvas, paper.FromTop(252));
        canvas.RoundButton(new(paper.Right - 33, paper.Top + 33), 33, ButtonLook.Plain, "information");

        canvas.Write("Give something to the clan", Areas.At(paper.Left, paper.Top + 282, 700, 54), Lettering.Chapter.At(38));
        canvas.Write("Left today: 2", Areas.At(paper.Right - 492, paper.Top + 282, 400, 54), Lettering.Body.At(28).In(Palette.Wood), 1);
        canvas.RoundButton(new(paper.Right - 33, paper.Top + 307), 33, ButtonLook.Plain, "ranking");
        var gifts = new SKRect(paper.Left, paper.Top + 366, paper.Right, paper.Bottom).Columns(3, 24);
        DrawGift(canvas, gifts[0], 1, "advert", "+50", "+10", price => canvas.Button(price, ButtonLook.Confirm, "Watch", size: 38));
        DrawGift(canvas, gifts[1], 2, "gold-pile-2", "+60", "+12", price => canvas.Button(price, ButtonLook.Confirm, "500", "gold", size: 38));
        DrawGift(canvas, gifts[2], 3, "gems-pile-3", "+200", "+40", price => canvas.Button(price, ButtonLook.Action, "20", "gems", size: 44));
    }

    /// <summary>From this level to the next, and how far the clan has saved for it.</summary>
    static void DrawStep(SKCanvas canvas, SKRect area)
    {
        canvas.Glow(new(area.Left + 330, area.MidY), 220, Palette.Gold, 0.7f);
        canvas.LevelShield(Areas.At(area.Left + 24, area.MidY - 72, 126, 147), 5, Palette.EnemySail);
        Icons.Draw(canvas, "arrow-right", Areas.At(area.Left + 165, area.MidY - 33, 66, 66));
        canvas.LevelShield(Areas.At(area.Left + 246, area.MidY - 108, 180, 210), 6, Palette.EnemySail);
        (string Icon, int Have, int Need)[] costs = [("clan-fund", 31400, 50000), ("clan-token", 64, 110)];
        for (int i = 0; i < costs.Length; i++)
        {
            float y = area.Top + 24 + i * 84;
            Icons.Draw(canvas, costs[i].Icon, Areas.At(area.Left + 492, y - 12, 72, 72));
            canvas.Count(Areas.At(area.Left + 582, y, 528, 48), costs[i].Have, costs[i].Need, Palette.Gold);
        }
        canvas.Write("A deputy or the leader takes the step.", Areas.At(area.Left + 582, area.Top + 192, 528, 42), Lettering.Body.In(Palette.Wood));
    }

    /// <summary>What the clan gets for it, and what oneself.</summary>
    static void DrawGift(SKCanvas canvas, SKRect area, int quality, string icon, string fund, string tokens, Action<SKRect> price)
    {
        canvas.QualityCard(area, quality);
        Icons.Draw(canvas, icon, Areas.At(area.Left + 30, area.Top + 30, 168, 168));
        (string Icon, string Amount)[] gains = [("clan-fund", fund), ("clan-token", tokens)];
        for (int i = 0; i < gains.Length; i++)
        {
            var line = Areas.At(area.Left + 216, area.Top + 36 + i * 78, area.Width - 234, 66);
            Icons.Draw(canvas, gains[i].Icon, line.FromLeft(66));
            canvas.Write(gains[i].Amount, new(line.Left + 75, line.Top, line.Right, line.Bottom), Lettering.Number.At(40));
        }
        price(new(area.Left + 27, area.Bottom - 108, area.Right - 27, area.Bottom - 24));
    }
}
