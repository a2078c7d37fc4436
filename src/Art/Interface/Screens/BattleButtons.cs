using SkiaSharp;

namespace Art;

/// <summary>What the right thumb rests on in a fight, and the small things around it.</summary>
static class BattleButtons
{
    public static readonly SKPoint Fire = new(1752, 912);
    const float Reach = 216;

    /// <summary>A place beside the guns, in degrees from the top, clockwise.</summary>
    public static SKPoint AroundFire(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        return new(Fire.X + sin * Reach, Fire.Y - cos * Reach);
    }

    /// <param name="wait">The share of the time that is still to pass before it can be used again.</param>
    public static void Draw(SKCanvas canvas, SKPoint at, float radius, string icon, float wait = 0, string? seconds = null, Cover cover = Cover.None, bool main = false, bool held = false)
    {
        var look = cover == Cover.Locked ? ButtonLook.Disabled : main && wait == 0 && cover == Cover.None ? ButtonLook.Action : ButtonLook.Plain;
        if (look == ButtonLook.Action) canvas.Glow(at, radius * 1.7f, Palette.Action, 0.45f);
        canvas.RoundButton(at, radius, look, cover == Cover.Locked ? "lock" : icon, held);
        SKPoint face = new(at.X, at.Y - 3);
        if (wait > 0) canvas.Cooldown(face, radius - 3, wait, seconds);
        if (cover == Cover.Frozen) Frost(canvas, face, radius - 3);
        if (cover == Cover.Sealed) Seal(canvas, face, radius - 3);
    }

    /// <summary>A crossbow shoots as long as it is held, and heats up; full, it must cool down.</summary>
    public static void Hot(SKCanvas canvas, SKPoint at, float radius, string icon, float heat)
    {
        Draw(canvas, at, radius, icon, held: true);
        var colour = Palette.Gold.Mix(Palette.Warn, heat);
        canvas.Line(Contour.Arc(at, radius + 15, -125, 250), Palette.DeepInk, 19, 0.8f);
        canvas.Line(Contour.Arc(at, radius + 15, -125, 250 * heat), colour, 10);
    }

    /// <summary>For what is used between shots: it must be found, not seen.</summary>
    public static void Quiet(SKCanvas canvas, SKPoint at, string icon, float radius = 36)
    {
        canvas.Fill(Contour.Disc(at, radius), Palette.DeepInk, 0.45f);
        Icons.Draw(canvas, icon, Areas.Around(at, radius * 0.66f));
    }

    /// <summary>While a weapon is held: where the finger lets go without a shot.</summary>
    public static void Cancel(SKCanvas canvas, SKPoint at)
    {
        canvas.Fill(Contour.Disc(at, 57), Palette.DeepInk, 0.6f);
        canvas.Line(Contour.Disc(at, 53), Palette.Warn, 7);
        Icons.Draw(canvas, "close", Areas.Around(at, 30));
    }

    /// <summary>Around a held weapon: the arrow points where it will go.</summary>
    public static void Direction(SKCanvas canvas, SKPoint at, float radius, float degrees)
    {
        canvas.Fill(Contour.Disc(at, radius), Palette.Own, 0.2f);
        canvas.Line(Contour.Disc(at, radius), Palette.Foam, 4, 0.75f);
        canvas.Save();
        canvas.RotateDegrees(degrees, at.X, at.Y);
        var head = Contour.Polygon(new(at.X, at.Y - radius - 4), new(at.X + 22, at.Y - radius + 24), new(at.X - 22, at.Y - radius + 24));
        canvas.Fill(head, Palette.DeepInk, grown: 11);
        canvas.Fill(head, Palette.Foam, grown: 3);
        canvas.Restore();
    }

    /// <summary>Ice grows from the rim inwards, so that one still sees what is under it.</summary>
    public static void Frost(SKCanvas canvas, SKPoint at, float radius, float thick = 0.4f)
    {
        const int corners = 26;
        var hole = Contour.Polygon([.. Enumerable.Range(0, corners).Select(i =>
        {
            var (sin, cos) = MathF.SinCos((i + 0.7f * Noise.At(i, 2)) * MathF.Tau / corners);
            float reach = radius * (1 - thick * (i % 2 == 0 ? 0.25f + 0.3f * Noise.At(i, 5) : 0.7f + 0.5f * Noise.At(i, 3)));
            return new SKPoint(at.X + sin * reach, at.Y - cos * reach);
        })]);
        var rim = Contour.Disc(at, radius);
        canvas.Fill(rim, Palette.Own.Mix(Palette.Foam, 0.4f), 0.42f);
        canvas.Within(rim, () =>
        {
            var ice = rim.Op(hole, SKPathOp.Difference);
            canvas.Fade(ice, Palette.Foam, Palette.Sky.Mix(Palette.Foam, 0.45f), 0.97f, 0.97f);
            canvas.Line(hole, Palette.SeaMiddle, 3, 0.3f);
            canvas.Line(Contour.Arc(at, radius * 0.92f, -60, 70), Palette.Foam, radius * 0.07f);
        });
    }

    static void Seal(SKCanvas canvas, SKPoint at, float radius)
    {
        var violet = Palette.Quality[2].Mix(Palette.OwnSail, 0.45f);
        canvas.Fill(Contour.Disc(at, radius), violet.Darker(0.55f), 0.86f);
        canvas.Ring(at, radius * 0.86f, 8, 0.7f, violet.Lighter(0.3f));
        Icons.Draw(canvas, "captain-skill-14", Areas.Around(at, radius * 0.6f));
    }
}
