using SkiaSharp;

namespace Art;

/// <summary>The last enemy burns, and one word is enough. The result comes by itself.</summary>
public sealed class ScreenBattleEnd : IPicture
{
    static readonly Color[] _paper = [Palette.Gold, Palette.OwnSail, Palette.EnemySail, Palette.Foam, Palette.SeaShallow, Palette.Quality[2]];

    public Scene Compose()
    {
        var map = new LanternReach();
        foreach (var island in map.Land) island.At += new System.Numerics.Vector3(0, 0, 520);
        return new()
        {
            View = new(new(0, 16, -132), new(0, 42, 60), Angle: 44),
            Weather = map.Weather,
            ShadowReach = 110,
            Actors =
            [
                Cast.Ship(new Falcon(), -44, 24, 62, speed: 9), Cast.Ship(new Otter(), -104, 64, 74), Cast.Ship(new Kestrel(), 108, 96, 262),
                Cast.Ship(new Thunderhead { Team = Team.Enemy }, 50, 44, 240, speed: 0), Cast.At(new BurningShip { Phase = 0.4f }, 50, 0, 44, 240),
                Cast.At(new Explosion { Phase = 0.3f }, 48, 18, 36, 0), .. map.Land,
            ],
            Overlay = Draw,
        };
    }

    static void Draw(SKCanvas canvas)
    {
        canvas.Fade(Contour.Box(new(0, 0, 1920, 620)), Palette.DeepInk, Palette.DeepInk, 0.5f, 0);
        canvas.Glow(new(960, 360), 820, Palette.Gold, 0.4f);
        for (int i = 0; i < 130; i++) Confetto(canvas, i);
        canvas.Save();
        canvas.Scale(1.4f, 1.4f, 960, 0);
        ScorePlates.Kills(canvas, "00:00");
        canvas.Restore();
        canvas.Gild("Victory", new(960, 336), 280);
    }

    /// <summary>Thrown up from both sides, now on its way down.</summary>
    static void Confetto(SKCanvas canvas, int i)
    {
        float side = i % 2 == 0 ? -1 : 1, away = MathF.Pow(Noise.At(i, 1), 0.7f);
        canvas.Save();
        canvas.Translate(960 + side * (980 - 760 * away), 60 + 880 * Noise.At(i, 2) * (1 - 0.4f * away));
        canvas.RotateDegrees(360 * Noise.At(i, 3));
        canvas.Skew(0.5f * Noise.At(i, 4), 0);
        canvas.Fill(Contour.Box(Areas.At(-9, -14, 18 + 8 * Noise.At(i, 5), 28)), _paper[i % _paper.Length].Darker(0.2f * Noise.At(i, 6)));
        canvas.Restore();
    }
}
