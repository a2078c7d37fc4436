using SkiaSharp;

namespace Art;

/// <summary>What happens in a fight, in a word or a number, at the edges of the screen.</summary>
static class BattleNews
{
    static readonly Color _friend = Palette.Own.Lighter(0.3f), _foe = Palette.Warn.Lighter(0.3f);

    /// <summary>How many ships each team has sunk, in battles that are about something else.</summary>
    public static void Sunk(SKCanvas canvas, int own, int foes)
    {
        var area = Areas.At(1692, 36, 192, 60);
        canvas.Fill(Contour.Round(area, 30), Palette.DeepInk, 0.45f);
        canvas.Write($"{own}", area.FromLeft(72), Lettering.Heading.At(40).In(_friend), 0.5f);
        Icons.Draw(canvas, "sunk", Areas.Around(area.Middle(), 24));
        canvas.Write($"{foes}", area.FromRight(72), Lettering.Heading.At(40).In(_foe), 0.5f);
    }

    /// <summary>Who sank whom, and how.</summary>
    public static void Feed(SKCanvas canvas, float top, params (string Who, string How, string Whom, Team By)[] news)
    {
        for (int i = 0; i < news.Length; i++)
        {
            var (who, how, whom, by) = news[i];
            var area = Areas.At(1536, top + i * 48, 348, 42);
            canvas.Fill(Contour.Round(area, 21), Palette.DeepInk, 0.45f);
            canvas.Write(who, area.Inset(18, 2).FromLeft(126), Lettering.Small.In(by == Team.Own ? _friend : _foe), 1);
            Icons.Draw(canvas, how, Areas.Around(area.Middle(), 18));
            canvas.Write(whom, area.Inset(18, 2).FromRight(126), Lettering.Small.In(by == Team.Own ? _foe : _friend));
        }
    }

    /// <summary>The damage that the own ship does, one sum for each weapon; it fades some seconds after the last hit.</summary>
    public static void Damage(SKCanvas canvas, params (string Icon, int Sum)[] sums)
    {
        for (int i = 0; i < sums.Length; i++)
        {
            var row = Areas.At(1260, 900 + i * 48, 150, 44);
            canvas.Write($"{sums[i].Sum}", new(row.Left, row.Top, row.Right - 50, row.Bottom), Lettering.Number.At(34), 1);
            Icons.Draw(canvas, sums[i].Icon, row.FromRight(42));
        }
    }

    /// <summary>The last thing that somebody said: words, or a face.</summary>
    public static void Said(SKCanvas canvas, string who, string words = "", string? face = null, bool foe = false)
    {
        var area = Areas.At(36, 126, 288, 42);
        canvas.Fill(Contour.Round(area, 21), Palette.DeepInk, 0.45f);
        float end = canvas.Write($"{who}:", area.Inset(18, 2), Lettering.Small.In(foe ? _foe : _friend));
        var rest = new SKRect(area.Left + 18 + end + 10, area.Top + 2, area.Right - 16, area.Bottom - 2);
        if (face is null) canvas.Write(words, rest, Lettering.Small.In(Palette.Parchment));
        else Icons.Draw(canvas, face, rest.FromLeft(36));
    }

    /// <summary>Settings, the score board, and what one can say.</summary>
    /// <param name="weakSignal">The connection to the battle is slow.</param>
    public static void Corner(SKCanvas canvas, bool weakSignal = false)
    {
        string[] icons = ["settings", "ranking", "chat", "face-1"];
        for (int i = 0; i < icons.Length; i++) BattleButtons.Quiet(canvas, new(72 + i * 84, 72), icons[i]);
        if (weakSignal) Icons.Draw(canvas, "weak-signal", Areas.At(378, 45, 54, 54));
    }
}
