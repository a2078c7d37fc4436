using SkiaSharp;

namespace Art;

public sealed partial class ScreenExpedition
{
    enum State { Passed, Current, Locked }

    /// <param name="Gems">The next reward; 0 when all are taken.</param>
    /// <param name="Stage">Opens it; 0 when it can be taken.</param>
    sealed record Chapter(int Number, string Name, State State, SKPoint At, Vignette Picture, int Gems = 0, int Stage = 0);

    static readonly Chapter[] _chapters =
    [
        new(2, "Herring Road", State.Passed, new(210, 372), new(ChapterScenes.HerringRoad())),
        new(3, "Gull Rocks", State.Passed, new(576, 450), new(ChapterScenes.GullRocks()), Gems: 13),
        new(4, "Fog Bank", State.Current, new(984, 396), new(ChapterScenes.FogBank()), Gems: 7, Stage: 8),
        new(5, "Smugglers’ Gap", State.Locked, new(1392, 450), new(ChapterScenes.SmugglersGap()), Gems: 5, Stage: 3),
        new(6, "Hot Springs", State.Locked, new(1716, 372), new(ChapterScenes.HotSprings()), Gems: 6, Stage: 3),
    ];

    /// <summary>Red dashes where she has been, faint ones where she has not.</summary>
    static void DrawCourse(SKCanvas canvas)
    {
        SKPoint[] stops = [new(-160, 440), .. _chapters.Select(c => c.At), new(2080, 440)];
        for (int i = 1; i < stops.Length; i++)
        {
            var (from, to) = (stops[i - 1], stops[i]);
            float bend = i % 2 == 0 ? 54 : -54;
            var leg = Contour.Built(b => { b.MoveTo(from); b.CubicTo((from.X * 2 + to.X) / 3, from.Y + bend, (from.X + to.X * 2) / 3, to.Y + bend, to.X, to.Y); });
            using var dashes = SKPathEffect.CreateDash([30, 24], 0);
            bool sailed = i <= 3;
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 12, StrokeCap = SKStrokeCap.Round, PathEffect = dashes, Color = (sailed ? Palette.EnemySail : Palette.WoodLight).ToSkia(sailed ? 1 : 0.8f) };
            canvas.DrawPath(leg, paint);
        }
    }

    static void DrawChapter(SKCanvas canvas, Chapter chapter)
    {
        var (number, name, state, at, picture, gems, stage) = chapter;
        float radius = state == State.Current ? 180 : 123;
        if (state == State.Current) canvas.Glow(at, 330, Palette.Gold, 0.9f);
        canvas.Shadow(Contour.Disc(at, radius + 12), 8, 10);
        canvas.Fill(Contour.Disc(at, radius + 17), Palette.DeepInk);
        canvas.Fade(Contour.Disc(at, radius + 12), state == State.Locked ? Palette.Quality[0].Lighter(0.2f) : Palette.Brass.Lighter(0.4f), state == State.Locked ? Palette.Iron : Palette.Brass.Mix(Palette.ActionLip, 0.4f));
        canvas.Fill(Contour.Disc(at, radius + 3), Palette.DeepInk);
        picture.Draw(canvas, Areas.Around(at, radius), radius);
        if (state == State.Locked)
        {
            canvas.Fill(Contour.Disc(at, radius), Palette.Ink, 0.55f);
            Icons.Draw(canvas, "lock", Areas.Around(at, 42));
        }
        canvas.LevelShield(Areas.At(at.X - radius - 12, at.Y - radius - 6, 72, 84), number, state == State.Locked ? Palette.Iron : null);
        if (state == State.Passed) Icons.Draw(canvas, "check", Areas.Around(new(at.X + radius * 0.74f, at.Y - radius * 0.72f), 36));

        if (state == State.Current) new Cutout(new Falcon(), heading: 222).Draw(canvas, Areas.At(at.X + radius * 0.42f, at.Y - radius * 0.1f, 204, 204));

        float top = at.Y + radius + 24;
        canvas.Write(name, Areas.At(at.X - 170, top, 340, 48), Lettering.Chapter.At(state == State.Current ? 46 : 36), 0.5f);
        canvas.Write(state switch { State.Passed => "Completed", State.Current => "Best stage: 6/10", _ => "Locked" }, Areas.At(at.X - 160, top + 46, 320, 36),
            Lettering.Body.At(26).In(state == State.Current ? Palette.EnemySail.Darker(0.2f) : Palette.Wood), 0.5f);
        if (gems > 0) DrawReward(canvas, new(at.X, top + 120), gems, stage);
    }

    static void DrawReward(SKCanvas canvas, SKPoint at, int gems, int stage)
    {
        var area = Areas.At(at.X - 84, at.Y - 30, 168, 66);
        if (stage == 0)
        {
            canvas.Button(area, ButtonLook.Confirm, $"{gems}", "gems", size: 36);
            return;
        }
        canvas.Well(area, 14, 0.85f);
        Icons.Draw(canvas, "gems", Areas.At(area.Left + 14, area.Top + 12, 42, 42));
        canvas.Write($"{gems}", Areas.At(area.Left + 58, area.Top, 40, area.Height), Lettering.Number.At(32));
        Icons.Draw(canvas, "flag", Areas.At(area.Left + 92, area.Top + 18, 30, 30));
        canvas.Write($"{stage}", Areas.At(area.Left + 124, area.Top, 36, area.Height), Lettering.Number.At(26).In(Palette.ParchmentShade));
    }
}
