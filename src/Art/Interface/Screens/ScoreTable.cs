using SkiaSharp;

namespace Art;

/// <summary>One team's list after and during a battle: whom each sank, and how much damage he did.</summary>
static class ScoreTable
{
    public static (Mate Mate, int Sunk, int Damage)[] Sums(Mate[] team, params (int Sunk, int Damage)[] sums) => [.. team.Zip(sums, (mate, sum) => (mate, sum.Sunk, sum.Damage))];

    public static void Draw(SKCanvas canvas, SKRect area, Color colour, int sunk, (Mate Mate, int Sunk, int Damage)[] players, bool ships = false)
    {
        var head = Contour.Round(area.FromTop(72), 12);
        canvas.Fade(head, colour.Lighter(0.1f), colour.Darker(0.2f));
        Icons.Draw(canvas, "sunk", Areas.At(area.Left + 16, area.Top + 10, 52, 52));
        canvas.Write($"{sunk}", Areas.At(area.Left + 80, area.Top, 80, 72), Lettering.Heading.At(50));
        canvas.Write("Damage", Areas.At(area.Right - 170, area.Top, 150, 72), Lettering.Small.In(Palette.Parchment), 1);
        var rows = new SKRect(area.Left, area.Top + 84, area.Right, area.Bottom).Rows(players.Length, 10);
        for (int i = 0; i < players.Length; i++)
        {
            var (mate, sank, damage) = players[i];
            bool own = mate == Mate.Own;
            var text = Lettering.Body.In(own ? Palette.Ink : Palette.Parchment);
            canvas.Row(rows[i], own);
            if (ships) new Cutout(mate.Ship(), heading: 240).Draw(canvas, Areas.At(rows[i].Left + 12, rows[i].Top + 5, 104, rows[i].Height - 10));
            canvas.Write(mate.Name, new(rows[i].Left + (ships ? 132 : 20), rows[i].Top, rows[i].Left + (ships ? 360 : 250), rows[i].Bottom), text);
            for (int s = 0; s < sank; s++) Icons.Draw(canvas, "sunk", Areas.At(rows[i].Right - 180 - s * 38, rows[i].MidY - 18, 36, 36));
            canvas.Write($"{damage:N0}", rows[i].Inset(20, 4), text.At(28), 1);
        }
    }
}
