using SkiaSharp;

namespace Art;

/// <summary>Recruiting day: every clan has hung its banner on the line, and one walks along below them.</summary>
public sealed partial class ScreenClanSearch : IPicture
{
    public Scene Compose() => Backdrops.Home(Draw, 0.15f, 0.6f);

    static void Draw(SKCanvas canvas)
    {
        ScreenHead.Title(canvas, "Clans");
        canvas.Choice(Areas.At(684, 42, 552, 66), ["Search", "Found a clan"], 0);
        ScreenHead.Purses(canvas);
        canvas.Glow(new(1572, 984), 330, Palette.Action, 0.45f);
        var cells = Areas.At(48, 168, 1824, 732).Cells(5, 2, 24);
        foreach (var row in cells.Chunk(5)) DrawLine(canvas, row[0].Top + 6);
        for (int i = 0; i < cells.Length; i++) DrawBanner(canvas, cells[i], KnownClan.All[i], i);

        canvas.TextField(Areas.At(36, 945, 384, 78), "", "Name of the clan");
        canvas.RoundButton(new(474, 984), 42, ButtonLook.Plain, "search");
        canvas.Button(Areas.At(540, 936, 396, 102), ButtonLook.Plain, "1 to 40 members", "filter", size: 32);
        canvas.RoundButton(new(996, 984), 42, ButtonLook.Plain, "refresh");
        canvas.Button(Areas.At(1260, 918, 624, 126), ButtonLook.Action, "Join right away", "flag", size: 52);
    }
}
