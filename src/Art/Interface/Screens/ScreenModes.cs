using SkiaSharp;

namespace Art;

/// <summary>Bills on the harbour wall: the battle large, all else around it. Whoever presses one is on his way.</summary>
public sealed class ScreenModes : IPicture
{
    public Scene Compose() => Backdrops.Home(canvas => Draw(canvas), 0.35f, 0.6f);

    /// <param name="first">For those who have just begun: most bills are only announced.</param>
    internal static void Draw(SKCanvas canvas, bool first = false)
    {
        ScreenHead.Title(canvas, "What’s on today");
        ScreenHead.Purses(canvas, gold: first ? "160" : "12,480", gems: first ? "50" : "345");
        canvas.Planks(Areas.At(36, 150, 1848, 894));
        DrawBattle(canvas, Areas.At(72, 186, 828, 822));
        DrawEvent(canvas, Areas.At(936, 186, 912, 402), first);
        var others = Areas.At(936, 624, 912, 384).Columns(3, 30);
        DrawOther(canvas, others[0], ModeScenes.Together(), "Team battle", first ? "Opens after battle 10" : "");
        DrawOther(canvas, others[1], ModeScenes.Expedition(), "Expedition", first ? "Opens at: Lagoon" : "");
        DrawOther(canvas, others[2], ModeScenes.Training(), "Training");
        if (!first) canvas.Badge(new(others[1].Right - 6, others[1].Top + 6));
    }

    static void DrawBattle(SKCanvas canvas, SKRect area)
    {
        var foot = canvas.Poster(area, ModeScenes.Battle(), 204);
        canvas.Glow(foot.Middle(), 420, Palette.Action, 0.35f);
        canvas.Button(foot.Inset(-3, 6), ButtonLook.Action, "Battle", "battle", size: 96);
    }

    /// <summary>The contest that runs now, or the next one.</summary>
    static void DrawEvent(SKCanvas canvas, SKRect area, bool locked)
    {
        var foot = canvas.Poster(area, ModeScenes.Regatta(), 96, locked ? "Opens at: Lv.5" : "");
        canvas.Write("Regatta", foot, Lettering.Chapter.At(48));
        canvas.Write("Falcon", Areas.At(area.Left + 36, foot.Top - 66, 300, 48), Lettering.Title.At(34).In(Palette.Quality[1].Lighter(0.62f)));
        if (locked) return;
        canvas.Write("Time left", new(foot.Right - 420, foot.Top, foot.Right - 282, foot.Bottom), Lettering.Body.In(Palette.Wood), 1);
        canvas.Timer(new(foot.Right - 264, foot.MidY - 30, foot.Right, foot.MidY + 30), "1d 04:12:33");
        canvas.Badge(new(area.Right - 6, area.Top + 6));
    }

    static void DrawOther(SKCanvas canvas, SKRect area, Scene scene, string name, string opens = "") =>
        canvas.Write(name, canvas.Poster(area, scene, 78, opens), Lettering.Chapter.At(36), 0.5f);
}
