using SkiaSharp;

namespace Art;

public sealed partial class ScreenClanBoss
{
    static readonly (Mate Mate, int Damage)[] _ranks =
        [(Mate.Team[1], 41), (Mate.Others[3], 36), (Mate.Own, 29), (Mate.Team[2], 24), (Mate.Team[3], 19), (Mate.Others[6], 14), (Mate.Team[4], 11)];

    static void DrawHull(SKCanvas canvas, SKRect area)
    {
        canvas.Bar(new(area.Left + 54, area.Top + 12, area.Right, area.Top + 72), 0.39f, Palette.Enemy, 12, 0.43f);
        canvas.Write("112k / 286k", new(area.Left + 120, area.Top + 12, area.Right - 24, area.Top + 72), Lettering.Number.At(44), 0.5f);
        canvas.LevelShield(Areas.At(area.Left, area.Top - 6, 90, 105), 7, Palette.EnemySail.Darker(0.2f));
        canvas.Timer(Areas.At(1476, area.Top + 12, 408, 60), "11:24:36", "Leaves in");
    }

    static void DrawRanks(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        Icons.Draw(canvas, "critical", Areas.At(area.Left + 30, area.Top + 27, 60, 60));
        canvas.Write("Damage", Areas.At(area.Left + 105, area.Top + 24, 260, 66), Lettering.Title.At(42));
        canvas.RoundButton(new(area.Right - 66, area.Top + 58), 33, ButtonLook.Plain, "ranking");
        var rows = new SKRect(area.Left + 24, area.Top + 108, area.Right - 24, area.Bottom - 27).Rows(_ranks.Length, 12);
        for (int i = 0; i < rows.Length; i++)
        {
            var (mate, damage) = _ranks[i];
            MateLine.Draw(canvas, rows[i], mate, i + 1, mate == Mate.Own, name: 144);
            canvas.Write($"{damage}k", rows[i].Inset(18, 4), mate == Mate.Own ? Lettering.Chapter.At(32) : Lettering.Number.At(32), 1);
        }
    }

    /// <summary>Nailed to every mast of the clan.</summary>
    static void DrawPoster(SKCanvas canvas, SKRect area)
    {
        canvas.Save();
        canvas.RotateDegrees(1.6f, area.MidX, area.Top);
        canvas.Card(area, 6);
        canvas.Pin(new(area.MidX, area.Top + 21), 11, Palette.Iron.Lighter(0.3f));
        canvas.Write("Wanted", Areas.At(area.Left + 30, area.Top + 39, area.Width - 60, 84), Lettering.Chapter.At(76), 0.5f);
        var picture = Areas.At(area.Left + 42, area.Top + 135, area.Width - 84, 252);
        canvas.Fill(Contour.Round(picture, 6), Palette.Wood.Mix(Palette.WoodLight, 0.5f));
        canvas.Within(Contour.Round(picture, 6), () => ScreenHead.Rays(canvas, picture.Middle(), 260));
        new Cutout(new BossShip { Team = Team.Enemy }, heading: 206, pitch: 4).Draw(canvas, picture.Inset(12, 9));
        canvas.Line(Contour.Round(picture, 6), Palette.WoodDark, 6);
        (string Icon, string Amount)[] rewards = [("gems", "16"), ("prestige", "42"), ("clan-token", "25%")];
        var cells = Areas.At(area.Left + 30, picture.Bottom + 24, area.Width - 60, 168).Columns(3, 12);
        for (int i = 0; i < 3; i++)
        {
            Icons.Draw(canvas, rewards[i].Icon, Areas.At(cells[i].MidX - 48, cells[i].Top, 96, 96));
            canvas.Write(rewards[i].Amount, cells[i].FromBottom(62), Lettering.Chapter.At(44), 0.5f);
        }
        canvas.Restore();
    }

    static void DrawPay(SKCanvas canvas, SKRect area)
    {
        canvas.Plate(area);
        canvas.Write("For each attack", Areas.At(area.Left + 24, area.Top + 18, area.Width - 48, 40), Lettering.Small.At(26), 0.5f);
        Icons.Draw(canvas, "gold", Areas.At(area.MidX - 84, area.Top + 60, 66, 66));
        canvas.Write("300", Areas.At(area.MidX - 6, area.Top + 60, 120, 66), Lettering.Number.At(52));
    }
}
